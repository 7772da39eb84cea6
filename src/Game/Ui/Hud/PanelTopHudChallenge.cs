using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The top of the battle in timed challenges and rifts.</summary>
public partial class PanelTopHudChallenge : VhoBehaviour
{
    public Label textProgress, textModeName, textTime, textTimeGlow0;
    public float textTimeGlowMaxAlpha;
    public float timeGlowPeriod = 1f, timeGlowTimer, timeGlowTransitionPeriod = 0.3f;
    public Label textGold;
    public Image imageGold;
    public Scaler barProgress;
    public Image imageGlow;
    public Label textGlow;
    public int currentWaveOld, timeInSecondsOld;
    public float glowPeriod = 1.6f, glowTimer, glowTransitionPeriod = 0.3f;
    public Image imageTimeHolder;
    public Node riftEffectsParent;
    public List<Image> riftEffectIcons = [];

    public void SetProgress(int currentWave, int totWave) { }

    public void SetTime(float timeInSeconds, float dt) { }
}
