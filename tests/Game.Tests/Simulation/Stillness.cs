namespace Tests;

/// <summary>Keeps its owner from attacking on its own and hears what hits it.</summary>
internal sealed class Stillness : BuffData
{
    public const float SLOWNESS = 8f;

    public readonly List<Damage> hits = [];

    public Stillness() => isPermenant = true;

    public override void ApplyStats(BuffTotalUnitEffect totEffect, Buff buff, float dt) => totEffect.attackSpeedAdd -= SLOWNESS;

    public override void OnPreTakeDamage(Buff buff, Unit attacker, Damage damage) => hits.Add(damage.GetCopy());
}
