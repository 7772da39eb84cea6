namespace Ui;

/// <summary>Dresses a hero.</summary>
public class UiCommandChangeHeroSkin : UiCommand
{
    public int skinId;
    public string heroId;

    public override void Apply(Simulator sim)
    {
        SkinData skin = sim.boughtSkins.Find(bought => bought.id == skinId)
            ?? throw new EntryPointNotFoundException($"skin with id: {skinId} for hero: {heroId} not found");
        sim.allHeroes.Find(hero => hero.id == heroId)!.equippedSkin = skin;
    }
}
