using Engine.Host;

namespace Simulation;

// Content by its id. An id that names nothing is an error.
public partial class Simulator
{
    public Unlock GetUnlock(uint id)
    {
        foreach (World world in allWorlds)
        {
            foreach (Unlock unlock in world.unlocks)
            {
                if (unlock.id == id)
                    return unlock;
            }
        }

        throw new NotImplementedException("Unlock with id : " + id + " is not found");
    }

    public GearData GetGearData(string id)
    {
        foreach (GearData gear in allGears)
        {
            if (gear.GetId() == id)
                return gear;
        }

        string message = "Gear with id : " + id + " is not found";
        Log.Error(message);
        throw new KeyNotFoundException(message);
    }

    public Rune GetRune(string id) =>
        allRunes.Find(rune => rune.id == id) ?? throw new KeyNotFoundException("Rune with id : " + id + " is not found");

    public SkinData GetSkinData(int id) =>
        allSkins.Find(skin => skin.id == id) ?? throw new KeyNotFoundException("Skin with id : " + id + " is not found");

    public TotemDataBase GetTotemDataBase(string id) =>
        allTotems.Find(totem => totem.id == id) ?? throw new KeyNotFoundException("Totem with id not found: " + id);

    public HeroDataBase GetHeroDataBase(string heroId)
    {
        foreach (HeroDataBase hero in allHeroes)
        {
            if (hero.id == heroId)
                return hero;
        }

        string message = "Hero with id not found: " + heroId;
        Log.Error(message);
        throw new KeyNotFoundException(message);
    }

    public SkinData GetHeroEvolveSkin(string heroId, int evolveLevel) =>
        GetSkinData(HeroSkins.GetEvolveSkinKey(heroId, evolveLevel));
}
