namespace Simulation;

/// <summary>The ids of all hero skins. They are the keys of the save: thirty for each hero, and none is ever reused.</summary>
public static partial class HeroSkins
{
    public const int HILT_EVOLVE_0 = 0;
    public const int HILT_EVOLVE_1 = 1;
    public const int HILT_EVOLVE_2 = 3;
    public const int HILT_EVOLVE_3 = 4;
    public const int HILT_EVOLVE_4 = 5;
    public const int HILT_EVOLVE_5 = 6;
    public const int HILT_EVOLVE_6 = 7;
    public const int HILT_SKELETON = 8;
    public const int HILT_PIJAMA = 9;
    public const int HILT_VIKING = 10;

    public const int BELLY_EVOLVE_0 = 30;
    public const int BELLY_EVOLVE_1 = 31;
    public const int BELLY_EVOLVE_2 = 32;
    public const int BELLY_EVOLVE_3 = 33;
    public const int BELLY_EVOLVE_4 = 34;
    public const int BELLY_EVOLVE_5 = 35;
    public const int BELLY_EVOLVE_6 = 36;
    public const int BELLY_DIVER = 37;
    public const int BELLY_PIJAMA = 38;
    public const int BELLY_ROBOT = 39;

    public const int VEXX_EVOLVE_0 = 60;
    public const int VEXX_EVOLVE_1 = 61;
    public const int VEXX_EVOLVE_2 = 62;
    public const int VEXX_EVOLVE_3 = 63;
    public const int VEXX_EVOLVE_4 = 64;
    public const int VEXX_EVOLVE_5 = 65;
    public const int VEXX_EVOLVE_6 = 66;
    public const int VEXX_ROSA = 67;
    public const int VEXX_PIJAMA = 68;
    public const int VEXX_THOR = 69;

    public const int LENNY_EVOLVE_0 = 90;
    public const int LENNY_EVOLVE_1 = 91;
    public const int LENNY_EVOLVE_2 = 92;
    public const int LENNY_EVOLVE_3 = 93;
    public const int LENNY_EVOLVE_4 = 94;
    public const int LENNY_EVOLVE_5 = 95;
    public const int LENNY_EVOLVE_6 = 96;
    public const int LENNY_ARCTIC = 97;
    public const int LENNY_STEAMP = 98;
    public const int LENNY_PIJAMA = 99;
    public const int LENNY_REFERRAL = 100;

    public const int WENDLE_EVOLVE_0 = 120;
    public const int WENDLE_EVOLVE_1 = 121;
    public const int WENDLE_EVOLVE_2 = 122;
    public const int WENDLE_EVOLVE_3 = 123;
    public const int WENDLE_EVOLVE_4 = 124;
    public const int WENDLE_EVOLVE_5 = 125;
    public const int WENDLE_EVOLVE_6 = 126;
    public const int WENDLE_PUNK = 127;
    public const int WENDLE_GENTMAN = 128;
    public const int WENDLE_PIJAMA = 129;

    public const int V_EVOLVE_0 = 150;
    public const int V_EVOLVE_1 = 151;
    public const int V_EVOLVE_2 = 152;
    public const int V_EVOLVE_3 = 153;
    public const int V_EVOLVE_4 = 154;
    public const int V_EVOLVE_5 = 155;
    public const int V_EVOLVE_6 = 156;
    public const int V_PRINCIBE = 157;
    public const int V_NINJA = 158;
    public const int V_PIJAMA = 159;

    public const int BOOMER_EVOLVE_0 = 180;
    public const int BOOMER_EVOLVE_1 = 181;
    public const int BOOMER_EVOLVE_2 = 182;
    public const int BOOMER_EVOLVE_3 = 183;
    public const int BOOMER_EVOLVE_4 = 184;
    public const int BOOMER_EVOLVE_5 = 185;
    public const int BOOMER_EVOLVE_6 = 186;
    public const int BOOMER_GASMASK = 187;
    public const int BOOMER_SCIENTIST = 188;
    public const int BOOMER_PIJAMA = 189;

