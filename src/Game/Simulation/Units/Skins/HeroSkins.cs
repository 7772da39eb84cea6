using Engine.Host;

namespace Simulation;

/// <summary>Builds the skins of each hero, in the order in which the screens list them.</summary>
public static partial class HeroSkins
{
    public const int RARE_INDEX = 9;

    private const int PIJAMA_INDEX = 8;
    private const int EPIC_INDEX = 10;

    private static readonly string[] EVOLVE_NAME_KEYS =
    [
        "UI_LEVEL_ADVENTURER", "UI_LEVEL_COMMON", "UI_LEVEL_UNCOMMON", "UI_LEVEL_RARE", "UI_LEVEL_EPIC", "UI_LEVEL_LEGENDARY", "UI_LEVEL_MYTHICAL",
    ];

    public static int GetEvolveSkinKey(string heroId, int level) => skinIdChart[heroId][level];

    public static void FillAllSkins(HeroDataBase heroData, Simulator sim)
    {
        switch (heroData.id)
        {
            case HeroIds.HORATIO:
                FillHoratio(heroData, sim);
                break;
            case HeroIds.THOUR:
                FillThour(heroData, sim);
                break;
            case HeroIds.VEXX:
                FillVEXX(heroData, sim);
                break;
            case HeroIds.KIND_LENNY:
                FillKindLenny(heroData, sim);
                break;
            case HeroIds.WENDLE:
                FillWendle(heroData, sim);
                break;
            case HeroIds.V:
                FillV(heroData, sim);
                break;
            case HeroIds.BOOMER_BADLAD:
                FillBoomer(heroData, sim);
                break;
            case HeroIds.SAM:
                FillSam(heroData, sim);
                break;
            case HeroIds.LIA:
                FillLia(heroData, sim);
                break;
            case HeroIds.JIM:
                FillJim(heroData, sim);
                break;
            case HeroIds.TAM:
                FillTam(heroData, sim);
                break;
            case HeroIds.WARLOCK:
                FillWarlock(heroData, sim);
                break;
            case HeroIds.GOBLIN:
                FillGoblin(heroData, sim);
                break;
            default:
                FillEvolveSkins(heroData, sim);
                Log.Error("Hero Skins not set for hero " + heroData.id + " correctly, assinging common skins only");
                break;
        }
    }

    /// <summary>The first skin is worn and owned from the start.</summary>
    public static void FillEvolveSkins(HeroDataBase heroData, Simulator sim)
    {
        for (int level = 0; level <= HeroDataBase.EVOLVE_LEVEL_MAX; level++)
        {
            SkinData skin = CreateEvolveSkinData(heroData, GetEvolveSkinKey(heroData.id, level), level + 1);
            skin.nameKey = EVOLVE_NAME_KEYS[level];
            if (level == 0)
            {
                heroData.equippedSkin = skin;
                skin.isNew = false;
                skin.isRevealed = true;
                sim.AddBoughtSkin(skin);
            }

            sim.allSkins.Add(skin);
        }
    }

    public static SkinData CreateEvolveSkinData(HeroDataBase data, int skinId, int index)
    {
        SkinData skin = CreateSkinData(data, skinId, index, SkinData.UnlockType.HERO_EVOLVE_LEVEL, index - 1);
        skin.cost = index - 1;
        return skin;
    }

    public static SkinData CreatePijamaSkinData(HeroDataBase data, int skinId, int index) =>
        CreateSkinData(data, skinId, index, SkinData.UnlockType.CURRENCY, 1);

    public static SkinData CreateRareSkinData(HeroDataBase data, int skinId, int index) =>
        CreateSkinData(data, skinId, index, SkinData.UnlockType.CURRENCY, 3);

    public static SkinData CreateEpicSkinData(HeroDataBase data, int skinId, int index) =>
        CreateSkinData(data, skinId, index, SkinData.UnlockType.CURRENCY, 4);

    private static SkinData CreateSkinData(HeroDataBase data, int skinId, int index, SkinData.UnlockType unlockType, int targetEvolveLevel) => new()
    {
        belongsTo = data,
        id = skinId,
        index = index,
        unlockType = unlockType,
        unlockRequirement = new SkinUnlockReqHeroLevel { targetEvolveLevel = targetEvolveLevel },
    };

