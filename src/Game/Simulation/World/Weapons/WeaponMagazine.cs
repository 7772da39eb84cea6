namespace Simulation;

/// <summary>A weapon that fires its magazine empty and then reloads; a new one starts with a reload.</summary>
public abstract class WeaponMagazine : Weapon
{
    public int loadMax;
    public float durReload;
    public Sound? soundReload;
    public int load;
    public bool isReloading;
    public float reloadTime;

    public override void Init(Hero by, World world)
    {
        base.Init(by, world);
        isReloading = true;
    }

    protected override void ResetState()
    {
        base.ResetState();
        load = 0;
        isReloading = false;
        reloadTime = 0f;
    }

    public override bool IsReloading() => isReloading;

    public override float GetReloadTimeRatio() => isReloading ? reloadTime / durReload : -1f;

    public override float GetBarTimeRatio() => isReloading ? reloadTime / durReload : Math.Min(1f, load / (float)GetLoadMax());

    public override float GetAnimTimeRatio() => isReloading ? reloadTime / durReload : base.GetAnimTimeRatio();

    public override void UpdateActive(float dt)
    {
        Wait(dt);
        Reload(dt);
        if (!isReloading)
            UpdateAttack(dt);
    }

    public override void TryActivate()
    {
        if (waitTime < durWait)
            return;
        if (load == 0)
            isReloading = true;
        if (isReloading)
            StartAttack();
        else
            StartWithTarget();
    }

    public override void OnInterrupted()
    {
        base.OnInterrupted();
        reloadTime = 0f;
    }

    protected virtual void OnReloaded()
    {
    }

    protected int GetLoadMax() => loadMax + by.statCache.weaponLoadExtra;

    private void Reload(float dt)
    {
        if (!isReloading)
            return;
        if (reloadTime == 0f && soundReload != null)
        {
            if (soundReload is SoundVaried varied)
                varied.SetVariation(GetLoadMax() == 0 ? 0 : numHits / GetLoadMax());
            AddSound(soundReload);
        }
        reloadTime += by.statCache.reloadSpeed * dt;
        if (reloadTime < durReload)
            return;
        isReloading = false;
        reloadTime = 0f;
        load = GetLoadMax();
        OnReloaded();
    }
}
