namespace Simulation;

// Every milestone of the game with its reward. What is collected is saved by id.
public partial class Simulator
{
    private readonly record struct UnlockRow(int At, uint Id, UnlockReward Reward);

    private void InitDataUnlock()
    {
        foreach (UnlockRow row in GetStandardUnlocks())
            worldStandard.unlocks.Add(new Unlock(row.Id, worldStandard, new UnlockReqReachStage(row.At), row.Reward));
        foreach (UnlockRow row in GetCrusadeUnlocks())
        {
            var challenge = (ChallengeTime)worldCrusade.allChallenges[row.At];
            challenge.unlock = new Unlock(row.Id, worldCrusade, new UnlockReqTimeChallenge(challenge), row.Reward);
            worldCrusade.unlocks.Add(challenge.unlock);
        }

        var rifts = new Dictionary<int, ChallengeRift>();
        foreach (Challenge challenge in worldRift.allChallenges)
            rifts.Add(((ChallengeRift)challenge).id, (ChallengeRift)challenge);
        UnlockReward[] riftRewards = GetRiftRewards();
        for (int i = 0; i < riftRewards.Length; i++)
            AddUnlock(UnlockIds.RIFT_REWARD_001 + (uint)i, worldRift, rifts[10 * (i + 1)], riftRewards[i], true);
        unlockCompass = worldStandard.unlocks.Find(unlock => unlock.id == UnlockIds.COMPASS)!;
        rewardedRunes = [];
        foreach (World world in allWorlds)
        {
            foreach (Unlock unlock in world.unlocks)
            {
                if (unlock.reward is UnlockRewardRune reward)
                    rewardedRunes.Add(reward.rune);
            }
        }
    }

    public static Unlock AddUnlock(uint id, World world, ChallengeRift challenge, UnlockReward reward, bool add)
    {
        challenge.unlock = new Unlock(id, world, new UnlockReqRiftChallenge(challenge), reward);
        if (add)
            world.unlocks.Add(challenge.unlock);
        return challenge.unlock;
    }

    private static UnlockRewardCurrency Gain(CurrencyType type, double amount) => new(type, amount);

    private static UnlockRewardMerchantItem Item(World world, string id) => new(world.merchantItems.Find(item => item.GetId() == id)!);

    private UnlockRewardSpecificCharm Cards(int charmId, int count) => new(allCharmEffects[charmId], count);

