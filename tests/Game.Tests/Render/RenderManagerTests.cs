using Engine.Host;
using Engine.Scene;
using SkiaSharp;

namespace Tests;

public sealed class RenderManagerTests
{
    private const float FRAME = 1 / 30f;

    private readonly Stage stage = new();
    private readonly RenderManager renderer;

    public RenderManagerTests()
    {
        Log.IsEnabled = false;
        LM.Initialize(ParsedLoc.Load(Path.Combine(Packs.Folder, "texts")));
        renderer = new RenderManager(stage);
    }

    /// <summary>All heroes with all their skills, deaths and revivals, against everything that a place sends.</summary>
    [Theory]
    [InlineData("HORATIO,THOUR,IDA,KIND_LENNY,DEREK", "totemFire", 330)]
    [InlineData("SHEELA,BOMBERMAN,SAM,BLIND_ARCHER,JIM", "totemEarth", 900)]
    [InlineData("TAM,WARLOCK,GOBLIN,HORATIO", "totemLightning", 550)]
    public void WhateverAFightBringsCanBeDrawn(string heroes, string ring, int totWave)
    {
        Simulator sim = new DevTools.AutoPlayer(1).sim;
        World world = sim.activeWorld;
        sim.UnlockAllHeroes();
        world.gold.Increment(1e100);
        world.LoadTotem(sim.GetTotemDataBase(ring), []);
        foreach (string id in heroes.Split(','))
        {
            sim.TryBuyNewHero(id);
            world.heroes[^1].IncrementNumUnspentSkillPoints(40);
        }

        world.activeChallenge.LoadTotWave(totWave);
        using var surface = SKSurface.CreateNull(820, 1458);
        var taps = new Taps();
        for (int i = 0; i < 1800; i++)
        {
            taps.Reset();
            if (i % 9 == 0)
                taps.AddNewSimPos(new Vector3(0.3f, 0f, 0f));
            // Each hero casts its skills in turn.
            Hero hero = world.heroes[i / 30 % world.heroes.Count];
            if (i % 30 == 0 && hero.IsAlive() && hero.runningSkill == null)
                hero.ActivateSkill(i / 150 % hero.activeSkills.Count);
            sim.Update(FRAME, taps, null);
            sim.ClearSounds();
            renderer.Render(sim, world);
            stage.Draw(surface.Canvas);
        }

        Faults.None(renderer.errors);
    }

    [Fact]
    public void OnlyPickupsOverAScreenAreShownWhileItCoversTheBattle()
    {
        Simulator sim = new DevTools.AutoPlayer(1).sim;
        World world = sim.activeWorld;
        var fallen = new DropCurrency(CurrencyType.GOLD, 1);
        fallen.InitVel(0f, Vector3.Zero, 0f, Vector3.Zero);
        var prize = new DropCurrency(CurrencyType.GOLD, 1) { uiState = UiState.HUB, variation = fallen.variation };
        prize.InitVel(0f, Vector3.Zero, 0f, Vector3.Zero);
        prize.variation = fallen.variation = 0;
        prize.state = fallen.state = Drop.State.GROUND;

        renderer._sceneRenderers.Active = false;
        world.drops = [prize, fallen];
        renderer.RenderDrops(sim, world);
        Assert.Equal((1, -120f), (renderer._uiSceneRenderers.ChildCount, renderer._uiSceneRenderers.Children[0].LocalPosition.Z));
        Assert.True(renderer._uiSceneRenderers.Children[0].ActiveInHierarchy);

        // The view goes back to the battle with the next pickup that lies there.
        renderer._sceneRenderers.Active = true;
        world.drops = [fallen];
        renderer.Render(sim, world);
        Assert.Equal(0, renderer._uiSceneRenderers.ChildCount);
    }

