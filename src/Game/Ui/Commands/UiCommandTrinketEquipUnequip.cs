namespace Ui;

/// <summary>Gives a trinket to a hero, or takes it off.</summary>
public class UiCommandTrinketEquipUnequip : UiCommand
{
    public Trinket trinket;
    public HeroDataBase hero;

    public override void Apply(Simulator sim) => sim.TryEquipUnequipTrinket(trinket, hero);
}
