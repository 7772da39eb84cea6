using Engine.Drawing;
using Engine.Motion;
using Engine.Rigs;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A hero who stands and breathes on a screen.</summary>
public class HeroAnimation : VhoBehaviour
{
    private const string IDLE = "idle_1";
    private const float GOBLIN_SPEED = 0.85f;
    private const float GOBLIN_FIDGETS = 0.2f;
    private const float TAM_SCALE = 0.9f;

    private static readonly Dictionary<string, string> heroIndices = new()
    {
        [HeroIds.HORATIO] = "Horatio",
        [HeroIds.THOUR] = "Thour",
        [HeroIds.VEXX] = "Ida",
        [HeroIds.KIND_LENNY] = "KindLenny",
        [HeroIds.WENDLE] = "Derek",
        [HeroIds.V] = "Sheela",
        [HeroIds.BOOMER_BADLAD] = "Bomberman",
        [HeroIds.SAM] = "Sam",
        [HeroIds.LIA] = "BlindArcher",
        [HeroIds.JIM] = "Jim",
        [HeroIds.TAM] = "Tam",
        [HeroIds.WARLOCK] = "Warlock",
        [HeroIds.GOBLIN] = "Goblin",
    };

    private static readonly Dictionary<string, string[]> heroPoseIdles = new()
    {
        [HeroIds.V] = ["idle_2_buy"],
        [HeroIds.GOBLIN] = [IDLE, "idle_2"],
    };

    public bool justChanged, setScale;
    public Vector3 scale;
    public Figure skeletonGraphic;
    public float animTimer;
    public int lastAnimIndex;
    public bool wasGoblin, dontChangeAnimation, dontChangeTimescale;
    public string lastHeroName = "nobody";
    public int lastEvolveLevel = -1;
    public bool animatingColor;

    public HeroAnimation() : this(1f)
    {
    }

    /// <summary>The node is the ground below the hero's feet.</summary>
    public HeroAnimation(float scale) => Node.Add(skeletonGraphic = new Figure((RigData?)null) { Scale = new(scale), Shadow = Palette.Ink.WithAlpha(0.3f) });

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init() => scale = skeletonGraphic.Scale;

    /// <summary>The skin counts from 1.</summary>
    public void SetHeroAnimation(string heroName, int evolveLevel, bool forceCommonIdle)
    {
        if (heroName == lastHeroName && evolveLevel == lastEvolveLevel)
            return;
        lastEvolveLevel = evolveLevel;
        if (heroName != lastHeroName)
            skeletonGraphic.Data = Rigs.Get(heroIndices[heroName]);
        lastHeroName = heroName;
        skeletonGraphic.Rig!.SetSkin(evolveLevel);
        skeletonGraphic.SetToSetupPose();
        skeletonGraphic.Rig.Prepare(Pictures.PixelsPerUnit * scale.X);
        justChanged = true;
        // Not seen before its pose fits.
        skeletonGraphic.Scale = Vector3.Zero;
        if (!dontChangeTimescale)
            skeletonGraphic.TimeScale = heroName == HeroIds.GOBLIN ? GOBLIN_SPEED : 1f;
        SetAnimationTime(forceCommonIdle);
    }

    /// <summary>Begins the idle pose again.</summary>
    public void SetAnimationTime(float time) => SetAnimationTime(false);

    private void SetAnimationTime(bool forceCommonIdle) =>
        skeletonGraphic.Play(!forceCommonIdle && heroPoseIdles.TryGetValue(lastHeroName, out string[]? idles) ? idles[0] : IDLE, loop: true);

    public override void VhoUpdate(float dt)
    {
        if (justChanged)
        {
            justChanged = false;
            setScale = true;
        }
        else if (setScale)
        {
            setScale = false;
            skeletonGraphic.Scale = lastHeroName == HeroIds.TAM ? scale * TAM_SCALE : scale;
        }
        if (!dontChangeAnimation)
            UpdateGoblin(dt);
    }

    // He cannot stand still for long.
    private void UpdateGoblin(float dt)
    {
        if (lastHeroName != HeroIds.GOBLIN)
        {
            if (!wasGoblin)
                return;
            wasGoblin = false;
            animTimer = 0f;
            skeletonGraphic.Play(IDLE, loop: true);
            return;
        }
        string[] idles = heroPoseIdles[HeroIds.GOBLIN];
        wasGoblin = true;
        animTimer += dt;
        if (animTimer < skeletonGraphic.Data!.FindAnimation(idles[lastAnimIndex])!.Duration / skeletonGraphic.TimeScale)
            return;
        animTimer = 0f;
        int index = GameMath.Roll(GOBLIN_FIDGETS) ? 1 : 0;
        if (index != lastAnimIndex)
            skeletonGraphic.Play(idles[index], loop: true);
        lastAnimIndex = index;
    }

    /// <summary>Whoever is large or carries large things gets smaller, until he fits in the room around his feet.</summary>
    public void FitInto(float left, float right, float height, float largest)
    {
        SkiaSharp.SKRect filled = skeletonGraphic.Rig!.Measure();
        scale = new Vector3(MathF.Min(MathF.Min(largest, height / -filled.Top), MathF.Min(left / -filled.Left, right / filled.Right)));
    }

    /// <summary>A hero who was just changed does not go on with the colours of the last one.</summary>
    public void SetSkeletonColor(Color color)
    {
        if (animatingColor && !justChanged)
            return;
        Tweens.Kill(skeletonGraphic);
        animatingColor = false;
        skeletonGraphic.Color = color;
    }

    public void DoSkeletonColor(Color color)
    {
        animatingColor = true;
        skeletonGraphic.ColorTo(color, 0.3f).OnComplete(() => animatingColor = false);
    }

    public void DoSkeletonFlash(Color color) => DoSkeletonColor(color);

    /// <summary>To white for a flash, and back to black.</summary>
    public EasedTween GlowTo(Color color, float duration) => Tweens.To(() => skeletonGraphic.Glow, value => skeletonGraphic.Glow = value, color, duration);
}
