namespace Core;

/// <summary>Saves and content tables know heroes by these values; two pairs of names are one hero.</summary>
public static class HeroIds
{
    public const string HORATIO = "HORATIO";
    public const string HILT = "HORATIO";
    public const string THOUR = "THOUR";
    public const string BELLY = "THOUR";
    public const string VEXX = "IDA";
    public const string KIND_LENNY = "KIND_LENNY";
    public const string WENDLE = "DEREK";
    public const string V = "SHEELA";
    public const string BOOMER_BADLAD = "BOMBERMAN";
    public const string SAM = "SAM";
    public const string LIA = "BLIND_ARCHER";
    public const string JIM = "JIM";
    public const string TAM = "TAM";
    public const string WARLOCK = "WARLOCK";
    public const string GOBLIN = "GOBLIN";
    public const string ALCHEMY_AMBIENT = "ALCHEMY_AMBIENT";
    public const string ALCHEMIST = "ALCHEMIST";
    public const string MERCHANT = "MERCHANT";
    public const string GREEN_MAN = "GREEN_MAN";
    public const string WISE_SNAKE = "WISE_SNAKE";
}
