using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A lost challenge and how far it went.</summary>
public partial class PanelChallengeLose : VhoBehaviour
{
    public GameButton button;

    /// <summary>Shows as much of the bar as was done.</summary>
    public Node fillMask;

    public Label textProgress, textTimeToTryAgain, textTitle;
    public float timer;
    public bool fadingOut;
    public Node canvasGroup, popupRectTransform, paperScrollRectTrasform;
    public Node midSkullRectTransform, leftSkullRectTransform, rightSkullRectTransform, midStone, rightTorch, leftTorch;
    public float startHeight = 60f, endHeight = 894f;
    public float paperRollStartWidth = 150f, paperRollEndWidth = 422f;
    public float skullsStartY = -110f, skullsEndY, midSkullEndY;
    public bool isRift, showRiftHint;
    public Node riftLostHintParent;
    public Label riftLostHint;

    public override void Register() => AddToInits();

    public override void Init()
    {
        skullsEndY = leftSkullRectTransform.Y;
        midSkullEndY = midSkullRectTransform.Y;
    }

    public void InitStrings()
    {
        textTitle.Text = LM.Get("UI_CHALLENGE_LOSE");
        button.text!.Text = LM.Get("UI_OKAY");
        riftLostHint.Text = LM.Get("UI_LOSE_RIFT_HINT");
    }

    public void SetProgress(int currentWave, int totWave)
    {
        fillMask.Anchor = new Anchor(Vector2.Zero, new Vector2((float)currentWave / totWave, 1f));
        textProgress.Text = string.Format(LM.Get("UI_CHALLENGE_LOSE_DESC"), currentWave - 1, totWave);
    }

    private ResultScroll.Ornaments Ornaments => isRift
        ? new(leftSkullRectTransform, rightSkullRectTransform, midStone, MiddleTilts: false)
        : new(leftSkullRectTransform, rightSkullRectTransform, midSkullRectTransform, MiddleTilts: true);

    public void SetStartPosition()
    {
        midSkullRectTransform.Active = !isRift;
        midStone.Active = rightTorch.Active = leftTorch.Active = isRift;
        riftLostHintParent.Active = isRift && showRiftHint;
        result.Y = riftLostHintParent.Active ? 0f : MIDDLE_WITHOUT_HINT;
        scroll.Close(Ornaments, skullsStartY, startHeight, paperRollStartWidth);
    }

    public void FadeIn() => scroll.FadeIn(Ornaments, skullsEndY, midSkullEndY, endHeight, paperRollEndWidth);

    public void FadeOut(Action onComplete)
    {
        riftLostHintParent.Active = false;
        scroll.FadeOut(Ornaments, skullsStartY, startHeight, paperRollStartWidth, onComplete);
    }
}
