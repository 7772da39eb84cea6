namespace Simulation;

/// <summary>A consumable that the merchant of one world sells for tokens during a run.</summary>
public abstract class MerchantItem
{
    /// <summary>-1 locked, 0 unlocked.</summary>
    public int level = -1;

    /// <summary>Stock of a run, before <see cref="numMaxAdd"/> of the player's bonuses.</summary>
    public int numMaxBase;
    public int numMaxAdd;
    public int numUsed;
    public double price;

    public abstract string GetId();

    public abstract string GetTitleString();

    public abstract string GetDescriptionString(Simulator sim);

    /// <summary>A second paragraph, or none.</summary>
    public virtual string? GetSecondaryDescriptionString(Simulator sim) => null;

    /// <summary>Whether it would do anything now: nobody pays for nothing.</summary>
    public virtual bool IsOfUse(World world) => true;

    /// <summary>Acts on the active world.</summary>
    public virtual void Apply(Simulator sim)
    {
        if (level < 0)
            throw new InvalidOperationException("Can not use locked merchant item.");
    }

    public bool IsUnlocked() => level >= 0;

    public void SetLevel(int level) => this.level = level;

    public void SetNumMaxBase(int num) => numMaxBase = num;

    public void SetNumMaxAdd(int num) => numMaxAdd = num;

    public void SetNumUsed(int num) => numUsed = num;

    public void SetPrice(double price) => this.price = price;

    public int GetLevelForLoading() => level;

    public int GetNumUsed() => numUsed;

    public double GetPrice() => price;

    public int GetNumLeft() => numMaxBase + numMaxAdd - numUsed;

    public string GetNumLeftString()
    {
        int left = GetNumLeft();
        return left <= 0
            ? LM.Get("UI_MERCHANT_ITEM_SOLDOUT")
            : string.Format(LM.Get("UI_MERCHANT_ITEM_LEFT"), left);
    }

    public string GetPriceString() => GameMath.GetDoubleString(price);

    public bool CanAfford(Currency tokens) => tokens.CanAfford(price);

    public bool CanAffordAndIsLeft(Currency tokens) => CanAfford(tokens) && GetNumLeft() > 0;

    public void Buy()
    {
        if (GetNumLeft() <= 0)
            throw new InvalidOperationException("Cant buy merchant item cuz none left!");
        numUsed++;
    }

    protected static void PlayUiSound(Engine.Sound.AudioClip clip) => UiManager.sounds.Add(new SoundEventUiSimple(clip, 1f));

    /// <summary>What the player's bonuses add to a value shown before it.</summary>
    protected static string Bonus(string text) => Wuxe.csl(" (+" + text + ")");

    protected static string BonusTime(float seconds) =>
        seconds > 0f ? Bonus(GameMath.GetTimeLessDetailedString(seconds, true)) : "";
}
