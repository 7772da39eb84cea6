using System.Runtime.CompilerServices;
using Engine.Drawing;
using Engine.Host;
using Engine.Rigs;
using Engine.Widgets;
using SkiaSharp;

namespace Render;

/// <summary>
/// Draws the active world, anew each frame: everything on the battle line takes a view from a pool, and all that can be seen
/// of it follows from the model's state and times.
/// </summary>
public sealed partial class RenderManager : RenderArchieve
{
    public const float NON_EXISTANCE_OFFSET = 3f;
    public const float BLACK_CURTAIN_MAX_ALPHA = 0.67f;
    public const float BLACK_CURTAIN_HERO_Z_ADD = -31f;

    /// <summary>Seconds in which the dark lifts at the soonest: whoever casts again during his cast would only let it flash.</summary>
    private const float CURTAIN_LIFTS = 0.4f;

    /// <summary>What could not be drawn, each kind of failure once.</summary>
    public readonly HashSet<string> errors = [];

    private const float BLOW_SCALE = 0.7f;
    private const float LAST_BLOW_SCALE = 1.1f;

    /// <summary>Its flash belongs to the very frame of the blow.</summary>
    private const float BLOW_START = 2f / Animation.FRAMES_PER_SECOND;

    // In units of the battle: how far a lunge goes, from where on a figure has really left, and a height at which nobody looks for a bar.
    private const float LUNGE = 0.1f;
    private const float GONE = 0.2f;
    private const float SKY = 0.4f;

    private readonly ConditionalWeakTable<UnitHealthy, FigureMemory> memories = [];
    private Simulator sim;

    /// <summary>How far the figure posed last is from its unit's place: bars and markers go along.</summary>
    private Vector2 away;

    /// <summary>How far above its unit's place it was put.</summary>
    private float lift;

    private float curtain;

    /// <summary>Draws a whole frame. The order matters: pools hand out their views in it.</summary>
    public void Render(Simulator sim, World world)
    {
        BeginFrame(sim);
        FollowTime(world);
        Challenge challenge = world.activeChallenge;
        if (!world.isTransitioning)
        {
            TryRender(challenge.activeEnv);
            _worldBackground.Apply(world.timeSinceStartup);
        }
        else
        {
            // The curtain hides the change; the next place is ready when it opens.
            _backgrounds[(int)challenge.activeEnv.bg].Prepare(PlaceScale);
        }

        RenderAll(world.heroes);
        RenderAll(challenge.enemies);
        RenderAll(world.swarmDragons);
        RenderAll(world.treasureDrops);
        RenderAll(world.projectiles);
        RenderAll(world.drops);
        foreach (GlobalPastDamage damage in world.pastDamages)
            TryRender(damage);
        foreach (GlobalPastHeal heal in world.pastHeals)
            TryRender(heal);
        RenderAll(world.visualEffects);
        RenderAll(world.visualLinedEffects);
        if (world.totem != null)
            TryRender(world.totem);
        TryRender(world);
        TryRender(world.currencyDragons);
        timeWarp.Node.Active = world.timeWarpTimeLeft > 0f;
        curtain = Math.Max(world.blackCurtainRatio, curtain);
        _blackCurtain.Color = Color.Clear with { A = BLACK_CURTAIN_MAX_ALPHA * curtain };
        EndFrame();
    }

    /// <summary>Draws only the pickups, which can be seen over a screen that covers the battle.</summary>
    public void RenderDrops(Simulator sim, World world)
    {
        BeginFrame(sim);
        if (!world.isTransitioning)
            TryRender(world.activeChallenge.activeEnv);
        // It can be seen again at any moment.
        _worldBackground.Place?.Prepare(PlaceScale);
        RenderAll(world.drops);
        EndFrame();
    }

    private void BeginFrame(Simulator sim)
    {
        this.sim = sim;
        if (isViewNew)
            FitToView();
        // It also lifts while a screen covers the battle.
        curtain -= Clock.Delta / CURTAIN_LIFTS;
        groundShadows.Clear();
        numbers.Clear();
        foreach (IRenderPool pool in AllRenderPools.all)
            pool.OnPreFrame();
    }

    private static void EndFrame()
    {
        foreach (IRenderPool pool in AllRenderPools.all)
            pool.OnPostFrame();
    }

    private void RenderAll<T>(List<T> things) where T : class
    {
        for (int i = 0; i < things.Count; i++)
            TryRender(things[i]);
    }

    /// <summary>Draws one thing; if that fails, the others still appear.</summary>
    private void TryRender(object thing)
    {
        try
        {
            switch (thing)
            {
                case Environment place: SetBg(place.bg); break;
                case Hero hero: Render(hero, sim); break;
                case Enemy enemy: Render(enemy); break;
                case SwarmDragon dragon: Render(dragon); break;
                case TreasureDrop chest: Render(chest); break;
                case Projectile projectile: Render(projectile); break;
                case Drop drop: Render(drop, sim.activeWorld.gameMode); break;
                case GlobalPastDamage damage: Render(damage); break;
                case GlobalPastHeal heal: Render(heal); break;
                case VisualEffect effect: Render(effect); break;
                case VisualLinedEffect effect: Render(effect); break;
                case Totem totem: RenderIceManaGather(totem.world); break;
                case World world: RenderAdDragon(world); break;
                case List<CurrencyDragon>: RenderCurrencyDragons(sim.activeWorld); break;
            }
        }
        catch (Exception e)
        {
            if (errors.Add(e.ToString()))
                Log.Error(e);
        }
    }

