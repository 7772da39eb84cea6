using Engine.Drawing;

namespace Ui;

// Which picture shows which thing of the model.
public partial class UiManager
{
    public Dictionary<Type, Picture> spritesSkillIconMainScreen, spritesSkillToggleIconMainScreen, spritesSkillIconSkillScreen;
    public Dictionary<Type, Picture> spritesRiftEffectIcon, spritesRiftEffectGreyIcon;
    public Dictionary<int, Picture> spritesCharmEffectIcon;
    public Dictionary<string, Picture> spritesGearIcon, spritesHeroPortrait;
    public Dictionary<string, Picture[]> spritesHeroPortraits;
    public Dictionary<string, Picture> spritesTotem, spritesTotemShine, spritesTotemSmall, spritesTotemShineSmall, spritesTotemBig;
    public Dictionary<string, Picture> spritesRune, spritesRuneScreenBgLeft, spritesRuneScreenBgMiddle;
    public Dictionary<string, Picture> spritesMerchantItem;
    public Dictionary<Type, Picture> spritesMerchantItemSmall;
    public Dictionary<GameMode, Picture> spritesModeFlag;
    public Dictionary<string, Picture> spritesBossPortrait, spritesAchievements;
    public Dictionary<int, Picture> spritesQuesfOfUpdate;

    /// <summary>A charm's sign on its card.</summary>
    public static readonly Color colorCharmIcon = new(247f / 255f, 222f / 255f, 160f / 255f);

    public Picture? GetSpriteBossPortrait(string bossId) => spritesBossPortrait.GetValueOrDefault(bossId);
    public Picture? GetSpriteMerchantItemSmall(Type type) => spritesMerchantItemSmall.GetValueOrDefault(type);
    public Picture? GetSpriteTotemSmall(string totemId) => spritesTotemSmall.GetValueOrDefault(totemId);
    public Picture? GetSpriteTotemShineSmall(string totemId) => spritesTotemShineSmall.GetValueOrDefault(totemId);
    public Picture? GetSpriteSkillIconMainScreen(Type type) => spritesSkillIconMainScreen.GetValueOrDefault(type);
    public Picture? GetSpriteSkillToggleIconMainScreen(Type type) => spritesSkillToggleIconMainScreen.GetValueOrDefault(type);
    public Picture? GetSpriteSkillIconSkillScreen(Type type) => spritesSkillIconSkillScreen.GetValueOrDefault(type);
    public Picture? GetSpriteGearIcon(string gearId) => spritesGearIcon.GetValueOrDefault(gearId);
    public Picture? GetSpriteHeroPortrait(string heroId) => spritesHeroPortrait.GetValueOrDefault(heroId);
    public Picture? GetSpriteRune(string runeId) => spritesRune.GetValueOrDefault(runeId);
    public Picture? GetSpriteTotem(string totemId) => spritesTotem.GetValueOrDefault(totemId);
    public Picture? GetSpriteTotemShine(string totemId) => spritesTotemShine.GetValueOrDefault(totemId);
    public Picture? GetSpriteMerchantItem(string itemId) => spritesMerchantItem.GetValueOrDefault(itemId);
    public Picture? GetSpriteModeFlag(GameMode mode) => spritesModeFlag.GetValueOrDefault(mode);
    public Picture? GetRiftEffectSprite(Type type) => spritesRiftEffectIcon.GetValueOrDefault(type);
    public Picture? GetRiftEffectSmallSprite(Type type) => spritesRiftEffectGreyIcon.GetValueOrDefault(type);

    public static Picture GetUnlockSprite(CurrencyType currencyType) => currencyType switch
    {
        CurrencyType.SCRAPS => UiData.inst.spriteUnlockScraps,
        CurrencyType.MYTHSTONES => UiData.inst.spriteUnlockMythstones,
        CurrencyType.CREDITS => UiData.inst.spriteUnlockCredits,
        CurrencyType.TOKENS => UiData.inst.spriteUnlockTokens,
        CurrencyType.AEONS => UiData.inst.spriteRewardAeon,
        _ => throw new NotImplementedException(),
    };

    public static Picture GetUnlockSprite(GameMode gameMode) => gameMode switch
    {
        GameMode.RIFT => UiData.inst.spriteUnlockModeRift,
        GameMode.CRUSADE => UiData.inst.spriteUnlockModeTimeChallenge,
        _ => throw new NotImplementedException(),
    };

    /// <summary>A card's colour tells what its charm is good for.</summary>
    public static Picture GetCharmCardFace(CharmType charmType) => charmType switch
    {
        CharmType.Attack => UiData.inst.spriteCharmFaceRed,
        CharmType.Defense => UiData.inst.spriteCharmFaceBlue,
        CharmType.Utility => UiData.inst.spriteCharmFaceGreen,
        _ => throw new NotImplementedException(),
    };

    /// <summary>The sign of what all heroes gain from charms of this type.</summary>
    public static Picture GetUTBSprite(CharmType charmType) => charmType switch
    {
        CharmType.Attack => UiData.inst.spriteIconUTBdamageDark,
        CharmType.Defense => UiData.inst.spriteIconUTBhealthDark,
        CharmType.Utility => UiData.inst.spriteIconUTBgoldDark,
        _ => throw new NotImplementedException(),
    };
}
