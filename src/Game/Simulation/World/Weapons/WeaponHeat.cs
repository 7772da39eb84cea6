namespace Simulation;

/// <summary>A melee weapon that heats up with every hit and rests once it is too hot.</summary>
public class WeaponHeat : Weapon
{
    public float heatMax;
    public float heatPerDamage;
    public float coolingSpeed;
    public float overCoolingSpeed;
    public float heat;
    public bool isOverHeated;

    protected override void ResetState()
    {
        base.ResetState();
        heat = 0f;
        isOverHeated = false;
    }

    public float GetHeatMax() => heatMax * by.buffTotalEffect.heatMaxFactor;

    private float GetOvercoolingSpeed() => overCoolingSpeed * by.buffTotalEffect.heatOvercoolFactor;

    public override float GetBarTimeRatio() => Math.Min(1f, (GetHeatMax() - heat) / GetHeatMax());

    public override bool IsOverheated() => isOverHeated;

    public override float GetOverheatTimeLeft() => heat / GetOvercoolingSpeed();

    public override void CancelCurrentOverheat() => isOverHeated = false;

    public override void Cool(float coolRatio) => LowerHeat(GetHeatMax() * coolRatio);

    public override void UpdateActive(float dt)
    {
        Wait(dt);
        CoolDown(dt);
        UpdateAttack(dt);
    }

    public override void UpdatePassive(float dt)
    {
        Wait(dt);
        CoolDown(dt);
    }

    public override void TryActivate()
    {
        if (!isOverHeated)
            base.TryActivate();
    }

    public override void OnDied()
    {
        base.OnDied();
        atSound = 0;
    }

    public override void OnInterrupted() => OnDied();

    protected override void StartAttack()
    {
        base.StartAttack();
        hasDamaged = false;
    }

    protected override void EndAttack()
    {
        isActive = false;
        numHits++;
    }

    protected override void Strike()
    {
        if (!StrikeTarget() || by.HasWeaponAntiHeatBuff())
            return;
        heat += heatPerDamage;
        if (heat >= GetHeatMax())
        {
            heat = GetHeatMax();
            isOverHeated = true;
        }
    }

    private void CoolDown(float dt) => LowerHeat((isOverHeated ? GetOvercoolingSpeed() : coolingSpeed) * dt);

    private void LowerHeat(float amount)
    {
        heat -= amount;
        if (heat > 0f)
            return;
        heat = 0f;
        if (!isOverHeated)
            return;
        isOverHeated = false;
        if (by.GetId() == HeroIds.VEXX)
            world.OnVexxCool();
    }
}
