using DevTools;
using Engine.Host;
using Engine.Scene;
using Engine.Widgets;
using SkiaSharp;

namespace Tests;

/// <summary>A machine that stops for ten seconds, and a mouse that is gone before the frame ends: nothing breaks, and nothing grows.</summary>
public sealed class RoughMomentTests : IDisposable
{
    private const float STOP = 10f;

    /// <summary>World units; the view is 2.66 high. The curtain behind a fight is the largest thing.</summary>
    private const float LARGEST = 10f;

    private static readonly UiState[] screens =
    [
        UiState.HUB, UiState.MODE, UiState.HEROES, UiState.ARTIFACTS, UiState.SHOP, UiState.HEROES_GEAR, UiState.HEROES_SKILL, UiState.HEROES_NEW,
        UiState.HEROES_RUNES, UiState.MODE_UNLOCKS, UiState.MODE_PRESTIGE, UiState.SHOP_LOOTPACK_SELECT, UiState.HUB_ARTIFACTS, UiState.HUB_SHOP,
    ];

    private readonly Player player = new(LongGame.Create(1));
    private readonly SKBitmap picture = new(Screen.Width, Screen.Height);

    private static UiManager Ui => Player.Ui;
    private static World World => Player.Sim.activeWorld;

    public RoughMomentTests() => player.onFrame = CheckFrame;

    public void Dispose()
    {
        player.Dispose();
        picture.Dispose();
    }

    [Fact]
    public void ASlowMachineStartsAndOpensEveryScreen()
    {
        player.StayAway(TimeSpan.FromMinutes(5), STOP);
        UiManager.DEBUGDontShowTransitionInEditor = true;
        foreach (UiState screen in screens)
        {
            Ui.state = UiState.NONE;
            player.Step(STOP);
            Ui.selectedHeroGearSkills = Player.Sim.worldStandard.heroes[0];
            Ui.selectedShopPack = Player.Sim.lootpacks[1];
            Ui.state = screen;
            player.Step();
            player.Step(STOP);
            player.Step(STOP);
        }
        Faults.None(player.errors);
    }

    [Theory]
    [InlineData(TotemIds.LIGHTNING)]
    [InlineData(TotemIds.FIRE)]
    public void AClickThatLeavesTheWindowStrikesWhereItWas(string ring)
    {
        Player.Sim.LoadTotem(Player.Sim.GetTotemDataBase(ring), World);
        var place = new Vector2(Screen.Width - 1, Screen.Height * 0.6f);
        for (int i = 0; i < 100 && World.visualLinedEffects.Count == 0; i++)
        {
            Input.Add(new PointerEvent(PointerEvent.MOUSE, PointerPhase.Began, place, true));
            Input.Add(new PointerEvent(PointerEvent.MOUSE, PointerPhase.Ended, place, false));
            Input.Add(new PointerEvent(PointerEvent.MOUSE, PointerPhase.Moved, new Vector2(-1e6f), false));
            player.Step();
        }
        Assert.NotEmpty(World.visualLinedEffects);
        player.Pass(1f);
        Faults.None(player.errors);
    }

    /// <summary>For up to half a second it stood out of place, and the fight showed beside it.</summary>
    [Fact]
    public void APageFollowsTheEdgeOfTheWindowInEveryFrame()
    {
        var margins = new HashSet<float>();
        foreach (int height in (int[])[1640, 1600, 1500])
        {
            Screen.Resize(820, height);
            player.Step();
            margins.Add(Ui.uiTopAndBottomDelta);
        }
        Assert.Equal(3, margins.Count);
    }

    private void CheckFrame()
    {
        player.Draw(picture);
        if (Main.instance != null)
            CheckSize(Player.Stage.Root);
    }

    private static void CheckSize(Node node)
    {
        if (!node.Active)
            return;
        float size = Vector3.Distance(node.ToWorld(Vector3.UnitX), node.ToWorld(Vector3.Zero)) * MathF.Max(1f, MathF.Max(node.Size.X, node.Size.Y));
        if (node is Graphic)
            Assert.True(size <= LARGEST, $"{node.Name} in {node.Parent?.Name} is {size} units large.");
        foreach (Node child in node.Children)
            CheckSize(child);
    }
}
