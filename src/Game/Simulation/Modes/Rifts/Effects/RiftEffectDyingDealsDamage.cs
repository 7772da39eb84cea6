namespace Simulation;

/// <summary>Whoever dies takes a share of everyone along.</summary>
public class RiftEffectDyingDealsDamage : RiftEffect
{
    private const float BLAST_DELAY = 0.25f;

    public double damageFactor = 0.3;

    public override float difficultyFactor => 0.25f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_DYING_DEALS_DAMAGE", GameMath.GetPercentString(damageFactor, false));

    public override void OnDeathAny(Unit unit)
    {
        World world = unit.world;
        world.visualEffects.Add(new VisualEffect(VisualEffect.Type.DEREK_BOOK, 0.6f) { pos = unit.pos, scale = 1.15f });
        double amount;
        if (unit is Hero)
            amount = world.GetEnemyTeamDps() * damageFactor;
        else if (unit is Enemy)
            amount = world.GetHeroTeamDps() * damageFactor;
        else
            return;
        for (int i = 0; i < world.heroes.Count; i++)
            world.DamageFuture(null, world.heroes[i], new Damage(amount), BLAST_DELAY);
        List<Enemy> enemies = world.activeChallenge.enemies;
        for (int i = 0; i < enemies.Count; i++)
            world.DamageFuture(null, enemies[i], new Damage(amount), BLAST_DELAY);
    }
}