    public const int SAM_EVOLVE_0 = 210;
    public const int SAM_EVOLVE_1 = 211;
    public const int SAM_EVOLVE_2 = 212;
    public const int SAM_EVOLVE_3 = 213;
    public const int SAM_EVOLVE_4 = 214;
    public const int SAM_EVOLVE_5 = 215;
    public const int SAM_EVOLVE_6 = 216;
    public const int SAM_SECURITY = 217;
    public const int SAM_JAIL = 218;
    public const int SAM_PIJAMA = 219;

    public const int LIA_EVOLVE_0 = 240;
    public const int LIA_EVOLVE_1 = 241;
    public const int LIA_EVOLVE_2 = 242;
    public const int LIA_EVOLVE_3 = 243;
    public const int LIA_EVOLVE_4 = 244;
    public const int LIA_EVOLVE_5 = 245;
    public const int LIA_EVOLVE_6 = 246;
    public const int LIA_PIJAMA = 247;
    public const int LIA_POSTAPO = 248;
    public const int LIA_SAMURAI = 249;

    public const int JIM_EVOLVE_0 = 270;
    public const int JIM_EVOLVE_1 = 271;
    public const int JIM_EVOLVE_2 = 272;
    public const int JIM_EVOLVE_3 = 273;
    public const int JIM_EVOLVE_4 = 274;
    public const int JIM_EVOLVE_5 = 275;
    public const int JIM_EVOLVE_6 = 276;
    public const int JIM_GNOME = 277;
    public const int JIM_GUITAR = 278;
    public const int JIM_PIJAMA = 279;

    public const int TAM_EVOLVE_0 = 300;
    public const int TAM_EVOLVE_1 = 301;
    public const int TAM_EVOLVE_2 = 302;
    public const int TAM_EVOLVE_3 = 303;
    public const int TAM_EVOLVE_4 = 304;
    public const int TAM_EVOLVE_5 = 305;
    public const int TAM_EVOLVE_6 = 306;
    public const int TAM_COWBOY = 307;
    public const int TAM_PRIDE = 308;
    public const int TAM_PIJAMA = 309;

    public const int WARLOCK_EVOLVE_0 = 330;
    public const int WARLOCK_EVOLVE_1 = 331;
    public const int WARLOCK_EVOLVE_2 = 332;
    public const int WARLOCK_EVOLVE_3 = 333;
    public const int WARLOCK_EVOLVE_4 = 334;
    public const int WARLOCK_EVOLVE_5 = 335;
    public const int WARLOCK_EVOLVE_6 = 336;
    public const int WARLOCK_LUCHATOR = 337;
    public const int WARLOCK_VAMPIRE = 338;
    public const int WARLOCK_PIJAMA = 339;

    public const int GOBLIN_EVOLVE_0 = 360;
    public const int GOBLIN_EVOLVE_1 = 361;
    public const int GOBLIN_EVOLVE_2 = 362;
    public const int GOBLIN_EVOLVE_3 = 363;
    public const int GOBLIN_EVOLVE_4 = 364;
    public const int GOBLIN_EVOLVE_5 = 365;
    public const int GOBLIN_EVOLVE_6 = 366;
    public const int GOBLIN_LEPRECH = 367;
    public const int GOBLIN_TURIST = 368;
    public const int GOBLIN_PIJAMA = 369;

