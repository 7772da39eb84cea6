using Engine.Motion;

namespace Ui;

// The first minutes of a new game: the ring, the first hero, the first boss.
public static partial class TutorialManager
{
    private const float READING_TIME = 1f;
    private const float REST_AFTER_BOSS = 3f;
    private const float OFFER_SLIDES = 0.35f;
    private const float OFFER_DEPTH = 240f;
    private const float RING_FLIES = 0.25f;
    private const float RING_FADES_IN = 0.4f;

    /// <summary>The button hangs by its upper edge.</summary>
    private const float BELOW_NEW_HERO = -0.1f;

    private static void AdvanceFirst(Taps taps, World activeWorld, float dt)
    {
        if (first is not (First.RING_OFFER or First.FIN))
            firstPeriod += dt;
        bool isInHeroes = uiManager!.state == UiState.HEROES;
        bool isInBattle = uiManager.state == UiState.NONE;
        switch (first)
        {
            case First.WELCOME or First.RING_CLAIMED:
                Welcome(taps);
                break;
            case First.FIGHT_RING:
                if (activeWorld.CanAffordTotemUpgrade())
                    GoOnWith(SoundArchieve.inst.voGreenManFirstHeroesTabUnlock);
                break;
            case First.HEROES_TAB_UNLOCK:
                if (isInHeroes)
                    GoOnWith(SoundArchieve.inst.voGreenManFirstRingUpgrade);
                if (!activeWorld.CanAffordTotemUpgrade())
                    first = First.FIGHT_RING;
                break;
            case First.RING_UPGRADE:
                if (isInBattle)
                    GoBackTo(First.HEROES_TAB_UNLOCK);
                break;
            case First.RING_UPGRADE_DONE:
                if (isInBattle)
                    NextFirstState();
                break;
            case First.FIGHT_RING_2:
                if (activeWorld.CanAffordNewHero())
                    NextFirstState();
                break;
            case First.HERO_AVAILABLE:
                if (!activeWorld.CanAffordNewHero())
                    GoBackTo(First.FIGHT_RING_2);
                else if (isInHeroes)
                    NextFirstState();
                break;
            case First.HERO_BUY_BUTTON:
                if (activeWorld.heroes.Count > 0)
                    NextFirstState();
                else if (!activeWorld.CanAffordNewHero())
                    GoBackTo(First.FIGHT_RING_2);
                else if (isInBattle)
                    GoBackTo(First.HERO_AVAILABLE);
                break;
            case First.FIGHT_HERO:
                if (IsBossThere(activeWorld))
                    NextFirstState();
                break;
            case First.FIGHT_HERO_BOSS_WAIT:
                if (timeCounter >= READING_TIME && activeWorld.heroes[0].HasMainSkillAvailable())
                    NextFirstState();
                break;
            case First.FIGHT_HERO_BOSS_DIE:
                if (!IsBossThere(activeWorld))
                    NextFirstState();
                break;
            case First.FIGHT_HERO_2:
                if (timeCounter > REST_AFTER_BOSS && CanUpgradeFirstHero(activeWorld))
                    NextFirstState();
                break;
            case First.HERO_UPGRADE_AVAILABLE:
                if (!CanUpgradeFirstHero(activeWorld))
                    GoBackTo(First.FIGHT_HERO_2);
                else if (isInHeroes)
                    NextFirstState();
                break;
            case First.HERO_UPGRADE_TAB:
                if (!CanUpgradeFirstHero(activeWorld))
                    GoBackTo(First.FIGHT_HERO_2);
                else if (isInBattle)
                    GoBackTo(First.HERO_UPGRADE_AVAILABLE);
                break;
            case First.HERO_UPGRADE_AFTER:
                // Whoever goes on without the "Okay" keeps his ring, and comes to his first reward.
                if (IsRead("TUTO_FIRST11", timeCounter))
                    NextFirstState();
                break;
        }
    }

    private static void Welcome(Taps taps)
    {
        if (firstFrameOfFirst)
        {
            firstFrameOfFirst = false;
            Say(SoundArchieve.inst.voGreenManFirstWelcome);
        }
        if (timeCounter < READING_TIME || taps.HasNoNew())
            return;
        if (first == First.WELCOME)
            GoOnWith(SoundArchieve.inst.voGreenManFirstRingOffer);
        else
            NextFirstState();
    }

    private static void GoOnWith(Engine.Sound.AudioClip line)
    {
        NextFirstState();
        Say(line);
    }

    private static void GoBackTo(First step)
    {
        first = step;
        UiManager.sounds.Add(new SoundEventCancelBy(HeroIds.GREEN_MAN));
    }

    private static bool IsBossThere(World activeWorld) => ChallengeStandard.IsBossWave(activeWorld.activeChallenge.GetTotWave());

