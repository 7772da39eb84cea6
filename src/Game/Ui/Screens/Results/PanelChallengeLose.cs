using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A lost challenge and how far it went.</summary>
public partial class PanelChallengeLose : VhoBehaviour
{
    public GameButton button;
    public Node fillMask;
    public Label textProgress, textTimeToTryAgain, textTitle;
    public float timer;
    public bool fadingOut;
    public Node canvasGroup, popupRectTransform, paperScrollRectTrasform;
    public Node midSkullRectTransform, leftSkullRectTransform, rightSkullRectTransform, midStone, rightTorch, leftTorch;
    public float startHeight = 60f, endHeight = 894f;
    public float paperRollStartWidth = 150f, paperRollEndWidth = 422f;
    public float skullsStartY, skullsEndY, midSkullEndY;
    public bool isRift, showRiftHint;
    public Node riftLostHintParent;
    public Label riftLostHint;

    public void InitStrings() { }

    public void SetProgress(int currentWave, int totWave) { }

    public void SetStartPosition() { }

    public void FadeIn() { }

    public void FadeOut(Action onComplete) { }
}
