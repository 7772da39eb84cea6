/*
 * Draws the enemies, from ordinary ones and the chest to the bosses. A public method supplies the
 * pool, skins and animations of one kind; Put or PutBoss has GetPose turn the enemy's state and
 * time into a FigurePose, and the last overload of Put takes a view, tints, places and poses it.
 * The chest builds its pose itself, to let blows show through. A dying boss also leaves the moment
 * of its landing in thudTime, from which GetHop computes how high living units are thrown.
 */
using Engine.Drawing;
using Engine.Rigs;
using Engine.Widgets;

namespace Render;

// One row a kind of enemy.
public partial class RenderManager
{
    /// <summary>
    /// Both how long a blow stays visible on a chest and the time its hit animation is stretched
    /// to.
    /// </summary>
    private const float CHEST_HIT = 0.2f;

    /// <summary>From a boss's middle to the end of the arm that hangs down behind, in units of the battle.</summary>
    private const float BOSS_REACH = 0.36f;

    private static readonly Color stunned = new(0.5f, 0.5f, 0.5f);

    /// <summary>
    /// The number of hits goes in as the attack index, so the attacks follow one another in the
    /// order of the array.
    /// </summary>
    public void RenderBandit(Enemy enemy) => Put(
        enemy, poolBandit, SpineAnimBandit.skinNames, SpineAnimBandit.animSpawnTranslate, SpineAnimBandit.animSpawnDrop,
        SpineAnimBandit.animIdle, SpineAnimBandit.animsAttack, enemy.numHits, SpineAnimBandit.animDie);

    public void RenderWolf(Enemy enemy) => Put(
        enemy, poolWolf, SpineAnimWolf.skinNames, SpineAnimWolf.animSpawnTranslate, SpineAnimWolf.animSpawnDrop,
        SpineAnimWolf.animIdle, SpineAnimWolf.animsAttack, enemy.numHits, SpineAnimWolf.animDie);

    /// <summary>
    /// Adding genericRandom starts spiders at different points of the same cycle: with 3 attacks
    /// and a random 4, the hits 0, 1, 2 use the attacks 1, 2, 0.
    /// </summary>
    public void RenderSpider(Enemy enemy) => Put(
        enemy, poolSpider, SpineAnimSpider.skinNames, SpineAnimSpider.animSpawnTranslate, SpineAnimSpider.animSpawnDrop,
        SpineAnimSpider.animIdle, SpineAnimSpider.animsAttack, enemy.genericRandom + enemy.numHits, SpineAnimSpider.animDie);

    /// <summary>
    /// Bats have no skins to choose from and no walk in; the missing walk makes Put keep them
    /// outside the view until they drop.
    /// </summary>
    public void RenderBat(Enemy enemy) => Put(
        enemy, poolBat, null, null, SpineAnimBat.animSpawnDrop,
        SpineAnimBat.animIdle, SpineAnimBat.animsAttack, enemy.genericRandom + enemy.numHits, SpineAnimBat.animDie);

    /// <summary>
    /// The death is picked by whether genericRandom is even or odd, not by a fresh draw, so it does
    /// not switch from frame to frame while that number stays the same.
    /// </summary>
    public void RenderMagolies(Enemy enemy) => Put(
        enemy, poolMagolies, SpineAnimMagolies.skinNames, SpineAnimMagolies.animSpawnTranslate, SpineAnimMagolies.animSpawnDrop,
        SpineAnimMagolies.animIdle, SpineAnimMagolies.animsAttack, enemy.genericRandom + enemy.numHits, SpineAnimMagolies.animsDie[enemy.genericRandom % 2]);

    public void RenderDwarfSemiCorrupted(Enemy enemy) => Put(
        enemy, poolDwarfSemiCorrupted, SpineAnimDwarfSemiCorrupted.skinNames, SpineAnimDwarfSemiCorrupted.animSpawnTranslate,
        SpineAnimDwarfSemiCorrupted.animSpawnDrop, SpineAnimDwarfSemiCorrupted.animIdle, SpineAnimDwarfSemiCorrupted.animsAttack, enemy.numHits,
        SpineAnimDwarfSemiCorrupted.animDie);

    public void RenderElfSemiCorrupted(Enemy enemy) => Put(
        enemy, poolElfSemiCorrupted, SpineAnimElfSemiCorrupted.skinNames, SpineAnimElfSemiCorrupted.animSpawnTranslate,
        SpineAnimElfSemiCorrupted.animSpawnDrop, SpineAnimElfSemiCorrupted.animIdle, SpineAnimElfSemiCorrupted.animsAttack, enemy.numHits,
        SpineAnimElfSemiCorrupted.animDie);