    [Fact]
    public void NumbersThatAppearTogetherCanAllBeRead()
    {
        Simulator sim = new DevTools.AutoPlayer(1).sim;
        World world = sim.activeWorld;
        world.gold.Increment(1e6);
        sim.UnlockAllHeroes();
        sim.TryBuyNewHero("HORATIO");
        for (int i = 0; i < 6; i++)
            world.AddPastDamage(new GlobalPastDamage(world.heroes[0], new Damage(1e6 + i)) { highlight = true });
        renderer.Render(sim, world);
        Vector3[] places = [.. renderer._floaterContainer.Children.Select(number => number.LocalPosition)];
        Assert.Equal(6, places.Length);
        for (int i = 0; i < places.Length; i++)
            Assert.All(places[..i], other => Assert.True(MathF.Abs(other.Y - places[i].Y) > 25f || MathF.Abs(other.X - places[i].X) > 60f));
    }

    [Fact]
    public void InACrowdTheGreatestNumbersAreSeenWhole()
    {
        World world = new DevTools.AutoPlayer(1).sim.activeWorld;
        world.activeChallenge.LoadTotWave(5);
        Enemy enemy = world.activeChallenge.enemies[0];
        enemy.pos = new Vector3(0.7f, 0f, 0f);
        for (int i = 0; i < 40; i++)
            world.AddPastDamage(new GlobalPastDamage(enemy, new Damage(Math.Pow(10, i % 20))));
        renderer.Render(world.currentSim, world);
        renderer.Render(world.currentSim, world);
        FloatingText[] seen = [.. renderer._floaterContainer.Children.OfType<FloatingText>().Where(number => number.Active)];
        Assert.InRange(seen.Length, 2, 10);
        Assert.Contains(seen, number => number.Text == GameMath.GetDoubleString(1e19));
        Assert.All(seen, number => Assert.True(number.LocalPosition.X + FloatingText.GetRoom(number.Font, number.Text, false).X * 0.65f < 410f));
    }

    /// <summary>Who is struck down before he has come in falls where the player sees it.</summary>
    [Fact]
    public void NobodyFallsOutsideTheView()
    {
        World world = new DevTools.AutoPlayer(1).sim.activeWorld;
        world.activeChallenge.LoadTotWave(5);
        Enemy enemy = world.activeChallenge.enemies[0];
        enemy.pos = enemy.posSpawnStart = new Vector3(1.3f, 0f, 0f);
        enemy.state = Enemy.State.SPAWN_TRANSLATE;
        Assert.True(ShownX() > 0.75f);
        enemy.state = Enemy.State.DEAD;
        enemy.healthRatio = 0;
        ShownX();
        world.timeSinceStartup += 0.2;
        Assert.InRange(ShownX(), 0.3f, 0.6f);

        float ShownX()
        {
            renderer.Render(world.currentSim, world);
            return renderer._sceneRenderers.Children.OfType<Engine.Widgets.Figure>().First(figure => figure.Active && figure.Name == "Bandit").X;
        }
    }

    /// <summary>Bats strike by hand, and may be stopped while they are over there.</summary>
    [Fact]
    public void WhoIsStunnedInHisLeapDoesNotJumpHome()
    {
        Simulator sim = new DevTools.AutoPlayer(1).sim;
        World world = sim.activeWorld;
        world.gold.Increment(1e6);
        sim.UnlockAllHeroes();
        sim.TryBuyNewHero(HeroIds.HORATIO);
        int wave = 660;
        Enemy bat;
        do
        {
            world.activeChallenge.LoadTotWave(wave++);
            bat = world.activeChallenge.enemies[0];
        }
        while (bat.GetName() != "BAT");
        bat.pos = bat.posSpawnEnd;
        bat.state = Enemy.State.IDLE;
        float home = ShownX();

        (bat.state, bat.attackTarget, bat.timeCounterAttackActive) = (Enemy.State.ATTACK, world.heroes[0], bat.data.timeDamage);
        float x = ShownX(), way = home - x;
        Assert.True(way > 0.3f);
        bat.state = Enemy.State.STUN;
        for (int i = 0; i < 8; i++)
        {
            world.timeSinceStartup += FRAME;
            float before = x;
            x = ShownX();
            Assert.InRange(x - before, 0f, way / 5f);
        }
        Assert.Equal(home, x, 0.001f);

        float ShownX()
        {
            renderer.Render(sim, world);
            return renderer._sceneRenderers.Children.OfType<Engine.Widgets.Figure>().First(figure => figure.Active && figure.Name == "Bat").X;
        }
    }

