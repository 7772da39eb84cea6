/*
 * Looks up, once per hero, the rig and the parts and animations that drawing code asks for, and
 * keeps them in static fields shared by all figures of that hero. Within a class the initialisers
 * run from top to bottom, so `Prefab` has to stay first: the lookups below it read it. The whole
 * set runs together, whether a figure is built, `RenderArchieve` reads `Prefab`, or a figure pool
 * forces it with `RunClassConstructor`. What a class offers differs with the clips of its rig,
 * above all in how the ultimate is cut.
 */
using Engine.Rigs;

namespace Render;

// The heroes. Skins go by position: 0 is the same as 1, then the looks in their order.

public sealed class SpineAnimHoratio() : SpineAnim(Prefab)
{
    /// <summary>
    /// Also the argument of the base constructor, so each new figure is built on this one shared
    /// rig data and not on a fresh lookup.
    /// </summary>
    public static readonly RigData Prefab = Rigs.Get("Horatio");
    public static readonly Part hand = Prefab.FindPart("hand-far");
    public static readonly Part weapon = Prefab.FindPart("weapon");
    /// <summary>
    /// The `!` only quiets the compiler and checks nothing. Should the lookup give null, the null
    /// stays in the field and shows up where the animation is used, not here.
    /// </summary>
    public static readonly Animation animIdle = Prefab.FindAnimation("idle_1")!;
    /// <summary>
    /// The array carries no names, so callers tell the clips apart by position. Add new ones at the
    /// end to leave the present indexes alone.
    /// </summary>
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2", "attack_3");
    /// <summary>
    /// This ultimate is cut in three: start, a loop for the time between, and end.
    /// </summary>
    public static readonly Animation animUltiStart = Prefab.FindAnimation("ultimate_start")!;
    public static readonly Animation animUltiLoop = Prefab.FindAnimation("ultimate_loop")!;
    public static readonly Animation animUltiEnd = Prefab.FindAnimation("ultimate_end")!;
    public static readonly Animation[] animsAuto = FindAll(Prefab, "passive_1", "passive_2");
    public static readonly Animation animDeath = Prefab.FindAnimation("death")!;
}

/// <summary>
/// This ultimate has no loop clip. What belongs between its start and end stands in `animsIdle` and
/// `animsAttack`, behind the ordinary clips.
/// </summary>
public sealed class SpineAnimThour() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("Thour");
    public static readonly Part hand = Prefab.FindPart("hand-far");
    public static readonly Part weapon = Prefab.FindPart("weapon");
    public static readonly Part kettle = Prefab.FindPart("kettle");
    /// <summary>
    /// The ordinary idle is named first and the ultimate one second, so the place in the list tells
    /// the stance.
    /// </summary>
    public static readonly Animation[] animsIdle = FindAll(Prefab, "idle_1", "ultimate_idle");
    /// <summary>
    /// One ordinary strike, then two for the ultimate. A pick across the whole array would mix the
    /// two stances.
    /// </summary>
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "ultimate_attack_1", "ultimate_attack_2");
    public static readonly Animation animUltiStart = Prefab.FindAnimation("ultimate_start")!;
    public static readonly Animation animUltiEnd = Prefab.FindAnimation("ultimate_end")!;
    public static readonly Animation[] animsAuto = FindAll(Prefab, "passive_1", "passive_2");
    public static readonly Animation animDeath = Prefab.FindAnimation("death")!;
}

/// <summary>
/// Has a `breath` clip that no other hero here has, and an ultimate in three clips with a loop in
/// the middle.
/// </summary>
public sealed class SpineAnimIda() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("Ida");
    /// <summary>
    /// The field says embers, the rig says `glow`. Only the string has to match the rig.
    /// </summary>
    public static readonly Part embers = Prefab.FindPart("glow");
    public static readonly Animation animIdle = Prefab.FindAnimation("idle_1")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2", "attack_3");
    public static readonly Animation animBreath = Prefab.FindAnimation("breath")!;
    public static readonly Animation animUltiStart = Prefab.FindAnimation("ultimate_start")!;
    public static readonly Animation animUltiLoop = Prefab.FindAnimation("ultimate_loop")!;
    public static readonly Animation animUltiEnd = Prefab.FindAnimation("ultimate_end")!;
    public static readonly Animation[] animsAuto = FindAll(Prefab, "passive_1", "passive_2");
    public static readonly Animation animDeath = Prefab.FindAnimation("death")!;
}

