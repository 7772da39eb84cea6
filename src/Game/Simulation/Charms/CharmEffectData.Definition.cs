using System.Globalization;

namespace Simulation;

// What a charm is, and how it tells it. The texts and the charm's buff read the same numbers.
public abstract partial class CharmEffectData
{
    /// <summary>For charms that no pack brings.</summary>
    protected const int NEVER = 100000;

    private const int NUM_LEVELS = 15;

    private readonly int numPacksRequired;
    private readonly CharmTrigger trigger;
    private readonly CharmNumber threshold;
    private readonly CharmNumber[] numbers;

    /// <param name="id">Its hundreds tell the type.</param>
    /// <param name="key">What its text keys begin with.</param>
    /// <param name="numPacksRequired">How many charm packs must be open before one can bring this charm.</param>
    /// <param name="threshold">How much of <paramref name="trigger"/> makes it fire.</param>
    /// <param name="numbers">In the order of the description.</param>
    protected CharmEffectData(int id, string key, int numPacksRequired, CharmTrigger trigger, CharmNumber threshold, params CharmNumber[] numbers)
    {
        baseData = new CharmDataBase
        {
            id = id,
            maxLevel = NUM_LEVELS,
            dropWeight = CharmDropWeightTable.COMMON,
            charmType = (CharmType)(id / 100 - 1),
            nameKey = key + "_NAME",
            actvKey = "CHARM_CONDITION_" + trigger,
            descKey = key + "_DESC",
        };
        this.numPacksRequired = numPacksRequired;
        this.trigger = trigger;
        this.threshold = threshold;
        this.numbers = numbers;
    }

    // A locked charm is shown as it would be once it is owned.
    private int ShownLevel => Math.Max(level, 0);

    /// <summary>Sets the charm to work in a running rift.</summary>
    public void Apply(ChallengeRift rift)
    {
        CharmBuff buff = CreateBuff();
        buff.charmData = this;
        buff.trigger = trigger;
        buff.pic = 1f / (float)threshold.GetValue(ShownLevel);
        rift.AddCharmBuff(buff);
    }

    protected abstract CharmBuff CreateBuff();

    protected double Number(int index) => numbers[index].GetValue(ShownLevel);
    protected float Single(int index) => (float)Number(index);
    protected int Count(int index) => (int)Number(index);

    public int GetNumPacksRequired() => numPacksRequired;

    /// <param name="showUpgrade">Adds what the next level changes.</param>
    public virtual string GetDesc(bool showUpgrade)
    {
        // The last one is the charm's own name, for the texts that mention it.
        object[] texts = new object[numbers.Length + 1];
        for (int i = 0; i < numbers.Length; i++)
        {
            string change = showUpgrade ? numbers[i].GetChangeText(ShownLevel) : "";
            texts[i] = Wuxe.cds(numbers[i].GetText(ShownLevel)) + (change.Length > 0 ? Wuxe.cdu(change) : "");
        }

        texts[^1] = Wuxe.cds(GetName());
        return string.Format(CultureInfo.InvariantCulture, LM.Get(descKey), texts);
    }

    public string GetActivationDesc(bool showUpgrade)
    {
        string change = showUpgrade ? threshold.GetChangeText(ShownLevel) : "";
        return LM.Get(activationKey, Wuxe.cas(threshold.GetText(ShownLevel)) + (change.Length > 0 ? Wuxe.cau(change) : ""));
    }
}
