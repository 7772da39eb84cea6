using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A charm's card with its texts. It grows from the card alone to its full width, and can be chosen.</summary>
public class CharmOptionCard : VhoBehaviour
{
    public const float FOLDED = CharmCard.WIDTH;
    public const float UNFOLDED = 720f;
    public const float HEIGHT = 200f;

    private const float TILT = 3f;
    private const float PAPER = 60f;

    // The card lies in the middle while it is alone, and a little further from the left edge beside its texts.
    private const float SHIFT = 9f / (UNFOLDED - FOLDED);

    public CharmCard charmCard;
    public CharmCardInfo charmCardInfo;
    public Image selectionOutline, copyCounterParent;
    public Label copyCounterText;
    public GameButton button;
    public Action<int>? onClick;

    /// <summary>Its place in the list that it belongs to.</summary>
    public int index;

    private readonly Node holder;
    private readonly Image light;

    public CharmOptionCard()
    {
        Node.Size = new Vector2(UNFOLDED, HEIGHT);
        var touched = new Image((Picture?)null) { Anchor = Anchor.Fill, SizeDelta = Vector2.Zero };
        touched.Behaviours.Add(button = new GameButton { raycastTarget = touched, deltaScaleOnDown = 0f, onClick = () => onClick?.Invoke(index) });
        charmCard = new CharmCard();
        charmCardInfo = new CharmCardInfo { Node = { OffsetMin = new(PAPER, -6f), OffsetMax = new(0f, 6f) } };
        // The tilt is the holder's, since the card is turned over.
        holder = new Node("Card") { Anchor = new(SHIFT, 0.5f), At = new(FOLDED / 2f - FOLDED * SHIFT, 3f), Rotation = TILT };
        holder.Add(charmCard.Node);
        charmCard.Node.Add(light = new Image("screens/rifts#card-light") { Scale = new(1.12f), HitTarget = false, Active = false });
        light.ToBack();
        copyCounterParent = new Image("screens/rifts#copies") { Anchor = Anchor.Right, At = new(-112f, -122f), HitTarget = false, Active = false };
        copyCounterParent.Add(copyCounterText = new Label("", TextStyles.Price with { Outline = Palette.LevelUpInk }) { Anchor = Anchor.Fill, OffsetMin = new(14f, 6f), OffsetMax = new(-14f, 0f) });
        Node.Add(
            selectionOutline = new Image("screens/rifts#chosen") { Anchor = Anchor.Fill, OffsetMin = new(-12f, -28f), OffsetMax = new(12f, 28f), HitTarget = false, Active = false },
            charmCardInfo.Node, holder, copyCounterParent, touched);
    }

    /// <summary>A card whose button works at once, for lists that grow during the game.</summary>
    public static CharmOptionCard MakeTouchable()
    {
        var card = new CharmOptionCard();
        UiManager.HandleInstantiate(card.button.Node);
        return card;
    }

    /// <summary>Only the card is left, face down.</summary>
    public void Fold()
    {
        charmCard.SetCardBack(UiData.inst.spriteCharmBack);
        charmCard.onlyCardBack = true;
        charmCardInfo.Node.Active = false;
        Node.Width = FOLDED;
    }

    /// <summary>The card turns its face up, then the paper comes out behind it.</summary>
    public Sequence DoTurnUp()
    {
        const float HALF_TURN = 0.1f, RESTS_UNTIL = 0.5f, GROWS_FOR = 0.2f;
        return new Sequence()
            .Insert(0f, charmCard.TurnOver(90f, HALF_TURN).Ease(Ease.InSine))
            .Call(HALF_TURN, ShowFace)
            .Insert(HALF_TURN, charmCard.TurnOver(0f, HALF_TURN).Ease(Ease.OutSine))
            .Insert(HALF_TURN, light.FadeTo(0f, RESTS_UNTIL))
            .Insert(HALF_TURN, holder.PunchScale(new Vector3(0.12f), RESTS_UNTIL - HALF_TURN, vibrato: 3))
            .Call(RESTS_UNTIL, () => charmCardInfo.Node.Active = true)
            .Insert(RESTS_UNTIL, Node.SizeTo(new Vector2(UNFOLDED, HEIGHT), GROWS_FOR).Ease(Ease.InOutSine));
    }

    /// <summary>Lets the card move a little as if it floated, each at its own time.</summary>
    public void Sway(double time, int phase)
    {
        const float PERIOD = 2.6f, DEGREES = 1.3f;
        holder.Rotation = TILT + DEGREES * (float)Math.Sin((time / PERIOD + phase * 0.37f) * Math.Tau);
    }

    private void ShowFace()
    {
        charmCard.charmIcon.Active = charmCard.levelParent.Active = light.Active = true;
        charmCard.onlyCardBack = false;
        light.Alpha = 1f;
    }
}