    // By the stage to reach, ascending: the next milestone is the first one not collected.
    private UnlockRow[] GetStandardUnlocks() =>
    [
        new(9, UnlockIds.HERO_VEXX, new UnlockRewardHero(HeroIds.VEXX, "HERO_NAME_VEXX")),
        new(12, UnlockIds.MERCHANT, new UnlockRewardMerchant()),
        new(13, UnlockIds.STANDARD_TOKENS_00, Gain(CurrencyType.TOKENS, 20)),
        new(17, UnlockIds.HERO_LENNY, new UnlockRewardHero(HeroIds.KIND_LENNY, "HERO_NAME_KIND_LENNY")),
        new(21, UnlockIds.STANDARD_CREDITS_00, Gain(CurrencyType.CREDITS, 100)),
        new(28, UnlockIds.RUNE_CHARGE, new UnlockRewardRune(GetRune(RuneIds.LIGHTNING_CHARGE))),
        new(30, UnlockIds.PRESTIGE, new UnlockRewardPrestige()),
        new(33, UnlockIds.HERO_SAM, new UnlockRewardHero(HeroIds.SAM, "HERO_NAME_SAM")),
        new(38, UnlockIds.STANDARD_MYTHSTONES_00, Gain(CurrencyType.MYTHSTONES, 50)),
        new(42, UnlockIds.MERCHANT_TAP, Item(worldStandard, MerchantItemIds.AUTO_TAP)),
        new(46, UnlockIds.STANDARD_CREDITS_01, Gain(CurrencyType.CREDITS, 150)),
        new(49, UnlockIds.RING_FIRE, new UnlockRewardTotem(allTotems[1])),
        new(56, UnlockIds.STANDARD_SCRAPS_00, Gain(CurrencyType.SCRAPS, 75)),
        new(62, UnlockIds.COMPASS, new UnlockRewardCompass()),
        new(68, UnlockIds.STANDARD_MYTHSTONES_01, Gain(CurrencyType.MYTHSTONES, 100)),
        new(75, UnlockIds.HERO_V, new UnlockRewardHero(HeroIds.V, "HERO_NAME_V")),
        new(82, UnlockIds.STANDARD_SCRAPS_01, Gain(CurrencyType.SCRAPS, 150)),
        new(90, UnlockIds.MERCHANT_WARP, Item(worldStandard, MerchantItemIds.WARP_TIME)),
        new(98, UnlockIds.STANDARD_CREDITS_02, Gain(CurrencyType.CREDITS, 250)),
        new(106, UnlockIds.HERO_WENDLE, new UnlockRewardHero(HeroIds.WENDLE, "HERO_NAME_WENDLE")),
        new(114, UnlockIds.STANDARD_MYTHSTONES_02, Gain(CurrencyType.MYTHSTONES, 1000)),
        new(122, UnlockIds.RING_ICE, new UnlockRewardTotem(allTotems[2])),
        new(131, UnlockIds.STANDARD_TOKENS_01, Gain(CurrencyType.TOKENS, 30)),
        new(140, UnlockIds.HERO_LIA, new UnlockRewardHero(HeroIds.LIA, "HERO_NAME_LIA")),
        new(149, UnlockIds.STANDARD_SCRAPS_02, Gain(CurrencyType.SCRAPS, 200)),
        new(158, UnlockIds.RUNE_COOLER, new UnlockRewardRune(GetRune(RuneIds.FIRE_COOLER))),
        new(167, UnlockIds.STANDARD_MYTHSTONES_03, Gain(CurrencyType.MYTHSTONES, 2500)),
        new(177, UnlockIds.RUNE_ICE_STORMER, new UnlockRewardRune(GetRune(RuneIds.ICE_STORMER))),
        new(187, UnlockIds.STANDARD_CREDITS_03, Gain(CurrencyType.CREDITS, 300)),
        new(192, UnlockIds.TRINKET_SLOT_04, new UnlockRewardTrinketSlots(10) { category = UnlockReward.RewardCategory.NEW_MECHANIC }),
        new(193, UnlockIds.TRINKET_PACK_04, new UnlockRewardTrinketPack()),
        new(197, UnlockIds.STANDARD_TOKENS_02, Gain(CurrencyType.TOKENS, 50)),
        new(207, UnlockIds.RUNE_ENERGY, new UnlockRewardRune(GetRune(RuneIds.LIGHTNING_ENERGY))),
        new(212, UnlockIds.TRINKET_PACK_03, new UnlockRewardTrinketPack()),
        new(218, UnlockIds.STANDARD_MYTHSTONES_04, Gain(CurrencyType.MYTHSTONES, 5000)),
        new(224, UnlockIds.HERO_JIM, new UnlockRewardHero(HeroIds.JIM, "HERO_NAME_HANDSUM_JIM")),
        new(229, UnlockIds.STANDARD_SCRAPS_03, Gain(CurrencyType.SCRAPS, 250)),
        new(235, UnlockIds.DAILIES, new UnlockRewardDailies()),
        new(240, UnlockIds.RUNE_IGNITION, new UnlockRewardRune(GetRune(RuneIds.FIRE_IGNITION))),
        new(246, UnlockIds.MINE_SCRAP, new UnlockRewardMineScrap()),
        new(252, UnlockIds.STANDARD_CREDITS_04, Gain(CurrencyType.CREDITS, 400)),
        new(258, UnlockIds.RING_EARTH, new UnlockRewardTotem(allTotems[3])),
        new(264, UnlockIds.STANDARD_MYTHSTONES_05, Gain(CurrencyType.MYTHSTONES, 20000)),
        new(270, UnlockIds.TRINKET_SLOT_00, new UnlockRewardTrinketSlots(3)),
        new(273, UnlockIds.TRINKET_PACK_00, new UnlockRewardTrinketPack()),
        new(276, UnlockIds.RUNE_ICE_RAGE, new UnlockRewardRune(GetRune(RuneIds.ICE_ICE_RAGE))),
        new(282, UnlockIds.RUNE_WISHFUL, new UnlockRewardRune(GetRune(RuneIds.EARTH_WISHFUL))),
        new(288, UnlockIds.STANDARD_SCRAPS_04, Gain(CurrencyType.SCRAPS, 500)),
        new(294, UnlockIds.RUNE_THUNDER, new UnlockRewardRune(GetRune(RuneIds.LIGHTNING_THUNDER))),
        new(300, UnlockIds.MYTHICAL_SLOT_00, new UnlockRewardMythicalArtifactSlot(1) { defaultRewardCategory = UnlockReward.RewardCategory.NEW_MECHANIC }),
        new(306, UnlockIds.STANDARD_CREDITS_05, Gain(CurrencyType.CREDITS, 400)),
        new(312, UnlockIds.RUNE_SPIRITUAL, new UnlockRewardRune(GetRune(RuneIds.EARTH_SPIRITUAL))),
        new(318, UnlockIds.RUNE_FIRE_MAGMA, new UnlockRewardRune(GetRune(RuneIds.FIRE_MAGMA))),
        new(324, UnlockIds.HERO_TAM, new UnlockRewardHero(HeroIds.TAM, "HERO_NAME_TAM")),
        new(330, UnlockIds.STANDARD_MYTHSTONES_06, Gain(CurrencyType.MYTHSTONES, 500000)),
        new(336, UnlockIds.TRINKET_SLOT_01, new UnlockRewardTrinketSlots(3)),
        new(342, UnlockIds.RUNE_SHARPNESS, new UnlockRewardRune(GetRune(RuneIds.ICE_SHARPNESS))),
        new(348, UnlockIds.TRINKET_PACK_01, new UnlockRewardTrinketPack()),
        new(354, UnlockIds.MYTHICAL_SLOT_01, new UnlockRewardMythicalArtifactSlot(1)),
        new(360, UnlockIds.STANDARD_TOKENS_03, Gain(CurrencyType.TOKENS, 150)),
        new(366, UnlockIds.TRINKET_PACK_02, new UnlockRewardTrinketPack()),
        new(372, UnlockIds.STANDARD_CREDITS_06, Gain(CurrencyType.CREDITS, 500)),
        new(378, UnlockIds.MERCHANT_SHIELD, Item(worldStandard, MerchantItemIds.SHIELD)),
        new(385, UnlockIds.STANDARD_TOKENS_04, Gain(CurrencyType.TOKENS, 150)),
        new(391, UnlockIds.STANDARD_MYTHSTONES_07, Gain(CurrencyType.MYTHSTONES, 3000000)),
        new(395, UnlockIds.MINE_TOKEN, new UnlockRewardMineToken()),
        new(400, UnlockIds.MYTHICAL_SLOT_02, new UnlockRewardMythicalArtifactSlot(1)),
        new(405, UnlockIds.RUNE_STARFALL, new UnlockRewardRune(GetRune(RuneIds.EARTH_STARFALL))),
        new(410, UnlockIds.STANDARD_CREDITS_07, Gain(CurrencyType.CREDITS, 150)),
        new(416, UnlockIds.MYTHICAL_SLOT_10, new UnlockRewardMythicalArtifactSlot(1)),
        new(422, UnlockIds.RUNE_RASH, new UnlockRewardRune(GetRune(RuneIds.LIGHTNING_RASH))),
        new(434, UnlockIds.STANDARD_SCRAPS_05, Gain(CurrencyType.SCRAPS, 150)),
        new(440, UnlockIds.HERO_GOBLIN, new UnlockRewardHero(HeroIds.GOBLIN, "HERO_NAME_GOBLIN")),
        new(446, UnlockIds.MERCHANT_GOLD_BONUS, Item(worldStandard, MerchantItemIds.GOLD_BOOST)),
        new(449, UnlockIds.STANDARD_TOKENS_05, Gain(CurrencyType.TOKENS, 150)),
        new(455, UnlockIds.TRINKET_SLOT_02, new UnlockRewardTrinketSlots(3)),
        new(461, UnlockIds.MYTHICAL_SLOT_03, new UnlockRewardMythicalArtifactSlot(1)),
        new(469, UnlockIds.STANDARD_MYTHSTONES_08, Gain(CurrencyType.MYTHSTONES, 7500000)),
        new(477, UnlockIds.STANDARD_CREDITS_08, Gain(CurrencyType.CREDITS, 150)),
        new(487, UnlockIds.MYTHICAL_SLOT_04, new UnlockRewardMythicalArtifactSlot(1)),
        new(497, UnlockIds.STANDARD_SCRAPS_06, Gain(CurrencyType.SCRAPS, 200)),
        new(503, UnlockIds.MYTHICAL_SLOT_11, new UnlockRewardMythicalArtifactSlot(1)),
        new(509, UnlockIds.RUNE_BLAZE, new UnlockRewardRune(GetRune(RuneIds.FIRE_BLAZE))),
        new(515, UnlockIds.STANDARD_MYTHSTONES_09, Gain(CurrencyType.MYTHSTONES, 50000000)),
        new(518, UnlockIds.HERO_WARLOCK, new UnlockRewardHero(HeroIds.WARLOCK, "HERO_NAME_WARLOCK")),
        new(521, UnlockIds.TRINKET_SLOT_03, new UnlockRewardTrinketSlots(3)),
        new(527, UnlockIds.MYTHICAL_SLOT_05, new UnlockRewardMythicalArtifactSlot(1)),
        new(537, UnlockIds.STANDARD_CREDITS_09, Gain(CurrencyType.CREDITS, 150)),
        new(549, UnlockIds.MYTHICAL_SLOT_06, new UnlockRewardMythicalArtifactSlot(1)),
        new(557, UnlockIds.MYTHICAL_SLOT_07, new UnlockRewardMythicalArtifactSlot(1)),
        new(565, UnlockIds.STANDARD_MYTHSTONES_10, Gain(CurrencyType.MYTHSTONES, 100000000)),
        new(580, UnlockIds.MYTHICAL_SLOT_08, new UnlockRewardMythicalArtifactSlot(1)),
        new(588, UnlockIds.STANDARD_MYTHSTONES_11, Gain(CurrencyType.MYTHSTONES, 150000000)),
        new(596, UnlockIds.MYTHICAL_SLOT_09, new UnlockRewardMythicalArtifactSlot(1)),
        new(604, UnlockIds.STANDARD_SCRAPS_07, Gain(CurrencyType.SCRAPS, 250)),
        new(611, UnlockIds.STANDARD_MYTHSTONES_12, Gain(CurrencyType.MYTHSTONES, 200000000)),
        new(621, UnlockIds.MERCHANT_WAVE_CLEAR, Item(worldStandard, MerchantItemIds.WAVE_CLEAR)),
        new(624, UnlockIds.STANDARD_TOKENS_06, Gain(CurrencyType.TOKENS, 200)),
        new(630, UnlockIds.MYTHICAL_SLOT_13, new UnlockRewardMythicalArtifactSlot(1)),
        new(636, UnlockIds.RUNE_GLACIER, new UnlockRewardRune(GetRune(RuneIds.ICE_GLACIER))),
        new(648, UnlockIds.STANDARD_CREDITS_10, Gain(CurrencyType.CREDITS, 250)),
        new(654, UnlockIds.MYTHICAL_SLOT_14, new UnlockRewardMythicalArtifactSlot(1)),
        new(660, UnlockIds.STANDARD_MYTHSTONES_13, Gain(CurrencyType.MYTHSTONES, 750000000)),
        new(672, UnlockIds.MYTHICAL_SLOT_12, new UnlockRewardMythicalArtifactSlot(1)),
        new(690, UnlockIds.STANDARD_SCRAPS_08, Gain(CurrencyType.SCRAPS, 2000)),
        new(705, UnlockIds.STANDARD_TOKENS_07, Gain(CurrencyType.TOKENS, 300)),
        new(720, UnlockIds.STANDARD_CREDITS_11, Gain(CurrencyType.CREDITS, 500)),
        new(730, UnlockIds.MYTHICAL_SLOT_15, new UnlockRewardMythicalArtifactSlot(1)),
        new(735, UnlockIds.STANDARD_MYTHSTONES_14, Gain(CurrencyType.MYTHSTONES, 1500000000)),
        new(750, UnlockIds.STANDARD_SCRAPS_09, Gain(CurrencyType.SCRAPS, 2500)),
        new(765, UnlockIds.STANDARD_TOKENS_08, Gain(CurrencyType.TOKENS, 500)),
        new(775, UnlockIds.MYTHICAL_SLOT_16, new UnlockRewardMythicalArtifactSlot(1)),
        new(780, UnlockIds.STANDARD_CREDITS_12, Gain(CurrencyType.CREDITS, 500)),
        new(795, UnlockIds.STANDARD_MYTHSTONES_15, Gain(CurrencyType.MYTHSTONES, 5000000000)),
        new(810, UnlockIds.STANDARD_SCRAPS_10, Gain(CurrencyType.SCRAPS, 3000)),
        new(815, UnlockIds.MYTHICAL_SLOT_17, new UnlockRewardMythicalArtifactSlot(1)),
        new(825, UnlockIds.STANDARD_TOKENS_09, Gain(CurrencyType.TOKENS, 500)),
        new(840, UnlockIds.STANDARD_CREDITS_13, Gain(CurrencyType.CREDITS, 500)),
        new(860, UnlockIds.STANDARD_MYTHSTONES_16, Gain(CurrencyType.MYTHSTONES, 10000000000)),
        new(870, UnlockIds.TRINKET_SLOT_05, new UnlockRewardTrinketSlots(3)),
        new(880, UnlockIds.STANDARD_TOKENS_10, Gain(CurrencyType.TOKENS, 500)),
        new(900, UnlockIds.STANDARD_CREDITS_14, Gain(CurrencyType.CREDITS, 500)),
        new(905, UnlockIds.TRINKET_PACK_05, new UnlockRewardTrinketPack()),
        new(910, UnlockIds.TRINKET_SLOT_06, new UnlockRewardTrinketSlots(3)),
        new(925, UnlockIds.STANDARD_TOKENS_11, Gain(CurrencyType.TOKENS, 500)),
        new(1000, UnlockIds.TRINKET_PACK_06, new UnlockRewardTrinketPack()),
    ];

