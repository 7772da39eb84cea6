namespace Simulation;

/// <summary>The stats of one enemy: its template at a power.</summary>
public class EnemyData : UnitHealthyData
{
    public EnemyDataBase dataBase;
    public double goldToDrop;

    public EnemyData(EnemyDataBase dataBase, double power)
    {
        this.dataBase = dataBase;
        SetPower(power);
    }

    public float durAttackActive => dataBase.durAttackActive;

    public float durAttackWait => dataBase.durAttackWait;

    public float timeDamage => dataBase.timeDamage;

    public float durSpawnTranslate => dataBase.durSpawnTranslate;

    public float durSpawnDrop => dataBase.durSpawnDrop;

    public float durCorpse => dataBase.durCorpse;

    public float deathEffectTime => dataBase.deathEffectTime;

    public float deathEffectScale => dataBase.deathEffectScale;

    public float durLeave => dataBase.durLeave;

    public float durSpawnDropTranslate => dataBase.durSpawnDropTranslate;

    public Sound soundSpawn => dataBase.soundSpawn;

    public List<TimedSound> soundsAttack => dataBase.soundsAttack;

    public Sound soundDeath => dataBase.soundDeath;

    public void SetPower(double power)
    {
        healthMax = dataBase.healthMax * UnitMath.GetHealthForPower(power);
        healthRegen = dataBase.healthRegen;
        damageTakenFactor = dataBase.damageTakenFactor;
        damage = dataBase.damage * UnitMath.GetDamageForPower(power);
        goldToDrop = dataBase.goldToDrop * UnitMath.GetGoldToDropForPower(power);
    }

    public float GetMissChance() => dataBase.missChance;

    public override float GetHeight() => dataBase.height;

    public override float GetScaleHealthBar() => dataBase.scaleHealthBar;

    public override float GetScaleBuffVisual() => dataBase.scaleBuffVisual;

    public override Vector3 GetProjectileTargetOffset() => dataBase.projectileTargetOffset;

    public override float GetProjectileTargetRandomness() => dataBase.projectileTargetRandomness;
}
