namespace scripts.achievements;

/// <summary>The backend's names of the player statistics. Each keeps its last value, a 32-bit integer.</summary>
public static class StatisticId
{
    public const string MAX_STAGE_PRESTIGED = "max stage prestiged";
    public const string LIFE_TIME = "session_time";
    public const string ADS_ACCEPTED = "ads_accepted";
    public const string ARTIFACT_QUALITY = "artifact_quality";
    public const string CURRENCY_PACK_OFFER_ACCEPTED = "currency_pack_offer_accepted";
    public const string CURRENCY_PACK_OFFER_CHECKOUT = "currency_pack_offer_checkout";
    public const string CURRENCY_PACK_OFFER_OFFERED = "currency_pack_offer_offered";
    public const string TOKEN_PACK_OFFER_ACCEPTED = "token_pack_offer_accepted";
    public const string TOKEN_PACK_OFFER_CHECKOUT = "token_pack_offer_checkout";
    public const string TOKEN_PACK_OFFER_OFFERED = "token_pack_offer_offered";
    public const string RUNE_PACK_OFFER_ACCEPTED = "rune_pack_offer_accepted";
    public const string RUNE_PACK_OFFER_CHECKOUT = "rune_pack_offer_checkout";
    public const string RUNE_PACK_OFFER_OFFERED = "rune_pack_offer_offered";
    public const string STARTER_PACK_OFFER_ACCEPTED = "starter_pack_offer_accepted";
    public const string STARTER_PACK_OFFER_CHECKOUT = "starter_pack_offer_checkout";
    public const string STARTER_PACK_OFFER_OFFERED = "starter_pack_offer_offered";
    public const string TRINKET_PACK_OPENED = "trinket_pack_opened";
    public const string PAJAMASKIN_PACK_OFFER_ACCEPTED = "pajamaskin_pack_offer_accepted";
    public const string PAJAMASKIN_PACK_OFFER_CHECKOUT = "pajamaskin_pack_offer_checkout";
    public const string PAJAMASKIN_PACK_OFFER_OFFERED = "pajamaskin_pack_offer_offered";
    public const string MID_GEM_PACK_OFFER_ACCEPTED = "mid_gem_pack_offer_accepted";
    public const string MID_GEM_PACK_OFFER_CHECKOUT = "mid_gem_pack_offer_checkout";
    public const string MID_GEM_PACK_OFFER_OFFERED = "mid_gem_pack_offer_offered";
    public const string LATE_GEM_PACK_OFFER_ACCEPTED = "late_gem_pack_offer_accepted";
    public const string LATE_GEM_PACK_OFFER_CHECKOUT = "late_gem_pack_offer_checkout";
    public const string LATE_GEM_PACK_OFFER_OFFERED = "late_gem_pack_offer_offered";
    public const string RIFT_OFFER_01_OFFERED = "rift_offer_01_offered";
    public const string RIFT_OFFER_01_CHECKOUT = "rift_offer_01_checkout";
    public const string RIFT_OFFER_01_ACCEPTED = "rift_offer_01_accepted";
    public const string RIFT_OFFER_02_OFFERED = "rift_offer_02_offered";
    public const string RIFT_OFFER_02_CHECKOUT = "rift_offer_02_checkout";
    public const string RIFT_OFFER_02_ACCEPTED = "rift_offer_02_accepted";
    public const string RIFT_OFFER_03_OFFERED = "rift_offer_03_offered";
    public const string RIFT_OFFER_03_CHECKOUT = "rift_offer_03_checkout";
    public const string RIFT_OFFER_03_ACCEPTED = "rift_offer_03_accepted";
    public const string RIFT_FLASH_OFFER_BOUGHT = "charm_flash_offer_purchased";
    public const string RIFT_MAX_BEATEN = "max_rift_beaten";
}
