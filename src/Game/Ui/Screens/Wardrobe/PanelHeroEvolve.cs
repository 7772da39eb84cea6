using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The plain feast, as a card without new outfits. No screen opens it.</summary>
public class PanelHeroEvolve : VhoBehaviour
{
    public enum State { OPENING = 0, WAITING = 1, EVOLVING = 2, COUNTING = 3, EVOLVED = 4, CLOSING = 5, CLOSED = 6 }

    private const int STARS = 6;
    private const float WIDTH = 600f;

    public float openingDuration = 0.3f, fadeInDuration = 1f, fadeInStayWhitePercentage = 0.4f, pSpeed = 1f, closingDuration = 0.3f;
    public Label textEvolved, textBonus;
    public HeroPentagram heroPentagram;
    public HeroAnimation heroAnimation;
    public Figure spineAnimCharBase;
    public EvolveStars evolveStars;
    public State state;

    private string heroId = "";
    private int level;
    private float time;

    public PanelHeroEvolve()
    {
        var frame = new PopupFrame(WIDTH, 700f, 440f, closes: false);
        textEvolved = frame.Title;
        heroPentagram = new HeroPentagram { sprites = [.. Enumerable.Range(0, STARS + 1).Select(i => Pictures.Get("screens/items#alcove-" + i))] };
        heroPentagram.SetSprite(0);
        heroPentagram.image.SetNativeSize();
        heroPentagram.image.Add(
            (spineAnimCharBase = new Figure("GearBase") { Scale = new(1.9f) }).FromTop(217f, 312f),
            (heroAnimation = new HeroAnimation(1.8f)).Node.FromTop(217f, 308f));
        frame.Add(
            heroPentagram.image.FromTop(WIDTH / 2f, 280f),
            (evolveStars = new EvolveStars(70f) { Node = { Scale = new(1.2f) } }).Node.FromTop(WIDTH / 2f, 520f),
            textBonus = new Label("", TextStyles.Value with { FontSize = 46f }) { Size = new(400f, 60f) }.FromTop(WIDTH / 2f, 600f));
        Node.Add(frame);
    }

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init() => textEvolved.Text = LM.Get("UI_HERO_EVOLVED");

    /// <summary>Begins with a hero as he was before.</summary>
    public void SetHeroParams(string heroID, int evolveLevel, int equippedSkin)
    {
        (heroId, level, state, time) = (heroID, evolveLevel, State.OPENING, 0f);
        Node.Scale = Vector3.Zero;
        heroAnimation.SetHeroAnimation(heroID, equippedSkin, true);
        ShowLevel(evolveLevel);
        ShowBonus(PanelHeroEvolveSkin.GetBonus(evolveLevel));
    }

    public void AdvanceState()
    {
        time = 0f;
        state++;
        if (state == State.EVOLVING)
        {
            heroAnimation.SetHeroAnimation(heroId, level + 2, true);
            ShowLevel(level + 1);
            UiManager.AddUiSound(SoundArchieve.inst.heroEvolveMain);
            PanelHeroEvolveSkin.PlayGreenmanVO(level);
        }
        else if (state == State.CLOSING)
        {
            UiManager.AddUiSound(SoundArchieve.inst.heroEvolveFinish);
        }
    }

    public override void VhoUpdate(float dt)
    {
        time += dt;
        switch (state)
        {
            case State.OPENING:
                Node.Scale = new Vector3(Pass(openingDuration));
                break;
            case State.EVOLVING:
                float colored = MathF.Max(0f, Pass(fadeInDuration) - fadeInStayWhitePercentage) / (1f - fadeInStayWhitePercentage);
                heroAnimation.skeletonGraphic.Glow = Color.Lerp(Color.White, Color.Black, colored);
                break;
            case State.COUNTING:
                double bonus = PanelHeroEvolveSkin.GetBonus(level), more = PanelHeroEvolveSkin.GetBonus(level + 1) - bonus;
                ShowBonus(bonus + more * Pass((float)Math.Clamp(pSpeed * more, 1.0, 3.0)));
                break;
            case State.CLOSING:
                Node.Scale = new Vector3(1f - Pass(closingDuration));
                break;
        }
    }

    /// <summary>How much of a step is over; its end leads on to the next.</summary>
    private float Pass(float duration)
    {
        float share = MathF.Min(1f, time / duration);
        if (share >= 1f)
            AdvanceState();
        return share;
    }

    private void ShowLevel(int evolveLevel)
    {
        heroPentagram.SetSprite(evolveLevel);
        evolveStars.SetNumberOfStars(evolveLevel, STARS);
        spineAnimCharBase.Active = evolveLevel > 0;
        if (evolveLevel == 0)
            return;
        spineAnimCharBase.Rig!.SetSkin(PanelGearScreen.evolveSkins[evolveLevel - 1]);
        spineAnimCharBase.Play("animation", loop: true);
    }

    private void ShowBonus(double bonus) => textBonus.Text = "+" + GameMath.GetPercentString(bonus, true);
}
