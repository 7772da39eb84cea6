using Engine.Rigs;

namespace Render;

// Markers of what works on a unit.

public sealed class SpineAnimBuffAttackFast() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BuffAttackFast");
    public static readonly Animation anim = Prefab.FindAnimation("attack_speed")!;
}

public sealed class SpineAnimBuffAttackSlow() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BuffAttackSlow");
    public static readonly Animation start = Prefab.FindAnimation("start")!;
    public static readonly Animation loop = Prefab.FindAnimation("loop")!;
    public static readonly Animation end = Prefab.FindAnimation("end")!;
    public const float DUR_FADE_IN = 0.6f;
    public const float DUR_FADE_OUT = 0.833f;
}

public sealed class SpineAnimBuffCritChance() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BuffCritChance");
    public static readonly Animation anim = Prefab.FindAnimation("animation")!;
}

public sealed class SpineAnimBuffDamageAdd() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BuffDamageAdd");
    public static readonly Animation anim = Prefab.FindAnimation("animation")!;
}

public sealed class SpineAnimBuffDamageDec() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BuffDamageDec");
    public static readonly Animation anim = Prefab.FindAnimation("damage_reduction")!;
}

public sealed class SpineAnimBuffDeath() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BuffDeath");
    public static readonly Animation anim = Prefab.FindAnimation("animation")!;
}

public sealed class SpineAnimBuffDefenseless() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BuffDefenseless");
    public static readonly Animation start = Prefab.FindAnimation("start3")!;
    public static readonly Animation loop = Prefab.FindAnimation("loop")!;
    public static readonly Animation end = Prefab.FindAnimation("end")!;
    public const float DUR_FADE_IN = 1.667f;
    public const float DUR_FADE_OUT = 0.5f;
}

public sealed class SpineAnimBuffHealthRegen() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BuffHealthRegen");
    public static readonly Animation anim = Prefab.FindAnimation("animation")!;
}

public sealed class SpineAnimBuffImmunity() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BuffImmunity");
    public static readonly Animation anim = Prefab.FindAnimation("animation2")!;
}

public sealed class SpineAnimBuffShield() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BuffShield");
    public static readonly Animation anim = Prefab.FindAnimation("loop")!;
}

public sealed class SpineAnimBuffStun() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BuffStun");
    public static readonly Animation anim = Prefab.FindAnimation("animation3")!;
}

public sealed class SpineAnimBuffMiss() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BuffMiss");
    public static readonly Animation anim = Prefab.FindAnimation("animation")!;
}

public sealed class SpineAnimBuffMark() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BuffMark");
    public static readonly Animation anim = Prefab.FindAnimation("animation")!;
}

public sealed class SpineAnimBuffCritDamage() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BuffCritDamage");
    public static readonly Animation anim = Prefab.FindAnimation("animation")!;
}

public sealed class SpineAnimBuffDodgeChance() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BuffDodgeChance");
    public static readonly Animation anim = Prefab.FindAnimation("animation")!;
}

public sealed class SpineAnimBuffReduceRevive() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BuffReduceRevive");
    public static readonly Animation anim = Prefab.FindAnimation("animation")!;
}
