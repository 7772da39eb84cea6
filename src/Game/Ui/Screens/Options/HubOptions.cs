using Engine.Drawing;
using Engine.Host;
using Engine.Motion;
using Engine.Widgets;

namespace Ui;

/// <summary>The player's wishes: sound, music, language and more.</summary>
public partial class HubOptions : VhoBehaviour
{
    public static readonly Color storeIsAuthedColor = Utility.HexColor("E2F755");
    public static readonly Color storeIsNotAuthedColor = Utility.HexColor("625242");
    public static readonly Color storeDisabledColor = Utility.HexColor("27313A");

    public Label textMusicOnOff, textSoundOnOff, textLanguage, storeName;
    public ButtonOnOff buttonMusicOnOff, buttonSoundOnOff;
    public GameButton buttonAdvancedOptions, buttonLanguage, buttonCredits, buttonBack, buttonAchievements, buttonLeaderboards, buttonContact, buttonWiki, buttonCommunity, buttonCloudSave, buttonDeleteSave, buttonSecret;
    public Label textHeader, textVersion, textPlayfabId, textCopied;
    public GameButton playfabidCoppier;
    public Image cloudSaveIcon, achievementsIcon, leaderboardsIcon;
    public Picture googlePlayIcon;
    public int secret;
    public float secretTimer;
    public Picture disabledButtonSprite, enabledButtonSprite;
    public PanelAdvancedOptions panelAdvancedOptions;
    public UiManager? uiManager;

    public override void Register()
    {
        AddToInits();
        AddToUpdates();
    }

    public override void Init()
    {
        buttonAdvancedOptions.onClick = OpenAdvancedOptions;
        panelAdvancedOptions.closeButton.onClick = () =>
        {
            panelAdvancedOptions.Node.Active = false;
            UiManager.AddUiSound(SoundArchieve.inst.uiMenuBack);
        };
        playfabidCoppier.onClick = Button_CoppyPlayfabId;
        cloudSaveIcon.Picture = googlePlayIcon;
    }

    // Slow taps on the version do not add up.
    public override void VhoUpdate(float dt)
    {
        const float TOO_SLOW = 0.4f;
        if (secret <= 0)
            return;
        secretTimer += dt;
        if (secretTimer <= TOO_SLOW)
            return;
        secretTimer = 0f;
        secret--;
    }

    private void OpenAdvancedOptions()
    {
        panelAdvancedOptions.Node.Active = true;
        panelAdvancedOptions.OrderWidgetPositions(uiManager!.CountNotificationSwitches());
        UiManager.AddUiSound(SoundArchieve.inst.uiOpenMenu);
    }

    public void InitStrings()
    {
        textHeader.Text = LM.Get("UI_BACK");
        textMusicOnOff.Text = LM.Get("UI_OPTIONS_MUSIC");
        textSoundOnOff.Text = LM.Get("UI_OPTIONS_SOUND");
        textLanguage.Text = LM.Get("UI_OPTIONS_LANGUAGE");
        textCopied.Text = LM.Get("UI_OPTIONS_COPIED");
        Utility.OptimizeFontSizes([textMusicOnOff, textSoundOnOff, textLanguage]);
        buttonContact.text!.Text = Utility.UppercaseFirst(LM.Get("UI_OPTIONS_SUPPORT"));
        buttonLanguage.text!.Text = LM.Get("LANGUAGE_NAME");
        buttonWiki.text!.Text = LM.Get("OPTIONS_WIKI");
        buttonCommunity.text!.Text = LM.Get("OPTIONS_COMMUNITY");
        buttonDeleteSave.text!.Text = LM.Get("OPTIONS_HARD_RESET");
        buttonAdvancedOptions.text!.Text = LM.Get("OPTIONS_ADVANCED");
        Utility.OptimizeFontSizes([buttonContact.text, buttonLanguage.text, buttonWiki.text, buttonCommunity.text, buttonDeleteSave.text]);
        buttonAdvancedOptions.text.FontSize = buttonCredits.text!.FontSize = buttonContact.text.FontSize;
        storeName.Text = UiManager.GetStoreNameString();
        (storeCaptions[0].Text, storeCaptions[1].Text, storeCaptions[2].Text) =
            (LM.Get("UI_OPTIONS_ACHIEVEMENTS"), LM.Get("UI_OPTIONS_RANKS"), LM.Get("OPTIONS_CLOUD"));
        ButtonOnOff.onString = LM.Get("UI_OPTIONS_ON");
        ButtonOnOff.offString = LM.Get("UI_OPTIONS_OFF");
    }

    public void Button_CoppyPlayfabId()
    {
        Device.Copy(PlayfabManager.playerId ?? "");
        Tweens.Kill(textCopied);
        textCopied.Alpha = 1f;
        textCopied.FadeTo(0f, 0.3f).Delay(1.5f);
    }
}
