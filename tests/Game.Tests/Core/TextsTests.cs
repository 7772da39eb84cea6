namespace Tests;

public sealed class TextsTests
{
    public TextsTests()
    {
        LM.current = new()
        {
            ["NUMBER_K"] = "K",
            ["NUMBER_M"] = "M",
            ["NUMBER_B"] = "B",
            ["NUMBER_T"] = "T",
            ["PERCENT"] = "{0}%",
            ["TIME_SEC_SHORT"] = "s",
            ["TIME_MIN"] = " min",
            ["TIME_SEC"] = " sec",
            ["TIME_HR"] = " hr",
            ["DATETIME_DAYS"] = "{0}d",
            ["DATETIME_HOURS"] = "{0}h",
            ["DATETIME_MINUTES"] = "{0}m",
            ["DATETIME_SECONDS"] = "{0}s",
        };
        GameMath.InitStrings();
    }

    [Theory]
    [InlineData(-0.5, "0", "0")]
    [InlineData(-1500, "-1.50K", "-1.50E3")]
    [InlineData(999.7, "1000", "1000")]
    [InlineData(1000, "1.00K", "1.00E3")]
    [InlineData(12345, "12.3K", "1.23E4")]
    [InlineData(999600, "1000K", "10.00E5")]
    [InlineData(1e15, "1.00AA", "1.00E15")]
    [InlineData(1e93, "1.00AAA", "1.00E93")]
    [InlineData(1e171, "1.00A4", "1.00E171")]
    [InlineData(double.PositiveInfinity, "INF", "INF")]
    public void AmountsHaveSuffixesOrExponents(double amount, string classic, string scientific)
    {
        GameMath.NOTATION_STYLE = GameMath.NotationStyle.CLASSIC;
        Assert.Equal(classic, GameMath.GetDoubleString(amount));
        GameMath.NOTATION_STYLE = GameMath.NotationStyle.SCIENTIFIC;
        Assert.Equal(scientific, GameMath.GetDoubleString(amount));
    }

    [Fact]
    public void ShortTextsDropWhatSaysNothing()
    {
        Assert.Equal(["0.5", "2.5", "10", "12.5", "150", "-3"], new[] { 0.5f, 2.5f, 9.999f, 12.5f, 150.4f, -3f }.Select(GameMath.GetDetailedNumberString));
        Assert.Equal("5.12%", GameMath.GetPercentString(0.05123f, false));
        Assert.Equal("123K", GameMath.GetFlooredDoubleString(123987));
        LM.current["PERCENT"] = "%{0}";
        Assert.Equal("-%2", GameMath.GetPercentString(-0.02f, false));
    }

    [Fact]
    public void TimesAreWrittenAsClocksOrWords()
    {
        Assert.Equal(["59", "1:01", "1:00:00"], new[] { 59.9f, 61f, 3600f }.Select(GameMath.GetTimeString));
        Assert.Equal("2 min 30 sec", GameMath.GetTimeDetailedString(150, false));
        Assert.Equal("0 sec", GameMath.GetTimeDetailedString(0, false));
        Assert.Equal("1 hr", GameMath.GetTimeLessDetailedString(5999, false));
        Assert.Equal(["1.05s", "1.3s", "-2s", "3s", "2.1s"], new[] { 1.05f, 1.27f, -2f, 2.99999f, 2.1f }.Select(GameMath.GetTimeInMilliSecondsString));
        Assert.Equal(["72s", "59s"], new[] { (1f - 0.6f) * 180f, 59.9f }.Select(GameMath.GetTimeInSecondsString));
        Assert.Equal("1d 2h 03m 04s", GameMath.GetLocalizedTimeString(new TimeSpan(1, 2, 3, 4)));
    }

    [Theory]
    [InlineData("2.2.3", "2.10.0", GameMath.VersionComparisonResult.OLD)]
    [InlineData("2.2.3", "0.9.0", GameMath.VersionComparisonResult.NEW)]
    [InlineData("1.2", "1.2.0", GameMath.VersionComparisonResult.NON_COMPARABLE)]
    public void VersionsCompareAsNumbers(string current, string other, GameMath.VersionComparisonResult result) =>
        Assert.Equal(result, GameMath.CompareVersions(current, other));
}
