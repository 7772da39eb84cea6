using Engine.Rigs;

namespace Tests;

/// <summary>The picture of a blow belongs to the frame in which the model deals it.</summary>
public class TimingTests
{
    private const float FRAME = 1 / Animation.FRAMES_PER_SECOND;

    [Fact]
    public void EnemiesStrikeWhenTheyHurt()
    {
        var late = new List<string>();
        foreach (EnemyDataBase enemy in EnemyTests.Kinds)
        {
            foreach (Animation attack in GetAttacks(enemy))
            {
                float shown = attack.HitTime / attack.Duration * enemy.durAttackActive;
                if (!(MathF.Abs(shown - enemy.timeDamage) < FRAME))
                    late.Add($"{enemy.name} {attack.Name}: {shown:0.000} for {enemy.timeDamage:0.000}");
            }
        }

        Faults.None(late);
    }

    [Fact]
    public void HeroesStrikeWhenTheyHit()
    {
        var late = new List<string>();
        foreach (HeroDataBase hero in new DevTools.AutoPlayer(1).sim.allHeroes)
        {
            Animation[] attacks = GetAttacks(hero.id);
            Weapon weapon = hero.weapon;
            for (int i = 0; i < attacks.Length; i++)
            {
                float moment = weapon is WeaponLoaded { damageMoments: { } moments } ? moments[i % moments.Length] : weapon.damageMoment;
                float shown = attacks[i].HitTime / attacks[i].Duration * weapon.durAttack;
                if (!(MathF.Abs(shown - moment) < FRAME))
                    late.Add($"{hero.id} {attacks[i].Name}: {shown:0.000} for {moment:0.000}");
            }
        }

        Faults.None(late);
    }

    private static Animation[] GetAttacks(string hero) => hero switch
    {
        HeroIds.HORATIO => SpineAnimHoratio.animsAttack,
        HeroIds.THOUR => [SpineAnimThour.animsAttack[0]],
        HeroIds.VEXX => SpineAnimIda.animsAttack,
        HeroIds.KIND_LENNY => [SpineAnimKindLenny.animAttack],
        HeroIds.WENDLE => [SpineAnimDerek.animAttack],
        HeroIds.V => SpineAnimSheela.animsAttack,
        HeroIds.BOOMER_BADLAD => [SpineAnimBomberman.animAttack],
        HeroIds.SAM => [SpineAnimSam.animsAttack[0]],
        HeroIds.LIA => SpineAnimBlindArcher.animsAttack,
        HeroIds.JIM => SpineAnimJim.animsAttack,
        HeroIds.TAM => SpineAnimTam.animsAttack,
        HeroIds.WARLOCK => SpineAnimWarlock.animsAttack,
        HeroIds.GOBLIN => SpineAnimGoblin.animsAttack,
        _ => throw new NotImplementedException(hero),
    };

    private static Animation[] GetAttacks(EnemyDataBase enemy) => enemy.name switch
    {
        "BANDIT" => SpineAnimBandit.animsAttack,
        "WOLF" => SpineAnimWolf.animsAttack,
        "SPIDER" => SpineAnimSpider.animsAttack,
        "BAT" => SpineAnimBat.animsAttack,
        "MANGOLIES" => SpineAnimMagolies.animsAttack,
        "SEMI CORRUPTED DWARF" => SpineAnimDwarfSemiCorrupted.animsAttack,
        "SEMI CORRUPTED ELF" => SpineAnimElfSemiCorrupted.animsAttack,
        "CORRUPTED ELF" => SpineAnimElfCorrupted.animsAttack,
        "CORRUPTED DWARF" => SpineAnimDwarfCorrupted.animsAttack,
        "CORRUPTED HUMAN" => SpineAnimHumanCorrupted.animsAttack,
        "SEMI CORRUPTED HUMAN" => SpineAnimHumanSemiCorrupted.animsAttack,
        "BOSS" => [enemy.type == EnemyDataBase.Type.EPIC ? SpineAnimBoss.animAttackProjectileEpic : SpineAnimBoss.animAttackProjectile],
        "BOSS ELF" => SpineAnimBossElf.animsAttack,
        "BOSS HUMAN" => SpineAnimBossHuman.animsAttack,
        "BOSS DWARF" => SpineAnimBossDwarf.animsAttack,
        "BOSS MANGOLIES" => SpineAnimBossMangolies.animsAttack,
        "CHEST" => [],
        _ => throw new NotImplementedException("Which animations show the blows of " + enemy.name + "?"),
    };
}
