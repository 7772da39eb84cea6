/*
 * Rolls new trinkets from pools of templates. GetRandom first decides which of the three effect
 * groups take part, then draws one effect for each of them and last of all one upgrade
 * requirement, all from the Trinket random stream. The draw methods hand out copies, so a drawn
 * trinket does not share its level or its counter with the lists. The lookups by debug name return
 * the template itself.
 */
namespace Simulation;

// The draw of new trinkets. The seed of its stream is saved, so the order of the lists and of the draws must never change.
public partial class Trinket
{
    /// <summary>
    /// Static fields are set from the top down, so this list must stand above the three pools that
    /// filter it. A kind missing here is in no pool and cannot be found by its debug name.
    /// </summary>
    private static readonly List<TrinketEffect> drawnEffects =
    [
        new TrinketEffectGuidance(), new TrinketEffectRage(), new TrinketEffectLightningShield(), new TrinketEffectFury(),
        new TrinketEffectSpree(), new TrinketEffectAcrobacy(), new TrinketEffectAnticipation(), new TrinketEffectCheatDeath(),
        new TrinketEffectParley(), new TrinketEffectAlacrity(), new TrinketEffectRestoration(), new TrinketEffectHatred(),
        new TrinketEffectHemorrhage(), new TrinketEffectPickPocket(), new TrinketEffectDeepPocket(), new TrinketEffectProtection(),
        new TrinketEffectLightning(), new TrinketEffectBolt(), new TrinketEffectUnharmed(), new TrinketEffectBackForRevenge(),
        new TrinketEffectBandage(), new TrinketEffectMeteor(), new TrinketEffectReviveHalf(), new TrinketEffectAngerStun(),
        new TrinketEffectShieldOnDeath(),
        new TrinketEffectHarmfulShield(), new TrinketEffectProtectedShield(), new TrinketEffectSkillShield(),
        new TrinketEffectRegeneration(), new TrinketEffectStun(), new TrinketEffectBlind(), new TrinketEffectCurse(),
        new TrinketEffectCritCrit(), new TrinketEffectPoweredSkill(), new TrinketEffectDirtyFighter(), new TrinketEffectProsper(),
        new TrinketEffectBlock(), new TrinketEffectAbilityShield(), new TrinketEffectGoldyStand(), new TrinketEffectOffenceDeffence(),
        new TrinketEffectDamageTotemByHero(), new TrinketEffectDamageTotem(), new TrinketEffectHealthAll(),
        new TrinketEffectDamageGlobal(), new TrinketEffectDamageGlobalLow(), new TrinketEffectDamageGlobalHigh(),
        new TrinketEffectDamageHealthGlobal(), new TrinketEffectUpgradeCostAll(), new TrinketEffectHealth(),
        new TrinketEffectDamage(), new TrinketEffectDamageLow(), new TrinketEffectDamageHigh(), new TrinketEffectDamageHealth(),
        new TrinketEffectUpgradeCost(), new TrinketEffectGold(), new TrinketEffectCritChance(), new TrinketEffectAttackSpeed(),
        new TrinketEffectDamageConsecutive(), new TrinketEffectFountain(),
    ];

    /// <summary>
    /// FindAll keeps the source order, so moving a kind within drawnEffects also moves it within
    /// its pool.
    /// </summary>
    public static readonly List<TrinketEffect> commonEffects = drawnEffects.FindAll(effect => effect.GetGroup() == TrinketEffectGroup.COMMON);
    public static readonly List<TrinketEffect> specialEffects = drawnEffects.FindAll(effect => effect.GetGroup() == TrinketEffectGroup.SPECIAL);
    public static readonly List<TrinketEffect> secondaryEffects = drawnEffects.FindAll(effect => effect.GetGroup() == TrinketEffectGroup.SECONDARY);

    public static readonly List<TrinketUpgradeReq> allReqs =
    [
        new TrinketUpgradeReqKill(), new TrinketUpgradeReqCastSpell(), new TrinketUpgradeReqTakeDamage(),
        new TrinketUpgradeReqEpicBoss(), new TrinketUpgradeReqStage(), new TrinketUpgradeReqCritAttack(),
    ];

    public static Trinket GetRandom()
    {
        // One number settles the whole combination. Its bands give 4.5% common alone, 0.5% each
        // for secondary or special alone, 27.5% common with secondary, 24% common with special,
        // 13% secondary with special and 30% all three. A roll of 0.4 lies below 0.57 and yields
        // common and special.
        float r = GameMath.GetRandomFloat(0f, 1f, GameMath.RandType.Trinket);
        (bool common, bool secondary, bool special) = r switch
        {
            < 0.045f => (true, false, false),
            < 0.05f => (false, true, false),
            < 0.055f => (false, false, true),
            < 0.33f => (true, true, false),
            < 0.57f => (true, false, true),
            < 0.7f => (false, true, true),
            _ => (true, true, true),
        };

        var effects = new List<TrinketEffect>(3);
        // This order is also the order of effects in the trinket, where the first of equally low
        // ones is upgraded first.
        AddRandomEffect(common, commonEffects);
        AddRandomEffect(secondary, secondaryEffects);
        AddRandomEffect(special, specialEffects);
        // The constructor sets how many deeds the requirement asks for at level 0, such as 30
        // kills.
        return new Trinket(effects, GetRandomReqFrom(allReqs)!);

        void AddRandomEffect(bool isDue, List<TrinketEffect> pool)
        {
            // A group that is not due is skipped before the draw, so it takes nothing from the
            // stream.
            if (isDue && GetRandomEffectFrom(pool) is { } effect)
                effects.Add(effect);
        }
    }

    /// <summary>
    /// The copy starts at level 0, whatever the level of the template.
    /// </summary>
    public static TrinketEffect? GetRandomEffectFrom(List<TrinketEffect> effects) =>
        GameMath.GetWeightedFromEnd(effects, effect => effect.GetChanceWeight(), GameMath.RandType.Trinket)?.GetCopy();

    /// <summary>
    /// GetCopy runs the constructor of the kind again, so progress starts at 0 and the counting
    /// buff is a new one.
    /// </summary>
    public static TrinketUpgradeReq? GetRandomReqFrom(List<TrinketUpgradeReq> reqs) =>
        GameMath.GetWeightedFromEnd(reqs, req => req.GetChanceWeight(), GameMath.RandType.Trinket)?.GetCopy();

    /// <summary>The example of a kind; copy it before it goes into a trinket.</summary>
    public static TrinketEffect? GetEffectWithDebugName(string name) => drawnEffects.Find(effect => effect.GetDebugName() == name);

    /// <inheritdoc cref="GetEffectWithDebugName"/>
    public static TrinketUpgradeReq? GetReqWithDebugName(string name) => allReqs.Find(req => req.GetDebugName() == name);
}
