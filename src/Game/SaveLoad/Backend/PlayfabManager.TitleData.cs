/*
 * Fetches the remote configuration, puts it in force, and draws dragon rewards by its weights.
 * LoadCachedTitleData starts the run with the texts that the last one stored; AskTitleData later
 * brings fresh ones to OnReceivedTitleData, which replaces titleData and the extra damage and
 * stores the texts again. It also compares the running version with the accepted ones and raises
 * forceUpdate or optionalUpdate. Texts that can not be read leave the values in force.
 */
using System.Globalization;
using Engine.Host;
using Newtonsoft.Json;

namespace SaveLoad;

public static partial class PlayfabManager
{
    public static void AskTitleData()
    {
        // The request is repeated once after a new login. Nobody is told of a final failure, and
        // the values in force simply stay.
        WhenLoggedIn("Asking title data", () => Outside.Backend.GetTitleData([TITLE_DATA_ID, TITLE_DATA_EDFH], OnReceivedTitleData, error =>
        {
            Log.Warning("Playfab: Error while getting titleData: " + error.Message);
            LogInAgain(() => Outside.Backend.GetTitleData([TITLE_DATA_ID, TITLE_DATA_EDFH], data =>
            {
                Log.Message("Playfab: Got titleData at try#2");
                OnReceivedTitleData(data);
            }, secondError => Log.Warning("Playfab: Error while getting titleData at try#2: " + secondError.Message)));
        }), () => { });
    }

    public static void OnReceivedTitleData(Dictionary<string, string> receivedData)
    {
        // Without the main key the whole answer is ignored, the damage text included.
        if (!receivedData.TryGetValue(TITLE_DATA_ID, out string? config))
            return;
        // Stays 0 if the answer has no damage text, which turns the extra damage off; a text that
        // is no number keeps the value in force instead.
        double extraDamage = 0.0;
        if (receivedData.TryGetValue(TITLE_DATA_EDFH, out string? text))
        {
            extraDamage = ReadExtraDamage(text);
            Outside.Preferences.SetString(TITLE_DATA_TEMP_SAVE_ID, text);
        }
        if (config.Length == 0)
            return;
        TitleData? record = ReadTitleData(config);
        // Applied even if the configuration proved unreadable; only titleData and its stored text
        // are then left alone.
        extraDamageTakenFromHeroes = extraDamage;
        if (record is null)
            return;
        if (IsOutdated(record.minVersionAllowed))
        {
            Log.Warning("Playfab: CLIENT NEEDS AN UPDATE!");
            // Nothing is saved from now on, so keep what was played since the last save.
            if (!forceUpdate)
                Main.instance?.TrySave();
            forceUpdate = true;
        }
        else
        {
            Log.Message("Playfab: Succesfully updated title data.");
            titleData = record;
            // An empty text is allowed here and means that there is no update to offer, so it
            // becomes the running version instead of being compared.
            if (record.latestVersion.Length == 0)
                record.latestVersion = Cheats.version;
            else if (IsOutdated(record.latestVersion))
                optionalUpdate = true;
        }
        // Stored also when this version is too old, in which case titleData was not replaced in
        // this run. The received text is kept, not the record.
        Outside.Preferences.SetString(TITLE_DATA_LOCAL_SAVE_ID, config);
    }

    /// <summary>Takes over the configuration that the last run received. Called once, before the game is loaded.</summary>
    public static void LoadCachedTitleData()
    {
        // TitleData.Read gives 0 for a number that the text lacks, so a stored text without
        // freeCreditsAmount, or with 0 there, is passed over and the built-in values stay.
        if (Outside.Preferences.HasKey(TITLE_DATA_LOCAL_SAVE_ID)
            && ReadTitleData(Outside.Preferences.GetString(TITLE_DATA_LOCAL_SAVE_ID)) is { freeCreditsAmount: not 0 } record)
            titleData = record;
        if (Outside.Preferences.HasKey(TITLE_DATA_TEMP_SAVE_ID))
            extraDamageTakenFromHeroes = ReadExtraDamage(Outside.Preferences.GetString(TITLE_DATA_TEMP_SAVE_ID));
    }

