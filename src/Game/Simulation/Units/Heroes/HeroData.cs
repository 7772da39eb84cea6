namespace Simulation;

/// <summary>The base stats of a fielded hero. Regeneration and dodge chance stay 0: they come from buffs and bonuses only.</summary>
public class HeroData : UnitHealthyData
{
    public const double EVOLVE_MULT = 1.5;
    private const double PROGRESS_MULT = 1.3;
    private const float REVIVE_PER_LEVEL = 3f;

    public HeroDataBase dataBase;
    public float durRevive;

    public HeroData(HeroDataBase dataBase, int progress, int level)
    {
        this.dataBase = dataBase;
        SetProgress(progress, level);
    }

    public string nameKey => dataBase.nameKey;

    public SkillTree skillTree => dataBase.skillTree;

    public Weapon weapon => dataBase.weapon;

    public void SetProgress(int progress, int level)
    {
        damageTakenFactor = dataBase.damageTakenFactor;
        damage = GetDamageFromProgress(progress);
        healthMax = GetHealthMaxFromProgress(progress);
        critChance = dataBase.critChance;
        critFactor = dataBase.critFactor;
        durRevive = level * REVIVE_PER_LEVEL + dataBase.durRevive;
    }

    public double GetDamageFromProgress(int progress) =>
        dataBase.damage * GameMath.PowInt(PROGRESS_MULT, progress) * GameMath.PowInt(EVOLVE_MULT, dataBase.evolveLevel);

    public double GetHealthMaxFromProgress(int progress) =>
        dataBase.healthMax * GameMath.PowInt(PROGRESS_MULT, progress) * GameMath.PowInt(EVOLVE_MULT, dataBase.evolveLevel);

    public float GetMissChance() => dataBase.missChance;

    public string GetId() => dataBase.id;

    public HeroDataBase GetDataBase() => dataBase;

    public bool IsSameDataBase(HeroDataBase dataBase) => this.dataBase == dataBase;

    public override float GetHeight() => dataBase.height;

    public override float GetScaleHealthBar() => dataBase.scaleHealthBar;

    public override float GetScaleBuffVisual() => dataBase.scaleBuffVisual;

    public override Vector3 GetProjectileTargetOffset() => dataBase.projectileTargetOffset;

    public override float GetProjectileTargetRandomness() => dataBase.projectileTargetRandomness;
}