    // By the time challenge to win; the screens list them in this order.
    private UnlockRow[] GetCrusadeUnlocks() =>
    [
        new(0, UnlockIds.TC_CREDITS_00, Gain(CurrencyType.CREDITS, 50)),
        new(1, UnlockIds.TC_TOKENS_00, Gain(CurrencyType.TOKENS, 30)),
        new(4, UnlockIds.MERCHANT_REFRESHER, Item(worldCrusade, MerchantItemIds.REFRESHER_ORB)),
        new(3, UnlockIds.TC_MYTHSTONES_00, Gain(CurrencyType.MYTHSTONES, 200)),
        new(5, UnlockIds.TC_SCRAPS_00, Gain(CurrencyType.SCRAPS, 100)),
        new(2, UnlockIds.HERO_BOOMER_BADLAD, new UnlockRewardHero(HeroIds.BOOMER_BADLAD, "HERO_NAME_BOOMER_BADLAD")),
        new(8, UnlockIds.MERCHANT_CLOCK, Item(worldCrusade, MerchantItemIds.CLOCK)),
        new(6, UnlockIds.TC_CREDITS_01, Gain(CurrencyType.CREDITS, 250)),
        new(7, UnlockIds.TC_TOKENS_01, Gain(CurrencyType.TOKENS, 40)),
        new(9, UnlockIds.TC_MYTHSTONES_01, Gain(CurrencyType.MYTHSTONES, 3000)),
        new(10, UnlockIds.TC_SCRAPS_01, Gain(CurrencyType.SCRAPS, 200)),
        new(11, UnlockIds.TC_CREDITS_02, Gain(CurrencyType.CREDITS, 400)),
        new(12, UnlockIds.TC_TOKENS_02, Gain(CurrencyType.TOKENS, 50)),
        new(13, UnlockIds.TC_SCRAPS_02, Gain(CurrencyType.SCRAPS, 400)),
        new(14, UnlockIds.TC_MYTHSTONES_02, Gain(CurrencyType.MYTHSTONES, 20000)),
        new(15, UnlockIds.TC_CREDITS_03, Gain(CurrencyType.CREDITS, 500)),
        new(16, UnlockIds.TC_TOKENS_03, Gain(CurrencyType.TOKENS, 50)),
        new(17, UnlockIds.TC_SCRAPS_03, Gain(CurrencyType.SCRAPS, 400)),
        new(18, UnlockIds.TC_MYTHSTONES_03, Gain(CurrencyType.MYTHSTONES, 20000)),
        new(19, UnlockIds.TC_CREDITS_04, Gain(CurrencyType.CREDITS, 600)),
        new(20, UnlockIds.TC_TOKENS_04, Gain(CurrencyType.TOKENS, 200)),
        new(21, UnlockIds.TC_SCRAPS_04, Gain(CurrencyType.SCRAPS, 400)),
        new(22, UnlockIds.TC_MYTHSTONES_04, Gain(CurrencyType.MYTHSTONES, 10000000)),
        new(23, UnlockIds.TC_CREDITS_05, Gain(CurrencyType.CREDITS, 500)),
        new(24, UnlockIds.TC_TOKENS_05, Gain(CurrencyType.TOKENS, 250)),
        new(25, UnlockIds.TC_SCRAPS_05, Gain(CurrencyType.SCRAPS, 500)),
        new(26, UnlockIds.TC_MYTHSTONES_05, Gain(CurrencyType.MYTHSTONES, 100000000)),
        new(27, UnlockIds.TC_CREDITS_06, Gain(CurrencyType.CREDITS, 500)),
        new(28, UnlockIds.TC_TOKENS_06, Gain(CurrencyType.TOKENS, 500)),
        new(29, UnlockIds.TC_SCRAPS_06, Gain(CurrencyType.SCRAPS, 500)),
    ];

