using Engine.Host;
using Newtonsoft.Json.Linq;

namespace Tests;

// The window is resized, minimised or closed, the computer sleeps, a film plays or doesn't: whatever the player was in the
// middle of, he keeps what he has paid for and what he is owed.
internal sealed partial class Roamer
{
    /// <summary>What no absence may take from him; of lists the number counts.</summary>
    private static readonly string[] owned =
    [
        "mythstones", "scraps", "credits", "tokens", "aeon", "numTrinketPacks", "numCharmPacks", "trinkets", "artifacts", "numArtifactSlots",
        "numArtifactSlotsMythical", "boughtGearLevels", "boughtRunes", "boughtHeroSkins", "unlockedHeroIds", "unlockedTotemIds", "collectedUnlockIds",
        "heroEvolveLevels", "charmStatus", "iapsMade", "numPrestiges", "riftQuestDustCollected",
    ];

    private readonly TestBridge films = new();

    private static bool IsInTheMiddle() =>
        RewardedAdManager.inst!.IsWatchingAnyAd()
        || Sim.activeWorld.IsRaining()
        || Sim.activeWorld.drops.Exists(drop => drop.uiState != UiState.NONE)
        || Ui.state is UiState.SHOP_LOOTPACK_OPENING or UiState.SHOP_CHARM_PACK_OPENING or UiState.SHOP_SKINPACK_OPENING or UiState.SHOP_TRINKET_OPEN_POPUP
            or UiState.SHOP_LOOTPACK_SUMMARY or UiState.CHARM_SELECTING or UiState.ARTIFACTS_CRAFT or UiState.ARTIFACTS_REROLL or UiState.HEROES_EVOLVE
            or UiState.MODE_UNLOCK_REWARD or UiState.AD_POPUP or UiState.CHALLENGE_WIN or UiState.OFFLINE_EARNINGS;

    /// <summary>At some moment of what goes on now.</summary>
    private void Interrupt()
    {
        player.Pass(random.Next(20) / 10f);
        var time = TimeSpan.FromMinutes(random.Next(3) * 100);
        string moment = $"in {Ui.state}{(RewardedAdManager.inst!.IsWatchingAnyAd() ? " and a film" : "")}{(Sim.activeWorld.IsRaining() ? " and a rain" : "")}";
        string before = GetSave(Sim);
        switch (random.Next(4))
        {
            case 0:
                way.Add("minimised " + moment);
                player.Show(false);
                CheckSame(before, GetSave(Sim), "minimising", "saveTime");
                player.Show(true);
                break;
            case 1:
                way.Add($"asleep for {time} {moment}");
                player.Sleep(time);
                break;
            default:
                way.Add($"away for {time} {moment}");
                player.StayAway(time);
                break;
        }
        player.Pass(1f);
        var after = JObject.Parse(GetSave(Sim));
        foreach ((string name, JToken? value) in JObject.Parse(before))
        {
            if (owned.Contains(name) && Count(after[name]) < Count(value) - (ROUNDING * Math.Max(1, Count(value))))
                Fail($"{name} was {value} and has become {after[name]}.");
        }
    }

    // How much he has: of a table its entries and what they hold.
    private static double Count(JToken? value) => value switch
    {
        JObject entries => entries.Properties().Sum(entry => 1 + Count(entry.Value)),
        JArray list => list.Count,
        JValue { Type: JTokenType.Integer or JTokenType.Float } number => (double)number,
        _ => 0,
    };

    /// <summary>A film that plays ends sooner or later: to its end, closed before, or torn.</summary>
    private void WatchFilm()
    {
        RewardedAdManager cinema = RewardedAdManager.inst!;
        // Each start brings a new one.
        cinema.adBridge = films;
        if (!cinema.IsWatchingAnyAd() || RewardedAdManager.prepTime > 0f || random.Next(2) == 0)
            return;
        switch (random.Next(4))
        {
            case 0:
                way.Add("film torn");
                cinema.OnAdError("torn");
                break;
            case 1:
                way.Add("film closed early");
                cinema.OnAdClosed("");
                break;
            default:
                way.Add("film seen");
                cinema.OnRewardVideoValidated();
                cinema.OnAdClosed("");
                break;
        }
    }

    /// <summary>Whoever drags the window's edge there and back finds everything in its place.</summary>
    private void ResizeWindow()
    {
        (int width, int height) = (Screen.Width, Screen.Height);
        int newHeight = random.Next(400, 2000);
        int newWidth = random.Next(newHeight / 2, newHeight * 9 / 16);
        way.Add($"{newWidth} x {newHeight}");
        // What is about to end ends first.
        for (int i = 0; i < FRAMES_TO_SETTLE; i++)
            player.Step(0f);
        List<string> before = GetPlaces();
        Resize(newWidth, newHeight);
        Resize(width, height);
        List<string> after = GetPlaces();
        // Something that was being loaded may have come over everything.
        if (after.Count > 0 && !before.SequenceEqual(after))
            Fail($"After resizing {Ui.state} has {string.Join(", ", after.Except(before))} instead of {string.Join(", ", before.Except(after))}.");
        Resize(newWidth, newHeight);
    }

    private void Resize(int width, int height)
    {
        Screen.Resize(width, height);
        player.Step(0f);
    }

    private List<string> GetPlaces() =>
        [.. player.GetButtons().Select(found => $"{found.Button.Node.Parent}/{found.Button.Node} at {found.Pixel.X:0} {found.Pixel.Y:0}")];
}
