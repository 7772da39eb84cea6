/*
 * Stages a battle for pictures: the constructor sets up a simulator with the wanted heroes, ring,
 * ground and wave, and the stage then drives it through IFrameStep. Each step advances the clock,
 * puts taps and a skill into the model, adjusts health, updates the simulator and renders the
 * result. Input and health come before the update so that they count in the same step. The options
 * are read once, and the fields keep what the steps need.
 */
using System.Numerics;
using Core;
using DevTools;
using Engine.Host;
using Engine.Scene;
using Render;
using Simulation;
using Environment = Simulation.Environment;

namespace Workbench.Shots;

/// <summary>A fight that the model plays and the renderer draws, in any place, with heroes and a ring of choice.</summary>
internal sealed class Fight : Node, IFrameStep
{
    private const int SKILL_POINTS = 30;
    private const float HOLD = 2f;
    private const float TIME_BEFORE_CAST = 2.5f;
    private const float TIME_BETWEEN_TAPS = 0.22f;

    private static readonly Dictionary<string, (Environment.Bg Bg, string[] Enemies)> grounds = new()
    {
        ["village"] = (Environment.Bg.VILLAGE, ["BANDIT", "SEMI CORRUPTED HUMAN", "CORRUPTED HUMAN"]),
        ["forest"] = (Environment.Bg.FOREST, ["WOLF", "SEMI CORRUPTED ELF", "CORRUPTED ELF"]),
        ["dead-land"] = (Environment.Bg.DEAD_LAND, ["SEMI CORRUPTED DWARF", "CORRUPTED DWARF", "BAT"]),
        ["lava"] = (Environment.Bg.LAVA, ["SPIDER", "MANGOLIES", "BAT"]),
        ["desert"] = (Environment.Bg.DESERT, ["SEMI CORRUPTED DWARF", "BANDIT", "SPIDER"]),
        ["dungeon"] = (Environment.Bg.DUNGEON, ["CORRUPTED HUMAN", "BAT", "CORRUPTED DWARF"]),
        ["rift-dungeon"] = (Environment.Bg.RIFT_DUNGEON, ["CORRUPTED ELF", "MANGOLIES", "WOLF"]),
    };

    private readonly RenderManager renderer;
    private readonly Taps taps = new();
    private readonly bool isMortal;
    private readonly bool isStrong;
    private readonly int skillToCast;
    private float tapTimer;
    private float castTimer = TIME_BEFORE_CAST;

