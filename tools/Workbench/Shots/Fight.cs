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
    private const int HERO_LEVEL = 2;
    private const float TIME_BETWEEN_TAPS = 0.22f;

    private static readonly Dictionary<string, (Environment.Bg Bg, string[] Enemies)> Grounds = new()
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
    private float tapTimer;

    public Fight(Stage stage, string place, IEnumerable<string> heroes, string ring, int totWave, int seed)
    {
        LM.Initialize(ParsedLoc.Load(Path.Combine(AppContext.BaseDirectory, "assets", "texts")));
        Sim = new AutoPlayer(seed).sim;
        Sim.UnlockAllHeroes();
        World.gold.Increment(1e100);
        World.LoadTotem(Sim.allTotems.First(totem => totem.id == ring), []);
        foreach (string hero in heroes)
        {
            Sim.TryBuyNewHero(hero);
        }

        foreach (Hero hero in World.heroes)
        {
            while (hero.GetLevel() < HERO_LEVEL)
            {
                World.TryUpgradeHero(hero);
            }
        }

        (Environment.Bg bg, string[] enemies) = Grounds[place];
        Environment first = World.activeChallenge.allEnvironments[0];
        World.activeChallenge.allEnvironments =
            [new Environment(bg, [.. enemies.Select(name => EnemyFactory.CreateEnemy(name, false))], first.enemiesBoss, first.enemiesEpic, null)];
        World.activeChallenge.LoadTotWave(totWave);
        renderer = new RenderManager(stage);
        renderer.OnScreenSizeChanged(new ScreenRes((int)stage.ViewSize.X, (int)stage.ViewSize.Y));
    }

    public static IEnumerable<string> Places => Grounds.Keys;

    public Simulator Sim { get; }

    public World World => Sim.activeWorld;

    void IFrameStep.Step(float dt)
    {
        Tap(dt);
        Sim.Update(dt, taps, null);
        Sim.ClearSounds();
        renderer.Render(Sim, World);
    }

    private void Tap(float dt)
    {
        taps.Reset();
        tapTimer += dt;
        if (tapTimer >= TIME_BETWEEN_TAPS)
        {
            tapTimer = 0;
            taps.AddNewSimPos(new Vector3(0.3f, 0, 0));
        }
    }
}
