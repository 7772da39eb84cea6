/*
 * Plain settings for Chartboost: a switch and a list of accounts per platform, each starting with
 * one null entry.
 */
namespace com.Qyx.Wexa;

public class ZelkChartboostConfigData
{
    public bool EnableAd { get; set; } = true;
    public ZelkChartboostAppInfo?[] AndroidApps { get; set; } = [null];
    public ZelkChartboostAppInfo?[] IosApps { get; set; } = [null];
}

public class ZelkChartboostAppInfo
{
    public string? AppId { get; set; }
    public string? AppSignature { get; set; }
}
