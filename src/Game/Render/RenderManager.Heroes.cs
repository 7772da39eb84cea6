using Engine.Rigs;

namespace Render;

// One row a hero: which animation each state and each skill shows.
public partial class RenderManager
{
    private const float DUPLICATE_ALPHA = 0.25f;

    // Ida's breath while her pan cools: start, loop and end of one animation, at 30 frames a second.
    private const float BREATH_START = 0.53333336f;
    private const float BREATH_LOOP = 1f;
    private const float BREATH_END = 0.8666667f;

    // Skills of three phases that share one animation: where each begins and how long it is, as shares of the whole.
    private static readonly float[] bombardStarts = [0f, 44 / 61f, 53 / 61f];
    private static readonly float[] bombardLengths = [44 / 61f, 9 / 61f, 8 / 61f];
    private static readonly float[] outOfControlStarts = [0f, 40 / 73f, 53 / 73f];
    private static readonly float[] outOfControlLengths = [40 / 73f, 13 / 73f, 20 / 73f];

    public void RenderHoratio(Hero hero) => Put(hero, poolHoratio, hero.state switch
    {
        Hero.State.DEAD => Fall(hero, SpineAnimHoratio.animDeath),
        Hero.State.IDLE => Idle(hero, SpineAnimHoratio.animIdle),
        Hero.State.ATTACK => Strike(hero, InTurn(hero, SpineAnimHoratio.animsAttack), SpineAnimHoratio.animsAttack[1], TONGS_OUT, TONGS_HOME),
        Hero.State.SKILL => hero.GetRunningSkillDataBase() switch
        {
            SkillDataBaseDeadlyTwirl => Cast(hero, Phase(hero, SpineAnimHoratio.animUltiStart, SpineAnimHoratio.animUltiLoop, SpineAnimHoratio.animUltiEnd)),
            SkillDataBaseReversedExcalibur => Cast(hero, SpineAnimHoratio.animsAuto[0]),
            SkillDataBaseHeHasThePower => Cast(hero, SpineAnimHoratio.animsAuto[1]),
            _ => throw NoPose(hero),
        },
        _ => throw NoPose(hero),
    });

    public void RenderThour(Hero hero) => Put(hero, poolThour, hero.state switch
    {
        Hero.State.DEAD => Fall(hero, SpineAnimThour.animDeath),
        Hero.State.IDLE => Idle(hero, SpineAnimThour.animsIdle[hero.IsUsingTempWeapon() ? 1 : 0]),
        Hero.State.ATTACK => hero.IsUsingTempWeapon()
            ? Strike(hero, SpineAnimThour.animsAttack[1 + hero.GetNumHits() % 2], KETTLE_OUT, KETTLE_HOME)
            : ThrowAndCatch(hero, SpineAnimThour.animsAttack[0]),
        Hero.State.WEAPON_CHANGE_TO_TEMP => ChangeWeapon(hero, SpineAnimThour.animUltiStart),
        Hero.State.WEAPON_CHANGE_TO_ORIG => ChangeWeapon(hero, SpineAnimThour.animUltiEnd),
        Hero.State.SKILL => hero.GetRunningSkillDataBase() switch
        {
            SkillDataBaseTaunt => Cast(hero, SpineAnimThour.animsAuto[0]),
            SkillDataBaseLunchTime => Cast(hero, SpineAnimThour.animsAuto[1]),
            SkillDataBaseAnger => default,
            _ => throw NoPose(hero),
        },
        _ => throw NoPose(hero),
    });

    public void RenderIda(Hero hero) => Put(hero, poolIda, hero.state switch
    {
        Hero.State.DEAD => Fall(hero, SpineAnimIda.animDeath),
        Hero.State.IDLE => hero.IsOverheated()
            ? new FigurePose(SpineAnimIda.animBreath, GetBreathTime(hero.inStateTimeCounter, hero.GetOverheatTimeLeft()))
            : Idle(hero, SpineAnimIda.animIdle),
        Hero.State.ATTACK => Strike(hero, InTurn(hero, SpineAnimIda.animsAttack), TOSS, -TOSS),
        Hero.State.SKILL => hero.GetRunningSkillDataBase() switch
        {
            SkillDataBaseShockWave => Cast(hero, Phase(hero, SpineAnimIda.animUltiStart, SpineAnimIda.animUltiLoop, SpineAnimIda.animUltiEnd)),
            SkillDataBaseFastCheerful => Cast(hero, SpineAnimIda.animsAuto[0]),
            SkillDataBaseConcentration => Cast(hero, SpineAnimIda.animsAuto[1]),
            _ => throw NoPose(hero),
        },
        _ => throw NoPose(hero),
    });

