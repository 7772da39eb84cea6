using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

// A hero's looks: unwrapping, putting on, buying.
public partial class UiManager
{
    private void InitHeroSkinChanger()
    {
        HeroSkinChanger panel = panelHeroSkinChanger;
        panel.closeButton.onClick = () => GoTo(panel.oldState, SoundArchieve.inst.uiMenuBack);
        panel.equipButton.gameButton.onClick = InitiateBuySelectedSkin;
    }

    private void OpenWardrobe(UiState before)
    {
        HeroSkinChanger panel = panelHeroSkinChanger;
        bool wasBuying = before == UiState.SKIN_BUYING_WARNING;
        if (!wasBuying)
            panel.oldState = before;
        OpenOverGear(UiState.CHANGE_SKIN, panel.oldState, SubContent.CHANGE_SKIN);
        panel.updateDetails = true;
        sim.isSkinsEverClicked = true;
        if (wasBuying)
            return;
        HeroDataBase hero = panel.oldState == UiState.HUB_DATABASE_HEROES ? GetSelectedDatabaseHero() : selectedHeroGearSkills!.GetData().GetDataBase();
        panel.selectedHero = hero;
        List<SkinData> skins = GetSortedSkins(hero);
        panel.SetScrollContentSize(skins.Count);
        panel.SelectSkin(skins.IndexOf(hero.equippedSkin));
        panel.ScrollTo(panel.selectedButtonIndex);
    }

    /// <summary>By the evolve level that they ask for.</summary>
    private List<SkinData> GetSortedSkins(HeroDataBase hero)
    {
        List<SkinData> skins = sim.GetHeroSkins(hero.id);
        skins.Sort(static (a, b) => b.CompareTo(a));
        return skins;
    }

    private void UpdateHeroSkinPopup()
    {
        HeroSkinChanger panel = panelHeroSkinChanger;
        if (!panel.updateDetails || panel.selectedHero == null)
            return;
        panel.updateDetails = false;
        List<SkinData> skins = GetSortedSkins(panel.selectedHero);
        for (int i = 0; i < panel.skinInvButtons.Count; i++)
        {
            SkinInventoryButton button = panel.skinInvButtons[i];
            button.Node.Active = button.newBadge.Active = i < skins.Count;
            if (i < skins.Count)
                ShowSkinButton(button, skins[i]);
        }
        ShowSelectedSkin(skins[panel.selectedButtonIndex]);
    }

    private void ShowSkinButton(SkinInventoryButton button, SkinData skin)
    {
        bool isUnlocked = skin.IsUnlockRequirementSatisfied(sim);
        button.ShowSkin(skin, GetHeroAvatar(skin), isUnlocked);
        button.priceTagParent.Active = skin.unlockType == SkinData.UnlockType.CURRENCY && !sim.IsSkinBought(skin);
        button.newBadge.Active = skin.isNew && isUnlocked;
        button.equippedCheckmark.Active = skin.belongsTo.equippedSkin == skin;
    }

    private void ShowSelectedSkin(SkinData skin)
    {
        HeroSkinChanger panel = panelHeroSkinChanger;
        panel.selectedSkin = skin;
        AddUiSound(SoundArchieve.inst.uiRingSelect);
        bool isUnlocked = skin.IsUnlockRequirementSatisfied(sim);
        bool isBought = sim.IsSkinBought(skin);
        bool isSeen = isUnlocked && skin.IsRevealed(isBought);
        ShowSkinOnHero(skin, isSeen);
        if (!isSeen || !isBought)
            panel.heroAnimation.SetAnimationTime(0f);
        panel.skinNameParent.Active = isSeen;
        panel.skinName.Text = skin.GetName();
        panel.skinDescription.Parent!.Active = !isUnlocked;
        panel.skinDescription.Text = isUnlocked ? "" : skin.GetUnlockHint();
        if (isUnlocked && skin.isNew)
        {
            command = new UiCommandSkinSelected { skinId = skin.id };
            panel.GetSelectedButton().newBadge.Active = false;
        }
        bool isForSale = skin.unlockType == SkinData.UnlockType.CURRENCY && !isBought && (isSeen || !isUnlocked);
        panel.equipButton.Node.Active = panel.currency.Node.Active = isForSale;
        if (isForSale)
            ShowSkinPrice(skin, isUnlocked);
        panel.soloEquipButton.Node.Active = isUnlocked && !isForSale && !(isSeen && skin.belongsTo.equippedSkin == skin);
        if (isSeen)
            ShowSkinAction("UI_EQUIP_SKIN", Palette.Buy, Palette.BuyInk, EquipSelectedSkin);
        else
            ShowSkinAction("UI_REVEAL_SKIN", Palette.LevelUp, Palette.LevelUpInk, RevealSelectedSkin);
    }

