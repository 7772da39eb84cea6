using Engine.Host;
using Engine.Widgets;
using Newtonsoft.Json.Linq;

namespace Tests;

/// <summary>
/// Presses whatever can be pressed, wherever it leads, and sees to what must hold for everybody: what a tap changes is
/// shown at once, no balance turns into nonsense, a restart changes nothing, and the battle can always be reached.
/// </summary>
internal sealed partial class Roamer(Player player, int seed)
{
    // Turns of half a second and a tap.
    private const int LONGEST_WAY_BACK = 600;

    // The cloud and the like answer some frames later.
    private const int FRAMES_TO_SETTLE = 10;

    // Whoever lacks less than half a coin may buy all the same, and owes it.
    private const double LEAST_BALANCE = -0.5;

    private const double ROUNDING = 1e-4;

    // How many taps on other buttons a deep one is worth.
    private const int TEMPTATION = 5;

    /// <summary>
    /// How the names begin of what loading changes by itself: it counts the start and a tap, and unfinished lessons begin
    /// anew. The price of a film that was left is written, but not owed.
    /// </summary>
    private static readonly string[] changedByLoading = ["saveTime", "playerStatNumLogins", "playerStatNumTotTap", "tutState", "tutTimeCounter", "adReward"];

    /// <summary>The heroes' page refreshes itself twice a second, and the options cover the counters that they write in another way.</summary>
    private static readonly UiState[] shownLater = [UiState.HEROES, UiState.HUB_OPTIONS];

    private readonly Random random = new(seed);
    private readonly Beginner beginner = new(player);
    private readonly List<string> way = [];
    private readonly Dictionary<string, int> pressed = [];

    // Whoever does as he is told soon leaves a page again, so he explores for a while at a time.
    private bool isCurious;

    private static UiManager Ui => Player.Ui;
    private static Simulator Sim => Player.Sim;

    public void Roam(int acts)
    {
        for (int i = 1; i <= acts; i++)
        {
            if (i % 20 == 1)
                isCurious = random.Next(3) > 0;
            Act();
            if (random.Next(IsInTheMiddle() ? 8 : 100) == 0)
                Interrupt();
            player.Pass(random.Next(10) == 0 ? 5f : 0.5f);
            CheckBalances();
            if (i % 20 == 0)
                CheckSave();
            if (i % 50 == 0)
                GoBackToBattle();
            if (player.errors.Count > 0)
                Fail(player.errors[0]);
        }
    }

    private void Act()
    {
        WatchFilm();
        switch (random.Next(100))
        {
            case 0:
                ResizeWindow();
                break;
            case < 5:
                HurryUp();
                break;
            case < 10:
                PressBackKey();
                break;
            case < 90 when !isCurious:
                way.Add("as told");
                _ = beginner.FollowLesson() || beginner.Act();
                break;
            default:
                if (random.Next(4) == 0)
                    TurnWheel();
                PressAnything();
                break;
        }
    }

    private void PressBackKey()
    {
        way.Add("back key");
        Input.AddKey(Key.Back);
        player.Step();
    }

    private void TurnWheel()
    {
        way.Add("wheel");
        Input.Add(new PointerEvent(PointerEvent.MOUSE, PointerPhase.Moved, new Vector2(Screen.Width, Screen.Height) / 2f, false));
        Input.AddWheel(random.Next(-10, 5));
        player.Pass(0.5f);
    }

    // No time passes meanwhile, so that nothing but the tap can change what is shown.
    private void PressAnything()
    {
        (GameButton Button, Vector2 Pixel)[] found = [.. player.GetButtons()];
        if (found.Length == 0)
            return;
        random.Shuffle(found);
        // Mostly he is curious about what he has pressed least, and about what few find.
        (GameButton button, Vector2 pixel) = random.Next(4) == 0
            ? found[0]
            : found.MinBy(choice => pressed.GetValueOrDefault(GetName(choice.Button)) - (IsDeep(choice.Button) ? TEMPTATION : 0));
        string name = GetName(button);
        pressed[name] = pressed.GetValueOrDefault(name) + 1;
        way.Add($"{name} '{button.text?.Text}'");
        Refresh();
        player.Tap(pixel, 0f);
        for (int i = 0; i < FRAMES_TO_SETTLE; i++)
            player.Step(0f);
        UiState state = Ui.state;
        List<string> shown = Read();
        Refresh();
        List<string> right = Read();
        if (Ui.state == state && !shownLater.Contains(state) && !shown.SequenceEqual(right))
            Fail($"{state} shows {string.Join(", ", shown.Except(right))} instead of {string.Join(", ", right.Except(shown))}.");
    }

    /// <summary>
    /// Whether it leads to what can be done with an outfit, a trinket or an artifact, to evolving or to the next rifts:
    /// these lie so many taps deep that chance hardly ever finds them.
    /// </summary>
    private static bool IsDeep(GameButton button)
    {
        PanelArtifactScroller artifacts = Ui.panelArtifactScroller;
        PanelSelectedArtifact chosen = artifacts.panelSelectedArtifact;
        GameButton?[] deep =
        [
            Ui.panelGearScreen.buttonSkin, Ui.panelGearScreen.buttonEvolve.gameButton,
            Ui.panelHeroSkinChanger.soloEquipButton, Ui.panelHeroSkinChanger.equipButton.gameButton, Ui.panelSkinBuyingPopup.buttonYes.gameButton,
            Ui.panelTrinketsScreen.buttonTab, Ui.panelTrinketsScreen.buttonUpgrade.gameButton, Ui.panelSelectTrinket.buttonDestroy?.gameButton,
            artifacts.buttonTabMythical, chosen.buttonEnableDisable.gameButton, chosen.buttonReroll.gameButton, chosen.buttonPin,
            Ui.panelHubModeSetup.buttonSelectRift, Ui.panelRiftSelect.buttonDiscover,
        ];
        return deep.Contains(button) || button.Node.Name is "Skin" or "Artifact";
    }

