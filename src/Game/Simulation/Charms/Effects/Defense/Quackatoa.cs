/*
 * Stuns random enemies in a burst, on a trigger of 7 activations of other charms. The burst starts
 * only if an enemy is alive, and Emit looks for a target again for each duck.
 */
namespace Simulation;

/// <summary>Rubber ducks that stun.</summary>
public sealed class CharmEffectQuackatoa() : CharmEffectData(
    CharmIds.Quackatoa, "CHARM_QUACKATOA", numPacksRequired: 40, CharmTrigger.ACTIVATE_OTHER_CHARMS, CharmNumber.Count(7),
    CharmNumber.Count(4, perMilestone: 1),
    CharmNumber.TenthsOfSeconds(1.8f, perStep: 0.2f))
{
    protected override CharmBuff CreateBuff() => new CharmBuffQuackatoa(totalNumDucks: Count(0), stunDuration: Single(1));
}

public sealed class CharmBuffQuackatoa(int totalNumDucks, float stunDuration) : CharmBuffBurst(totalNumDucks, DUCK_TIME_DELAY)
{
    private const float DUCK_TIME_DELAY = 0.25f;

    /// <summary>
    /// The order matters: with no living enemy the base call is not reached, so no burst begins.
    /// </summary>
    protected override bool TryActivating() => world.activeChallenge.IsThereAliveEnemy() && base.TryActivating();

    protected override void Emit()
    {
        Enemy? enemy = world.GetRandomAliveEnemy();
        // The check at the start does not cover the whole burst, as the last enemy may die between
        // two ducks.
        if (enemy == null)
            return;
        world.visualEffects.Add(new VisualEffect(VisualEffect.Type.DUCK_CHARM, 1f)
        {
            scale = 0.8f,
            dirX = GameMath.Roll(0.5f) ? 1f : -1f,
            pos = enemy.pos + new Vector3(0f, enemy.GetHeight() * 0.9f, 0f),
        });
        // The duck is only a picture; the stun is set here directly and does not wait for the
        // animation or the delayed sound.
        enemy.AddBuff(new BuffDataStun { id = BuffIds.Stun11, isStackable = false, dur = stunDuration }, 0, false);
        PlaySound(new SoundDelayed(0.2f, SoundArchieve.inst.uiDuck, 1f));
    }
}