    private void ShowSkinOnHero(SkinData skin, bool isSeen)
    {
        HeroAnimation hero = panelHeroSkinChanger.heroAnimation;
        hero.SetHeroAnimation(skin.belongsTo.id, skin.index, false);
        if (hero.justChanged)
            hero.FitInto(260f, 420f, 490f, 2.05f);
        hero.SetSkeletonColor(isSeen ? Color.White : Color.Black);
        hero.skeletonGraphic.Glow = isSeen ? Color.Black : Palette.Ink;
    }

    private void ShowSkinPrice(SkinData skin, bool isUnlocked)
    {
        ButtonUpgradeAnim button = panelHeroSkinChanger.equipButton;
        bool canAfford = sim.CanCurrencyAfford(skin.currency, skin.cost);
        panelHeroSkinChanger.currency.SetCurrency(sim.GetCurrency(skin.currency));
        button.iconUpType = ButtonUpgradeAnim.GetIconTypeFromCurrency(skin.currency);
        button.textUp.Text = GameMath.GetDoubleString(skin.cost);
        button.gameButton.interactable = isUnlocked && canAfford;
        button.textCantAffordColorChange = !canAfford;
        button.textDownCantAffordColorChangeForced = !isUnlocked;
    }

    private void ShowSkinAction(string caption, Color face, Color ink, GameButton.VoidFunc action)
    {
        GameButton button = panelHeroSkinChanger.soloEquipButton;
        button.text!.Text = LM.Get(caption);
        button.text.Outline.Color = button.text.Shadow.Color = ink;
        button.raycastTarget.Picture = Drawn.Button(face);
        button.onClick = action;
    }

    private void EquipSelectedSkin()
    {
        SkinData skin = panelHeroSkinChanger.selectedSkin!;
        command = new UiCommandChangeHeroSkin { heroId = skin.belongsTo.id, skinId = skin.id };
        GoTo(panelHeroSkinChanger.oldState, SoundArchieve.inst.uiWorldUpgrade);
    }

    private void RevealSelectedSkin()
    {
        HeroSkinChanger panel = panelHeroSkinChanger;
        AddUiSound(SoundArchieve.inst.uiLootpackItem, 4);
        command = new UiCommandSkinRevealed { skinId = panel.selectedSkin!.id };
        panel.updateDetails = true;
        panel.heroAnimation.DoSkeletonColor(Color.White);
        panel.PlayRevealFX();
    }

    private void InitiateBuySelectedSkin() => GoTo(UiState.SKIN_BUYING_WARNING, SoundArchieve.inst.uiLootpackTap);

    private void InitSkinBuyingPopup()
    {
        BacksWith(panelSkinBuyingPopup.buttonNo, UiState.CHANGE_SKIN);
        panelSkinBuyingPopup.buttonYes.gameButton.onClick = BuySelectedSkin;
    }

    private void OpenSkinBuying()
    {
        panelSkinBuyingPopup.SetSkin(panelHeroSkinChanger.selectedSkin!);
        OpenOverGear(UiState.SKIN_BUYING_WARNING, panelHeroSkinChanger.oldState, SubContent.CHANGE_SKIN, SubContent.SKIN_BUYING);
    }

    private void UpdateSkinBuyingWarningPopup()
    {
        SkinData skin = panelHeroSkinChanger.selectedSkin!;
        ButtonUpgradeAnim button = panelSkinBuyingPopup.buttonYes;
        button.gameButton.interactable = sim.CanCurrencyAfford(skin.currency, skin.cost);
        if (!stateJustChanged)
            return;
        button.iconUpType = ButtonUpgradeAnim.GetIconTypeFromCurrency(skin.currency);
        button.textUp.Text = GameMath.GetDoubleString(skin.cost);
    }

    private void BuySelectedSkin()
    {
        HeroSkinChanger panel = panelHeroSkinChanger;
        GoTo(UiState.CHANGE_SKIN, SoundArchieve.inst.uiLootpackCurrency);
        command = new UiCommandBuyHeroSkin { skinId = panel.selectedSkin!.id };
        panel.PlayBuyFX(uiData.currencySprites[(int)panel.selectedSkin.currency]);
    }
}
