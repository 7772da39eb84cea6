namespace Simulation;

public abstract partial class Unit
{
    /// <summary>Seconds in which every indicator's loop ends with a whole run.</summary>
    private const float INDICATOR_ROUND = 840f;

    // Seconds an indicator has been on, or as a negative number off.
    public float buffTimeCounterAttackFast = float.NegativeInfinity;
    public float buffTimeCounterAttackSlow = float.NegativeInfinity;
    public float buffTimeCounterCritChance = float.NegativeInfinity;
    public float buffTimeCounterDamageAdd = float.NegativeInfinity;
    public float buffTimeCounterDamageDec = float.NegativeInfinity;
    public float buffTimeCounterDefenseless = float.NegativeInfinity;
    public float buffTimeCounterHeathRegen = float.NegativeInfinity;
    public float buffTimeCounterImmunity = float.NegativeInfinity;
    public float buffTimeCounterShield = float.NegativeInfinity;
    public float buffTimeCounterStun = float.NegativeInfinity;
    public float buffTimeCounterMark = float.NegativeInfinity;
    public float buffTimeCounterMiss = float.NegativeInfinity;
    public float buffTimeCounterTrinket = float.NegativeInfinity;
    public float buffTimeCounterCritDamage = float.NegativeInfinity;
    public float buffTimeCounterDodgeChance = float.NegativeInfinity;
    public float buffTimeCounterReduceRevive = float.NegativeInfinity;

    private void UpdateBuffTimeCounters(float dt)
    {
        int vis = 0;
        for (int i = 0; i < buffs.Count; i++)
            vis |= buffs[i].GetVisuals();
        // A shield buff whose shield is used up shows no shield.
        if (this is UnitHealthy { shieldRatio: <= 0 })
            vis &= ~BuffData.VISUAL_BIT_OFFSET_SHIELD;

        UpdateBuffTimeCounter(vis, BuffData.VISUAL_BIT_OFFSET_ATTACK_FAST, ref buffTimeCounterAttackFast, dt);
        UpdateBuffTimeCounter(vis, BuffData.VISUAL_BIT_OFFSET_ATTACK_SLOW, ref buffTimeCounterAttackSlow, dt);
        UpdateBuffTimeCounter(vis, BuffData.VISUAL_BIT_OFFSET_CRIT_CHANCE, ref buffTimeCounterCritChance, dt);
        UpdateBuffTimeCounter(vis, BuffData.VISUAL_BIT_OFFSET_DAMAGE_ADD, ref buffTimeCounterDamageAdd, dt);
        UpdateBuffTimeCounter(vis, BuffData.VISUAL_BIT_OFFSET_DAMAGE_DEC, ref buffTimeCounterDamageDec, dt);
        UpdateBuffTimeCounter(vis, BuffData.VISUAL_BIT_OFFSET_DEFENSELESS, ref buffTimeCounterDefenseless, dt);
        UpdateBuffTimeCounter(vis, BuffData.VISUAL_BIT_OFFSET_HEALTH_REGEN, ref buffTimeCounterHeathRegen, dt);
        UpdateBuffTimeCounter(vis, BuffData.VISUAL_BIT_OFFSET_IMMUNITY, ref buffTimeCounterImmunity, dt);
        UpdateBuffTimeCounter(vis, BuffData.VISUAL_BIT_OFFSET_SHIELD, ref buffTimeCounterShield, dt);
        UpdateBuffTimeCounter(vis, BuffData.VISUAL_BIT_OFFSET_STUN, ref buffTimeCounterStun, dt);
        UpdateBuffTimeCounter(vis, BuffData.VISUAL_BIT_OFFSET_MARK, ref buffTimeCounterMark, dt);
        UpdateBuffTimeCounter(vis, BuffData.VISUAL_BIT_OFFSET_MISS, ref buffTimeCounterMiss, dt);
        UpdateBuffTimeCounter(vis, BuffData.VISUAL_BIT_OFFSET_TRINKET, ref buffTimeCounterTrinket, dt);
        UpdateBuffTimeCounter(vis, BuffData.VISUAL_BIT_OFFSET_CRIT_DAMAGE, ref buffTimeCounterCritDamage, dt);
        UpdateBuffTimeCounter(vis, BuffData.VISUAL_BIT_OFFSET_DODGE_CHANCE, ref buffTimeCounterDodgeChance, dt);
        UpdateBuffTimeCounter(vis, BuffData.VISUAL_BIT_OFFSET_REDUCE_REVIVE, ref buffTimeCounterReduceRevive, dt);
    }

    public void UpdateBuffTimeCounter(int vis, int bitMask, ref float timeCounter, float dt)
    {
        if ((vis & bitMask) == 0)
        {
            timeCounter = Math.Min(-dt, timeCounter - dt);
            return;
        }

        timeCounter = Math.Max(dt, timeCounter + dt);
        // A lasting indicator that counted on would move in jerks after days, and then stand still.
        if (timeCounter >= 2f * INDICATOR_ROUND)
            timeCounter -= INDICATOR_ROUND;
    }
}
