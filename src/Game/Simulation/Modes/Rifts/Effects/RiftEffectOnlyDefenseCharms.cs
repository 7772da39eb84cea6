namespace Simulation;

public class RiftEffectOnlyDefenseCharms : RiftEffect
{
    public override float difficultyFactor => 0.2f;

    public override string GetDesc() => LM.Get("RIFT_EFFECT_ONLY_DEFENSE_CHARMS");

    public override List<CharmEffectData> OnCharmDraft(List<CharmEffectData> list) =>
        list.FindAll(charm => charm.baseData.charmType == CharmType.Defense);
}