    /// <summary>Per hero the evolve skins by level, then the special ones.</summary>
    public static readonly Dictionary<string, int[]> skinIdChart = new()
    {
        [HeroIds.HORATIO] = [HILT_EVOLVE_0, HILT_EVOLVE_1, HILT_EVOLVE_2, HILT_EVOLVE_3, HILT_EVOLVE_4, HILT_EVOLVE_5, HILT_EVOLVE_6, HILT_SKELETON, HILT_PIJAMA, HILT_VIKING],
        [HeroIds.THOUR] = [BELLY_EVOLVE_0, BELLY_EVOLVE_1, BELLY_EVOLVE_2, BELLY_EVOLVE_3, BELLY_EVOLVE_4, BELLY_EVOLVE_5, BELLY_EVOLVE_6, BELLY_DIVER, BELLY_PIJAMA, BELLY_ROBOT],
        [HeroIds.VEXX] = [VEXX_EVOLVE_0, VEXX_EVOLVE_1, VEXX_EVOLVE_2, VEXX_EVOLVE_3, VEXX_EVOLVE_4, VEXX_EVOLVE_5, VEXX_EVOLVE_6, VEXX_ROSA, VEXX_PIJAMA, VEXX_THOR],
        [HeroIds.KIND_LENNY] = [LENNY_EVOLVE_0, LENNY_EVOLVE_1, LENNY_EVOLVE_2, LENNY_EVOLVE_3, LENNY_EVOLVE_4, LENNY_EVOLVE_5, LENNY_EVOLVE_6, LENNY_ARCTIC, LENNY_STEAMP, LENNY_PIJAMA, LENNY_REFERRAL],
        [HeroIds.WENDLE] = [WENDLE_EVOLVE_0, WENDLE_EVOLVE_1, WENDLE_EVOLVE_2, WENDLE_EVOLVE_3, WENDLE_EVOLVE_4, WENDLE_EVOLVE_5, WENDLE_EVOLVE_6, WENDLE_PUNK, WENDLE_GENTMAN, WENDLE_PIJAMA],
        [HeroIds.V] = [V_EVOLVE_0, V_EVOLVE_1, V_EVOLVE_2, V_EVOLVE_3, V_EVOLVE_4, V_EVOLVE_5, V_EVOLVE_6, V_PRINCIBE, V_NINJA, V_PIJAMA],
        [HeroIds.BOOMER_BADLAD] = [BOOMER_EVOLVE_0, BOOMER_EVOLVE_1, BOOMER_EVOLVE_2, BOOMER_EVOLVE_3, BOOMER_EVOLVE_4, BOOMER_EVOLVE_5, BOOMER_EVOLVE_6, BOOMER_GASMASK, BOOMER_SCIENTIST, BOOMER_PIJAMA],
        [HeroIds.SAM] = [SAM_EVOLVE_0, SAM_EVOLVE_1, SAM_EVOLVE_2, SAM_EVOLVE_3, SAM_EVOLVE_4, SAM_EVOLVE_5, SAM_EVOLVE_6, SAM_SECURITY, SAM_JAIL, SAM_PIJAMA],
        [HeroIds.LIA] = [LIA_EVOLVE_0, LIA_EVOLVE_1, LIA_EVOLVE_2, LIA_EVOLVE_3, LIA_EVOLVE_4, LIA_EVOLVE_5, LIA_EVOLVE_6],
        [HeroIds.JIM] = [JIM_EVOLVE_0, JIM_EVOLVE_1, JIM_EVOLVE_2, JIM_EVOLVE_3, JIM_EVOLVE_4, JIM_EVOLVE_5, JIM_EVOLVE_6, JIM_GNOME, JIM_GUITAR, JIM_PIJAMA],
        [HeroIds.TAM] = [TAM_EVOLVE_0, TAM_EVOLVE_1, TAM_EVOLVE_2, TAM_EVOLVE_3, TAM_EVOLVE_4, TAM_EVOLVE_5, TAM_EVOLVE_6, TAM_COWBOY, TAM_PRIDE, TAM_PIJAMA],
        [HeroIds.WARLOCK] = [WARLOCK_EVOLVE_0, WARLOCK_EVOLVE_1, WARLOCK_EVOLVE_2, WARLOCK_EVOLVE_3, WARLOCK_EVOLVE_4, WARLOCK_EVOLVE_5, WARLOCK_EVOLVE_6, WARLOCK_LUCHATOR, WARLOCK_VAMPIRE, WARLOCK_PIJAMA],
        [HeroIds.GOBLIN] = [GOBLIN_EVOLVE_0, GOBLIN_EVOLVE_1, GOBLIN_EVOLVE_2, GOBLIN_EVOLVE_3, GOBLIN_EVOLVE_4, GOBLIN_EVOLVE_5, GOBLIN_EVOLVE_6, GOBLIN_LEPRECH, GOBLIN_TURIST, GOBLIN_PIJAMA],
    };
}
