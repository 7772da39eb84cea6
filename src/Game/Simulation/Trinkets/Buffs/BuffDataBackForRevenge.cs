namespace Simulation;

/// <summary>Brings its owner back at once when the whole party is dead.</summary>
public class BuffDataBackForRevenge(float cooldown) : BuffData
{
    private const float REVIVE_TIME = 0.25f;

    public float cooldown = cooldown;
    public float timerVisual;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt)
    {
        ReadyCycle.UpdateVisual(this, ref timerVisual, dt);
        // The owner must have entered its death: before that it would come back with an old cast still running.
        if (genericFlag && buff.by is Hero hero && hero.IsDead() && !IsAnyHeroAlive(buff.world))
        {
            genericFlag = false;
            timerVisual = 2f;
            hero.SetTillReviveTime(REVIVE_TIME);
        }

        ReadyCycle.Recharge(this, cooldown, dt);
    }

    private static bool IsAnyHeroAlive(World world)
    {
        for (int i = 0; i < world.heroes.Count; i++)
        {
            if (world.heroes[i].IsAlive())
                return true;
        }

        return false;
    }
}
