namespace Ui;

// The runes of a ring.
public partial class UiManager
{
    private void InitRunes()
    {
        for (int i = 0; i < panelHeroesRunes.panelRunes.Length; i++)
        {
            int index = i;
            panelHeroesRunes.panelRunes[i].buttonUse.onClick = () => OnClickedPanelRuneUse(index);
            panelHeroesRunes.panelRunes[i].buttonRemove.onClick = () => OnClickedPanelRuneRemove(index);
        }
        panelHeroesRunes.buttonShop.onClick = () => GoTo(UiState.SHOP, SoundArchieve.inst.uiTabSwitch);
    }

    private void UpdateHeroesRunesScreen(TotemDataBase totemDataBase, PanelHeroesRunes panelHeroesRunes)
    {
        if (!stateJustChanged)
            return;
        panelHeroesRunes.ringSpine.totem = totemDataBase;
        panelHeroesRunes.textName.Text = LM.Get(totemDataBase.nameKey);
        panelHeroesRunes.textDesc.Text = totemDataBase.GetDesc();
        panelHeroesRunes.spriteRing = GetSpriteTotem(totemDataBase.id);
        panelHeroesRunes.spriteRingShine = GetSpriteTotemShine(totemDataBase.id);
        panelHeroesRunes.SetGround(spritesRuneScreenBgLeft.GetValueOrDefault(totemDataBase.id), spritesRuneScreenBgMiddle.GetValueOrDefault(totemDataBase.id));

        List<Rune> bought = sim.GetBoughtRunes(totemDataBase);
        List<Rune> worn = sim.GetWornRunes(totemDataBase);
        panelHeroesRunes.ShowList(bought.Count > 0, TutorialManager.IsShopTabUnlocked());
        for (int i = 0; i < panelHeroesRunes.wornRunes.Length; i++)
        {
            panelHeroesRunes.wornRunes[i].Enabled = i < worn.Count;
            if (i < worn.Count)
                panelHeroesRunes.wornRunes[i].Picture = GetSpriteRune(worn[i].id);
        }
        panelHeroesRunes.SetSprites(worn.Count);
        FillRuneRows([.. bought, .. sim.GetRunes(totemDataBase).Where(rune => !sim.IsRuneBought(rune))], panelHeroesRunes);
    }

    private void FillRuneRows(List<Rune> runes, PanelHeroesRunes panel)
    {
        for (int i = 0; i < panel.panelRunes.Length; i++)
        {
            PanelRune row = panel.panelRunes[i];
            row.Node.Active = i < runes.Count;
            if (i < runes.Count)
                row.SetDetails(runes[i], sim.IsRuneBought(runes[i]), sim.CanUseRune(runes[i]), sim.CanRemoveRune(runes[i]), GetSpriteRune(runes[i].id));
        }
        panel.FitList(runes.Count);
    }

    public void OnClickedPanelRuneUse(int index)
    {
        command = new UiCommandRuneUse { runeId = panelHeroesRunes.panelRunes[index].runeId };
        // The model puts it behind those that are worn already.
        panelHeroesRunes.TweenToSlot(index, sim.GetWornRunes(sim.activeWorld.totem!.GetData().GetDataBase()).Count);
        TutorialManager.EquippedRune();
        AddUiSound(SoundArchieve.inst.uiToggleOn);
    }

    public void OnClickedPanelRuneRemove(int index)
    {
        command = new UiCommandRuneRemove { runeId = panelHeroesRunes.panelRunes[index].runeId };
        TutorialManager.EquippedRune();
        AddUiSound(SoundArchieve.inst.uiToggleOff);
    }
}
