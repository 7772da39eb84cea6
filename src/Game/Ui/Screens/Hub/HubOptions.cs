using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>The player's wishes: sound, music, language and more.</summary>
public partial class HubOptions : VhoBehaviour
{
    public Label textMusicOnOff, textSoundOnOff, textLanguage, storeName;
    public ButtonOnOff buttonMusicOnOff, buttonSoundOnOff;
    public GameButton buttonAdvancedOptions, buttonLanguage, buttonCredits, buttonBack, buttonAchievements, buttonLeaderboards, buttonContact, buttonWiki, buttonCommunity, buttonCloudSave, buttonDeleteSave, buttonSecret;
    public Label textHeader, textVersion, textPlayfabId;
    public GameButton playfabidCoppier;
    public Image cloudSaveIcon, achievementsIcon, leaderboardsIcon;
    public Picture googlePlayIcon;
    public int secret;
    public float secretTimer;
    public Picture disabledButtonSprite, enabledButtonSprite;
    public PanelAdvancedOptions panelAdvancedOptions;
    public UiManager? uiManager;

    public void InitStrings() { }
}