    public void RenderKindLenny(Hero hero) => Put(hero, poolKindLenny, hero.state switch
    {
        Hero.State.DEAD => Fall(hero, SpineAnimKindLenny.animDeath),
        Hero.State.IDLE => Idle(hero, SpineAnimKindLenny.animIdle),
        Hero.State.ATTACK => hero.IsReloading() ? Reload(hero, SpineAnimKindLenny.animReload) : Attack(hero, SpineAnimKindLenny.animAttack),
        Hero.State.SKILL => hero.GetRunningSkillDataBase() switch
        {
            SkillDataBaseMiniCannon => Cast(hero, Phase(hero, SpineAnimKindLenny.animUltiStart, SpineAnimKindLenny.animUltiLoop, SpineAnimKindLenny.animUltiEnd)),
            SkillDataBaseEatApple => Cast(hero, SpineAnimKindLenny.animsAuto[0]),
            SkillDataBaseBombard => CastDivided(hero, SpineAnimKindLenny.animsAuto[1], bombardStarts, bombardLengths),
            _ => throw NoPose(hero),
        },
        _ => throw NoPose(hero),
    });

    public void RenderDerek(Hero hero)
    {
        Put(hero, poolDerek, hero.state switch
        {
            Hero.State.DEAD => Fall(hero, SpineAnimDerek.animDeath),
            Hero.State.IDLE => Idle(hero, SpineAnimDerek.animIdle),
            Hero.State.ATTACK => Attack(hero, SpineAnimDerek.animAttack),
            Hero.State.SKILL => hero.GetRunningSkillDataBase() switch
            {
                SkillDataBaseLobMagic => Cast(hero, SpineAnimDerek.animUlti),
                SkillDataBaseOutOfControl => CastDivided(hero, SpineAnimDerek.animsAuto[0], outOfControlStarts, outOfControlLengths),
                SkillDataBaseThunderSomething => Cast(hero, SpineAnimDerek.animsAuto[1]),
                _ => throw NoPose(hero),
            },
            _ => throw NoPose(hero),
        });
        if (hero.IsUsingSkill() && hero.GetRunningSkillDataBase() is SkillDataBaseThunderSomething)
            RenderDerekMeteor(hero);
    }

    public void RenderSheela(Hero hero) => Put(hero, poolSheela, hero.state switch
    {
        Hero.State.DEAD => Fall(hero, SpineAnimSheela.animDeath),
        Hero.State.IDLE => Idle(hero, hero.IsUsingTempWeapon() ? SpineAnimSheela.animIdleUlti : SpineAnimSheela.animIdle),
        Hero.State.ATTACK => hero.IsReloading()
            ? Reload(hero, SpineAnimSheela.animReload)
            : Attack(hero, hero.IsUsingTempWeapon() ? SpineAnimSheela.animAttackUlti : InTurn(hero, SpineAnimSheela.animsAttack)),
        Hero.State.WEAPON_CHANGE_TO_TEMP => ChangeWeapon(hero, SpineAnimSheela.animUltiStart),
        Hero.State.WEAPON_CHANGE_TO_ORIG => ChangeWeapon(hero, SpineAnimSheela.animUltiEnd),
        Hero.State.SKILL => hero.GetRunningSkillDataBase() switch
        {
            SkillDataBaseSliceDice => Cast(hero, SpineAnimSheela.animsAuto[0]),
            SkillDataBaseRunEmmetRun => Cast(hero, SpineAnimSheela.animsAuto[1]),
            SkillDataBaseMasterThief => FigurePose.setup,
            _ => throw NoPose(hero),
        },
        _ => throw NoPose(hero),
    });

