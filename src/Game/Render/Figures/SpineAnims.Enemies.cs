using Engine.Rigs;

namespace Render;

// What stands on the right, and the chest.

public sealed class SpineAnimBandit() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("Bandit");
    public static readonly Animation animSpawnTranslate = Prefab.FindAnimation("spawn")!;
    public static readonly Animation animSpawnDrop = Prefab.FindAnimation("spawn_to_idle")!;
    public static readonly Animation animIdle = Prefab.FindAnimation("idle_1")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2", "attack_3");
    public static readonly Animation animDie = Prefab.FindAnimation("death")!;
    public static readonly string[] skinNames = ["skin_1", "skin_2", "skin_3"];
}

public sealed class SpineAnimWolf() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("Wolf");
    public static readonly Animation animSpawnTranslate = Prefab.FindAnimation("spawn")!;
    public static readonly Animation animSpawnDrop = Prefab.FindAnimation("spawn_to_idle")!;
    public static readonly Animation animIdle = Prefab.FindAnimation("idle_1")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2", "attack_3");
    public static readonly Animation animDie = Prefab.FindAnimation("death")!;
    public static readonly string[] skinNames = ["skin_1", "skin_2", "skin_3"];
}

public sealed class SpineAnimSpider() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("Spider");
    public static readonly Animation animSpawnTranslate = Prefab.FindAnimation("spawn")!;
    public static readonly Animation animSpawnDrop = Prefab.FindAnimation("spawn to idle")!;
    public static readonly Animation animIdle = Prefab.FindAnimation("idle")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2");
    public static readonly Animation animDie = Prefab.FindAnimation("death")!;
    public static readonly string[] skinNames = ["skin1", "skin2"];
}

public sealed class SpineAnimBat() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("Bat");
    public static readonly Animation animSpawnDrop = Prefab.FindAnimation("spawn")!;
    public static readonly Animation animIdle = Prefab.FindAnimation("idle")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2");
    public static readonly Animation animDie = Prefab.FindAnimation("death")!;
}

public sealed class SpineAnimElfSemiCorrupted() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("ElfSemiCorrupted");
    public static readonly Animation animSpawnTranslate = Prefab.FindAnimation("spawn")!;
    public static readonly Animation animSpawnDrop = Prefab.FindAnimation("spawn_to_idle")!;
    public static readonly Animation animIdle = Prefab.FindAnimation("idle")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2");
    public static readonly Animation animDie = Prefab.FindAnimation("death")!;
    public static readonly string[] skinNames = ["skin_1", "skin_2", "skin_3"];
}

public sealed class SpineAnimElfCorrupted() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("ElfCorrupted");
    public static readonly Animation animSpawnTranslate = Prefab.FindAnimation("spawn")!;
    public static readonly Animation animSpawnDrop = Prefab.FindAnimation("spawn_to_idle")!;
    public static readonly Animation animIdle = Prefab.FindAnimation("idle")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1");
    public static readonly Animation animDie = Prefab.FindAnimation("death")!;
    public static readonly string[] skinNames = ["skin_1", "skin_2", "skin_3"];
}

public sealed class SpineAnimDwarfSemiCorrupted() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("DwarfSemiCorrupted");
    public static readonly Animation animSpawnTranslate = Prefab.FindAnimation("spawn")!;
    public static readonly Animation animSpawnDrop = Prefab.FindAnimation("spawn_to_idle")!;
    public static readonly Animation animIdle = Prefab.FindAnimation("idle_1")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1");
    public static readonly Animation animDie = Prefab.FindAnimation("death")!;
    public static readonly string[] skinNames = ["skin_1", "skin_2", "skin_3"];
}

public sealed class SpineAnimDwarfCorrupted() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("DwarfCorrupted");
    public static readonly Animation animSpawnTranslate = Prefab.FindAnimation("spawn")!;
    public static readonly Animation animSpawnDrop = Prefab.FindAnimation("spawn_to_idle")!;
    public static readonly Animation animIdle = Prefab.FindAnimation("idle_1")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2");
    public static readonly Animation animDie = Prefab.FindAnimation("death")!;
    public static readonly string[] skinNames = ["skin_1", "skin_2", "skin_3"];
}

