using Engine.Drawing;
using Engine.Host;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The old artifact and a new one, each on its card: the player keeps one, and may try either of them again.</summary>
public partial class ArtifactRerollWindow : VhoBehaviour
{
    private const int ATTRIBUTE_LINES = 7;
    private const float LINE_STEP = -22f;
    private const int FLASH = 222333;
    private const float SKIPPING = 3f;

    // Taps that follow each other faster hurry the scene, and choose nothing.
    private const float HASTE = 0.25f;

    /// <summary>Where a stone rests in its holder.</summary>
    public static readonly Vector2 artifactStoneSitPos = new(0f, -136f);

    public static readonly Color outlineColor = Color.FromHex("FFD93F");

    public Node currencyCanvasGroup;
    public MenuShowCurrency currencyTable;

    /// <summary>The alchemist's advice.</summary>
    public Node selectWarningParent;

    public Image background;
    public Label selectWarningLabel;

    /// <summary>Hand 0 above, hand 1 below.</summary>
    public ArtifactWidget artifactWidget1, artifactWidget2;

    public ButtonUpgradeAnim rerollButton;
    public GameButton rerollSelect;
    public int selectedArtifact;
    public UiManager? uiManager;

    /// <summary>Both cards must be filled anew.</summary>
    public bool updateDetails;

    /// <summary>The stone on the list; it is away while its artifact is in hand.</summary>
    public Node? selectedArtifactTr;

    public bool isAnimating;

    /// <summary>A tap beside the cards hurries what is shown.</summary>
    public GameButton bgSkip;

    public UiState uistateToReturn;
    public Sequence? currentSequence;
    public float tweenSpeed = 1f;

    private bool wasHasty;
    private float timeSincePress = HASTE;

    /// <summary>The last press came right after another: the button has come up below fingers that still hurry the scene.</summary>
    // A click that takes no time asks before its press has been counted.
    public bool IsHasty => HasNewPress() ? timeSincePress < HASTE : wasHasty;

    private ArtifactWidget Selected => GetWidget(selectedArtifact);

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init()
    {
        bgSkip.onClick = Button_SkipAnim;
        currencyTable.SetCurrency(CurrencyType.MYTHSTONES, "", true, GameMode.STANDARD);
        for (int i = 0; i < ATTRIBUTE_LINES; i++)
        {
            artifactWidget1.AddAttribute(i * LINE_STEP);
            artifactWidget2.AddAttribute(i * LINE_STEP);
        }
        artifactWidget1.button!.onClick = () => Button_OnClickSeletArtifact(0);
        artifactWidget2.button!.onClick = () => Button_OnClickSeletArtifact(1);
        SetSelectedArtifact(0);
    }

    public void InitStrings()
    {
        selectWarningLabel.Text = LM.Get("UI_ARTIFACTS_REROLL_SELECT");
        rerollButton.textDown.Text = LM.Get("UI_ARTIFACTS_REROLL_AGAIN");
        rerollSelect.text!.Text = LM.Get("UI_SELECT");
    }

    public override void VhoUpdate(float dt)
    {
        tweenSpeed = isAnimating && tweenSpeed > 1f ? tweenSpeed - dt : 1f;
        currentSequence?.TimeScale = tweenSpeed;
        timeSincePress += dt;
        if (HasNewPress())
            (wasHasty, timeSincePress) = (timeSincePress < HASTE, 0f);
    }

    public void Button_SkipAnim()
    {
        if (currentSequence?.IsPlaying == true)
            tweenSpeed = SKIPPING;
    }

    public void Button_OnClickSeletArtifact(int index)
    {
        if (!isAnimating)
            SetSelectedArtifact(index);
    }

    public void SetSelectedArtifact(int index)
    {
        ArtifactWidget chosen = GetWidget(index);
        foreach (ArtifactWidget widget in (ReadOnlySpan<ArtifactWidget>)[artifactWidget1, artifactWidget2])
            widget.selectionParticleParent.Active = widget.selectionOutline.Active = widget == chosen;
        chosen.Node.ToFront();
        if (index == selectedArtifact)
            return;
        selectedArtifact = index;
        if (Tweens.IsPlaying(FLASH + index) && Tweens.Restart(FLASH + index))
            return;
        chosen.selectionOutline.Color = outlineColor;
        chosen.Node.Scale = Vector3.One;
        new Sequence()
            .Append(chosen.Node.PunchScale(new(0.03f, -0.02f, 0f), 0.5f, vibrato: 7, elasticity: 1f))
            .Insert(0.05f, chosen.selectionOutline.ColorTo(Color.White, 0.3f).Ease(static t => ThereAndBack(t, OutQuint, InQuint)))
            .Id(FLASH + index)
            .Start();
    }

    private static bool HasNewPress()
    {
        for (int i = 0; i < Input.Pointers.Count; i++)
        {
            if (Input.Pointers[i].Phase == PointerPhase.Began)
                return true;
        }

        return false;
    }

    private ArtifactWidget GetWidget(int hand) => hand switch
    {
        0 => artifactWidget1,
        1 => artifactWidget2,
        _ => throw new ArgumentException(hand.ToString()),
    };

    // A curve that goes to the end and returns.
    private static float ThereAndBack(float t, Func<float, float> there, Func<float, float> back) => t < 0.5f ? there(2f * t) : back(2f - 2f * t);

    private static float OutQuint(float t) => 1f - MathF.Pow(1f - t, 5f);

    private static float InQuint(float t) => MathF.Pow(t, 5f);
}
