using Engine.Drawing;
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

    public CharmOptionCard()
    {
        Node.Size = new Vector2(UNFOLDED, HEIGHT);
        var touched = new Image((Picture?)null) { Anchor = Anchor.Fill, SizeDelta = Vector2.Zero };
        touched.Behaviours.Add(button = new GameButton { raycastTarget = touched, deltaScaleOnDown = 0f, onClick = () => onClick?.Invoke(index) });
        charmCard = new CharmCard();
        charmCardInfo = new CharmCardInfo { Node = { OffsetMin = new(PAPER, -6f), OffsetMax = new(0f, 6f) } };
        // The tilt is the holder's, since the card is turned over.
        var holder = new Node("Card") { Anchor = new(SHIFT, 0.5f), At = new(FOLDED / 2f - FOLDED * SHIFT, 3f), Rotation = TILT, Children = { charmCard.Node } };
        copyCounterParent = new Image("screens/rifts#copies") { Anchor = Anchor.Right, At = new(-112f, -122f), HitTarget = false, Active = false };
        copyCounterParent.Add(copyCounterText = new Label("", TextStyles.Price with { Outline = Palette.LevelUpInk }) { Anchor = Anchor.Fill, OffsetMin = new(14f, 6f), OffsetMax = new(-14f, 0f) });
        Node.Add(
            selectionOutline = new Image("screens/rifts#chosen") { Anchor = Anchor.Fill, OffsetMin = new(-12f, -28f), OffsetMax = new(12f, 28f), HitTarget = false, Active = false },
            charmCardInfo.Node, holder, copyCounterParent, touched);
    }
}
