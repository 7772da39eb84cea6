namespace SaveLoad;

// Codes start at 1, so that 0, the value of a missing member, never names anything.
public static partial class SaveLoadManager
{
    public static int ConvertLanguage(Language language) =>
        language is >= Language.EN and <= Language.KR ? (int)language + 1 : throw new NotImplementedException();

    public static Language ConvertLanguage(int code) => code is >= 2 and <= 11 ? (Language)(code - 1) : Language.EN;

    public static int ConvertGameMode(GameMode mode) =>
        mode is >= GameMode.STANDARD and <= GameMode.RIFT ? (int)mode + 1 : throw new NotImplementedException();

    public static GameMode ConvertGameMode(int code) =>
        code is >= 1 and <= 4 ? (GameMode)(code - 1) : throw new NotImplementedException();

    public static int ConvertChallengeState(Challenge.State state) =>
        state is >= Challenge.State.SETUP and <= Challenge.State.LOST ? (int)state + 1 : throw new NotImplementedException();

    public static Challenge.State ConvertChallengeState(int code) =>
        code is >= 1 and <= 4 ? (Challenge.State)(code - 1) : throw new NotImplementedException();

    public static int ConvertCurrencyType(CurrencyType type) => type switch
    {
        CurrencyType.CREDITS => 1,
        CurrencyType.GOLD => 2,
        CurrencyType.MYTHSTONES => 3,
        CurrencyType.SCRAPS => 4,
        CurrencyType.TOKENS => 5,
        CurrencyType.AEONS => 6,
        _ => throw new NotImplementedException(),
    };

    public static CurrencyType ConvertCurrencyType(int code) => code switch
    {
        1 => CurrencyType.CREDITS,
        2 => CurrencyType.GOLD,
        3 => CurrencyType.MYTHSTONES,
        4 => CurrencyType.SCRAPS,
        5 => CurrencyType.TOKENS,
        6 => CurrencyType.AEONS,
        _ => throw new NotImplementedException(),
    };

    public static int ConvertQuestOfUpdate(QuestOfUpdate? quest) => quest is QuestOfUpdateAnniversary01 ? 1 : 0;

    public static QuestOfUpdate? ConvertQuestOfUpdate(QuestOfUpdateSerializable? record)
    {
        if (record is not { type: 1 })
            return null;
        return new QuestOfUpdateAnniversary01
        {
            progress = record.progress,
            startTime = new DateTime(record.startTime),
            isExpired = record.isExpired,
        };
    }

    public static MineSerializable ConvertMine(Mine mine) =>
        new() { unlocked = mine.unlocked, level = mine.level, time = mine.timeCollected.Ticks };

    public static void SetMine(Mine mine, MineSerializable? record)
    {
        if (record is null)
            return;
        mine.unlocked = record.unlocked;
        mine.level = Math.Min(record.level, mine.CURRENCY_REWARDS.Length - 1);
        mine.timeCollected = new DateTime(record.time);
    }

    public static CharmLevelStatusSerializable ConvertCharmEffect(CharmEffectData charm) =>
        new() { lvl = charm.level, usdupe = charm.unspendDuplicates };

    public static FlashOfferBundleSerializable? ConvertFlashOfferBundle(FlashOfferBundle? bundle) =>
        bundle is null ? null : new()
        {
            timeCreated = bundle.timeCreated.Ticks,
            offers = [.. bundle.offers.Select(offer => new FlashOffer
            {
                type = offer.type,
                charmId = offer.charmId,
                isBought = offer.isBought,
                boughtAmount = offer.boughtAmount,
            })],
        };

    /// <summary>None for a bundle that offers one charm twice, so that the shop makes a new one.</summary>
    public static FlashOfferBundle? ConvertFlashOfferBundle(FlashOfferBundleSerializable record)
    {
        if (record.offers[0].charmId == record.offers[1].charmId)
            return null;
        return new FlashOfferBundle { timeCreated = new DateTime(record.timeCreated), offers = record.offers };
    }

    public static SkillTreeProgressSerializable ConvertSkillTreeProgress(SkillTreeProgress progress) =>
        new() { ulti = progress.ulti, branches = [.. progress.branches.Select(branch => (int[])branch.Clone())] };

    public static SkillTreeProgress ConvertSkillTreeProgress(SkillTreeProgressSerializable record) =>
        new() { ulti = record.ulti, branches = record.branches };
}