    public void RenderElfCorrupted(Enemy enemy) => Put(
        enemy, poolElfCorrupted, SpineAnimElfCorrupted.skinNames, SpineAnimElfCorrupted.animSpawnTranslate, SpineAnimElfCorrupted.animSpawnDrop,
        SpineAnimElfCorrupted.animIdle, SpineAnimElfCorrupted.animsAttack, enemy.numHits, SpineAnimElfCorrupted.animDie);

    public void RenderDwarfCorrupted(Enemy enemy) => Put(
        enemy, poolDwarfCorrupted, SpineAnimDwarfCorrupted.skinNames, SpineAnimDwarfCorrupted.animSpawnTranslate, SpineAnimDwarfCorrupted.animSpawnDrop,
        SpineAnimDwarfCorrupted.animIdle, SpineAnimDwarfCorrupted.animsAttack, enemy.numHits, SpineAnimDwarfCorrupted.animDie);

    public void RenderHumanCorrupted(Enemy enemy) => Put(
        enemy, poolHumanCorrupted, SpineAnimHumanCorrupted.skinNames, SpineAnimHumanCorrupted.animSpawnTranslate, SpineAnimHumanCorrupted.animSpawnDrop,
        SpineAnimHumanCorrupted.animIdle, SpineAnimHumanCorrupted.animsAttack, enemy.numHits, SpineAnimHumanCorrupted.animDie);

    public void RenderHumanSemiCorrupted(Enemy enemy) => Put(
        enemy, poolHumanSemiCorrupted, SpineAnimHumanSemiCorrupted.skinNames, SpineAnimHumanSemiCorrupted.animSpawnTranslate,
        SpineAnimHumanSemiCorrupted.animSpawnDrop, SpineAnimHumanSemiCorrupted.animIdle, SpineAnimHumanSemiCorrupted.animsAttack, enemy.numHits,
        SpineAnimHumanSemiCorrupted.animDie);

    /// <summary>It never strikes back, but shows every blow.</summary>
    public void RenderChest(Enemy enemy)
    {
        // The order of the arms matters: a blow younger than CHEST_HIT comes before idling,
        // attacking or being stunned, and without any damage the first arm does not match. The
        // number of past blows alternates the two hit animations, so blows in quick succession
        // look different. A chest in ATTACK idles, as it has no attack to pass to GetPose.
        FigurePose pose = enemy.state switch
        {
            Enemy.State.IDLE or Enemy.State.ATTACK or Enemy.State.STUN when enemy.lastDamage is { time: < CHEST_HIT } hit =>
                Stretch(SpineAnimChest.animsHit[enemy.pastDamages.Count % 2], hit.time / CHEST_HIT),
            Enemy.State.ATTACK => new FigurePose(SpineAnimChest.animIdle, enemy.inStateTimeCounter, loop: true),
            Enemy.State.LEAVING => throw NoPose(enemy),
            _ => GetPose(enemy, SpineAnimChest.animSpawnTranslate, SpineAnimChest.animSpawnDrop, SpineAnimChest.animIdle, null, SpineAnimChest.animDie, null),
        };
        // A chest has a spawn walk, so it is already visible while it moves in.
        Put(enemy, poolChest, null, pose, hasSpawnWalk: true);
    }

    /// <summary>
    /// The scale given here multiplies the size from the enemy's data; the other bosses use 1 in
    /// its place.
    /// </summary>
    public void RenderBoss(Enemy enemy, float scale)
    {
        // The same blow at the same moment, but a longer rest after it.
        Animation attack = enemy.IsEpic() ? SpineAnimBoss.animAttackProjectileEpic : SpineAnimBoss.animAttackProjectile;
        PutBoss(enemy, poolBoss, SpineAnimBoss.animSpawn, SpineAnimBoss.animIdle, attack, SpineAnimBoss.animDie, SpineAnimBoss.animLeave, scale);
    }

    public void RenderBossElf(Enemy enemy) => PutBoss(
        enemy, poolBossElf, SpineAnimBossElf.animSpawn, SpineAnimBossElf.animIdle, InTurn(enemy, SpineAnimBossElf.animsAttack),
        SpineAnimBossElf.animDie, SpineAnimBossElf.animLeave);