    private static void AddSpecial(Simulator sim, SkinData skin, string nameKey, double cost)
    {
        skin.nameKey = nameKey;
        skin.cost = cost;
        skin.currency = CurrencyType.CREDITS;
        sim.allSkins.Add(skin);
    }

    public static void FillHoratio(HeroDataBase heroData, Simulator sim)
    {
        FillEvolveSkins(heroData, sim);
        AddSpecial(sim, CreatePijamaSkinData(heroData, HILT_PIJAMA, PIJAMA_INDEX), "PAJAMA_HILT_NAME", 500);
        AddSpecial(sim, CreateRareSkinData(heroData, HILT_SKELETON, RARE_INDEX), "SKELETON_HILT_NAME", 1500);
        AddSpecial(sim, CreateEpicSkinData(heroData, HILT_VIKING, EPIC_INDEX), "VIKING_HILT_NAME", 1000);
    }

    public static void FillThour(HeroDataBase heroData, Simulator sim)
    {
        FillEvolveSkins(heroData, sim);
        AddSpecial(sim, CreatePijamaSkinData(heroData, BELLY_PIJAMA, PIJAMA_INDEX), "PAJAMA_BELLYLARF_NAME", 500);
        AddSpecial(sim, CreateRareSkinData(heroData, BELLY_DIVER, RARE_INDEX), "DIVER_BELLYLARF_NAME", 1500);
        AddSpecial(sim, CreateEpicSkinData(heroData, BELLY_ROBOT, EPIC_INDEX), "ROBOT_BELLYLARF_NAME", 1000);
    }

    public static void FillVEXX(HeroDataBase heroData, Simulator sim)
    {
        FillEvolveSkins(heroData, sim);
        AddSpecial(sim, CreatePijamaSkinData(heroData, VEXX_PIJAMA, PIJAMA_INDEX), "PAJAMA_VEXX_NAME", 500);
        AddSpecial(sim, CreateRareSkinData(heroData, VEXX_ROSA, RARE_INDEX), "ROSIE_VEXX_NAME", 1000);
        AddSpecial(sim, CreateEpicSkinData(heroData, VEXX_THOR, EPIC_INDEX), "THOR_VEXX_NAME", 1500);
    }

    public static void FillKindLenny(HeroDataBase heroData, Simulator sim)
    {
        FillEvolveSkins(heroData, sim);
        AddSpecial(sim, CreatePijamaSkinData(heroData, LENNY_PIJAMA, PIJAMA_INDEX), "PAJAMA_LENNY_NAME", 500);
        AddSpecial(sim, CreateRareSkinData(heroData, LENNY_ARCTIC, RARE_INDEX), "ARCTIC_LENNY_NAME", 1500);
        AddSpecial(sim, CreateEpicSkinData(heroData, LENNY_STEAMP, EPIC_INDEX), "STEAM_LENNY_NAME", 1500);
    }

    public static void FillWendle(HeroDataBase heroData, Simulator sim)
    {
        FillEvolveSkins(heroData, sim);
        AddSpecial(sim, CreatePijamaSkinData(heroData, WENDLE_PIJAMA, PIJAMA_INDEX), "PAJAMA_WENDLE_NAME", 500);
        AddSpecial(sim, CreateRareSkinData(heroData, WENDLE_PUNK, RARE_INDEX), "PUNK_WENDLE_NAME", 1500);
        AddSpecial(sim, CreateEpicSkinData(heroData, WENDLE_GENTMAN, EPIC_INDEX), "GENTLEMAN_WENDLE_NAME", 1000);
    }

    public static void FillV(HeroDataBase heroData, Simulator sim)
    {
        FillEvolveSkins(heroData, sim);
        AddSpecial(sim, CreatePijamaSkinData(heroData, V_PIJAMA, PIJAMA_INDEX), "PAJAMA_V_NAME", 500);
        AddSpecial(sim, CreateEpicSkinData(heroData, V_PRINCIBE, EPIC_INDEX), "PRINCIPE_V_NAME", 1000);
        AddSpecial(sim, CreateRareSkinData(heroData, V_NINJA, RARE_INDEX), "NINJA_V_NAME", 1500);
    }

