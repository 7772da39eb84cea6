using Engine.Drawing;
using Engine.Motion;
using Engine.Widgets;

namespace Ui;

// Gear that the hero has already turns into scraps.
public partial class ShopLootpackOpening
{
    private const float COIN_DELAY = 0.1f;
    private const float COIN_TURN = 20f;

    public float periodLootSimpleFadeOut = 0.4f;

    /// <summary>From the coins' places to where they gather.</summary>
    public Vector2 lootSimpleGearDeltaPos = new(0f, -170f);

    /// <summary>Where they fly in the end.</summary>
    public Vector2 lootSimpleFadeOutPos = new(230f, 546f);

    public SubState subState;
    public bool animatingSub;
    public float timerSub, periodSub;
    public Image[] lootSimples, lootSimpleSubs;
    public Picture spriteCurrencyScrap;
    public Label textLootSimpleCount;

    private Vector2 lootSimpleTextPos;
    private Vector2[] lootSimpleGoalPos;
    private float[] lootSimpleGoalRot, lootSimpleGoalScale;
    private Shown<double> shownScraps;

    private void HideCoins()
    {
        foreach (Image coin in lootSimples)
            coin.Scale = Vector3.Zero;
    }

    private void BeginGearScraps()
    {
        period = periodGearScraps;
        HideCoins();
        foreach (Image coin in lootSimples)
            coin.Picture = spriteCurrencyScrap;
        textLootSimpleCount.At = lootSimpleTextPos + lootSimpleGearDeltaPos;
    }

    private void AnimGearScraps(float r)
    {
        for (int i = 0; i < lootSimples.Length; i++)
        {
            float k = MathF.Min(period, timer + COIN_DELAY * i);
            PlaceCoin(i, Easing.BackEaseOut(k, 0f, 1f, period), Easing.BounceEaseOut(k, 0f, 1f, period));
        }
        ShowScraps(r, Math.Round(lootGearChanges[gearIndex].scraps * Easing.CubicEaseOut(timer, 0f, 1f, period)));
        heroRow.Alpha = 1f - r;
    }

    private void CompleteGearScraps()
    {
        double scraps = lootGearChanges[gearIndex].scraps;
        StartPanelSideCurrencyAnim(CurrencyType.SCRAPS, totalScrapsBeforeBeginning, scraps);
        totalScrapsBeforeBeginning += scraps;
        for (int i = 0; i < lootSimples.Length; i++)
            PlaceCoin(i, 1f, 1f);
        ShowScraps(1f, scraps);
        gearCanvasGroup.Alpha = heroRow.Alpha = 0f;
    }

    private void PlaceCoin(int i, float turned, float grown)
    {
        lootSimples[i].At = lootSimpleGoalPos[i] + lootSimpleGearDeltaPos;
        lootSimples[i].Rotation = turned * COIN_TURN * (i + 1) + lootSimpleGoalRot[i];
        lootSimples[i].Scale = new Vector3(grown * lootSimpleGoalScale[i]);
    }

    private void ShowScraps(float alpha, double amount)
    {
        textLootSimpleCount.Color = scrapColor.WithAlpha(alpha);
        if (shownScraps.Changes(amount))
            textLootSimpleCount.Text = GameMath.GetDoubleString(amount);
    }

    private void PutCoinsAway()
    {
        Enter(State.GearFadeOut);
        EnterSub(SubState.LootSimpleGearFadeOut);
    }

    private void EnterSub(SubState next)
    {
        subState = next;
        animatingSub = true;
        timerSub = 0f;
        if (next == SubState.None)
        {
            foreach (Image copy in lootSimpleSubs)
                copy.Color = Color.White.WithAlpha(0f);
            return;
        }
        periodSub = periodLootSimpleFadeOut;
        for (int i = 0; i < lootSimples.Length; i++)
        {
            lootSimpleSubs[i].Picture = lootSimples[i].Picture;
            lootSimpleSubs[i].Rotation = lootSimples[i].Rotation;
            lootSimples[i].Scale = Vector3.Zero;
        }
    }

    private void UpdateCoins(float dt)
    {
        if (!animatingSub)
        {
            if (clicked)
                EnterSub(SubState.None);
            return;
        }
        timerSub += dt;
        animatingSub = timerSub <= periodSub && !clicked;
        if (subState == SubState.LootSimpleGearFadeOut)
            FlyAway(animatingSub ? timerSub / periodSub : 1f);
    }

    private void FlyAway(float l)
    {
        for (int i = 0; i < lootSimpleSubs.Length; i++)
        {
            Vector2 from = lootSimpleGoalPos[i] + lootSimpleGearDeltaPos;
            lootSimpleSubs[i].Color = Color.White.WithAlpha(1f - l);
            lootSimpleSubs[i].At = from + (lootSimpleFadeOutPos - from) * l;
            lootSimpleSubs[i].Scale = new Vector3((1f - l) * lootSimpleGoalScale[i]);
        }
        textLootSimpleCount.Color = textLootSimpleCount.Color.WithAlpha(1f - l);
    }
}
