namespace Simulation;

/// <summary>
/// What buffs with a cooldown share: they recharge, act once when ready, and show an indicator for a while after it.
/// The state lies in the definition, so each holder has one of its own.
/// </summary>
public static class ReadyCycle
{
    public static void Update(BuffData data, ref float timerVisual, float cooldown, float dt)
    {
        UpdateVisual(data, ref timerVisual, dt);
        Recharge(data, cooldown, dt);
    }

    public static void UpdateVisual(BuffData data, ref float timerVisual, float dt)
    {
        if (timerVisual > 0)
        {
            timerVisual -= dt;
            data.visuals = BuffData.VISUAL_BIT_OFFSET_TRINKET;
        }
        else
        {
            data.visuals = 0;
        }
    }

    public static void Recharge(BuffData data, float cooldown, float dt)
    {
        if (!data.genericFlag && HasPeriodPassed(data, cooldown, dt))
            data.genericFlag = true;
    }

    /// <summary>True once a period; the time starts again.</summary>
    public static bool HasPeriodPassed(BuffData data, float period, float dt)
    {
        data.genericTimer += dt;
        if (data.genericTimer < period)
            return false;
        data.genericTimer = 0;
        return true;
    }
}