/// <summary>
/// A single attack clip in a plain field, where Horatio has an array, and a reload clip as well.
/// Code shared between heroes can't count on `animsAttack` being there.
/// </summary>
public sealed class SpineAnimKindLenny() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("KindLenny");
    public static readonly Animation animIdle = Prefab.FindAnimation("idle_1")!;
    public static readonly Animation animAttack = Prefab.FindAnimation("attack_1")!;
    public static readonly Animation animUltiStart = Prefab.FindAnimation("ultimate_start")!;
    public static readonly Animation animUltiLoop = Prefab.FindAnimation("ultimate_loop")!;
    public static readonly Animation animUltiEnd = Prefab.FindAnimation("ultimate_end")!;
    public static readonly Animation[] animsAuto = FindAll(Prefab, "passive_1", "passive_2");
    public static readonly Animation animDeath = Prefab.FindAnimation("death")!;
    public static readonly Animation animReload = Prefab.FindAnimation("reload")!;
}

/// <summary>
/// The whole ultimate is one clip, so there is no separate loop to fill a longer one.
/// </summary>
public sealed class SpineAnimDerek() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("Derek");
    public static readonly Animation animIdle = Prefab.FindAnimation("idle_1")!;
    public static readonly Animation animAttack = Prefab.FindAnimation("attack_1")!;
    public static readonly Animation animUlti = Prefab.FindAnimation("ultimate")!;
    public static readonly Animation[] animsAuto = FindAll(Prefab, "passive_1", "passive_2");
    public static readonly Animation animDeath = Prefab.FindAnimation("death")!;
}

/// <summary>
/// The ultimate has an idle and an attack of its own, but unlike Thour's they are kept in separate
/// fields. So `animsAttack` holds ordinary strikes only, and an index into it can't land on an
/// ultimate clip.
/// </summary>
public sealed class SpineAnimSheela() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("Sheela");
    public static readonly Animation animIdle = Prefab.FindAnimation("idle_1")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2");
    public static readonly Animation animUltiStart = Prefab.FindAnimation("ultimate_start")!;
    public static readonly Animation animUltiEnd = Prefab.FindAnimation("ultimate_end")!;
    public static readonly Animation[] animsAuto = FindAll(Prefab, "passive_1", "passive_2");
    public static readonly Animation animDeath = Prefab.FindAnimation("death")!;
    public static readonly Animation animReload = Prefab.FindAnimation("reload")!;
    public static readonly Animation animIdleUlti = Prefab.FindAnimation("ultimate_idle")!;
    public static readonly Animation animAttackUlti = Prefab.FindAnimation("ultimate_attack")!;
}

/// <summary>
/// Offers the same fields as Derek, on another rig.
/// </summary>
public sealed class SpineAnimBomberman() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("Bomberman");
    public static readonly Animation animIdle = Prefab.FindAnimation("idle_1")!;
    public static readonly Animation animAttack = Prefab.FindAnimation("attack_1")!;
    public static readonly Animation animUlti = Prefab.FindAnimation("ultimate")!;
    public static readonly Animation[] animsAuto = FindAll(Prefab, "passive_1", "passive_2");
    public static readonly Animation animDeath = Prefab.FindAnimation("death")!;
}

/// <summary>
/// Idle and attack are paired by position: 0 is the ordinary clip and 1 the ultimate one in both
/// arrays, so one index picks a matching stance. Keep the two lists in step.
/// </summary>
public sealed class SpineAnimSam() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("Sam");
    public static readonly Animation[] animsIdle = FindAll(Prefab, "idle_1", "ultimate_idle");
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "ultimate_attack");
    public static readonly Animation animUltiStart = Prefab.FindAnimation("ultimate_start")!;
    public static readonly Animation animUltiEnd = Prefab.FindAnimation("ultimate_end")!;
    public static readonly Animation[] animsAuto = FindAll(Prefab, "passive_1", "passive_2");
    public static readonly Animation animDeath = Prefab.FindAnimation("death")!;
}

