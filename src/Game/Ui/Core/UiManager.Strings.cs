using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// Texts that stay until the language changes.
public partial class UiManager
{
    public void InitStrings()
    {
        InitStringsTabBarButtons();
        panelAchievements.InitStrings();
        panelAdPopup.InitStrings();
        panelArtifactsCraft.InitStrings();
        panelArtifactsInfo.InitStrings();
        panelArtifactsRerollWindow.InitStrings();
        panelChallengeLose.InitStrings();
        panelChallengeWin.InitStrings();
        panelCredits.InitStrings();
        panelCurrencyWarning.InitStrings();
        panelGearScreen.InitStrings();
        panelHeroes.InitStrings();
        panelHeroesRunes.InitStrings();
        panelHeroEvolveSkin.InitStrings();
        panelHeroSkinChanger.InitStrings();
        panelSkinBuyingPopup.InitStrings();
        panelHub.InitStrings();
        panelHubDatabase.InitStrings();
        panelHubDatabase.panelGear.InitStrings();
        panelHubTotems.InitStrings();
        panelHubTotems.panelRunes.InitStrings();
        panelHubModeSetup.InitStrings();
        shopLootpackSelect.InitStrings();
        shopLootpackSummary.InitStrings();
        shopTrinketPackSelect.InitStrings();
        panelMerchantItemSelect.InitStrings();
        panelMine.InitStrings();
        panelMode.InitStrings();
        panelNewHero.InitStrings();
        panelNextUnlockStage.InitStrings();
        panelOfflineEarnings.InitStrings();
        panelPrestige.InitStrings();
        panelHubCharms.InitStrings();
        charmInfoPopup.InitStrings();
        panelCharmPackSelect.InitStrings();
        panelCharmPackOpening.InitStrings();
        panelCharmSelect.InitStrings();
        panelBuyCharmFlashOffer.InitStrings();
        panelRiftSelect.InitStrings();
        panelRiftEffectInfo.InitStrings();
        panelRunningCharms.InitStrings();
        panelSelectTotem.InitStrings();
        panelShop.InitStrings();
        panelSkillsScreen.InitStrings();
        panelSupportPopup.InitStrings();
        panelTrinketsScreen.InitStrings();
        panelSelectTrinket.InitStrings();
        panelDatabaseTrinket.InitStrings();
        panelTutorial.InitStrings();
        panelUnlockReward.InitStrings();
        panelUnlocks.InitStrings();
        panelUpdateRequired.InitStrings();
        xiaomiWarningPopup.InitStrings();
        hubOptions.InitStrings();
        hubOptions.panelAdvancedOptions.InitStrings();
        panelArtifactScroller.InitStrings();
        panelHubartifacts.InitStrings();
        panelHubShop.InitStrings();
        GameMath.InitStrings();
        textIdleGain.Text = LM.Get("UI_IDLE_GAIN");
        LM.uiShouldInitStrings = false;
    }

    public static string GetModeName(GameMode gameMode) => gameMode switch
    {
        GameMode.STANDARD => LM.Get("UI_ADVENTURE"),
        GameMode.CRUSADE => LM.Get("UI_TIME_CHALLENGE"),
        GameMode.RIFT => LM.Get("UI_RIFT"),
        _ => throw new NotImplementedException(),
    };

    public static string LevelString(int level) => level switch
    {
        0 => LM.Get("UI_LEVEL_COMMON"),
        1 => LM.Get("UI_LEVEL_UNCOMMON"),
        2 => LM.Get("UI_LEVEL_RARE"),
        3 => LM.Get("UI_LEVEL_EPIC"),
        4 => LM.Get("UI_LEVEL_LEGENDARY"),
        5 => LM.Get("UI_ARTIFACTS_MYTHICAL"),
        _ => throw new NotImplementedException(),
    };

    /// <summary>How the rarity follows a number of things.</summary>
    public static string LevelString(int level, int count) => count == 1 ? LevelString(level) : LM.Get(level switch
    {
        1 => "UI_LEVELS_UNCOMMON",
        2 => "UI_LEVELS_RARE",
        3 => "UI_LEVELS_EPIC",
        4 => "UI_LEVELS_LEGENDARY",
        _ => throw new NotImplementedException(),
    });

    /// <summary>Notes which texts below a node may shrink, and keeps them from it where the language cannot.</summary>
    public static void AddTextData(Node transform, bool canResize)
    {
        if (transform is Label label)
        {
            label.Behaviours.Add(new TextData { resizeTextForBestFit = label.BestFit });
            label.BestFit &= canResize;
        }
        for (int i = 0; i < transform.ChildCount; i++)
            AddTextData(transform.Children[i], canResize);
    }

    /// <summary>Lets the noted texts shrink again, or keeps them from it.</summary>
    public static void UseTextData(Node transform, bool canResize)
    {
        if (transform is Label label && label.Get<TextData>() is { } data)
            label.BestFit = canResize && data.resizeTextForBestFit;
        for (int i = 0; i < transform.ChildCount; i++)
            UseTextData(transform.Children[i], canResize);
    }
}
