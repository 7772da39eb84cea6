using System.Numerics;
using DevTools;
using Engine.Scene;
using Render;
using Simulation;

namespace Workbench.Shots;

/// <summary>Everything that can fly, flash or lie about in a battle, side by side: shots, effects, pickups and creatures.</summary>
internal sealed class Parade : Node, IFrameStep
{
    private const float LEFT = -0.62f;
    private const float WIDTH = 1.3f;
    private const float ROW = 0.26f;

    private readonly RenderManager renderer;
    private readonly Simulator sim = new AutoPlayer(1).sim;
    private readonly World world;
    private readonly string what;
    private int count;
    private float time;

    public Parade(Stage stage, string what)
    {
        this.what = what;
        world = sim.activeWorld;
        world.activeChallenge.enemies.Clear();
        renderer = new RenderManager(stage);
        Fill();
    }

    public static IEnumerable<string> Parts => ["shots", "effects", "pickups", "creatures"];

    void IFrameStep.Step(float dt)
    {
        time += dt;
        foreach (Projectile shot in world.projectiles)
            shot.timeOnAir = time % shot.durFly;
        foreach (VisualEffect effect in world.visualEffects)
            effect.time = time % effect.dur;
        foreach (SwarmDragon dragon in world.swarmDragons)
            dragon.Update(dt);
        foreach (CurrencyDragon dragon in world.currencyDragons)
            dragon.stateTime += dt;
        world.adDragonTimeCounter += dt;
        renderer.Render(sim, world);
    }

    private void Fill()
    {
        switch (what)
        {
            case "shots":
                foreach (Projectile.Type type in Enum.GetValues<Projectile.Type>().Where(t => t != Projectile.Type.WARLOCK_REGRET))
                {
                    Vector3 place = Next(5);
                    var shot = new Projectile(null, type, Projectile.TargetType.NONE, null, 1f, new ProjectilePathLinear(), place) { visualVariation = 1 };
                    shot.InitPath(place, place + new Vector3(0.08f, 0, 0));
                    world.projectiles.Add(shot);
                }

                break;
            case "effects":
                foreach (VisualEffect.Type type in Enum.GetValues<VisualEffect.Type>().Where(t => t != VisualEffect.Type.GOBLIN_SACK))
                    world.visualEffects.Add(new VisualEffect(type, 1f) { pos = Next(4), skinIndex = 1 });
                break;
            case "pickups":
                foreach (CurrencyType type in Enum.GetValues<CurrencyType>())
                {
                    for (int variation = 0; variation < 4; variation++)
                        Lay(new DropCurrency(type, 1), variation);
                }

                Lay(new DropPowerupNonCritDamage(), 0);
                Lay(new DropPowerupCooldown(), 0);
                Lay(new DropPowerupRevive(), 0);
                break;
            default:
                world.adDragonState = World.AdDragonState.IDLE;
                world.adDragonPos = new Vector3(-0.35f, 0.5f, 0);
                world.adDragonDir = 1;
                world.currencyDragons.Add(new CurrencyDragon { state = CurrencyDragon.State.IDLE, pos = new Vector3(0.35f, 0.5f, 0), direction = -1, speed = 0.5f });
                world.currencyDragons.Add(new CurrencyDragon { state = CurrencyDragon.State.IDLE, pos = new Vector3(0.35f, 0.1f, 0), direction = 1, speed = 0.5f, visualVariation = 10 });
                world.treasureDrops.Add(new TreasureDrop { world = world, pos = new Vector3(-0.4f, -0.3f, 0), scale = 0.82f });
                world.treasureDrops.Add(new TreasureDrop { world = world, pos = new Vector3(0, -0.3f, 0), scale = 0.82f, state = TreasureDrop.State.EXPLODE, stateTime = 0.3f });
                world.swarmDragons.Add(new SwarmDragon { pos = new Vector3(-0.3f, 0.1f, 0), state = SwarmDragon.State.HEADING });
                world.swarmDragons.Add(new SwarmDragon { pos = new Vector3(0.4f, -0.3f, 0), state = SwarmDragon.State.HEADING, currentRotation = MathF.PI * 0.9f });
                break;
        }
    }

    private void Lay(Drop drop, int variation)
    {
        Vector3 place = Next(8);
        drop.InitVel(0, place, place.Y, Vector3.Zero);
        (drop.state, drop.variation, drop.scale, drop.endPosY) = (Drop.State.GROUND, variation, 1, place.Y);
        world.drops.Add(drop);
    }

    private Vector3 Next(int columns)
    {
        int i = count++;
        return new Vector3(LEFT + WIDTH * (i % columns + 0.5f) / columns - 0.03f, 0.75f - ROW * (i / columns), 0);
    }
}
