namespace Ui;

/// <summary>A chest gives away what it holds, piece by piece.</summary>
public partial class ShopLootpackOpening : VhoBehaviour
{
    public enum State { Begin, OpenChest, GearBegin, GearOpen, GearReceive, GearScraps, GearFadeOut, CurrencyCard, CurrencyCardFadeOut, RuneCard, RuneCardFadeOut, TrinketCard, TrinketCardFadeOut }
    public enum SubState { None, LootSimpleGearFadeOut }

    public State state;
    public SubState subState;

    public void SetLootpack(ShopPack pack) { }

    public void ResetStuff() { }

    public void OnClicked() { }
}