    private static string GetName(GameButton button) => $"{Ui.state}: {button.Node.Parent?.Parent}/{button.Node.Parent}/{button.Node}";

    /// <summary>What would take many minutes comes now: a full bar of dust, trinkets' deeds, a dragon to catch, the end of a time challenge or a rift.</summary>
    private void HurryUp()
    {
        way.Add("hurry");
        Sim.riftQuestDustCollected = Math.Max(Sim.riftQuestDustCollected, Sim.GetRiftQuestDustRequired());
        foreach (Trinket trinket in Sim.allTrinkets)
            trinket.req.progress = trinket.req.req;
        World world = Sim.activeWorld;
        if (world.activeChallenge is ChallengeTime { state: Challenge.State.ACTION } challenge)
            (challenge.totWave, challenge.timeCounter) = random.Next(2) == 0 ? (challenge.targetTotWaveNo - 1, 0f) : (challenge.totWave, challenge.dur - 5f);
        else if (world == Sim.worldStandard && world.adDragonState == World.AdDragonState.NONEXISTANCE && Ui.state == UiState.NONE)
            world.ActivateAdDragon();
    }

    private void Refresh()
    {
        UiManager.stateJustChanged = true;
        player.Step(0f);
        player.Step(0f);
    }

    private static List<string> Read()
    {
        var labels = new List<Label>();
        Ui.Node.FindAll(labels);
        return [.. labels.Where(label => label.ActiveInHierarchy && label.Enabled).Select(label => label.Text)];
    }

    private void CheckBalances()
    {
        foreach (Currency purse in (Currency[])[Sim.credits, Sim.mythstones, Sim.scraps, Sim.tokens, Sim.aeons, .. Sim.allWorlds.Select(world => world.gold)])
        {
            if (!double.IsFinite(purse.GetAmount()) || purse.GetAmount() < LEAST_BALANCE)
                Fail($"The player has {purse.GetAmount()} {purse.type}.");
        }
    }

    /// <summary>A second game that loads what this one would save now has to save the same.</summary>
    private void CheckSave()
    {
        // Whoever prestiges before he has collected the milestone for it gets it with the next start; here he gets it now.
        if (Sim.numPrestiges > 0)
            Sim.TryCollectUnlockReward(Sim.GetUnlock(UnlockIds.PRESTIGE));
        string save = GetSave(Sim);
        (bool hasEverHadTime, DateTime earned) = (Main.hasEverHadPlayfabTime, Main.lastOfflineEarnedTime);
        Action putBack = SharedState.Remember();
        RewardedAdManager? cinema = RewardedAdManager.inst;
        RewardedAdManager.inst = new() { canGiveCrashReward = true };
        var copy = new Main();
        copy.LoadSim(SaveLoadManager.Load(save), false);
        string after = GetSave(copy.sim);
        putBack();
        RewardedAdManager.inst = cinema;
        (Main.hasEverHadPlayfabTime, Main.lastOfflineEarnedTime) = (hasEverHadTime, earned);
        // Behind a result the heroes have put down what they counted.
        bool isOver = Sim.allWorlds.Exists(world => world.activeChallenge.HasWon() || world.activeChallenge.HasLost());
        CheckSame(save, after, "a restart", isOver ? [.. changedByLoading, "heroGeneric"] : changedByLoading);
    }

    private void CheckSame(string before, string after, string what, params string[] changed)
    {
        var found = JObject.Parse(after);
        foreach ((string name, JToken? value) in JObject.Parse(before))
        {
            if (!changed.Any(name.StartsWith) && !IsSame(value, found[name]))
                Fail($"After {what} {name} is {found[name]} instead of {value}.");
        }
    }

    private static string GetSave(Simulator sim) => SaveLoadManager.GetJsonOfCurrentState(sim, Main.hasEverHadPlayfabTime, Main.lastOfflineEarnedTime);

    private static bool IsSame(JToken? a, JToken? b) => (a, b) switch
    {
        (JObject x, JObject y) => x.Count == y.Count && x.Properties().All(entry => IsSame(entry.Value, y[entry.Name])),
        (JArray x, JArray y) => x.Count == y.Count && x.Zip(y, IsSame).All(isSame => isSame),
        (JValue { Value: double x }, JValue { Value: double y }) => Math.Abs(x - y) <= ROUNDING * Math.Max(1, Math.Abs(x)),
        _ => JToken.DeepEquals(a, b),
    };

    private void GoBackToBattle()
    {
        for (int turn = 0; Ui.state != UiState.NONE || !player.CanTap(Ui.tabBarButtons[2].gameButton); turn++)
        {
            if (turn == LONGEST_WAY_BACK)
                Fail($"Nothing leads from {Ui.state} back to the battle.");
            WatchFilm();
            if (random.Next(4) == 0 || !(beginner.FollowLesson() || beginner.Act()))
            {
                if (random.Next(2) == 0)
                    PressBackKey();
                else if (player.GetButtons() is { Count: > 0 } buttons)
                    player.Tap(buttons[random.Next(buttons.Count)].Pixel);
            }
            player.Pass(0.5f);
        }
    }

    private void Fail(string message) => player.Fail($"{message}\nSeed {seed}, after these acts:\n{string.Join("\n", way.TakeLast(20))}\n");
}