    public void RenderBossHuman(Enemy enemy) => PutBoss(
        enemy, poolBossHuman, SpineAnimBossHuman.animSpawn, SpineAnimBossHuman.animIdle, InTurn(enemy, SpineAnimBossHuman.animsAttack),
        SpineAnimBossHuman.animDie, SpineAnimBossHuman.animLeave);

    public void RenderBossDwarf(Enemy enemy) => PutBoss(
        enemy, poolBossDwarf, SpineAnimBossDwarf.animSpawn, SpineAnimBossDwarf.animIdle, InTurn(enemy, SpineAnimBossDwarf.animsAttack),
        SpineAnimBossDwarf.animDie, SpineAnimBossDwarf.animLeave);

    public void RenderBossMangolies(Enemy enemy) => PutBoss(
        enemy, poolBossMangolies, SpineAnimBossMangolies.animSpawn, SpineAnimBossMangolies.animIdle, InTurn(enemy, SpineAnimBossMangolies.animsAttack),
        SpineAnimBossMangolies.animDie, SpineAnimBossMangolies.animLeave);

    /// <summary>
    /// Both picks are remainders, so genericRandom and the attack index may exceed the arrays but
    /// must not be negative. When skinNames is null the whole lookup is skipped, its Length
    /// included, and the skin stays null. Whether a kind walks in is read from whether it has an
    /// animation for it.
    /// </summary>
    private void Put(
        Enemy enemy, RenderPoolSpineAnim pool, string[]? skinNames, Animation? spawnTranslate, Animation spawnDrop, Animation idle,
        Animation[] attacks, int attackIndex, Animation die) =>
        Put(
            enemy, pool, skinNames?[enemy.genericRandom % skinNames.Length],
            GetPose(enemy, spawnTranslate, spawnDrop, idle, attacks[attackIndex % attacks.Length], die, null), spawnTranslate != null);

    /// <summary>
    /// The spawn animation takes the place of the drop, and there is no walk. A boss of size 1.2 in
    /// the data with a scale of 1.5 is drawn at 1.8.
    /// </summary>
    private void PutBoss(
        Enemy enemy, RenderPoolSpineAnim pool, Animation spawn, Animation idle, Animation attack, Animation die, Animation leave, float scale = 1f) =>
        Put(enemy, pool, null, GetPose(enemy, null, spawn, idle, attack, die, leave), hasSpawnWalk: false, enemy.data.dataBase.scale * scale);

    /// <summary>
    /// Here the kinds of enemy come together. The position has to be complete before Pose uses it,
    /// and the extras at the end read the view that Pose has set.
    /// </summary>
    private void Put(Enemy enemy, RenderPoolSpineAnim pool, string? skin, in FigurePose pose, bool hasSpawnWalk, float scale = 1f)
    {
        SpineAnim view = pool.GetInstance();
        if (skin != null)
            view.SetSkin(skin);
        // Set for the unstunned as well, since a reused view could still carry the grey of another
        // enemy.
        view.SetColor(enemy.IsStunned() ? stunned : Color.White);
        // One of three shifts in X follows: hidden enemies go out of view, bosses are held back so
        // that the trailing arm stays inside, and the rest move by GetShift. At a scale of 1.5 a
        // boss stops 0.54 short of the view's half width.
        Vector3 pos = GameMath.ConvertToScreenSpace(enemy.pos);
        // Those that do not walk in wait outside the view until they drop.
        if (enemy.IsSpawnNonexisting() || (enemy.IsSpawnTranslating() && !hasSpawnWalk))
            pos.X += NON_EXISTANCE_OFFSET;
        else if (enemy.IsBoss())
            pos.X = Math.Min(pos.X, HalfView - BOSS_REACH * scale);
        else
            pos.X += GetShift(enemy);
        if (enemy.IsBoss() && enemy.state == Enemy.State.DEAD)
            pos.Z += BLACK_CURTAIN_HERO_Z_ADD;
        // A negative GetFlung means a leap, which moves pos by reference and therefore comes
        // before Pose. With any other value a far attack is drawn afterwards as a separate blow,
        // so the two exclude each other.
        float leap = GetFlung(enemy) < 0 ? Leap(enemy, view, pose, scale, ref pos) : 0f;
        Pose(view, enemy, pose, pos, scale, leap);
        if (pose.isFar && GetFlung(enemy) >= 0)
            PutFarBlow(enemy, view, scale);
        // Comes last, because PutThud starts from the view's final position. The animation is not
        // null here: a boss's pose in DEAD is built from its die animation.
        if (enemy.IsBoss() && enemy.state == Enemy.State.DEAD)
            PutThud(enemy, view, pose.animation!, scale);
    }

