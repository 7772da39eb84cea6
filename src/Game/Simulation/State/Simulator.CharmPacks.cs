/*
 * Opens charm packs and draws what is in them. OpenCharmPack pays, lets GetRandomCharmPack choose
 * a charm and its numbers of copies, and passes the result to AddCharmCard. These draws use the
 * CharmPack random stream and the shared counters in CharmDataBase, so their order decides what a
 * seed brings. GetCardPack uses the same stream but leaves the counters alone.
 */
using Engine.Host;

namespace Simulation;

public partial class Simulator
{
    public bool CanAffordCharmPack() => numCharmPacks > 0 || aeons.CanAfford(shopPackCharm.cost);

    public void OpenCharmPack()
    {
        // Packs already owned are used up before aeons are spent. With neither, the exception
        // comes before anything has changed.
        if (numCharmPacks > 0)
            numCharmPacks--;
        else if (aeons.CanAfford(shopPackCharm.cost))
            aeons.Decrement(shopPackCharm.cost);
        else
            throw new InvalidOperationException("Can not afford a charm pack");
        // The draw looks at the packs opened before this one.
        AddCharmCard(GetRandomCharmPack());
        PlayerStats.allTimeCharmPacksOpened++;
        // Raised after the draw, so that the pack is drawn from the same candidates that the
        // preview saw.
        numCharmPacksOpened++;
        activeWorld.shouldSoftSave = true;
    }

    /// <summary>What the next <see cref="OpenCharmPack"/> will bring; nothing changes.</summary>
    public CharmDuplicate GetRandomCharmPackPreview()
    {
        // The preview makes a real draw and then puts back the seed and the counters. The counters
        // need a copy, because the draw changes them; any further state a draw comes to use must
        // be restored here as well.
        int seed = GameMath.seedCharmpack;
        List<int> counters = [.. CharmDataBase.NotOpenedCounters];
        CharmDuplicate pack = GetRandomCharmPack();
        GameMath.seedCharmpack = seed;
        CharmDataBase.NotOpenedCounters = counters;
        return pack;
    }

    public CharmDuplicate GetRandomCharmPack()
    {
        var pack = new CharmDuplicate { charmData = GetRandomCharmData() };
        // Each phase is a draw of its own and moves the counters, so a later phase already sees
        // what the earlier ones brought.
        for (int i = 0; i < CharmDuplicate.DupePhaseCount; i++)
            pack.counts[i] = GetDupplicateCount();
        return pack;
    }

    public CharmEffectData GetRandomCharmData()
    {
        // A charm that requires 5 packs can first come in the sixth, when 5 have been opened. At
        // least one charm must qualify, or there is nothing to pick from.
        List<CharmEffectData> candidates = GetAllCharms().FindAll(charm => numCharmPacksOpened >= charm.GetNumPacksRequired());
        return candidates[GameMath.GetRouletteOutcome(GetDropWeights(candidates), GameMath.RandType.CharmPack)];
    }

    private static List<float> GetDropWeights(List<CharmEffectData> charms) => charms.ConvertAll(charm => charm.baseData.dropWeight);

    /// <summary>One draw of copies; a large number grows likelier the longer it has not come.</summary>
    public static int GetDupplicateCount()
    {
        var weights = new List<float>();
        for (int i = 0; i < CharmDataBase.CharmPackBaseRarityTable.Count; i++)
        {
            // A counter of 0 adds nothing, since any increaser to the power 0 is 1. An increaser
            // of 1.5 after two misses adds 1.5 * 1.5 - 1 = 1.25 to the base weight.
            float pity = GameMath.PowFloat(CharmDataBase.WeightIncreasers[i], CharmDataBase.GetPackCounter(i)) - 1f;
            weights.Add(CharmDataBase.CharmPackBaseRarityTable[i] + pity);
            Log.Message("Weight : " + weights[i]);
        }

        int rarity = GameMath.GetRouletteOutcome(weights, GameMath.RandType.CharmPack);
        Log.Message("Got rarity: " + rarity);
        int copies = CharmDataBase.CharmPackRarityDupeCounts[rarity].GetRandomValue(GameMath.RandType.CharmPack);
        UpdateCharmPackCounter(weights.Count, rarity);
        return copies;
    }

    public static void UpdateCharmPackCounter(int count, int rarityIndex)
    {
        for (int i = 0; i < count; i++)
        {
            if (i == rarityIndex)
                CharmDataBase.ResetPackCounter(i);
            else
                CharmDataBase.IncrementPackCounter(i);
        }
    }

    /// <summary>Single cards over all charms, one entry a charm in the order in which they came.</summary>
    public List<CharmDuplicate> GetCardPack(int count)
    {
        var cards = new List<CharmDuplicate>();
        List<CharmEffectData> charms = GetAllCharms();
        // Locked charms and those that still require more packs can come too. Indexes 4, 2, 4 give
        // two entries: charm 4 with two cards, then charm 2 with one.
        foreach (int index in GameMath.GetRouletteOutcome(GetDropWeights(charms), count, GameMath.RandType.CharmPack))
        {
            CharmDuplicate? known = cards.Find(card => card.charmData == charms[index]);
            if (known == null)
            {
                known = new CharmDuplicate { charmData = charms[index] };
                cards.Add(known);
            }

            known.counts[0]++;
        }

        return cards;
    }
}
