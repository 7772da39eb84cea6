/*
 * Gives weapons distinct integer ids from 100 to 116. Default and ultimate weapons are mixed in
 * that range, as 103 is an ultimate between the defaults 102 and 104, so the kind can't be told
 * from how large an id is.
 */
namespace Core;

/// <summary>Tells a hero's own weapon from a temporary one, such as an ultimate's.</summary>
public static class WeaponIds
{
    public const int IDA_DEFAULT = 100;
    public const int LENNY_DEFAULT = 101;
    public const int SHEELA_DEFAULT = 102;
    public const int BELLYLARF_ULTI = 103;
    public const int HILT_DEFAULT = 104;
    public const int BELLYLARF_DEFAULT = 105;
    public const int SHEELA_ULTI = 106;
    public const int LIA_ULTI = 107;
    public const int SAM_ULTI = 108;
    public const int LIA_DEFAULT = 109;
    public const int BOOMER_DEFAULT = 110;
    public const int DEREK_DEFAULT = 111;
    public const int SAM_DEFAULT = 112;
    public const int JIM_DEFAULT = 113;
    public const int TAM_DEFAULT = 114;
    public const int WARLOCK_DEFAULT = 115;
    public const int GOBLIN_DEFAULT = 116;
}