    public void RenderBomberman(Hero hero) => Put(hero, poolBomberman, hero.state switch
    {
        Hero.State.DEAD => Fall(hero, SpineAnimBomberman.animDeath),
        Hero.State.IDLE => Idle(hero, SpineAnimBomberman.animIdle),
        Hero.State.ATTACK => Attack(hero, SpineAnimBomberman.animAttack),
        Hero.State.SKILL => hero.GetRunningSkillDataBase() switch
        {
            SkillDataBaseSelfDestruct => Cast(hero, SpineAnimBomberman.animUlti),
            SkillDataBaseJokesOnYou => Cast(hero, SpineAnimBomberman.animsAuto[0]),
            SkillDataBaseFireworks => Cast(hero, SpineAnimBomberman.animsAuto[1]),
            _ => throw NoPose(hero),
        },
        _ => throw NoPose(hero),
    });

    public void RenderSam(Hero hero) => Put(hero, poolSam, hero.state switch
    {
        Hero.State.DEAD => Fall(hero, SpineAnimSam.animDeath),
        Hero.State.IDLE => Idle(hero, SpineAnimSam.animsIdle[hero.IsUsingTempWeapon() ? 1 : 0]),
        Hero.State.ATTACK => Attack(hero, SpineAnimSam.animsAttack[hero.IsUsingTempWeapon() ? 1 : 0]),
        Hero.State.WEAPON_CHANGE_TO_TEMP => ChangeWeapon(hero, SpineAnimSam.animUltiStart),
        Hero.State.WEAPON_CHANGE_TO_ORIG => ChangeWeapon(hero, SpineAnimSam.animUltiEnd),
        Hero.State.SKILL => hero.GetRunningSkillDataBase() switch
        {
            SkillDataBaseShieldAll => Cast(hero, SpineAnimSam.animsAuto[0]),
            SkillDataBaseSlam => Cast(hero, SpineAnimSam.animsAuto[1]),
            SkillDataBaseRevenge => FigurePose.setup,
            _ => throw NoPose(hero),
        },
        _ => throw NoPose(hero),
    });

    public void RenderBlindArcher(Hero hero) => Put(hero, poolBlindArcher, hero.state switch
    {
        Hero.State.DEAD => Fall(hero, SpineAnimBlindArcher.animDeath),
        Hero.State.IDLE => Idle(hero, hero.IsUsingTempWeapon() ? SpineAnimBlindArcher.animIdleUlti : SpineAnimBlindArcher.animIdle),
        Hero.State.ATTACK => Attack(hero, hero.IsUsingTempWeapon() ? SpineAnimBlindArcher.animAttackUlti : InTurn(hero, SpineAnimBlindArcher.animsAttack)),
        Hero.State.WEAPON_CHANGE_TO_TEMP => ChangeWeapon(hero, SpineAnimBlindArcher.animUltiStart),
        Hero.State.WEAPON_CHANGE_TO_ORIG => ChangeWeapon(hero, SpineAnimBlindArcher.animUltiEnd),
        Hero.State.SKILL => hero.GetRunningSkillDataBase() switch
        {
            SkillDataBaseSnipe => Cast(hero, SpineAnimBlindArcher.animsAuto[0]),
            SkillDataBaseSwiftMoves => Cast(hero, SpineAnimBlindArcher.animsAuto[1]),
            SkillDataBaseTargetPractice => FigurePose.setup,
            _ => throw NoPose(hero),
        },
        _ => throw NoPose(hero),
    });

    public void RenderJim(Hero hero) => Put(hero, poolJim, hero.state switch
    {
        Hero.State.DEAD => Fall(hero, SpineAnimJim.animDeath),
        Hero.State.IDLE => Idle(hero, SpineAnimJim.animIdle),
        Hero.State.ATTACK => Strike(hero, InTurn(hero, SpineAnimJim.animsAttack), SpineAnimJim.animsAttack[1], TOSS, -TOSS),
        Hero.State.SKILL => hero.GetRunningSkillDataBase() switch
        {
            SkillDataBaseBittersweet => Cast(hero, Phase(hero, SpineAnimJim.animUltiStart, SpineAnimJim.animUltiLoop, SpineAnimJim.animUltiEnd)),
            SkillDataBaseBattlecry => Cast(hero, SpineAnimJim.animsAuto[0]),
            SkillDataBaseWeepingSong => Cast(hero, SpineAnimJim.animsAuto[1]),
            _ => throw NoPose(hero),
        },
        _ => throw NoPose(hero),
    });

