namespace Simulation;

/// <summary>Complete, but sold in no world.</summary>
public class MerchantItemTrainingBook : MerchantItem
{
    public static int BASE_COUNT = 1;
    public static int BASE_COST = 10;
    public const int NUM_SKILL_POINTS = 5;

    public override string GetId() => MerchantItemIds.TRAINING_BOOK;

    public override string GetTitleString() => LM.Get("MERCHANT_ITEM_TRAININGBOOK");

    public override string GetDescriptionString(Simulator sim) => string.Format(LM.Get("MERCHANT_ITEM_DESC_TRAININGBOOK"), NUM_SKILL_POINTS);

    public override void Apply(Simulator sim)
    {
        base.Apply(sim);
        foreach (Hero hero in sim.activeWorld.heroes)
            hero.IncrementNumUnspentSkillPoints(NUM_SKILL_POINTS);
    }
}
