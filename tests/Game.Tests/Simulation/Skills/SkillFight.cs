namespace Tests;

/// <summary>
/// One hero casts one skill among a friend and three dummies, and everything that the skill changes is written down
/// in words: "foe hit 4 x 8 at 3.1 to 4.5". Hits are in what the hero dealt per second before the cast (the warlock's and
/// those of ordinary attacks in his damage), gold in waves, times in seconds since the cast. What is open at the end has
/// no end.
/// </summary>
internal sealed class SkillFight
{
    private const float STEP = 0.01f;
    private const float WATCHED = 60f;
    // The friend is that much stronger that a share of the party's strength cannot be taken for one of the hero's.
    private const double PARTY = 10000;

    private readonly Sparring ring;
    private readonly World world;
    private readonly Hero hero;
    private readonly Hero friend;
    private readonly Enemy foe;
    private readonly double unit;
    private readonly Stillness ofFriend = new();
    private readonly Stillness ofFoe = new();
    private readonly List<Line> lines = [];
    private readonly Dictionary<string, Line> running = [];
    private float time;

    private sealed class Line(string what, double value, float at)
    {
        public readonly string what = what;
        public readonly double value = value;
        public readonly float at = at;
        public int count = 1;
        public float? to;

        public override string ToString() =>
            what
            + (double.IsNaN(value) ? "" : FormattableString.Invariant($" {value:0.####}"))
            + (count > 1 ? " x " + count : "")
            + FormattableString.Invariant($" at {at:0.##}")
            + (to == null ? "" : FormattableString.Invariant($" to {to:0.##}"));
    }

    private SkillFight(string heroId, bool isHeroStill, GameMode mode)
    {
        ring = new Sparring(heroId, mode: mode);
        world = ring.world;
        hero = ring.hero;
        friend = ring.friend;
        foe = ring.Foe;
        foe.AddBuff(ofFoe, 0, false);
        friend.AddBuff(ofFriend, 0, false);
        if (!isHeroStill)
            hero.ClearAllBuffs();
        unit = isHeroStill && heroId != HeroIds.WARLOCK ? hero.GetDps() : hero.GetDamage();
        friend.data.damage *= (PARTY - 1) * unit / friend.GetDps();
        world.Update(0f, null);
    }

    /// <summary>Takes a skill and its level, then any enhancers with theirs: "DeadlyTwirl 5, EverlastingSpin 6".</summary>
    public static string Cast(string heroId, string skills, bool isHeroStill = true, GameMode mode = GameMode.STANDARD)
    {
        var fight = new SkillFight(heroId, isHeroStill, mode);
        string[] learned = skills.Split(", ");
        return fight.Cast(learned[0], learned[1..]);
    }

    private string Cast(string skill, string[] enhancers)
    {
        foreach (string learned in enhancers)
        {
            (SkillTreeNode node, int enhancerLevel) = ring.Find(learned);
            hero.skillEnhancers.Add(new SkillEnhancer((SkillEnhancerBase)node, enhancerLevel));
        }
        (SkillTreeNode dataBase, int level) = ring.Find(skill);
        var data = new SkillActiveData((SkillActiveDataBase)dataBase, hero.skillEnhancers, level);
        int index = dataBase == hero.GetSkillTree().ulti ? 0 : 1;
        hero.activeSkills = index == 0 ? [data] : [hero.activeSkills[0], data];
        hero.skillCooldowns = index == 0 ? [0f] : [0f, 0f];

        hero.TryActivateSkill(index);
        float cooldown = hero.skillCooldowns[index];
        hero.skillCooldowns[index] = float.MaxValue;
        // The curtain slows everybody else: what a skill does is easier to read at full speed.
        hero.bcTimeFadeInStart = float.PositiveInfinity;

        float durCast = 0f;
        while (time < WATCHED)
        {
            world.Update(STEP, null);
            time += STEP;
            if (hero.runningSkill != null)
                durCast = time;
            Watch();
        }
        // An ultimate always makes its hero immune, if only for no time.
        lines.RemoveAll(line => line.count == 1 && line.to - line.at < 2 * STEP);
        string summary = FormattableString.Invariant($"cooldown {cooldown:0.##} cast {durCast:0.##}");
        return string.Join(", ", lines.OrderBy(line => line.at).ThenBy(line => line.what, StringComparer.Ordinal).Select(line => line.ToString()).Prepend(summary));
    }

