namespace Tests;

public class RunningSkillTests
{
    private sealed class Note(string text, List<string> notes) : SkillEvent
    {
        public static Note At(float at, string text, List<string> notes) => new(text, notes) { time = at };

        public override void Apply(Unit by) => notes.Add(text);
    }

    [Fact]
    public void StepsFireInListOrderAndPhasesFollowTheClock()
    {
        var ring = new Sparring(HeroIds.JIM);
        List<string> notes = [];
        SkillActiveData data = ring.GetActive("Bittersweet 0");
        data.events = [Note.At(2f, "late", notes), Note.At(1f, "waits", notes), Note.At(6f, "last", notes)];
        var cast = new Skill(data, ring.hero);

        cast.Update(1.5f);
        Assert.Equal([], notes);
        Assert.Equal(1, cast.GetAnimIndex());
        cast.Update(0.5f);
        Assert.Equal(["late", "waits"], notes);
        // One step over several phases shows the last one, for as long as it has run.
        cast.Update(3.25f);
        Assert.Equal((2, 0.25f), (cast.GetAnimIndex(), cast.GetCurAnimTimeRatio()));
        cast.Update(0.75f);
        Assert.False(cast.HasEnded());
        cast.Update(0.01f);
        Assert.Equal("last", notes[^1]);
        Assert.True(cast.HasEnded());
    }

    [Fact]
    public void SecondTapLetsTheStrikeEndAndClosesTheRitual()
    {
        var ring = new Sparring(HeroIds.WARLOCK);
        List<string> notes = [];
        SkillActiveData data = ring.GetActive("DarkRitual 0");
        data.events = data.events.ConvertAll<SkillEvent>(e => Note.At(e.time, "strike", notes));
        ring.hero.activeSkills = [data];
        ring.hero.TryActivateSkill(0);
        ring.hero.runningSkill!.Update(2.6f);

        // Even when it could be cast again by now.
        ring.hero.ZeroSkillCooldowns();
        ring.hero.TryActivateSkill(0);
        Assert.Equal(25.8f, ring.hero.runningSkill.GetTime(), 3);
        ring.hero.runningSkill.Update(0.1f);
        Assert.Equal(1, ring.hero.runningSkill.GetAnimIndex());
        ring.hero.runningSkill.Update(0.15f);
        Assert.Equal(2, ring.hero.runningSkill.GetAnimIndex());
        Assert.Equal(2, notes.Count);
    }

    [Fact]
    public void IndicatorsAndLaterCastsTakeNothingFromARunningSkill()
    {
        var ring = new Sparring(HeroIds.HORATIO);
        var hits = new Stillness();
        ring.Foe.AddBuff(hits, 0, false);
        ring.hero.AddBuff(new Stillness(), 0, false);
        ring.hero.TryActivateSkill(0);
        ring.Run(3.5f);
        ring.hero.AddVisualBuff(3f, BuffData.VISUAL_BIT_OFFSET_SHIELD);
        ring.Run(6f);
        Assert.Equal(8, hits.hits.Count(hit => hit.type == DamageType.SKILL));

        // The ultimate's protection outlasts a cast that begins and ends within it.
        ring = new Sparring(HeroIds.THOUR);
        ring.hero.activeSkills.Add(ring.GetActive("Taunt 0"));
        ring.hero.skillCooldowns.Add(1f);
        ring.hero.TryActivateSkill(0);
        ring.Run(3f);
        Assert.Equal(0, ring.Hit(ring.Foe, ring.hero, 1).amount);
        ring.Run(3f);
        Assert.Equal(1, ring.Hit(ring.Foe, ring.hero, 1).amount);
    }

    [Fact]
    public void AnUltimateCastAsTheLastOneEndsKeepsItsWeapon()
    {
        var ring = new Sparring(HeroIds.THOUR);
        ring.hero.ClearAllBuffs();
        ring.hero.TryActivateSkill(0);
        ring.Run(12.1f);
        Assert.True(ring.hero.isToChangeToOrigWeapon);
        ring.hero.ZeroUltiCooldown();
        ring.hero.TryActivateSkill(0);
        ring.Run(4f);
        Assert.True(ring.hero.IsUsingTempWeapon());

        // Who falls before he has put it away comes back without it.
        ring.hero.ChangeWeaponToOrig(1f);
        ring.Fell(ring.hero).hero.Revive();
        ring.Run();
        Assert.False(ring.hero.IsUsingTempWeapon() || ring.hero.IsChangingWwaponToOrig());
    }

    [Fact]
    public void AnExplosionWearsTheSkinOfItsThrow()
    {
        var ring = new Sparring(HeroIds.BOOMER_BADLAD);
        SkillEvent cracker = ring.GetActive("JokesOnYou 0").events[0];
        foreach (int skin in new[] { 1, 2 })
        {
            ring.hero.data.dataBase.equippedSkin = new SkinData { belongsTo = ring.hero.data.dataBase, index = skin };
            cracker.Apply(ring.hero);
            ring.world.OnProjectileReached(ring.world.projectiles[^1]);
            Assert.Equal(skin, ring.world.visualEffects[^1].skinIndex);
        }
    }

    [Fact]
    public void ALevelBeyondTheTableIsThatOfItsEnd()
    {
        var ring = new Sparring(HeroIds.THOUR);
        SkillActiveData anger = ring.GetActive("Anger 9");
        Assert.Equal(12, ((BuffDataAnger)((SkillEventBuffSelf)anger.events[1]).buff).damageFactor);
        Assert.NotEmpty(anger.GetDesc());
    }

    [Fact]
    public void AStepWithoutEventsAllocatesNothing()
    {
        var ring = new Sparring(HeroIds.WARLOCK);
        var cast = new Skill(ring.GetActive("DarkRitual 0"), ring.hero);
        cast.Update(0.001f);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 1000; i++)
            cast.Update(0.002f);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }
}
