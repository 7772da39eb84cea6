using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The draft: cards fly in face down and turn over; one of them stays.</summary>
public partial class PanelCharmSelect : VhoBehaviour
{
    private const float CARD_STEP = 260f;
    private const float MIDDLE = 70f;
    private const float BEYOND_CARDS = 190f;
    private const float HEADER_WIDTH = 650f;
    private const float OFF_SCREEN = 1200f;
    private const float UNSELECTED = 0.95f;
    private const float RAYS_TURN = 4f;

    /// <summary>How long the table can be seen after the choice.</summary>
    public const float LEAVES_FOR = 0.3f;

    public Node cardsParent;
    public Image headerRect;
    public Label header, selectButtonText;
    public List<CharmOptionCard> charmOptionCards = [];
    public GameButton selectButton;
    public Action<int>? onCharmSelect;

    /// <summary>-1 for none.</summary>
    public int selectedIndex = -1;

    /// <summary>How many cards are dealt.</summary>
    public int count = 3;

    public Sequence? seq;

    // All of it, so that it can stay a moment longer than the panel.
    private readonly Node table;
    private readonly Node curtain, rays, selectPlace;
    private Tween? leaving;
    private double time;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init()
    {
        HandleOptionCards();
        selectButton.onClick = Button_OnSubmit;
    }

    public override void VhoUpdate(float dt)
    {
        time += dt;
        rays.Rotation = (float)(time * RAYS_TURN % 360.0);
        for (int i = 0; i < charmOptionCards.Count; i++)
            charmOptionCards[i].Sway(time, i);
    }

    public void InitStrings()
    {
        header.Text = LM.Get("CHARM_SELECT_HEADER");
        selectButtonText.Text = LM.Get("UI_SELECT");
    }

    public void HandleOptionCards()
    {
        Utility.FillUiElementList(CharmOptionCard.MakeTouchable, cardsParent, count, charmOptionCards);
        for (int i = 0; i < count; i++)
        {
            CharmOptionCard card = charmOptionCards[i];
            card.Node.At = GetCardPosition(i);
            card.Node.Scale = new Vector3(UNSELECTED);
            card.onClick = Button_OnCharmSelect;
            card.index = i;
            card.selectionOutline.Active = false;
        }
        headerRect.Y = (count - 1) * CARD_STEP / 2f + MIDDLE + BEYOND_CARDS;
        selectPlace.Y = GetCardPosition(count - 1).Y - BEYOND_CARDS;
    }

    public void HideCards()
    {
        leaving?.Complete();
        seq?.Kill();
        HandleOptionCards();
        headerRect.Active = false;
        headerRect.Width = 0f;
        selectPlace.Scale = Vector3.Zero;
        foreach (CharmOptionCard card in charmOptionCards)
        {
            card.Fold();
            card.Node.X = OFF_SCREEN;
        }
    }

    /// <summary>One after the other slides in, then they turn over in the same order.</summary>
    public void DoBringCards()
    {
        const float SLIDES_FOR = 0.2f, SLIDES_APART = 0.1f, TURNS_APART = 0.15f, UNROLLS_FOR = 0.3f;
        curtain.Alpha = 0f;
        seq = new Sequence().Append(curtain.FadeTo(1f, SLIDES_FOR));
        for (int i = 0; i < count; i++)
        {
            int card = i;
            seq.Insert(i * SLIDES_APART, charmOptionCards[i].Node.MoveXTo(0f, SLIDES_FOR).Ease(Ease.OutCirc));
            seq.Call(i * SLIDES_APART, () => UiManager.AddUiSound(SoundArchieve.inst.uiCharmChoiceEnter, card));
        }
        float dealt = seq.Duration;
        for (int i = 0; i < count; i++)
        {
            int card = i;
            seq.Insert(dealt + i * TURNS_APART, charmOptionCards[i].DoTurnUp());
            seq.Call(dealt + i * TURNS_APART, () => UiManager.AddUiSound(SoundArchieve.inst.uiCharmChoiceTurn, card));
        }
        float turned = seq.Duration;
        seq.Call(turned - UNROLLS_FOR, () => headerRect.Active = true)
            .Insert(turned - UNROLLS_FOR, headerRect.SizeTo(new Vector2(HEADER_WIDTH, headerRect.Height), UNROLLS_FOR).Ease(Ease.OutBack))
            .Append(selectPlace.ScaleTo(1f, UNROLLS_FOR).Ease(Ease.OutBack))
            .Start();
    }

    public Vector2 GetCardPosition(int index) => new(0f, (count - 1) * CARD_STEP / 2f + MIDDLE - CARD_STEP * index);

    public void Button_OnCharmSelect(int index)
    {
        const float SCALES_FOR = 0.2f;
        if (selectedIndex != -1)
        {
            charmOptionCards[selectedIndex].selectionOutline.Active = false;
            charmOptionCards[selectedIndex].Node.ScaleTo(UNSELECTED, SCALES_FOR).Ease(Ease.OutBack);
        }
        selectedIndex = index;
        charmOptionCards[index].selectionOutline.Active = true;
        charmOptionCards[index].Node.ScaleTo(1f, SCALES_FOR).Ease(Ease.OutBack);
        UiManager.AddUiSound(SoundArchieve.inst.uiArtifactSlotSelect);
    }

    public void Button_OnSubmit()
    {
        if (onCharmSelect == null)
            return;
        onCharmSelect(selectedIndex);
        DoLeave();
        UiManager.AddUiSound(SoundArchieve.inst.uiPrestigeActivated);
        UiManager.AddUiSound(SoundArchieve.inst.uiCharmSelected);
    }

    // The battle goes on at once; the cards that were not chosen are swept off the table meanwhile.
    private void DoLeave()
    {
        seq?.Complete();
        table.Parent = Node.Parent;
        table.TakesInput = false;
        CharmOptionCard chosen = charmOptionCards[selectedIndex];
        chosen.charmCard.charmIcon.Active = false;
        Sequence sweep = new Sequence().Append(table.FadeTo(0f, LEAVES_FOR).Ease(Ease.InQuad))
            .Insert(0f, chosen.Node.ScaleTo(1.06f, LEAVES_FOR).Ease(Ease.OutCubic));
        foreach (CharmOptionCard card in charmOptionCards)
        {
            if (card != chosen)
                sweep.Insert(0f, card.Node.MoveXTo(-OFF_SCREEN, LEAVES_FOR).Ease(Ease.InCubic));
        }
        leaving = sweep.OnComplete(ClearTable);
        sweep.Start();
    }

    private void ClearTable()
    {
        table.Parent = Node;
        table.TakesInput = true;
        table.Alpha = 1f;
    }
}
