namespace Simulation;

public partial class World
{
    private const int RAIN_DROPS_MAX = 30;

    /// <summary>Above the view, and above all that enemies drop.</summary>
    private const float RAIN_HEIGHT = 1.15f;

    /// <summary>Called when a drop leaves the ground for its counter.</summary>
    public void OnDropCollected(Drop drop)
    {
        if (activeChallenge is not ChallengeRift rift)
            return;
        for (int i = 0; i < rift.riftEffects.Count; i++)
            rift.riftEffects[i].OnCollectDrop(drop, this);
    }

    /// <summary>Something that rained from the sky has not landed yet.</summary>
    public bool IsRewardFalling()
    {
        for (int i = 0; i < drops.Count; i++)
        {
            if (drops[i].state is Drop.State.NON_EXISTENCE or Drop.State.AIR && drops[i].startPos.Y >= RAIN_HEIGHT)
                return true;
        }

        return false;
    }

    public void RainGold(double amount) => Rain(CurrencyType.GOLD, amount);

    public void RainTokens(double amount) => Rain(CurrencyType.TOKENS, amount);

    public void RainScraps(double amount) => Rain(CurrencyType.SCRAPS, amount);

    public void RainCredits(double amount) => Rain(CurrencyType.CREDITS, amount);

    /// <summary>One drop for each box, however many.</summary>
    public void RainTrinketPacks(int amount)
    {
        for (int i = 0; i < amount; i++)
        {
            DropCurrency drop = CreateDrop(CurrencyType.TRINKET_BOX, 1);
            drop.zOffsetInventory -= 105f;
            DropFromSky(drop, i);
        }
    }

    private void Rain(CurrencyType type, double amount)
    {
        int count = GetNumRainDrops(amount);
        for (int i = 0; i < count; i++)
            DropFromSky(CreateDrop(type, amount / count), i);
    }

    // Less than one rains nothing.
    private static int GetNumRainDrops(double amount) => (int)Math.Min(amount, RAIN_DROPS_MAX);

    /// <summary>A drop that flies to this world's own counter.</summary>
    public DropCurrency CreateDrop(CurrencyType type, double amount)
    {
        var drop = new DropCurrency(type, amount);
        if (type == CurrencyType.GOLD && gameMode == GameMode.CRUSADE)
            drop.invPos = RenderManager.POS_GOLD_INV_TIMECHALLENGE;
        return drop;
    }

    private void DropFromSky(DropCurrency drop, int index)
    {
        float x = GameMath.GetRandomFloat(-0.6f, 0.6f, GameMath.RandType.NoSeed);
        float endPosY = GameMath.GetRandomFloat(-0.25f, 0.15f, GameMath.RandType.NoSeed);
        drop.InitVel(0f, new Vector3(x, RAIN_HEIGHT + 0.2f * index, 0f), endPosY, Vector3.Zero);
        drops.Add(drop);
    }

    /// <summary>Bursts out of a place on a screen and flies to the counter.</summary>
    public void RainCurrencyOnUi(UiState state, CurrencyType currencyType, double amount, DropPosition dropPos)
    {
        int count = GetNumRainDrops(amount);
        for (int i = 0; i < count; i++)
        {
            var startOffset = new Vector3(
                GameMath.GetRandomFloat(-0.05f, 0.05f, GameMath.RandType.NoSeed),
                GameMath.GetRandomFloat(-0.05f, 0.05f, GameMath.RandType.NoSeed),
                0f);
            var endOffset = new Vector3(
                GameMath.GetRandomFloat(-0.2f, 0.2f, GameMath.RandType.NoSeed),
                GameMath.GetRandomFloat(-0.07f, 0.07f, GameMath.RandType.NoSeed),
                0f);
            var drop = new DropCurrency(currencyType, amount / count);
            drop.InitReach(
                0.004f * i,
                dropPos.startPos + startOffset,
                dropPos.endPos + endOffset,
                dropPos.invPos,
                0.25f,
                Drop.EaseType.EASE_IN_OUT,
                1.5f);
            drop.durStayOnGround = 0.13f + 0.008f * i;
            drop.durFlyToInv = 1.6f;
            drop.scaleDuration = 0.09f;
            drop.showSideCurrency = dropPos.showSideCurrency;
            drop.uiState = state;
            drops.Add(drop);
        }
    }

    /// <summary>Pays whatever is still in the air; called before the game closes and saves.</summary>
    public void CollectDropsImmidiately()
    {
        isCollectingDropsInImmediateMode = true;
        for (int i = 0; i < drops.Count; i++)
            drops[i].Apply(this);
        drops.Clear();
        isCollectingDropsInImmediateMode = false;
    }

    public void TryCollectOfflineEarnings()
    {
        RainGold(offlineGold);
        offlineGold = 0;
        offlineWaveProgression = 0;
    }
}