    /// <summary>
    /// Reads from the options: --heroes A,B  --level N  --skin N  --ring LIGHTNING  --wave N (waves of a multiple of 11 have a boss)
    /// --seed N  --cast N (the first hero casts that skill, 0 is the ultimate)  --mortal (heroes can die)  --strong (the first blow kills)  --no-taps.
    /// </summary>
    public Fight(Stage stage, string place, ShotVerb.Options options)
    {
        int Number(string name, int fallback) => options.Get(name) is { } text ? int.Parse(text) : fallback;
        LM.Initialize(ParsedLoc.Load(Path.Combine(AppContext.BaseDirectory, "assets", "texts")));
        isMortal = options.Has("--mortal");
        isStrong = options.Has("--strong");
        // A negative number stands for no cast, since 0 is a valid skill.
        skillToCast = Number("--cast", -1);
        Sim = new AutoPlayer(Number("--seed", 1)).sim;
        Sim.UnlockAllHeroes();
        // Pays for the heroes and upgrades bought below.
        World.gold.Increment(1e100);
        // Matches the end of the id without regard to case, so a short name is enough; a name that
        // matches none throws.
        World.LoadTotem(Sim.allTotems.First(totem => totem.id.EndsWith(options.Get("--ring") ?? TotemIds.LIGHTNING, StringComparison.OrdinalIgnoreCase)), []);
        // Adding time to negative infinity changes nothing, so the tapping interval is never
        // reached. For the ring of ice the remainder becomes NaN, which fails its comparison too.
        if (options.Has("--no-taps"))
            tapTimer = float.NegativeInfinity;
        foreach (string id in (options.Get("--heroes") ?? "HORATIO,THOUR,IDA").Split(','))
        {
            Sim.TryBuyNewHero(id);
            // A bought hero is expected at the end of the list, so the purchase above has to
            // succeed for the skin and level to reach the right one.
            Hero hero = World.heroes[^1];
            hero.data.dataBase.equippedSkin = Sim.GetHeroSkins(id).First(skin => skin.index == Number("--skin", 1));
            hero.IncrementNumUnspentSkillPoints(skillToCast >= 0 ? SKILL_POINTS : 0);
            // Ends only when the level is reached, so it relies on each upgrade being affordable.
            while (hero.GetLevel() < Number("--level", 2))
                World.TryUpgradeHero(hero);
        }

        (Environment.Bg bg, string[] enemies) = grounds[place];
        Environment first = World.activeChallenge.allEnvironments[0];
        // Leaves a single environment with the chosen ground and enemies; boss and epic enemies
        // are taken over from the first one. The wave is loaded after this, with the new
        // environment in place.
        World.activeChallenge.allEnvironments =
            [new Environment(bg, [.. enemies.Select(name => EnemyFactory.CreateEnemy(name, false))], first.enemiesBoss, first.enemiesEpic, null)];
        World.activeChallenge.LoadTotWave(Number("--wave", 190));
        renderer = new RenderManager(stage);
        renderer.OnScreenSizeChanged(new ScreenRes((int)stage.ViewSize.X, (int)stage.ViewSize.Y));
    }

    /// <summary>
    /// The names that the constructor accepts as a place; another one throws when the ground is
    /// looked up.
    /// </summary>
    public static IEnumerable<string> Places => grounds.Keys;

    public Simulator Sim { get; }

    public World World => Sim.activeWorld;

    void IFrameStep.Step(float dt)
    {
        Clock.Advance(dt);
        Tap(dt);
        Cast(dt);
        for (int i = 0; !isMortal && i < World.heroes.Count; i++)
        {
            // Heals the living before each update, so a hero dies only if one update takes the
            // full health. The dead are not brought back.
            if (World.heroes[i].IsAlive())
                World.heroes[i].healthRatio = 1;
        }

        for (int i = 0; isStrong && i < World.activeChallenge.enemies.Count; i++)
        {
            Enemy enemy = World.activeChallenge.enemies[i];
            // Leaves a trace of health instead of none, so that a blow in the simulation does the
            // killing. Min keeps an enemy that is already lower from being healed.
            enemy.healthRatio = Math.Min(enemy.healthRatio, 1e-12);
        }

        Sim.Update(dt, taps, null);
        Sim.ClearSounds();
        renderer.Render(Sim, World);
    }

    /// <summary>Quick taps among the enemies; the ring of ice wants to be held and let go.</summary>
    private void Tap(float dt)
    {
        // Taps last for one step; a held one has to be added again in each.
        taps.Reset();
        tapTimer += dt;
        var place = new Vector3(0.3f, 0, 0);
        if (World.totem is TotemIce)
        {
            // Holds for 2 seconds and lets go for 2: at 5 seconds the remainder of 4 is 1, so the
            // tap is held, at 7 it is 3 and released.
            if (tapTimer % (2 * HOLD) < HOLD)
                taps.AddOldSimPos(place);
        }
        else if (tapTimer >= TIME_BETWEEN_TAPS)
        {
            // Starts again from zero and drops the excess, so the interval is a whole number of
            // steps: at 1/60 second a tap comes every 14 steps.
            tapTimer = 0;
            taps.AddNewSimPos(place);
        }
    }

    private void Cast(float dt)
    {
        castTimer -= dt;
        if (castTimer < 0 && skillToCast >= 0)
        {
            // Subtracting time from infinity leaves infinity, so the skill is cast once.
            castTimer = float.PositiveInfinity;
            World.heroes[0].ActivateSkill(skillToCast);
        }
    }
}
