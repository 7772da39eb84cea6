namespace Core;

public static partial class GameMath
{
    /// <summary>
    /// Which stream a draw uses. The seeded ones decide what the player receives; their seeds are saved,
    /// so that the same save always yields the same results.
    /// </summary>
    public enum RandType
    {
        NoSeed = 0,
        Artifact = 1,
        Lootpack = 2,
        Trinket = 3,
        CharmPack = 4,
        CharmDraft = 5,
    }

    /// <summary>The source of everything that need not be repeatable; tests put a seeded one in its place.</summary>
    public static Random noSeedSource = new();

    private static int _seedArtifact;
    private static int _seedLootpack;
    private static int _seedTrinket;
    private static int _seedCharmpack;
    private static int _seedCharmdraft;

    // A stored 0 means "not drawn yet": such a stream takes a fresh seed when it is first used.
    public static int seedArtifact { get => ReadSeed(ref _seedArtifact); set => WriteSeed(ref _seedArtifact, value); }
    public static int seedLootpack { get => ReadSeed(ref _seedLootpack); set => WriteSeed(ref _seedLootpack, value); }
    public static int seedTrinket { get => ReadSeed(ref _seedTrinket); set => WriteSeed(ref _seedTrinket, value); }
    public static int seedCharmpack { get => ReadSeed(ref _seedCharmpack); set => WriteSeed(ref _seedCharmpack, value); }
    public static int seedCharmdraft { get => ReadSeed(ref _seedCharmdraft); set => WriteSeed(ref _seedCharmdraft, value); }

    /// <summary>As at process start: every seeded stream draws a fresh seed at its next use.</summary>
    public static void ForgetSeeds()
    {
        _seedArtifact = _seedLootpack = _seedTrinket = _seedCharmpack = _seedCharmdraft = 0;
    }

    private static int ReadSeed(ref int seed)
    {
        if (seed == 0)
            seed = GetFreshSeed();
        return seed;
    }

    private static void WriteSeed(ref int seed, int value) => seed = value == 0 ? GetFreshSeed() : value;

    private static int GetFreshSeed()
    {
        int seed;
        do
        {
            seed = noSeedSource.Next(int.MinValue, int.MaxValue);
        }
        while (seed == 0);

        return seed;
    }

    /// <summary>The five seeded streams: small congruential generators whose seed is their whole state.</summary>
    public static class VhoRandom
    {
        private const int a0 = 1664525;
        private const int c0 = 1013904223;
        private const int a1 = 22695477;
        private const int c1 = 1;
        private const int a2 = 1103515245;
        private const int c2 = 12345;
        private const int a3 = 134775813;
        private const int c3 = 1;
        private const int a4 = 48271;
        private const int c4 = 0;
        private const int m = int.MaxValue;

        public static int GetInt(RandType rt)
        {
            switch (rt)
            {
                case RandType.Artifact:
                    seedArtifact = Step(seedArtifact, a0, c0);
                    return seedArtifact;
                case RandType.Lootpack:
                    seedLootpack = Step(seedLootpack, a1, c1);
                    return seedLootpack;
                case RandType.Trinket:
                    seedTrinket = Step(seedTrinket, a2, c2);
                    return seedTrinket;
                case RandType.CharmPack:
                    seedCharmpack = Step(seedCharmpack, a3, c3);
                    return seedCharmpack;
                case RandType.CharmDraft:
                    seedCharmdraft = Step(seedCharmdraft, a4, c4);
                    return seedCharmdraft;
                default:
                    throw new NotImplementedException(rt.ToString());
            }
        }

        public static float GetFloat(RandType rt) => MathF.Abs(GetInt(rt) / 2147483648f);

        private static int Step(int seed, int a, int c) => unchecked(seed * a + c) % m;
    }

    public static int GetRandomInt(int min, int exclusiveMax, RandType randType)
    {
        if (randType == RandType.NoSeed)
            return min >= exclusiveMax ? min : noSeedSource.Next(min, exclusiveMax);
        float u = VhoRandom.GetFloat(randType);
        int drawn = (int)MathF.Floor(u * (exclusiveMax - min) + min);
        // u can round up to exactly 1.
        return drawn >= exclusiveMax && exclusiveMax > min ? exclusiveMax - 1 : drawn;
    }

    public static float GetRandomFloat(float min, float max, RandType randType) => (max - min) * GetUniform(randType) + min;

    public static double GetRandomDouble(double min, double max, RandType randType) => (max - min) * GetUniform(randType) + min;

    public static bool GetProbabilityOutcome(float probability, RandType randType) => GetUniform(randType) < probability;

    /// <summary>Whether something of that chance happens, in all that no seed has to repeat.</summary>
    public static bool Roll(float chance) => GetProbabilityOutcome(chance, RandType.NoSeed);

    /// <summary>The index of one weighted pick; one value is drawn.</summary>
    public static int GetRouletteOutcome(List<float> weights, RandType randType)
    {
        float sum = 0f;
        for (int i = 0; i < weights.Count; i++)
            sum += weights[i];
        float r = GetUniform(randType);
        float total = 0f;
        for (int i = 0; i < weights.Count; i++)
        {
            total += weights[i];
            if (sum * r < total)
                return i;
        }

        for (int i = 0; i < weights.Count; i++)
        {
            if (weights[i] != 0f)
                return i;
        }

        throw new NotFiniteNumberException("Invalid operation. No non-zero probabilities to select.");
    }

    public static int[] GetRouletteOutcome(List<float> weights, int count, RandType randType)
    {
        int[] picks = new int[count];
        for (int i = 0; i < count; i++)
            picks[i] = GetRouletteOutcome(weights, randType);
        return picks;
    }

    /// <summary>
    /// A weighted pick that walks the list from its end, as the generation of items has always done. Elements of weight 0
    /// take no part; when all are, nothing is drawn and nothing comes back.
    /// </summary>
    public static T? GetWeightedFromEnd<T>(List<T> list, Func<T, float> getWeight, RandType randType) where T : class
    {
        float sum = 0f;
        for (int i = 0; i < list.Count; i++)
            sum += getWeight(list[i]);
        if (sum <= 0f)
            return null;
        float r = GetRandomFloat(0f, sum, randType);
        T? heaviest = null;
        float largestWeight = 0f;
        for (int i = list.Count - 1; i >= 0; i--)
        {
            float weight = getWeight(list[i]);
            if (weight <= 0f)
                continue;
            r -= weight;
            if (r <= 0f)
                return list[i];
            if (weight > largestWeight)
            {
                largestWeight = weight;
                heaviest = list[i];
            }
        }

        // Rounding can leave a little of r.
        return heaviest;
    }

    public static T GetRandomListElement<T>(List<T> list) => list[GetRandomInt(0, list.Count, RandType.NoSeed)];

    public static Vector2 GetRandomPointInUnitCircle()
    {
        float radius = MathF.Sqrt(noSeedSource.NextSingle());
        float angle = noSeedSource.NextSingle() * MathF.Tau;
        return new Vector2(radius * MathF.Cos(angle), radius * MathF.Sin(angle));
    }

    private static float GetUniform(RandType randType) =>
        randType == RandType.NoSeed ? noSeedSource.NextSingle() : VhoRandom.GetFloat(randType);
}