    private void Watch()
    {
        WatchHero("self", hero);
        WatchHero("friend", friend);
        // What a skill takes from a friend exactly shows in the friend's health.
        ofFriend.hits.RemoveAll(hit => hit.isExact);
        WatchHits("friend", ofFriend);
        WatchHits("foe", ofFoe);
        WatchTotals("self", hero);
        WatchTotals("friend", friend);
        WatchTotals("foe", foe);
        Set("self weapon", hero.IsUsingTempWeapon() ? hero.weapon.id : 0);
        Set("self heatless", hero.HasWeaponAntiHeatBuff());
        Set("more gold", world.buffTotalEffect.goldFactor - 1);

        double wave = world.activeChallenge.GetTotalGoldOfWave();
        if (world.drops.Count > 0)
            Happen("gold", world.drops.Sum(drop => ((DropCurrency)drop).amount) / wave);
        world.drops.Clear();
        foreach (CurrencyDragon dragon in world.currencyDragons)
            Happen("dragon", dragon.dropAmount / wave);
        world.currencyDragons.Clear();
    }

    private void WatchHero(string who, Hero watched)
    {
        if (watched.healthRatio < 0.999)
            Happen(who + " loses", 1 - watched.healthRatio);
        watched.SetHealthFull();
        Set(who + " shield", watched.shieldRatio);
        Set(who + " immune", watched.IsInvulnerable() || watched.statCache.damageTakenFactor == 0);
        Set(who + " cools", watched.statCache.skillCoolFactor - 1);
    }

    private void WatchHits(string who, Stillness watcher)
    {
        foreach (Damage hit in watcher.hits)
        {
            double strength = hit.amount / unit;
            if (strength < PARTY)
                Happen(who + " hit", strength);
            else
                Happen(who + " hit by party", strength / PARTY);
        }
        watcher.hits.Clear();
    }

    private void WatchTotals(string who, Unit watched)
    {
        BuffTotalUnitEffect totals = watched.buffTotalEffect;
        bool isStill = watched.HasBuffOfType(typeof(Stillness));
        Set(who + " damage", totals.damageFactor - 1);
        Set(who + " speed", totals.attackSpeedAdd + (isStill ? Stillness.SLOWNESS : 0));
        Set(who + " crit chance", totals.critChanceAdd);
        Set(who + " crit damage", totals.critFactorAdd);
        Set(who + " misses", totals.missChanceAdd + (totals.missChanceFactor - 1));
        Set(who + " dodges", totals.dodgeChanceAdd);
        Set(who + " regains", totals.healthRegenAdd);
        Set(who + " taunts", totals.tauntAdd > 0);
        Set(who + " stunned", watched.HasBuffStun());
        if (totals.damageTakenFactor > 0)
            Set(who + " takes", totals.damageTakenFactor - 1);
    }

    private void Set(string what, bool isOn) => Set(what, isOn ? double.NaN : 0);

    /// <summary>Something that lasts: its line ends when it changes.</summary>
    private void Set(string what, double value)
    {
        running.TryGetValue(what, out Line? line);
        double before = line?.value ?? 0;
        if (value.Equals(before) || Math.Abs(value - before) < 1e-5)
            return;
        if (line != null)
            line.to = time;
        running.Remove(what);
        if (Math.Abs(value) < 1e-5)
            return;
        running[what] = new Line(what, value, time);
        lines.Add(running[what]);
    }

    /// <summary>Something that happens at once: the same again counts up.</summary>
    private void Happen(string what, double value)
    {
        Line? last = lines.FindLast(line => line.what == what);
        if (last != null && Math.Abs(last.value - value) < 1e-3 * value)
        {
            last.count++;
            last.to = time;
            return;
        }
        lines.Add(new Line(what, value, time));
    }
}
