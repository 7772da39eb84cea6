using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A plate with a fan of cards beside the ultimates: how many charms can be chosen, and when the next one comes.</summary>
public partial class CharmSelectWidget : VhoBehaviour
{
    private const float RADIUS = 15f;
    private const float RADIUS_FOLDED = -10f;
    private const float STEP = 25f;
    private const float MOVES_FOR = 0.2f;
    private const float APART = 0.1f;
    private const float GLOW_TURNS = 20f;

    // The folded fan is smaller, or it would hang out below the lid.
    private const float SCALE = 0.9f;
    private const float SCALE_FOLDED = 0.55f;

    public GameButton button;

    /// <summary>Runs full towards the next choice.</summary>
    public Image fill;

    public int lastNumCount;
    public Image[] cards;
    public int cardCount = 3;

    /// <summary>Whether the fan is spread.</summary>
    public bool isActive;

    /// <summary>The lid over the fan while there is nothing to choose.</summary>
    public Image disabledForeground;

    private readonly Image glow;
    private readonly Node fan;
    private Tween? pop;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init() => SetCarPositions(false);

    public override void VhoUpdate(float dt) => glow.Turn(GLOW_TURNS * dt);

    /// <summary>Places the fan at once.</summary>
    public void SetCarPositions(bool isActive)
    {
        SetActivity(isActive);
        for (int i = 0; i < cards.Length; i++)
        {
            cards[i].Active = i < cardCount;
            cards[i].At = GetCardPosition(i, Radius);
            cards[i].Rotation = GetCardAngle(i);
        }
    }

    /// <summary>Spreads or folds the fan, card by card.</summary>
    public void DoActivity(bool isActive, float delay)
    {
        SetActivity(isActive);
        var moves = new Sequence();
        for (int i = 0; i < cards.Length; i++)
        {
            cards[i].Active = i < cardCount;
            if (!cards[i].Active)
                continue;
            moves.Insert(i * APART, cards[i].MoveTo(GetCardPosition(i, Radius), MOVES_FOR).Ease(Ease.OutBack));
            moves.Insert(i * APART, cards[i].TurnTo(GetCardAngle(i), MOVES_FOR));
        }
        moves.Delay(delay).Start();
    }

    /// <summary>Puts the card of a longer menu below the others, where it flies in from.</summary>
    public void SetCardCount(int count)
    {
        cardCount = count;
        cards[^1].At = new Vector2(0f, -25f);
        cards[^1].Rotation = 0f;
    }

    /// <summary>Lets the count jump; one more meanwhile only ends the jump.</summary>
    public void DoAddAnimation()
    {
        if (pop is { IsPlaying: true })
        {
            pop.Rewind();
            pop.Pause();
            return;
        }
        pop = button.text!.PunchScale(new Vector3(0.2f), 1f, vibrato: 8);
    }

    private float Radius => isActive ? RADIUS : RADIUS_FOLDED;

    private Vector2 GetCardPosition(int index, float radius)
    {
        (float sin, float cos) = MathF.SinCos((index - cardCount / 2f) * STEP * MathF.PI / 180f);
        return new Vector2(radius * sin, radius * cos);
    }

    private float GetCardAngle(int index) => 6f * cardCount - 10f - 12f * index;

    private void SetActivity(bool isActive)
    {
        this.isActive = isActive;
        disabledForeground.Active = !isActive;
        glow.Active = isActive;
        fan.Scale = new Vector3(isActive ? SCALE : SCALE_FOLDED);
    }
}
