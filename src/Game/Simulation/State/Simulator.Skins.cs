namespace Simulation;

public partial class Simulator
{
    public void AddBoughtSkin(SkinData skin)
    {
        if (!boughtSkins.Contains(skin))
            boughtSkins.Add(skin);
    }

    /// <summary>Gives the evolve skins that the hero's level has reached; the screens will reveal them.</summary>
    public void BuyEvolveSkin(HeroDataBase db)
    {
        foreach (SkinData skin in allSkins)
        {
            if (EvolveSkinPredicate(skin, db) && skin.CanAfford(db.evolveLevel))
            {
                skin.isRevealed = false;
                boughtSkins.Add(skin);
            }
        }
    }

    public bool EvolveSkinPredicate(SkinData d, HeroDataBase db) =>
        d.belongsTo == db && d.unlockType == SkinData.UnlockType.HERO_EVOLVE_LEVEL && !boughtSkins.Contains(d);

    public void TryBuySkin(int id)
    {
        SkinData? skin = allSkins.Find(s => s.id == id);
        if (skin == null || skin.unlockType != SkinData.UnlockType.CURRENCY)
            return;
        if (boughtSkins.Contains(skin))
            throw new InvalidOperationException("Skin: " + id + " has already unlocked");
        Currency currency = GetCurrency(skin.currency);
        if (!currency.CanAfford(skin.cost))
            return;
        currency.Decrement(skin.cost);
        boughtSkins.Add(skin);
        activeWorld.shouldSoftSave = true;
        PlayerStats.OnUserBuySkin([skin.GetKey()]);
    }

    public void UnlockSkin(int id)
    {
        foreach (SkinData skin in allSkins)
        {
            if (skin.id == id)
                AddBoughtSkin(skin);
        }
    }

    public List<SkinData> GetSkinDataToBeUnlocked(HeroDataBase db, int currentLevel, int nextLevel) =>
        GetHeroSkins(db.id).FindAll(skin => skin.WillSkinUnlockOnHeroLevel(nextLevel) && !skin.WillSkinUnlockOnHeroLevel(currentLevel));

    public List<SkinData> GetHeroSkins(string id) => allSkins.FindAll(skin => skin.belongsTo.id == id);

    public int GetHerosNewSkinCount(string id)
    {
        int count = 0;
        for (int i = 0; i < allSkins.Count; i++)
        {
            if (IsNewSkinOf(allSkins[i], id))
                count++;
        }

        return count;
    }

    public bool HasHeroNewSkin(string id)
    {
        for (int i = 0; i < allSkins.Count; i++)
        {
            if (IsNewSkinOf(allSkins[i], id))
                return true;
        }

        return false;
    }

    private bool IsNewSkinOf(SkinData skin, string heroId) =>
        skin.isNew && skin.belongsTo.id == heroId && skin.IsUnlockRequirementSatisfied(this);

    public int GetNumHeroesWithNewSkins()
    {
        int count = 0;
        for (int i = 0; i < activeWorld.heroes.Count; i++)
        {
            if (HasHeroNewSkin(activeWorld.heroes[i].GetId()))
                count++;
        }

        return count;
    }

    public bool IsSkinBought(SkinData skin) => boughtSkins.Contains(skin);
    public bool IsSkinBought(int skinId) => boughtSkins.Exists(skin => skin.id == skinId);

    /// <summary>Whether the player owns more than the one skin that every hero comes with.</summary>
    public bool IsThereAnySkinBought() => boughtSkins.Count > allHeroes.Count;

    public List<SkinData> GetAllSkins() => allSkins;
    public List<SkinData> GetBoughtSkins() => boughtSkins;
}
