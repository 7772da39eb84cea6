using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A chest full of outfits: one card after the other flies out and turns over.</summary>
public partial class ShopSkinPackOpening : VhoBehaviour
{
    public enum State { FIRSTAPPER = 0, WAITINGFORSTEP = 1, CARDAPPEAR = 2, END = 3 }

    private const float CARD_SCALE = 0.8f;
    private const float TURNS = 0.15f;

    /// <summary>The card, its front and its back.</summary>
    public Node gearParent, infoParent, emptyParent;

    public Node heroAvatarParent;
    public Image heroAvatar;
    public HeroAnimation heroAnimation;
    public Label skinName;
    public Node glowGroup;
    public ChestSpine chestSpine;
    public GameButton stepButton;
    public State state;
    public Vector2 cardTargetPosition = new(0f, 355f);
    public UiManager? uiManager;

    /// <summary>Where the last tap leads.</summary>
    public Action? onEnd;

    private static readonly Vector2 chest = new(0f, -300f);

    private Stack<SkinData> skinsLeft = [];
    private Sequence? steps;

    public override void Register() => AddToInits();

    public override void Init() => stepButton.onClick = Step;

    public void StartShopPack(ShopPack pack, IEnumerable<SkinData> skins)
    {
        skinsLeft = new Stack<SkinData>(skins);
        gearParent.Scale = Vector3.Zero;
        state = State.FIRSTAPPER;
        chestSpine.SetSkin(pack, true);
        chestSpine.Spawn();
        Play(new Sequence().Wait(0.5f).OnComplete(ShowNextCard));
    }

    public void Step()
    {
        if (state == State.END)
            onEnd?.Invoke();
        else if (state == State.WAITINGFORSTEP)
            ShowNextCard();
    }

    private void ShowNextCard()
    {
        if (!skinsLeft.TryPop(out SkinData? skin))
        {
            state = State.END;
            return;
        }
        state = State.CARDAPPEAR;
        heroAvatar.Picture = uiManager!.GetHeroAvatar(skin);
        heroAnimation.SetHeroAnimation(skin.belongsTo.id, skin.index, false);
        if (heroAnimation.justChanged)
            heroAnimation.FitInto(220f, 330f, 540f, 2.62f);
        skinName.Text = skin.GetName();
        chestSpine.NewItemAppears();
        ShowFront(false);
        gearParent.Scale = Vector3.Zero;
        gearParent.At = chest;
        Play(new Sequence()
            .Append(gearParent.MoveTo(cardTargetPosition, 0.3f))
            .Join(gearParent.ScaleTo(CARD_SCALE, 0.3f))
            .Append(glowGroup.FadeTo(1f, 0.3f))
            .Append(gearParent.ScaleXTo(0f, TURNS).Ease(Ease.InSine))
            .Call(() => ShowFront(true))
            .Append(gearParent.ScaleXTo(CARD_SCALE, TURNS).Ease(Ease.OutSine))
            .Wait(0.5f)
            .OnComplete(() => state = skinsLeft.Count > 0 ? State.WAITINGFORSTEP : State.END));
    }

    private void ShowFront(bool isFront)
    {
        infoParent.Active = heroAvatarParent.Active = isFront;
        emptyParent.Active = !isFront;
        glowGroup.Alpha = 0f;
    }

    private void Play(Sequence sequence)
    {
        steps?.Kill();
        steps = sequence.Start();
    }
}