/// <summary>
/// Laid out like Sheela, but without a reload clip.
/// </summary>
public sealed class SpineAnimBlindArcher() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BlindArcher");
    public static readonly Animation animIdle = Prefab.FindAnimation("idle_1")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2");
    public static readonly Animation animUltiStart = Prefab.FindAnimation("ultimate_start")!;
    public static readonly Animation animUltiEnd = Prefab.FindAnimation("ultimate_end")!;
    public static readonly Animation[] animsAuto = FindAll(Prefab, "passive_1", "passive_2");
    public static readonly Animation animDeath = Prefab.FindAnimation("death")!;
    public static readonly Animation animIdleUlti = Prefab.FindAnimation("ultimate_idle")!;
    public static readonly Animation animAttackUlti = Prefab.FindAnimation("ultimate_attack")!;
}

/// <summary>
/// `RenderManager.GetHackyJimBarLiftAmount` follows this hero's ultimate by fixed times, so new
/// timing in the start or end clip calls for new numbers there.
/// </summary>
public sealed class SpineAnimJim() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("Jim");
    public static readonly Part weapon = Prefab.FindPart("weapon");
    public static readonly Animation animIdle = Prefab.FindAnimation("idle_1")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2");
    public static readonly Animation animUltiStart = Prefab.FindAnimation("ultimate_start")!;
    public static readonly Animation animUltiLoop = Prefab.FindAnimation("ultimate_loop")!;
    public static readonly Animation animUltiEnd = Prefab.FindAnimation("ultimate_end")!;
    public static readonly Animation[] animsAuto = FindAll(Prefab, "passive_1", "passive_2");
    public static readonly Animation animDeath = Prefab.FindAnimation("death")!;
}

public sealed class SpineAnimTam() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("Tam");
    public static readonly Part pepper = Prefab.FindPart("pepper");
    public static readonly Animation animIdle = Prefab.FindAnimation("idle_1")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2");
    public static readonly Animation animUlti = Prefab.FindAnimation("ultimate")!;
    /// <summary>
    /// Here the pair is `passive_2` and `passive_3`, where the other heroes have 1 and 2. Index 0
    /// therefore stands for the clip numbered 2.
    /// </summary>
    public static readonly Animation[] animsAuto = FindAll(Prefab, "passive_2", "passive_3");
    public static readonly Animation animReload = Prefab.FindAnimation("reload")!;
    public static readonly Animation animDeath = Prefab.FindAnimation("death")!;
}

public sealed class SpineAnimWarlock() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("Warlock");
    public static readonly Animation animIdle = Prefab.FindAnimation("idle_1")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2", "attack_3", "attack_4");
    public static readonly Animation animUltiStart = Prefab.FindAnimation("ultimate_start")!;
    public static readonly Animation animUltiEnd = Prefab.FindAnimation("ultimate_end")!;
    /// <summary>
    /// These names have no underscore before the number, unlike `attack_1`. Spell them as the rig
    /// does.
    /// </summary>
    public static readonly Animation[] animUltiAttacks = FindAll(Prefab, "ultimate_attack1", "ultimate_attack2");
    public static readonly Animation[] animsAuto = FindAll(Prefab, "passive_1", "passive_2");
    public static readonly Animation animDeath = Prefab.FindAnimation("death")!;
}

/// <summary>
/// Both idles are ordinary ones, unlike the pairs of Thour and Sam, whose second idle belongs to
/// the ultimate. An index into `animsIdle` therefore says nothing about the skill.
/// </summary>
public sealed class SpineAnimGoblin() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("Goblin");
    public static readonly Animation[] animsIdle = FindAll(Prefab, "idle_1", "idle_2");
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2");
    public static readonly Animation animUlti = Prefab.FindAnimation("ultimate")!;
    public static readonly Animation[] animsAuto = FindAll(Prefab, "passive_1", "passive_2");
    public static readonly Animation animDeath = Prefab.FindAnimation("death")!;
}