    public void RenderTam(Hero hero) => Put(hero, poolTam, hero.state switch
    {
        Hero.State.DEAD => Fall(hero, SpineAnimTam.animDeath),
        Hero.State.IDLE => Idle(hero, SpineAnimTam.animIdle),
        Hero.State.ATTACK => hero.IsReloading() ? Reload(hero, SpineAnimTam.animReload) : Strike(hero, InTurn(hero, SpineAnimTam.animsAttack), SHOT, -SHOT),
        Hero.State.SKILL => hero.GetRunningSkillDataBase() switch
        {
            SkillDataBaseRoar => Cast(hero, SpineAnimTam.animUlti),
            SkillDataBaseCrowAttack => Cast(hero, SpineAnimTam.animsAuto[0]),
            SkillDataBaseFlare => Cast(hero, SpineAnimTam.animsAuto[1]),
            _ => throw NoPose(hero),
        },
        _ => throw NoPose(hero),
    });

    public void RenderWarlock(Hero hero) => Put(hero, poolWarlock, hero.state switch
    {
        Hero.State.DEAD => Fall(hero, SpineAnimWarlock.animDeath, SpineAnimWarlock.animDeath.Duration / 1.5f),
        Hero.State.IDLE => Idle(hero, SpineAnimWarlock.animIdle),
        Hero.State.ATTACK => Attack(hero, InTurn(hero, SpineAnimWarlock.animsAttack)),
        Hero.State.SKILL => hero.GetRunningSkillDataBase() switch
        {
            SkillDataBaseDarkRitual => Cast(hero, Phase(
                hero, SpineAnimWarlock.animUltiStart, SpineAnimWarlock.animUltiAttacks[0], SpineAnimWarlock.animUltiEnd, SpineAnimWarlock.animUltiAttacks[1])),
            SkillDataBaseDemonicSwarm => Cast(hero, SpineAnimWarlock.animsAuto[0]),
            SkillDataBaseRegret => Cast(hero, SpineAnimWarlock.animsAuto[1]),
            _ => throw NoPose(hero),
        },
        _ => throw NoPose(hero),
    });

    public void RenderGoblin(Hero hero) => Put(hero, poolGoblin, hero.state switch
    {
        Hero.State.DEAD => Fall(hero, SpineAnimGoblin.animDeath),
        Hero.State.IDLE => Idle(hero, SpineAnimGoblin.animsIdle[FirstTwo(hero.idleChanger % 5)]),
        Hero.State.ATTACK => Attack(hero, SpineAnimGoblin.animsAttack[FirstTwo(hero.GetNumHits() % 8)]),
        Hero.State.SKILL => hero.GetRunningSkillDataBase() switch
        {
            SkillDataBaseGreedGrenade => Cast(hero, SpineAnimGoblin.animUlti),
            SkillDataBaseNegotiate => Cast(hero, SpineAnimGoblin.animsAuto[0]),
            SkillDataBaseCommonAffinities => Cast(hero, SpineAnimGoblin.animsAuto[1]),
            _ => throw NoPose(hero),
        },
        _ => throw NoPose(hero),
    });

    private void Put(Hero hero, RenderPoolSpineAnim pool, in FigurePose pose)
    {
        SpineAnim view = pool.GetInstance();
        view.SetAlpha(hero.IsDuplicate() ? DUPLICATE_ALPHA : 1f);
        view.SetSkin(hero.GetEquippedSkinIndex());
        Vector3 pos = GameMath.ConvertToScreenSpace(hero.pos);
        pos.X += GetShift(hero);
        if (hero.IsInFrontBlackCurtain())
            pos.Z += BLACK_CURTAIN_HERO_Z_ADD;
        Pose(view, hero, pose, pos);
        if (pose.isFar)
            PutFarBlow(hero, view, pose.animation!);
    }

