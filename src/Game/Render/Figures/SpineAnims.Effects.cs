using Engine.Rigs;

namespace Render;

// Ring effects, shots, bursts and small creatures.

public sealed class SpineAnimHit() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("HitAnimation");
    public static readonly Animation anim = Prefab.FindAnimation("hit")!;
}

public sealed class SpineAnimEnemyDeath() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("EnemyDeath");
    public static readonly Animation anim = Prefab.FindAnimation("death")!;
    public static readonly string[] skinNames = ["common", "half_corrupted", "corrupted"];
}

public sealed class SpineAnimSmoke() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("Smoke");
    public static readonly Animation anim = Prefab.FindAnimation("explosion_nugget_bag")!;
}

public sealed class SpineAnimBombermanExplosion() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BombermanExplosion");
    public static readonly Animation anim = Prefab.FindAnimation("animation")!;
}

public sealed class SpineAnimDerekBookExplosion() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("DerekBookExplosion");
    public static readonly Animation anim = Prefab.FindAnimation("animation")!;
}

public sealed class SpineAnimMagoliesProjectileExplosion() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("ProjectileMagolies");
    public static readonly Animation anim = Prefab.FindAnimation("explosion")!;
}

public sealed class SpineAnimGreenAppleExplosion() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("GreenAppleExplosion");
    public static readonly Animation anim = Prefab.FindAnimation("animation")!;
}

public sealed class SpineAnimSamBottleExplosion() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("SamBottleExplosion");
    public static readonly Animation anim = Prefab.FindAnimation("animation")!;
}

public sealed class SpineAnimTamFlare() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("TamFlare");
    public static readonly Animation animLoop = Prefab.FindAnimation("flare_loop")!;
}

public sealed class SpineAnimGoblinSmoke() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("GoblinSmoke");
    public static readonly Animation start = Prefab.FindAnimation("start")!;
    public static readonly Animation loop = Prefab.FindAnimation("loop")!;
    public static readonly Animation end = Prefab.FindAnimation("end")!;
}

public sealed class SpineAnimTotemLightning() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("TotemLightning");
    public static readonly Animation anim = Prefab.FindAnimation("attack_1")!;
    public static readonly string[] skins = ["long", "short"];
}

public sealed class SpineAnimTotemThunderbolt() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("TotemThunderBolt");
    public static readonly Animation anim = Prefab.FindAnimation("lightning_1")!;
}

public sealed class SpineAnimTotemFire() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("TotemFire");
    public static readonly Animation animAttack = Prefab.FindAnimation("attack_1")!;
    public static readonly Animation animAttackClose = Prefab.FindAnimation("attack_close")!;
    public static readonly Animation animAttackNone = Prefab.FindAnimation("attack_no_enemis")!;
}

public sealed class SpineAnimTotemSmoke() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("TotemSmoke");
    public static readonly Animation anim = Prefab.FindAnimation("disable_3")!;
}

public sealed class SpineAnimTotemEarth() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("TotemEarth");
    public static readonly Animation anim = Prefab.FindAnimation("_idle")!;
}

public sealed class SpineAnimTotemEarthImpact() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("TotemEarthImpact");
    public static readonly Animation anim = Prefab.FindAnimation("impact")!;
}

public sealed class SpineAnimTotemEarthTap() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("TotemEarthTap");
    public static readonly Animation anim = Prefab.FindAnimation("attack_close")!;
}

public sealed class SpineAnimTotemEarthTapDisable() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("TotemEarthTapDisable");
    public static readonly Animation anim = Prefab.FindAnimation("disable_3")!;
}

public sealed class SpineAnimTotemEarthStarfall() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("TotemEarthStarfall");
    public static readonly Animation anim = Prefab.FindAnimation("falling_01")!;
    public static readonly Animation animImpact = Prefab.FindAnimation("impact")!;
}

public sealed class SpineAnimIceManaGather() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("TotemIceManaGather");
    public static readonly Animation anim = Prefab.FindAnimation("tap_ice")!;
}

public sealed class SpineAnimProjectileTotemShard() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("TotemShard");
    public static readonly Animation anim = Prefab.FindAnimation("attack")!;
}

public sealed class SpineAnimProjectileDerekMeteor() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("DerekMeteor");
    public static readonly Animation anim = Prefab.FindAnimation("falling")!;
}

public sealed class SpineAnimProjectileDwarfCorrupted() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("ProjectileDwarfCorrupted");
    public static readonly Animation anim = Prefab.FindAnimation("idle")!;
    public static readonly string[] skinNames = ["skin_1", "skin_2", "skin_3"];
}

public sealed class SpineAnimProjectileMagolies() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("ProjectileMagolies");
    public static readonly Animation anim = Prefab.FindAnimation("loop")!;
}

public sealed class SpineAnimWarlockSwarm() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("WarlockSwarm");
    public static readonly Animation attack = Prefab.FindAnimation("attack_1")!;
    public static readonly Animation loop = Prefab.FindAnimation("run")!;
    public static readonly Animation end = Prefab.FindAnimation("death")!;
}

public sealed class SpineAnimWarlockAttack() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("WarlockAttack");
    public static readonly Animation anim = Prefab.FindAnimation("animation")!;
    public static readonly string[] skins = ["warlock_projectile_1", "warlock_projectile_2"];
}

public sealed class SpineAnimProjectileBombermanFirework() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BombermanFirework");
    public static readonly Animation anim = Prefab.FindAnimation("animation")!;
}

public sealed class SpineAnimProjectileHiltExcalibur() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("HiltExcalibur");
    public static readonly Animation anim = Prefab.FindAnimation("animation")!;
}

public sealed class SpineAnimDuck() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("Duck");
    public static readonly Animation anim = Prefab.FindAnimation("falling")!;
}

public sealed class SpineAnimAdDragon() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("AdDragon");
    public static readonly Animation animIdle = Prefab.FindAnimation("idle")!;
    public static readonly Animation animActivate = Prefab.FindAnimation("activate")!;
    public static readonly Animation animEscape = Prefab.FindAnimation("escape")!;
    public static readonly string[] skins = ["addragon", "addragon_goblin", "addragon_xmas", "addragon_anniversary", "addragon_goblin_tourist"];
}