    // One a rift, in the order of their ids.
    private UnlockReward[] GetRiftRewards() =>
    [
        Gain(CurrencyType.CREDITS, 100),
        new UnlockRewardCharmPack(),
        new UnlockRewardAeonDust(100),
        Gain(CurrencyType.SCRAPS, 250),
        Cards(105, 10),
        Item(worldRift, MerchantItemIds.EMERGENCY_CHARM),
        Gain(CurrencyType.SCRAPS, 250),
        Gain(CurrencyType.MYTHSTONES, 1000000),
        Gain(CurrencyType.TOKENS, 250),
        Cards(203, 10),
        Item(worldRift, MerchantItemIds.CHARM_CATALYST),
        Gain(CurrencyType.AEONS, 500),
        Gain(CurrencyType.CREDITS, 150),
        Cards(307, 10),
        Gain(CurrencyType.MYTHSTONES, 5000000),
        Item(worldRift, MerchantItemIds.CHARM_VARIETY),
        Gain(CurrencyType.SCRAPS, 300),
        new UnlockRewardTrinketPack(),
        Gain(CurrencyType.TOKENS, 500),
        Gain(CurrencyType.CREDITS, 200),
        Gain(CurrencyType.SCRAPS, 350),
        Cards(110, 20),
        Gain(CurrencyType.MYTHSTONES, 20000000),
        new UnlockRewardTrinketPack(),
        Gain(CurrencyType.AEONS, 500),
        new UnlockRewardCharmPack(),
        Gain(CurrencyType.CREDITS, 250),
        Cards(208, 20),
        Gain(CurrencyType.TOKENS, 500),
        Gain(CurrencyType.MYTHSTONES, 50000000),
        new UnlockRewardTrinketPack(),
        Gain(CurrencyType.AEONS, 500),
        Gain(CurrencyType.CREDITS, 300),
        Gain(CurrencyType.SCRAPS, 400),
        new UnlockRewardTrinketPack(),
        Gain(CurrencyType.TOKENS, 550),
        Cards(304, 20),
        Gain(CurrencyType.MYTHSTONES, 200000000),
        Gain(CurrencyType.AEONS, 600),
        new UnlockRewardCharmPack(),
        new UnlockRewardTrinketPack(),
        Gain(CurrencyType.TOKENS, 600),
        Gain(CurrencyType.CREDITS, 350),
        new UnlockRewardCharmPack(),
        Gain(CurrencyType.MYTHSTONES, 1000000000),
        new UnlockRewardTrinketPack(),
        Gain(CurrencyType.AEONS, 700),
        Gain(CurrencyType.TOKENS, 700),
        Gain(CurrencyType.SCRAPS, 500),
        Gain(CurrencyType.CREDITS, 400),
        Gain(CurrencyType.TOKENS, 800),
        Cards(107, 30),
        Gain(CurrencyType.MYTHSTONES, 5000000000),
        new UnlockRewardCharmPack(),
        Gain(CurrencyType.AEONS, 800),
        new UnlockRewardTrinketPack(),
        Gain(CurrencyType.CREDITS, 450),
        Gain(CurrencyType.AEONS, 900),
        Gain(CurrencyType.MYTHSTONES, 25000000000),
        new UnlockRewardCharmPack(),
        Gain(CurrencyType.SCRAPS, 750),
        Gain(CurrencyType.CREDITS, 500),
        Gain(CurrencyType.TOKENS, 800),
        new UnlockRewardTrinketPack(),
        Gain(CurrencyType.SCRAPS, 750),
        Gain(CurrencyType.MYTHSTONES, 100000000000),
        Gain(CurrencyType.CREDITS, 500),
        Cards(204, 30),
        Gain(CurrencyType.AEONS, 1000),
        Gain(CurrencyType.SCRAPS, 750),
        new UnlockRewardCharmPack(),
        Gain(CurrencyType.TOKENS, 900),
        Gain(CurrencyType.CREDITS, 500),
        Gain(CurrencyType.SCRAPS, 1000),
        new UnlockRewardTrinketPack(),
        new UnlockRewardTrinketPack(),
        new UnlockRewardTrinketPack(),
        Gain(CurrencyType.TOKENS, 1000),
        Gain(CurrencyType.SCRAPS, 1000),
        Gain(CurrencyType.CREDITS, 500),
    ];
}
