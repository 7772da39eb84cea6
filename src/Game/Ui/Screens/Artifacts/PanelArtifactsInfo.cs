using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A blackboard with all that the player's artifacts give together.</summary>
public partial class PanelArtifactsInfo : VhoBehaviour
{
    private const float FIRST_HEADER = -200f;
    private const float HEADER = 100f;
    private const float LINE = 40f;
    private const float GAP = 10f;
    private const float LINES_X = -10f;

    private static readonly string[] headers =
    [
        "UI_ARTIFACTS_HERO", "UI_ARTIFACTS_RING", "UI_ARTIFACTS_UTILITY", "UI_ARTIFACTS_GOLD", "UI_ARTIFACTS_ENERGY", "UI_ARTIFACTS_HEALTH",
        "UI_ARTIFACTS_MYTHICAL_ATT",
    ];

    public static UiManager uiManager;

    public UiState stateToReturn;
    public Label textHeader, textQP, textNumTotalQualityPoints, textQPMaxPerArtifact, textNumMaxQualityPoints;
    public GameButton buttonClose;
    public ScrollView scroll;

    /// <summary>By <see cref="ArtifactEffectCategory"/>.</summary>
    public Node[] attributeLists;

    public Label[] textAttributeLists;
    public Node attributeParent;
    public ArtifactAttributeLine[] attributeLines;
    public List<List<AttributeView>> effectsByType;

    public override void Register() => AddToInits();

    public override void Init()
    {
        effectsByType = [.. headers.Select(_ => new List<AttributeView>())];
        for (int i = 0; i < attributeLines.Length; i++)
            effectsByType[(int)GetEffectType(i)].Add(new AttributeView(i));
    }

    public static ArtifactEffectCategory GetEffectType(int effectType) => Artifact.GetEffect((ArtifactEffectType)effectType).GetCategorySelf();

    public void InitStrings()
    {
        textHeader.Text = LM.Get("UI_ARTIFACTS_INFO_HEADER");
        string quality = Wuxe.SizeText(LM.Get("UI_ARTIFACTS_QP"), 36) + "\n";
        textQP.Text = quality + LM.Get("UI_ARTIFACTS_TOTAL_QP");
        textQPMaxPerArtifact.Text = quality + LM.Get("UI_ARTIFACTS_QP_PER_ARTIFACT");
        for (int i = 0; i < headers.Length; i++)
        {
            textAttributeLists[i].Text = LM.Get(headers[i]);
            strokes[i].Width = STROKE_END - CAPTION_START - textAttributeLists[i].PreferredWidth - 26f;
        }
    }

    public void SetPlacement()
    {
        float y = FIRST_HEADER;
        int numLines = 0;
        for (int c = 0; c < effectsByType.Count; c++)
        {
            List<AttributeView> views = effectsByType[c];
            foreach (AttributeView view in views)
                view.UpdateValues();
            views.Sort();
            attributeLists[c].Y = y;
            y -= HEADER;
            int first = numLines;
            foreach (AttributeView view in views.Where(view => view.discovered))
                Show(AddLine(), view);
            if (numLines == first)
                AddLine().Show(LM.Get("UI_ARTIFACTS_NO_ATTRIBUTES"), "", colorDisabled, colorDisabled, false);
            y -= GAP;

            ArtifactAttributeLine AddLine()
            {
                ArtifactAttributeLine line = attributeLines[numLines];
                line.At = new Vector2(LINES_X, y);
                line.background.Active = (numLines - first) % 2 == 0;
                numLines++;
                y -= LINE;
                return line;
            }
        }
        for (int i = 0; i < attributeLines.Length; i++)
            attributeLines[i].Active = i < numLines;
        scroll.Content!.Height = -y - attributeParent.Y;
    }

    private static void Show(ArtifactAttributeLine line, AttributeView view)
    {
        bool isNone = view.value == 0.0;
        bool isFull = view.maxedOut && !isNone;
        line.Show(
            view.name, view.valueString,
            isNone ? colorDisabled : isFull ? colorFull : colorName, isNone ? colorDisabled : isFull ? colorFull : Color.White, isFull);
    }
}
