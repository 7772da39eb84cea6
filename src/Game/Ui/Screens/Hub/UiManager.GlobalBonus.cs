namespace Ui;

public partial class UiManager
{
    /// <summary>Damage bonuses add up with the general one; mines multiply.</summary>
    public static void SetModeGlobalBonus(ButtonGameMode modeButton, UniversalTotalBonus universalBonus)
    {
        PanelGlobalBonus panel = modeButton.panelGlobalBonus;
        double mines = universalBonus.mineDamageFactor;
        panel.SetDamageHero(mines * (universalBonus.damageHeroFactor + universalBonus.damageFactor - 1.0) - 1.0);
        panel.SetDamageRing(mines * (universalBonus.damageTotemFactor + universalBonus.damageFactor - 1.0) - 1.0);
        panel.SetGold(universalBonus.mineGoldFactor * universalBonus.goldFactor - 1.0);
        panel.SetHealth(universalBonus.mineHealthFactor * universalBonus.healthHeroFactor - 1.0);
    }
}