    public void Render(Hero hero, Simulator sim)
    {
        switch (hero.GetId())
        {
            case HeroIds.HORATIO: RenderHoratio(hero); break;
            case HeroIds.THOUR: RenderThour(hero); break;
            case HeroIds.VEXX: RenderIda(hero); break;
            case HeroIds.KIND_LENNY: RenderKindLenny(hero); break;
            case HeroIds.WENDLE: RenderDerek(hero); break;
            case HeroIds.V: RenderSheela(hero); break;
            case HeroIds.BOOMER_BADLAD: RenderBomberman(hero); break;
            case HeroIds.SAM: RenderSam(hero); break;
            case HeroIds.LIA: RenderBlindArcher(hero); break;
            case HeroIds.JIM: RenderJim(hero); break;
            case HeroIds.TAM: RenderTam(hero); break;
            case HeroIds.WARLOCK: RenderWarlock(hero); break;
            case HeroIds.GOBLIN: RenderGoblin(hero); break;
            default: throw new NotImplementedException("No figure for the hero " + hero.GetId());
        }

        PutShieldBar(hero);
        PutHealthBar(hero, hero.trinket != null && sim.CanUpgradeTrinket(hero.trinket), 1f);
        PutTimeBar(hero, hero.GetAttackBarTimeRatio());
        RenderBuffs(hero, hero.IsInFrontBlackCurtain() ? BLACK_CURTAIN_HERO_Z_ADD : 0f, 1f);
    }

    public void Render(Enemy enemy)
    {
        switch (enemy.GetName())
        {
            case "BANDIT": RenderBandit(enemy); break;
            case "WOLF": RenderWolf(enemy); break;
            case "SPIDER": RenderSpider(enemy); break;
            case "BAT": RenderBat(enemy); break;
            case "MANGOLIES": RenderMagolies(enemy); break;
            case "SEMI CORRUPTED DWARF": RenderDwarfSemiCorrupted(enemy); break;
            case "SEMI CORRUPTED ELF": RenderElfSemiCorrupted(enemy); break;
            case "CORRUPTED ELF": RenderElfCorrupted(enemy); break;
            case "CORRUPTED DWARF": RenderDwarfCorrupted(enemy); break;
            case "CORRUPTED HUMAN": RenderHumanCorrupted(enemy); break;
            case "SEMI CORRUPTED HUMAN": RenderHumanSemiCorrupted(enemy); break;
            case "CHEST": RenderChest(enemy); break;
            case "BOSS": RenderBoss(enemy, enemy.IsEpic() ? 1f : 0.75f); break;
            case "BOSS ELF": RenderBossElf(enemy); break;
            case "BOSS HUMAN": RenderBossHuman(enemy); break;
            case "BOSS DWARF": RenderBossDwarf(enemy); break;
            case "BOSS MANGOLIES": RenderBossMangolies(enemy); break;
            default: throw new NotImplementedException("No figure for the enemy " + enemy.GetName());
        }

        float scale = enemy.data.dataBase.scale;
        PutHealthBar(enemy, false, scale);
        RenderBuffs(enemy, 0f, scale);
    }

    /// <summary>A spark where the blow landed.</summary>
    private void RenderBlow(UnitHealthy unit, FigureMemory memory, Vector3 pos)
    {
        float time = memory.GetSinceBlow(now) + BLOW_START;
        if (time >= SpineAnimHit.anim.Duration)
            return;
        Vector3 middle = unit.GetProjectileTargetOffset();
        SpineAnim spark = Place(poolHitAnimation, new Vector3(pos.X + middle.X, pos.Y + middle.Y, pos.Z + EFFECT_DEPTH), SpineAnimHit.anim, time, false);
        spark.gameObject.Scale = new Vector3(memory.isSlain ? LAST_BLOW_SCALE : BLOW_SCALE);
    }

    /// <summary>Poses a unit's figure, which has done a share of a leap, and puts its shadow on the ground.</summary>
    private void Pose(SpineAnim view, UnitHealthy unit, in FigurePose pose, Vector3 pos, float scale = 1f, float leap = 0f)
    {
        if (pose.animation != null)
        {
            FigureMemory memory = memories.GetOrCreateValue(unit);
            view.Apply(pose.animation, pose.time, pose.loop, memory.Follow(pose, unit, now));
            if (unit is Enemy { state: Enemy.State.DEAD } fallen && !fallen.IsBoss())
                pos.X = GetLyingX(fallen, view.skeleton, pos.X, scale / Sprite.ART_PER_UNIT);
            if (pose.flinches)
                RenderBlow(unit, memory, pos);
        }
        else if (pose.isSetup)
            view.SetToSetupPose();
        view.gameObject.LocalPosition = pos with { Y = pos.Y + GetHop(unit) };
        view.gameObject.Scale = new Vector3(scale, scale, 1f);
        SKPoint left = view.skeleton.Away;
        away = new Vector2(left.X, -left.Y) * (scale / Sprite.ART_PER_UNIT);
        away.X *= GameMath.Clamp((MathF.Abs(away.X) - LUNGE) / (GONE - LUNGE), 0f, 1f);
        SKRect shadow = view.skeleton.Shadow;
        away.X += (shadow.MidX * scale / Sprite.ART_PER_UNIT - away.X) * leap + pos.X - unit.pos.X;
        lift = pos.Y - unit.pos.Y;
        groundShadows.Add(pos, new SKRect(shadow.Left * scale, shadow.Top * scale, shadow.Right * scale, shadow.Bottom * scale), view.gameObject.Color.A);
    }
}
