using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The top of the battle in timed challenges and rifts.</summary>
public partial class PanelTopHudChallenge : VhoBehaviour
{
    private const int COUNTDOWN_FROM = 9;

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
    public List<RiftEffectImage> riftEffectIcons = [];

    private Shown<(int Wave, int Target)> shownProgress;
    private Shown<int> shownSeconds;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init()
    {
        textTimeGlowMaxAlpha = textTimeGlow0.Alpha;
        glowTimer = 0f;
    }

    public void SetProgress(int currentWave, int totWave)
    {
        int reached = Math.Min(currentWave, totWave);
        if (shownProgress.Changes((reached, totWave)))
        {
            textProgress.Text = reached + " / " + totWave;
            textGlow.Text = reached.ToString();
        }
        barProgress.SetScale(Math.Clamp(currentWave / (float)Math.Max(1, totWave), 0f, 1f));
        if (currentWave > currentWaveOld)
            glowTimer = glowPeriod;
        currentWaveOld = currentWave;
    }

    public void SetTime(float timeInSeconds, float dt)
    {
        int seconds = (int)MathF.Floor(timeInSeconds);
        if (shownSeconds.Changes(seconds))
            textTime.Text = GameMath.GetTimeString(timeInSeconds);
        if (seconds <= COUNTDOWN_FROM && seconds < timeInSecondsOld)
        {
            // Not when the clock has jumped, as from one run to another.
            if (MathF.Floor(timeInSeconds + dt) > seconds)
                UiManager.AddUiSound(SoundArchieve.inst.uiTimeChallengeCountdown);
            textTimeGlow0.Text = seconds.ToString();
            timeGlowTimer = timeGlowPeriod;
        }
        timeInSecondsOld = seconds;
    }

    public override void VhoUpdate(float dt)
    {
        UpdateWaveGlow(dt);
        UpdateTimePulse(dt);
    }

    private void UpdateWaveGlow(float dt)
    {
        float alpha = 0f;
        if (glowTimer > 0f)
        {
            glowTimer -= dt;
            alpha = glowTimer < glowTransitionPeriod ? MathF.Max(0f, glowTimer / glowTransitionPeriod)
                : glowTimer >= glowPeriod - glowTransitionPeriod ? MathF.Max(imageGlow.Alpha, (glowPeriod - glowTimer) / glowTransitionPeriod)
                : 1f;
        }
        imageGlow.Alpha = alpha;
    }

    private void UpdateTimePulse(float dt)
    {
        textTimeGlow0.Active = timeGlowTimer > 0f;
        if (timeGlowTimer <= 0f)
            return;
        textTimeGlow0.Scale = new Vector3(Easing.CircEaseOut((timeGlowPeriod - timeGlowTimer) / timeGlowPeriod, 0.5f, 0.75f, 1f));
        timeGlowTimer -= dt;
        float fadeOut = timeGlowPeriod - timeGlowTransitionPeriod;
        textTimeGlow0.Alpha = timeGlowTimer < fadeOut
            ? MathF.Max(0f, timeGlowTimer / fadeOut) * textTimeGlowMaxAlpha
            : MathF.Max(textTimeGlow0.Alpha, (timeGlowPeriod - timeGlowTimer) / timeGlowTransitionPeriod * textTimeGlowMaxAlpha);
    }
}
