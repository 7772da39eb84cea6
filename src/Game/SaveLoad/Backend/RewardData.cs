namespace SaveLoad;

public static partial class PlayfabManager
{
    /// <summary>A gift that the operators put on the server for one player.</summary>
    public class RewardData
    {
        public string title;
        public string desc;
        public double amountToken;
        public double amountScraps;
        public double amountCredits;
        public double amountMythstones;
        public double amountAeons;

        /// <summary>An amount that is no number would spoil the account that it is paid into.</summary>
        public bool IsFinite() => double.IsFinite(amountToken + amountScraps + amountCredits + amountMythstones + amountAeons);
    }
}