public sealed class SpineAnimHumanCorrupted() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("HumanCorrupted");
    public static readonly Animation animSpawnTranslate = Prefab.FindAnimation("spawn")!;
    public static readonly Animation animSpawnDrop = Prefab.FindAnimation("spawn_to_idle")!;
    public static readonly Animation animIdle = Prefab.FindAnimation("idle")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2");
    public static readonly Animation animDie = Prefab.FindAnimation("death")!;
    public static readonly string[] skinNames = ["skin_1", "skin_2", "skin_3"];
}

public sealed class SpineAnimHumanSemiCorrupted() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("HumanSemiCorrupted");
    public static readonly Animation animSpawnTranslate = Prefab.FindAnimation("spawn")!;
    public static readonly Animation animSpawnDrop = Prefab.FindAnimation("spawn to idle")!;
    public static readonly Animation animIdle = Prefab.FindAnimation("idle")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2");
    public static readonly Animation animDie = Prefab.FindAnimation("death")!;
    public static readonly string[] skinNames = ["skin1", "skin2", "skin 3"];
}

public sealed class SpineAnimMagolies() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("Magolies");
    public static readonly Animation animSpawnTranslate = Prefab.FindAnimation("spawn")!;
    public static readonly Animation animSpawnDrop = Prefab.FindAnimation("spawn_to_idle")!;
    public static readonly Animation animIdle = Prefab.FindAnimation("idle")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2");
    public static readonly Animation[] animsDie = FindAll(Prefab, "death_1", "death_2");
    public static readonly string[] skinNames = ["skin1", "skin2", "skin3"];
}

public sealed class SpineAnimChest() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("Chest");
    public static readonly Animation animSpawnTranslate = Prefab.FindAnimation("spawn")!;
    public static readonly Animation animSpawnDrop = Prefab.FindAnimation("spawn_to_idle")!;
    public static readonly Animation animIdle = Prefab.FindAnimation("idle")!;
    public static readonly Animation[] animsHit = FindAll(Prefab, "hit_1", "hit_2");
    public static readonly Animation animDie = Prefab.FindAnimation("death")!;
}

public sealed class SpineAnimBoss() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("Boss");
    public static readonly Animation animSpawn = Prefab.FindAnimation("spawn")!;
    public static readonly Animation animIdle = Prefab.FindAnimation("idle_1")!;
    public static readonly Animation animAttackProjectile = Prefab.FindAnimation("attack_1")!;
    public static readonly Animation animAttackProjectileEpic = Prefab.FindAnimation("attack_1 epic")!;
    public static readonly Animation animDie = Prefab.FindAnimation("death")!;
    public static readonly Animation animLeave = Prefab.FindAnimation("leave")!;
}

public sealed class SpineAnimBossElf() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BossElf");
    public static readonly Animation animSpawn = Prefab.FindAnimation("spawn")!;
    public static readonly Animation animIdle = Prefab.FindAnimation("idle_1")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2", "attack_3");
    public static readonly Animation animDie = Prefab.FindAnimation("death")!;
    public static readonly Animation animLeave = Prefab.FindAnimation("leave")!;
}

public sealed class SpineAnimBossHuman() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BossHuman");
    public static readonly Animation animSpawn = Prefab.FindAnimation("spawn")!;
    public static readonly Animation animIdle = Prefab.FindAnimation("idle")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2");
    public static readonly Animation animDie = Prefab.FindAnimation("death")!;
    public static readonly Animation animLeave = Prefab.FindAnimation("leave")!;
}

public sealed class SpineAnimBossMangolies() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BossMangolies");
    public static readonly Animation animSpawn = Prefab.FindAnimation("spawn")!;
    public static readonly Animation animIdle = Prefab.FindAnimation("idle")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2");
    public static readonly Animation animDie = Prefab.FindAnimation("death")!;
    public static readonly Animation animLeave = Prefab.FindAnimation("leave")!;
}

public sealed class SpineAnimBossDwarf() : SpineAnim(Prefab)
{
    public static readonly RigData Prefab = Rigs.Get("BossDwarf");
    public static readonly Animation animSpawn = Prefab.FindAnimation("spawn")!;
    public static readonly Animation animIdle = Prefab.FindAnimation("idle")!;
    public static readonly Animation[] animsAttack = FindAll(Prefab, "attack_1", "attack_2", "attack_3");
    public static readonly Animation animDie = Prefab.FindAnimation("death")!;
    public static readonly Animation animLeave = Prefab.FindAnimation("leave")!;
}