    /// <summary>The chance that a caught dragon offers a video instead of paying at once.</summary>
    public static float GetChanceAd() =>
        titleData.adDragonProbWeightAd / (titleData.adDragonProbWeightAd + titleData.adDragonProbWeightDirect);

    public static CurrencyType GetRewardTypeAd() => Draw(
        (CurrencyType.GOLD, titleData.adDragonProbWeightAdGold),
        (CurrencyType.TOKENS, titleData.adDragonProbWeightAdToken),
        (CurrencyType.CREDITS, titleData.adDragonProbWeightAdCredits),
        (CurrencyType.SCRAPS, titleData.adDragonProbWeightAdScrap),
        (CurrencyType.MYTHSTONES, titleData.adDragonProbWeightAdMyth),
        (CurrencyType.AEONS, titleData.adDragonProbWeightAdAeon));

    /// <summary>Gold only where it is worth something: in the standard adventure.</summary>
    public static CurrencyType GetRewardTypeDirect(GameMode gameMode) => Draw(
        (CurrencyType.TOKENS, titleData.adDragonProbWeightDirectToken),
        (CurrencyType.CREDITS, titleData.adDragonProbWeightDirectCredits),
        (CurrencyType.SCRAPS, titleData.adDragonProbWeightDirectScrap),
        (CurrencyType.MYTHSTONES, titleData.adDragonProbWeightDirectMyth),
        (CurrencyType.GOLD, gameMode == GameMode.STANDARD ? titleData.adDragonProbWeightDirectGold : 0f),
        (CurrencyType.AEONS, titleData.adDragonProbWeightDirectAeon));

    /// <summary>
    /// Picks a currency with a chance of its weight over the total; weights need not add up to 1.
    /// With 10, 1, 4 and 2 the total is 17. A draw of 12.5 passes gold (2.5 left) and tokens (1.5
    /// left) and ends at credits, as 1.5 is within 4.
    /// </summary>
    private static CurrencyType Draw(params ReadOnlySpan<(CurrencyType Type, float Weight)> currencies)
    {
        float total = 0f;
        foreach ((CurrencyType _, float weight) in currencies)
            total += weight;
        float r = GameMath.GetRandomFloat(0f, total, GameMath.RandType.NoSeed);
        foreach ((CurrencyType type, float weight) in currencies)
        {
            if (r <= weight)
                return type;
            r -= weight;
        }
        // Reached if rounding in the subtractions leaves r slightly above the last weight.
        return CurrencyType.GOLD;
    }

    /// <summary>
    /// The running version is the first operand, so OLD means that this game is the older one.
    /// Versions that can not be compared count as outdated too.
    /// </summary>
    private static bool IsOutdated(string version) =>
        GameMath.CompareVersions(Cheats.version, version)
            is GameMath.VersionComparisonResult.OLD or GameMath.VersionComparisonResult.NON_COMPARABLE;

    /// <summary>What is no finite number leaves the value in force.</summary>
    private static double ReadExtraDamage(string text) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double value) && double.IsFinite(value)
            ? value
            : extraDamageTakenFromHeroes;

    private static TitleData? ReadTitleData(string text)
    {
        // A single bad value is already handled field by field in TitleData.Read; what arrives
        // here is a text that is no JSON object.
        try
        {
            return TitleData.Read(text);
        }
        catch (JsonException e)
        {
            Log.Warning("Playfab: Error deserializing titleData: " + e.Message);
            return null;
        }
    }

    /// <summary>Whether the text can be compared with another version.</summary>
    public static bool IsVersion(string? text)
    {
        foreach (string part in (text ?? "").Split('.'))
        {
            // NumberStyles.None admits digits only, without sign or spaces. So "1.10.3" passes,
            // while "1.2b", "1..2", null, an empty text and a part too large for an int do not.
            if (!int.TryParse(part, NumberStyles.None, CultureInfo.InvariantCulture, out _))
                return false;
        }
        return true;
    }
}