    private static bool CanUpgradeFirstHero(World activeWorld) => activeWorld.gold.CanAfford(activeWorld.heroes[0].GetUpgradeCost(true));

    private static bool UpdateAndCheckActiveFirst()
    {
        UiManager ui = uiManager!;
        bool isInHeroes = ui.state == UiState.HEROES;
        switch (first)
        {
            case First.FIN:
                return false;
            case First.WELCOME:
                Tell("TUTO_FIRST0");
                pt.messageParent.TakesInput = false;
                break;
            case First.RING_OFFER:
                Tell("TUTO_FIRST1");
                OfferRing();
                break;
            case First.RING_CLAIMED:
                Tell("TUTO_FIRST2");
                pt.messageParent.TakesInput = false;
                FlyRing();
                break;
            case First.HEROES_TAB_UNLOCK:
                Tell("TUTO_FIRST3");
                PointAtTab(TAB_HEROES, isBlackCurtain: false);
                break;
            case First.RING_UPGRADE when isInHeroes:
                Tell("TUTO_FIRST4", -100f);
                SetArrow(pt, ui.panelHeroes.panelTotem.buttonUpgrade!.Node, isUp: false, isBlackCurtain: false);
                break;
            case First.RING_UPGRADE_DONE:
                Tell("TUTO_FIRST5", -200f);
                PointAtTab(TAB_HEROES, isBlackCurtain: false);
                break;
            case First.HERO_AVAILABLE:
                Tell("TUTO_FIRST6");
                PointAtTab(TAB_HEROES, isBlackCurtain: false);
                break;
            case First.HERO_BUY_BUTTON when isInHeroes:
                Tell("TUTO_FIRST7", -400f);
                SetArrow(pt, ui.panelHeroes.buttonOpenNewHeroPanel.Node, isUp: false, isBlackCurtain: true, BELOW_NEW_HERO);
                break;
            case First.ULTIMATE_SELECT:
                Tell("TUTO_FIRST8");
                SetArrow(pt, ui.buttonSkills[0].Node, isUp: true, isBlackCurtain: true);
                PutInSpotlight(ui.buttonSkills[0].Node);
                break;
            case First.HERO_UPGRADE_AVAILABLE:
                Tell("TUTO_FIRST9");
                PointAtTab(TAB_HEROES, isBlackCurtain: false);
                break;
            case First.HERO_UPGRADE_TAB when isInHeroes:
                Tell("TUTO_FIRST10", -400f);
                SetArrow(pt, ui.panelHeroes.heroPanels[0].buttonUpgrade!.Node, isUp: false, isBlackCurtain: true);
                break;
            case First.HERO_UPGRADE_AFTER when ui.state == UiState.NONE:
                TellWithOkay("TUTO_FIRST11");
                break;
            case First.FIGHT_RING:
                ui.panelRing.canvasGroup.Alpha = MathF.Min(1f, timeCounter / RING_FADES_IN);
                ptActive = false;
                break;
            case > First.FIN or < First.WELCOME:
                throw new NotImplementedException();
            default:
                ptActive = false;
                break;
        }
        return true;
    }

    private static void OfferRing()
    {
        pt.canvasGroupRingBg.Active = true;
        pt.canvasGroupRingBg.Alpha = 1f;
        pt.canvasGroupRingBg.TakesInput = pt.buttonRingOffer.interactable = true;
        // A second tap "anywhere" does not mean the ring that has just come there.
        pt.ringOfferArea.HitTarget = timeCounter >= READING_TIME;
        pt.imageRing.LocalPosition = pt.positionRingFirstLocal;
        pt.imageRing.Scale = Vector3.One;
        pt.imageRingBg.Y = timeCounter < OFFER_SLIDES ? Easing.CircEaseInOut(timeCounter, 0f, -OFFER_DEPTH, OFFER_SLIDES) : -OFFER_DEPTH;
    }

    // The offered ring becomes the one that the player wears, whose console comes with the first fight.
    private static void FlyRing()
    {
        PanelRing worn = uiManager!.panelRing;
        float part = timeCounter < RING_FLIES ? Easing.CircEaseInOut(timeCounter, 0f, 1f, RING_FLIES) : 1f;
        worn.canvasGroup.Alpha = 0f;
        worn.imageRing.Active = part >= 1f;
        pt.canvasGroupRingBg.TakesInput = pt.buttonRingOffer.interactable = false;
        pt.canvasGroupRingBg.Active = part < 1f;
        pt.canvasGroupRingBg.Alpha = 1f - timeCounter / RING_FLIES;
        Vector3 start = pt.imageRing.Parent!.ToWorld(pt.positionRingFirstLocal);
        pt.imageRing.Position = Vector3.Lerp(start, worn.imageRing.Position, part);
        pt.imageRing.Scale = new Vector3(float.Lerp(1f, worn.imageRing.Width / pt.imageRing.Width, part));
    }
}