    /// <summary>A falling boss raises flour, and the ground throws all others up.</summary>
    private void PutThud(Enemy boss, SpineAnim view, Animation die, float scale)
    {
        const float LANDS = 0.42f;
        const float HEAD = 50f;
        // Time since the body hit the ground. The death is stretched to durCorpse, so its moments
        // stretch too: with a HitTime of 1, a length of 2 and a durCorpse of 3, the landing comes
        // 0.63 after death.
        float time = boss.inStateTimeCounter - die.HitTime * LANDS * boss.data.durCorpse / die.Duration;
        // Noted before the early return, so it is known even when no flour is drawn. Before the
        // landing time is negative and thudTime lies in the future, for which GetHop gives 0.
        thudTime = now - time;
        if (time < 0f || time >= SpineAnimGoblinSmoke.end.Duration)
            return;
        Vector3 pos = view.gameObject.LocalPosition;
        // Shifts the cloud from the boss's origin towards his head. Both terms are in canvas units
        // until the division; the shadow's middle grows with the boss, HEAD does not.
        pos.X += (view.skeleton.Shadow.MidX * scale - HEAD) / Sprite.ART_PER_UNIT;
        // Behind him.
        SpineAnim flour = Place(poolProjectileGoblinSmoke, pos with { Z = pos.Z + 0.0001f }, SpineAnimGoblinSmoke.end, time, false);
        // The cloud spreads sideways as it ages and keeps its height: at a scale of 1 it is 1.7
        // wide at the landing and 2 after 0.3.
        flour.gameObject.Scale = new Vector3(scale * (1.7f + time), scale * 1.1f, 1f);
    }

    /// <summary>How high somebody is in the air because a boss has hit the ground.</summary>
    private float GetHop(UnitHealthy unit)
    {
        const float HOP = 0.045f;
        const float DURATION = 0.3f;
        // A parabola over the share of the hop: 0 at both ends, the full 0.045 at half time and
        // three quarters of that at a quarter. Outside this span, and for the dead, the height is
        // 0.
        float share = (float)(now - thudTime) / DURATION;
        return share is > 0f and < 1f && unit.IsAlive() ? HOP * 4f * share * (1f - share) : 0f;
    }

    private static FigurePose GetPose(
        Enemy enemy, Animation? spawnTranslate, Animation spawnDrop, Animation idle, Animation? attack, Animation die, Animation? leave)
    {
        float time = enemy.inStateTimeCounter;
        EnemyData data = enemy.data;
        // States with a fixed duration are stretched to it, open-ended ones loop in real time.
        // SPAWN_NONEXISTANCE gives a pose without animation, which is harmless to the eye since
        // Put moves such an enemy out of view. An attack or leave passed as null falls through to
        // the exception when its state comes up.
        return enemy.state switch
        {
            Enemy.State.DEAD => Stretch(die, time / data.durCorpse),
            Enemy.State.SPAWN_NONEXISTANCE => default,
            Enemy.State.SPAWN_TRANSLATE => new FigurePose(spawnTranslate, time, loop: true),
            Enemy.State.SPAWN_DROP => Stretch(spawnDrop, time / data.durSpawnDrop) with { flinches = !enemy.IsBoss() },
            Enemy.State.IDLE or Enemy.State.STUN => new FigurePose(idle, time, loop: true),
            Enemy.State.ATTACK when attack != null => Swing(enemy, attack),
            Enemy.State.LEAVING when leave != null => Stretch(leave, time / data.durLeave),
            _ => throw NoPose(enemy),
        };
    }

    /// <summary>
    /// A ratio of 0.25 in an animation of length 2 gives 0.5. The ratio is not clamped here, so
    /// past 1 the time runs beyond the end.
    /// </summary>
    private static FigurePose Stretch(Animation animation, float ratio) => new(animation, animation.Duration * ratio);

    /// <summary>
    /// The sixth blow, with numHits at 5, uses the last of three animations. The array must not be
    /// empty.
    /// </summary>
    private static Animation InTurn(Enemy enemy, Animation[] animations) => animations[enemy.numHits % animations.Length];

    /// <summary>
    /// Returns the exception instead of throwing it, so that a switch arm can say throw and needs
    /// no value.
    /// </summary>
    private static NotImplementedException NoPose(Enemy enemy) => new($"No pose for {enemy.GetName()} in {enemy.state}");
}