    public static void FillBoomer(HeroDataBase heroData, Simulator sim)
    {
        FillEvolveSkins(heroData, sim);
        AddSpecial(sim, CreatePijamaSkinData(heroData, BOOMER_PIJAMA, PIJAMA_INDEX), "PAJAMA_BOOMER_NAME", 500);
        AddSpecial(sim, CreateRareSkinData(heroData, BOOMER_GASMASK, RARE_INDEX), "GASMASK_BOOMER_NAME", 1500);
        AddSpecial(sim, CreateEpicSkinData(heroData, BOOMER_SCIENTIST, EPIC_INDEX), "SCIENTIST_BOOMER_NAME", 1500);
    }

    public static void FillSam(HeroDataBase heroData, Simulator sim)
    {
        FillEvolveSkins(heroData, sim);
        AddSpecial(sim, CreatePijamaSkinData(heroData, SAM_PIJAMA, PIJAMA_INDEX), "PAJAMA_SAM_NAME", 500);
        AddSpecial(sim, CreateEpicSkinData(heroData, SAM_SECURITY, EPIC_INDEX), "SECURITY_SAM_NAME", 1500);
        AddSpecial(sim, CreateRareSkinData(heroData, SAM_JAIL, RARE_INDEX), "JAIL_SAM_NAME", 1000);
    }

    public static void FillLia(HeroDataBase heroData, Simulator sim)
    {
        FillEvolveSkins(heroData, sim);
        AddSpecial(sim, CreatePijamaSkinData(heroData, LIA_PIJAMA, PIJAMA_INDEX), "PAJAMA_LIA_NAME", 500);
        AddSpecial(sim, CreateEpicSkinData(heroData, LIA_SAMURAI, EPIC_INDEX), "SAMURAI_LIA_NAME", 1000);
        AddSpecial(sim, CreateRareSkinData(heroData, LIA_POSTAPO, RARE_INDEX), "POSTAPOC_LIA_NAME", 1000);
    }

    public static void FillJim(HeroDataBase heroData, Simulator sim)
    {
        FillEvolveSkins(heroData, sim);
        AddSpecial(sim, CreatePijamaSkinData(heroData, JIM_PIJAMA, PIJAMA_INDEX), "PAJAMA_JIM_NAME", 500);
        AddSpecial(sim, CreateRareSkinData(heroData, JIM_GNOME, RARE_INDEX), "GNOME_JIM_NAME", 1000);
        AddSpecial(sim, CreateEpicSkinData(heroData, JIM_GUITAR, EPIC_INDEX), "GUITAR_JIM_NAME", 1500);
    }

    public static void FillTam(HeroDataBase heroData, Simulator sim)
    {
        FillEvolveSkins(heroData, sim);
        AddSpecial(sim, CreatePijamaSkinData(heroData, TAM_PIJAMA, PIJAMA_INDEX), "PAJAMA_TAM_NAME", 500);
        AddSpecial(sim, CreateEpicSkinData(heroData, TAM_COWBOY, EPIC_INDEX), "COWBOY_TAM_NAME", 1000);
        AddSpecial(sim, CreateRareSkinData(heroData, TAM_PRIDE, RARE_INDEX), "PIRATE_TAM_NAME", 1500);
    }

    public static void FillWarlock(HeroDataBase heroData, Simulator sim)
    {
        FillEvolveSkins(heroData, sim);
        AddSpecial(sim, CreatePijamaSkinData(heroData, WARLOCK_PIJAMA, PIJAMA_INDEX), "PAJAMA_UNO_NAME", 500);
        AddSpecial(sim, CreateEpicSkinData(heroData, WARLOCK_LUCHATOR, EPIC_INDEX), "LUCHADOR_UNO_NAME", 1000);
        AddSpecial(sim, CreateRareSkinData(heroData, WARLOCK_VAMPIRE, RARE_INDEX), "VAMPIRE_UNO_NAME", 1500);
    }

    public static void FillGoblin(HeroDataBase heroData, Simulator sim)
    {
        FillEvolveSkins(heroData, sim);
        AddSpecial(sim, CreatePijamaSkinData(heroData, GOBLIN_PIJAMA, PIJAMA_INDEX), "PAJAMA_REDROH_NAME", 500);
        AddSpecial(sim, CreateRareSkinData(heroData, GOBLIN_LEPRECH, RARE_INDEX), "LEPRECHAUN_REDROH_NAME", 1000);
        AddSpecial(sim, CreateEpicSkinData(heroData, GOBLIN_TURIST, EPIC_INDEX), "TURIST_REDROH_NAME", 1500);
    }
}
