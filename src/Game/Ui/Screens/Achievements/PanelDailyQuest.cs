using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Today's quest and its reward on a board; in between, the next one bakes in the oven.</summary>
public partial class PanelDailyQuest : VhoBehaviour
{
    private const float WIPE_START = 560f, WIPE_END = 40f, WIPE = 0.5f;
    private const float SWELLS = 0.04f;

    public Label textHeader, textComeBack;
    public Scaler barProgress;
    public Label textQuest, textProgress;
    public GameButton buttonCollect, buttonSkip;
    public Node parentDailyQuest, parentComeBack;

    /// <summary>On the sign below, which belongs to the list of achievements.</summary>
    public Label textAchievements;

    public Label textCollectAmount;

    private float time;

    public override void Register() => AddToUpdates();

    public void InitStrings()
    {
        collect.textDown.Text = LM.Get("UI_COLLECT");
        textHeader.Text = LM.Get("DAILY_QUEST");
        textAchievements.Text = LM.Get("UI_OPTIONS_ACHIEVEMENTS");
        textQuest.MinFontSize = 22f;
    }

    public override void VhoUpdate(float dt)
    {
        time = (time + dt) % 2f;
        scroll.Scale = new Vector3(1f + SWELLS * (0.5f - 0.5f * MathF.Cos(MathF.PI * time)));
    }

    /// <summary>The sponge takes the old quest off the board; the new one appears behind it.</summary>
    public void Wipe()
    {
        sponge.Active = true;
        sponge.X = WIPE_START;
        sponge.MoveXTo(WIPE_END, WIPE).Ease(Ease.InOutSine).OnComplete(() => sponge.Active = false);
        textQuest.Alpha = textProgress.Alpha = 0f;
        textQuest.FadeTo(1f, 0.3f).Delay(WIPE);
        textProgress.FadeTo(1f, 0.3f).Delay(WIPE);
    }
}
