using Engine.Scene;

namespace Ui;

// The top of timed runs, and the clocks of items.
public partial class UiManager
{
    private const int ITEM_TIMERS = 7;
    private const float ITEM_TIMERS_APART = 50f;

    private static readonly Vector2 itemTimersPos = new(0f, -285f);
    private static readonly Vector2 itemTimersPosWithCharms = new(0f, -130f);

    public PanelTopHudChallenge panelTopHudChallengeTimeWave;
    public MerchantItemTimer[] merchantItemTimers;
    public Node merchantItemTimersParent;

    private readonly List<(Type Item, float TimeLeft)> runningItems = [];
    private Shown<double> shownChallengeGold;
    private Shown<int> shownGate;

    private void UpdateTopHudChallenge(World activeWorld, ChallengeTime challenge, float dt)
    {
        PanelTopHudChallenge panel = panelTopHudChallengeTimeWave;
        var rift = challenge as ChallengeRift;
        panel.ShowForRift(rift != null);
        panel.imageGold.Picture = rift != null ? uiData.spriteGoldSquare : uiData.spriteGoldTriangle;
        if (rift != null)
            ShowRiftEffects(panel.riftEffectIcons, panel.riftEffectsParent, rift.riftEffects, hasBadges: false);
        if (challenge.HasTargetTotWave())
            panel.SetProgress(challenge.GetTotWave(), challenge.GetTargetTotWave());
        panel.SetTime(MathF.Max(0f, challenge.dur - challenge.timeCounter), dt);
        int gate = sim.currentGameMode == GameMode.RIFT ? sim.GetWorld(GameMode.RIFT).GetActiveChallengeIndex() + 1 : 0;
        if (shownGate.Changes(gate))
            panel.textModeName.Text = gate > 0 ? LM.Get("UI_GATE_WITH_NO", gate) : GetModeName(sim.currentGameMode);
        if (shownChallengeGold.Changes(activeWorld.gold.GetAmount()))
            panel.textGold.Text = activeWorld.gold.GetString();
        panel.imageGold.Scale = GetImageGoldScale();
        panel.imageTimeHolder.Active = activeWorld.GetTimeHolderTimeLeft() > 0f;
    }

    private void UpdateMerchantCounters(World activeWorld, Challenge challenge)
    {
        CollectRunningItems(activeWorld);
        merchantItemTimersParent.At = challenge is ChallengeRift { activeCharmEffects.Count: > 0 } ? itemTimersPosWithCharms : itemTimersPos;
        Vector3 freePlace = merchantItemTimers[0].imageIcon.Position;
        bool isFreePlaceKnown = false;
        int next = 0;
        foreach (MerchantItemTimer timer in merchantItemTimers)
        {
            if (next >= runningItems.Count && !timer.Node.Active)
            {
                if (!isFreePlaceKnown)
                    freePlace = timer.imageIcon.Position;
                isFreePlaceKnown = true;
            }
            else if (timer.Node.Active && (next >= runningItems.Count || IndexOfRunningItem(timer.itemType) < 0))
            {
                timer.SetTime(0f);
                timer.FadeOutAnim();
                timer.Node.Active = timer.IsFadingOut();
            }
            else
            {
                (Type item, float timeLeft) = runningItems[next++];
                if (!timer.Node.Active || timer.itemType != item)
                    Reassign(timer, item);
                // Also when the same item begins anew while its clock still leaves.
                timer.FadeInAnim();
                timer.SetTime(timeLeft);
            }
        }
        POS_POWERUP_CRIT_CHANCE_FLY = GetFlyTarget(typeof(DropPowerupNonCritDamage), freePlace);
        POS_POWERUP_COOLDOWN_FLY = GetFlyTarget(typeof(DropPowerupCooldown), freePlace);
        POS_POWERUP_REVIVE_FLY = GetFlyTarget(typeof(DropPowerupRevive), freePlace);
    }

    private void CollectRunningItems(World world)
    {
        runningItems.Clear();
        switch (world.gameMode)
        {
            case GameMode.RIFT:
                AddRunningItem(typeof(MerchantItemCatalyst), world.catalystTimeLeft);
                break;
            case GameMode.CRUSADE:
                AddRunningItem(typeof(MerchantItemPowerUp), world.powerUpTimeLeft);
                AddRunningItem(typeof(MerchantItemRefresherOrb), world.refresherOrbTimeLeft);
                AddRunningItem(typeof(MerchantItemClock), world.GetTimeHolderTimeLeft());
                break;
            case GameMode.STANDARD:
                AddRunningItem(typeof(MerchantItemTimeWarp), world.timeWarpTimeLeft);
                AddRunningItem(typeof(MerchantItemAutoTap), world.autoTapTimeLeft);
                AddRunningItem(typeof(MerchantItemShield), world.shieldTimeLeft);
                AddRunningItem(typeof(MerchantItemGoldBoost), world.goldBoostTimeLeft);
                break;
            default:
                throw new NotImplementedException();
        }
        AddRunningItem(typeof(DropPowerupCooldown), world.powerupCooldownTimeLeft);
        AddRunningItem(typeof(DropPowerupNonCritDamage), world.powerupNonCritDamageTimeLeft);
        AddRunningItem(typeof(DropPowerupRevive), world.powerupReviveTimeLeft);
    }

    private void AddRunningItem(Type item, float timeLeft)
    {
        if (timeLeft > 0f)
            runningItems.Add((item, timeLeft));
    }

    private int IndexOfRunningItem(Type? item)
    {
        for (int i = 0; i < runningItems.Count; i++)
        {
            if (runningItems[i].Item == item)
                return i;
        }
        return -1;
    }

    private void Reassign(MerchantItemTimer timer, Type item)
    {
        timer.Node.Active = true;
        timer.SetItemType(item);
        timer.imageIcon.Picture = GetSpriteMerchantItemSmall(item);
        timer.imageIcon.SetNativeSize();
    }

    /// <summary>Where a power-up lands: at its own clock, or where that will appear.</summary>
    private Vector3 GetFlyTarget(Type powerup, Vector3 freePlace)
    {
        int index = IndexOfRunningItem(powerup);
        return index >= 0 && index < merchantItemTimers.Length ? merchantItemTimers[index].imageIcon.Position : freePlace;
    }

    private Node LayOutItemTimers()
    {
        merchantItemTimersParent = new Node("ItemTimers") { Anchor = Anchor.TopRight, At = itemTimersPos };
        merchantItemTimers = new MerchantItemTimer[ITEM_TIMERS];
        for (int i = 0; i < ITEM_TIMERS; i++)
        {
            merchantItemTimers[i] = new MerchantItemTimer { Node = { Active = false, At = new(0f, -i * ITEM_TIMERS_APART) } };
            merchantItemTimersParent.Add(merchantItemTimers[i].Node);
        }
        return merchantItemTimersParent;
    }
}
