using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace SaveLoad;

public static partial class PlayfabManager
{
    /// <summary>Balance values and accepted versions, tuned on the server without a new build.</summary>
    public class TitleData
    {
        public string minVersionAllowed = Cheats.version;
        public string latestVersion = Cheats.version;

        // A caught dragon offers a video or pays at once.
        public float adDragonProbWeightAd = 1f;
        public float adDragonProbWeightDirect = 3f;

        public float adDragonProbWeightAdGold = 10f;
        public float adDragonProbWeightAdToken = 1f;
        public float adDragonProbWeightAdCredits = 4f;
        public float adDragonProbWeightAdScrap = 2f;
        public float adDragonProbWeightAdMyth;
        public float adDragonProbWeightAdAeon;

        public float adDragonProbWeightDirectGold = 20f;
        public float adDragonProbWeightDirectToken = 1f;
        public float adDragonProbWeightDirectCredits = 1f;
        public float adDragonProbWeightDirectScrap = 1f;
        public float adDragonProbWeightDirectMyth;
        public float adDragonProbWeightDirectAeon;

        public double adDragonRewardAdGoldFactor = 4500;
        public double adDragonRewardAdToken = 10;
        public double adDragonRewardAdCredits = 10;
        public double adDragonRewardAdScrap = 20;
        public double adDragonRewardAdMyth;
        public double adDragonRewardAdAeon;

        public double adDragonRewardDirectGoldFactor = 450;
        public double adDragonRewardDirectToken = 3;
        public double adDragonRewardDirectCredits = 3;
        public double adDragonRewardDirectScrap = 3;
        public double adDragonRewardDirectMyth;
        public double adDragonRewardDirectAeon;

        public double freeCreditsAmount = 5;
        public float goblinChestAppear = 0.03f;
        public double offlineEarningsFactor = 0.25;

        /// <summary>Entry k: the chance that a granted gear item rises from level k to k + 1.</summary>
        public float[] gearLevelUpgradeChances = [0.25f, 0.2f, 0.15f, 0.1f, 0.02f];

        /// <summary>Seconds.</summary>
        public float freeLootpackPeriod = 14400f;

        /// <summary>
        /// Reads the server's text. It replaces everything, so a number that it lacks is 0; a value that makes no sense
        /// keeps what is built in, and so does a missing version or table.
        /// </summary>
        public static TitleData Read(string json)
        {
            var received = JObject.Parse(json);
            var record = new TitleData();
            foreach (FieldInfo field in typeof(TitleData).GetFields(BindingFlags.Public | BindingFlags.Instance))
            {
                JToken? token = received.GetValue(field.Name, StringComparison.OrdinalIgnoreCase);
                if (token is null && field.FieldType.IsValueType)
                    field.SetValue(record, Activator.CreateInstance(field.FieldType));
                else if (token is not null && ReadValue(token, field) is { } value)
                    field.SetValue(record, value);
            }
            return record;
        }

        private static object? ReadValue(JToken token, FieldInfo field)
        {
            try
            {
                object? value = token.ToObject(field.FieldType);
                bool isSound = value switch
                {
                    float number => float.IsFinite(number),
                    double number => double.IsFinite(number),
                    float[] chances => chances.Length == 5 && chances.All(float.IsFinite),
                    string version => IsVersion(version) || (version.Length == 0 && field.Name == nameof(latestVersion)),
                    _ => false,
                };
                return isSound ? value : null;
            }
            catch (Exception e) when (e is JsonException or FormatException or OverflowException or ArgumentException or InvalidCastException)
            {
                return null;
            }
        }
    }
}
