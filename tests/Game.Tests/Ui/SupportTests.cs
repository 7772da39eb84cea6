using Engine.Storage;

namespace Tests;

public sealed class SupportTests : IDisposable
{
    private readonly ProcessState before = ProcessState.Take();

    public void Dispose() => before.PutBack();

    /// <summary>A double tap writes one letter, which tells who the player was before.</summary>
    [Fact]
    public void LettersTellWhoWrites()
    {
        Outside.Settings = new Settings();
        Outside.Settings.Set("link.support", "help@example.org");
        using var screens = Screens.Grown();
        PlayfabManager.playerId = "B";
        PlayfabManager.allPlayfabIds = ["A", "B", "C"];
        screens.ui.state = UiState.HUB_OPTIONS;
        screens.Pass(0.5f);
        Assert.False(screens.ui.hubOptions.buttonWiki.Node.Active);
        screens.Tap(screens.ui.hubOptions.buttonContact);
        screens.Pass(0.5f);
        screens.Tap(screens.ui.panelSupportPopup.feedback);
        screens.Tap(screens.ui.panelSupportPopup.feedback);
        (string to, string subject, string body) = Assert.Single(((FakeLinks)Outside.Links).sent);
        Assert.Equal(("help@example.org", "[FEEDBACK] VhO Support"), (to, subject));
        Assert.StartsWith("Please give us your feedback:\n\n\nid: B | other: A - C | version: 2.2.3 | ", body);
    }

    [Fact]
    public void ADoubleClickOpensOnePage()
    {
        Outside.Settings = new Settings();
        Outside.Settings.Set("link.wiki", "https://example.org/wiki");
        Outside.Settings.Set("link.store", "https://example.org/store");
        using var screens = Screens.Grown();
        foreach ((UiState page, GameButton button) in new[] { (UiState.HUB_OPTIONS, screens.ui.hubOptions.buttonWiki), (UiState.UPDATE_REQUIRED, screens.ui.panelUpdateRequired.gameButton) })
        {
            screens.ui.state = page;
            screens.Pass(1f);
            screens.Tap(button);
            screens.Tap(button);
        }
        Assert.Equal(["https://example.org/wiki", "https://example.org/store"], ((FakeLinks)Outside.Links).opened);
    }
}