    private void RenderDerekMeteor(Hero hero)
    {
        Animation cast = SpineAnimDerek.animsAuto[1];
        Animation falling = SpineAnimProjectileDerekMeteor.anim;
        float time = cast.Duration * hero.GetRunningSkillCurAnimTimeRatio() - cast.Duration + falling.Duration;
        if (time <= 0f)
            return;
        SpineAnim meteor = poolProjectileDerekMeteor.GetInstance();
        meteor.gameObject.LocalPosition = GameMath.ConvertToScreenSpace(World.ENEMY_CENTER);
        meteor.Apply(falling, time, false);
    }

    private static FigurePose Idle(Hero hero, Animation animation) => new(animation, hero.inStateTimeCounter, loop: true);

    private static FigurePose Attack(Hero hero, Animation animation) => new(animation, animation.Duration * hero.GetAttackAnimTimeRatio());

    private static FigurePose Reload(Hero hero, Animation animation) => new(animation, animation.Duration * hero.GetReloadTimeRatio());

    private static FigurePose ChangeWeapon(Hero hero, Animation animation) =>
        new(animation, animation.Duration * (hero.inStateTimeCounter / hero.durWeaponChange));

    private static FigurePose Cast(Hero hero, Animation animation) => new(animation, animation.Duration * hero.GetRunningSkillCurAnimTimeRatio());

    private static FigurePose CastDivided(Hero hero, Animation animation, float[] starts, float[] lengths) =>
        new(animation, GetAnimTimeOfDivided(hero.GetRunningSkillAnimIndex(), hero.GetRunningSkillCurAnimTimeRatio(), starts, lengths, animation.Duration));

    private static FigurePose Fall(Hero hero, Animation animation) => Fall(hero, animation, animation.Duration * 0.5f);

    /// <summary>The fall, a rest at the hold point, and the rise in time for the revival.</summary>
    private static FigurePose Fall(Hero hero, Animation animation, float hold)
    {
        float time = hero.inStateTimeCounter;
        float revive = hero.GetReviveDuration();
        var pose = new FigurePose(animation, time);
        if (time < hold)
            return pose;
        if (revive < time + (animation.Duration - hold))
            return pose with { time = time + animation.Duration - revive };
        return pose with { time = hold, stillTime = time - hold };
    }

    private static Animation InTurn(Hero hero, Animation[] animations) => animations[hero.GetNumHits() % animations.Length];

    private static Animation Phase(Hero hero, params ReadOnlySpan<Animation> phases)
    {
        int phase = hero.GetRunningSkillAnimIndex();
        return phase >= 0 && phase < phases.Length ? phases[phase] : throw NoPose(hero);
    }

    private static int FirstTwo(int index) => index < 2 ? index : 0;

    public static float GetAnimTimeOfDivided(int animIndex, float animTimeRatio, float[] animStartTimeRatios, float[] animDurTimeRatios, float animDur) =>
        (animDurTimeRatios[animIndex] * animTimeRatio + animStartTimeRatios[animIndex]) * animDur;

    /// <summary>The loop plays a whole number of times, squeezed or stretched into the time between start and end.</summary>
    private static float GetBreathTime(float time, float timeLeft)
    {
        if (timeLeft < BREATH_END)
            return BREATH_START + BREATH_LOOP + BREATH_END - timeLeft;
        if (time < BREATH_START)
            return time;
        float span = time + timeLeft - BREATH_START - BREATH_END;
        if (span <= 0f)
            return BREATH_START;
        float played = Math.Max(1f, MathF.Round(span / BREATH_LOOP)) * BREATH_LOOP;
        return BREATH_START + (time - BREATH_START) * played / span % BREATH_LOOP;
    }

    private static NotImplementedException NoPose(Hero hero) =>
        new($"No pose for {hero.GetId()} in {hero.state} with {hero.runningSkill?.GetDataBase().GetType().Name ?? "no skill"}");
}
