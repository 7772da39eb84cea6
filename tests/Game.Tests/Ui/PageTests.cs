using System.Reflection;
using Engine.Host;
using Engine.Scene;
using Engine.Widgets;

namespace Tests;

/// <summary>What a new page is easily left without.</summary>
public sealed class PageTests : IDisposable
{
    private readonly Screens screens = Screens.Grown();

    public void Dispose() => screens.Dispose();

    /// <summary>Who has texts of his own gets them at the start and with every change of the language.</summary>
    [Fact]
    public void EveryPanelIsAskedForItsTexts()
    {
        var labels = new List<Label>();
        screens.ui.Node.FindAll(labels);
        labels.ForEach(label => label.Text = "");
        screens.ui.InitStrings();
        Faults.None(
            from field in typeof(UiManager).GetFields(BindingFlags.Public | BindingFlags.Instance)
            where field.FieldType.GetMethod("InitStrings", []) != null && field.GetValue(screens.ui) is Behaviour panel && !HasText(panel.Node)
            select field.Name + " has no texts: UiManager.InitStrings does not ask for them");
    }

    /// <summary>The player reads the key of a text that a language lacks.</summary>
    [Fact]
    public void EveryLanguageHasTheTextsOfThePages()
    {
        var labels = new List<Label>();
        screens.ui.Node.FindAll(labels);
        var lacking = new List<string>();
        foreach (Language language in LM.availableLanguages)
        {
            LM.SelectLanguage(language);
            screens.ui.InitStrings();
            lacking.AddRange(labels.Select(label => label.Text).Where(text => text is ['#', ..]).Select(text => $"assets/texts, {language}: {text[1..]} is missing"));
        }
        Faults.None(lacking.Distinct());
    }

    private static bool HasText(Node node)
    {
        var labels = new List<Label>();
        node.FindAll(labels);
        return labels.Exists(label => label.Text.Length > 0);
    }

    /// <summary>The key does what the page's own way back does.</summary>
    [Fact]
    public void TheBackKeyLeavesEveryPageOfTheHub()
    {
        var stuck = new List<string>();
        foreach (UiState screen in Enum.GetValues<UiState>().Where(screen => screen.ToString().StartsWith("HUB_", StringComparison.Ordinal) && screen != UiState.HUB_DATABASE_EVOLVE))
        {
            screens.ui.state = UiState.HUB;
            screens.Step();
            screens.ui.state = screen;
            screens.Pass(0.6f);
            Input.AddKey(Key.Back);
            screens.Step();
            if (screens.ui.state == screen)
                stuck.Add(screen + " ignores the back key: UiManager.GoBack does not know it");
            if (!screens.ui.IsInHubMenus(screen))
                stuck.Add(screen + " is missing in UiManager.IsInHubMenus");
        }
        Faults.None(stuck);
    }

    /// <summary>Else it would lead back to itself, and nobody would get out any more.</summary>
    [Theory]
    [InlineData(UiState.HUB_MODE_SETUP, UiState.RIFT_EFFECTS_INFO)]
    [InlineData(UiState.HUB_ARTIFACTS, UiState.ARTIFACTS_INFO)]
    public void APopupThatOpensTwiceLeadsBackToItsPage(UiState page, UiState popup)
    {
        UiManager ui = screens.ui;
        ui.state = page;
        screens.Step();
        ui.state = popup;
        ui.state = popup;
        screens.Pass(0.6f);
        screens.Tap(popup == UiState.ARTIFACTS_INFO ? ui.panelArtifactsInfo.buttonClose : ui.panelRiftEffectInfo.buttonOkay);
        Assert.Equal(page, ui.state);
    }
}