    /// <summary>The model lets an enemy fall one step after the blow; the spark of the blow stays.</summary>
    [Fact]
    public void TheLastBlowSparksWhileItsVictimFalls()
    {
        World world = new DevTools.AutoPlayer(1).sim.activeWorld;
        world.activeChallenge.LoadTotWave(5);
        Enemy enemy = world.activeChallenge.enemies[0];
        enemy.state = Enemy.State.IDLE;
        Assert.False(IsSparking());
        enemy.lastDamage = new PastDamage(new Damage(1));
        enemy.healthRatio = 0;
        Assert.True(IsSparking());
        enemy.state = Enemy.State.DEAD;
        world.timeSinceStartup += FRAME;
        Assert.True(IsSparking());
        world.timeSinceStartup += 1;
        Assert.False(IsSparking());

        bool IsSparking()
        {
            renderer.Render(world.currentSim, world);
            return renderer._sceneRenderers.Children.OfType<Engine.Widgets.Figure>().Any(figure => figure.Active && figure.Name == "HitAnimation");
        }
    }

    [Fact]
    public void FrostDoesNotBlinkWhenTheFingerLeavesTheIceRing()
    {
        Simulator sim = new DevTools.AutoPlayer(1).sim;
        World world = sim.activeWorld;
        sim.LoadTotem(sim.GetTotemDataBase(TotemIds.ICE), world);
        var ring = (TotemIce)world.totem!;
        Assert.Equal(ShownWidth(-0.001f), ShownWidth(0f), 1f);

        float ShownWidth(float time)
        {
            ring.timeManaGather = time;
            renderer.Render(sim, world);
            return renderer._sceneRenderers.Children.OfType<Engine.Widgets.Figure>().First(figure => figure.Active && figure.Name == "TotemIceManaGather").Rig!.Measure().Width;
        }
    }

    [Fact]
    public void ATapLandsOnWhatIsSeenThere()
    {
        Main.instance = new Main { stage = stage };
        renderer.OnScreenSizeChanged(new ScreenRes(820, 1458));
        Vector3 enemy = new(0.3f, -0.2f, 0f);
        Vector2 pixel = stage.ToPixel(renderer._sceneRenderers.ToWorld(enemy));
        Assert.Equal(0f, Vector3.Distance(enemy, GameMath.ConvertPointerPosToGameSpace(new Vector3(pixel, 0f))), 0.0001f);
    }

    [Fact]
    public void ThePlaceChangesWhenTheCurtainHasClosed()
    {
        Simulator sim = new DevTools.AutoPlayer(1).sim;
        World world = sim.activeWorld;
        BackgroundSpineAnim background = stage.World.Find<BackgroundSpineAnim>()!;
        renderer.Render(sim, world);
        Assert.Equal("places/village", background.Place!.Name);
        world.activeChallenge.activeEnv = world.activeChallenge.allEnvironments[1];
        world.OnEnvironmentIsToChange();
        renderer.Render(sim, world);
        Assert.Equal("places/village", background.Place.Name);
        world.OnEnvironmentTransitionUiWindowClosed();
        renderer.Render(sim, world);
        Assert.Equal("places/forest", background.Place.Name);
    }

    /// <summary>9:16 and wider, half-way, 1:2 and narrower.</summary>
    [Theory]
    [InlineData(1125, 2000, 2.66f)]
    [InlineData(2000, 1125, 2.66f)]
    [InlineData(1700, 3200, 2.93f)]
    [InlineData(1000, 2000, 3.2f)]
    [InlineData(900, 2000, 3.2f)]
    public void TheViewGrowsOnNarrowScreens(int width, int height, float viewHeight)
    {
        renderer.OnScreenSizeChanged(new ScreenRes(width, height));
        Assert.Equal(viewHeight, stage.ViewHeight, 0.0001f);
    }
}
