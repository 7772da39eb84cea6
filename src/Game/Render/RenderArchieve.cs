/*
 * Builds one template of each shot, drop, bar and floating text, and gathers the heroes' rig data.
 * Everything is made in field initialisers, which run before the constructor's body, so by the
 * time `inst` is set the templates exist. The type of a template decides its pool: plain nodes go
 * with `RenderPoolGameObject`, the two renderer types with the pools that copy a renderer along
 * with its node. The helpers at the end turn short names into picture paths and have to stay
 * static, because field initialisers can't call instance methods.
 */
using Engine.Drawing;
using Engine.Rigs;
using Engine.Scene;
using Engine.Widgets;

namespace Render;

/// <summary>What the battle's pools copy, and the heroes' figures, which screens show as well.</summary>
public abstract class RenderArchieve
{
    public static RenderArchieve inst;

    /// <summary>
    /// Reading `Prefab` also runs the other static lookups of that hero's class, so creating the
    /// archive loads the animations of all the heroes listed here.
    /// </summary>
    public readonly RigData animDataHoratio = SpineAnimHoratio.Prefab;
    public readonly RigData animDataThour = SpineAnimThour.Prefab;
    public readonly RigData animDataIda = SpineAnimIda.Prefab;
    public readonly RigData animDataKindLenny = SpineAnimKindLenny.Prefab;
    public readonly RigData animDataDerek = SpineAnimDerek.Prefab;
    public readonly RigData animDataSheela = SpineAnimSheela.Prefab;
    public readonly RigData animDataBomberman = SpineAnimBomberman.Prefab;
    public readonly RigData animDataSam = SpineAnimSam.Prefab;
    public readonly RigData animDataBlindArcher = SpineAnimBlindArcher.Prefab;
    public readonly RigData animDataJim = SpineAnimJim.Prefab;
    public readonly RigData animDataTam = SpineAnimTam.Prefab;
    public readonly RigData animDataWarlock = SpineAnimWarlock.Prefab;
    public readonly RigData animDataGoblin = SpineAnimGoblin.Prefab;

    // All shots are drawn pointing right.
    protected readonly Node ProjectileBoss = Shot("boss");
    protected readonly Node ProjectileAppleBombard = Shot("apple-bombard");
    protected readonly Node ProjectileFlute = Shot("flute");
    protected readonly Node ProjectileSamAxe = Shot("sam-axe");
    protected readonly Node ProjectileBlindArcher = Shot("blind-archer-attack");
    protected readonly Node ProjectileElfCorrupted = Shot("elf-corrupted");
    protected readonly Node ProjectileHumanCorrupted = Shot("human-corrupted");
    protected readonly Node ProjectileGoblinBomb = Shot("goblin-smoke-bomb");

    // What heroes strike with who stand too far away.
    protected readonly Node Note = new Sprite("effects/far-blows#note");
    protected readonly Node Pepper = new Sprite("effects/far-blows#pepper");
    /// <summary>
    /// Callers know these by position only: 0 is the sausage, 5 the clod. The names are completed
    /// to the same sheet that the note and the pepper come from.
    /// </summary>
    protected readonly Node[] Flung =
        [.. new[] { "sausage", "dentures", "wool", "feather", "acorn", "clod" }.Select(name => new Sprite("effects/far-blows#" + name))];

    protected readonly VariantSpriteRenderer ProjectileAppleAid = Variants("apple-aid");
    protected readonly VariantSpriteRenderer ProjectileDerekBook = Variants("derek-book");
    protected readonly VariantSpriteRenderer ProjectileDerekMagicBall = Variants("derek-magic-ball");

    protected readonly SmartProjectileRenderer SmartProjectileBombermanFirework = Thrown("BombermanFirework");
    /// <summary>
    /// Written out because its numbers differ from those `Thrown` passes: 10 stands in the last
    /// place instead of 9.
    /// </summary>
    protected readonly SmartProjectileRenderer SmartProjectileSheela = new("SmartProjectileSheela", 0, 1, 2, 3, 4, 5, 6, 7, 8, 10);
    protected readonly SmartProjectileRenderer SmartProjectileGoblin = Thrown("SmartProjectileGoblin");
    protected readonly SmartProjectileRenderer SmartProjectileBoomer = Thrown("SmartProjectileBoomer");
    protected readonly SmartProjectileRenderer SmartProjectileFireCracker = Thrown("SmartProjectileFireCracker");
    protected readonly SmartProjectileRenderer SmartProjectileLenny = Thrown("SmartProjectileLenny");
    protected readonly SmartProjectileRenderer SmartProjectileHiltExcalibur = Thrown("HiltExcalibur");
    protected readonly SmartProjectileRenderer SmartProjectileSamBottle = Thrown("SmartProjectileSamBottle");

    protected readonly Node[] DropGolds = Drops("gold-1", "gold-2", "gold-3");
    protected readonly Node[] DropGoldTris = Drops("gold-tri-1", "gold-tri-2", "gold-tri-3");
    protected readonly Node[] DropGoldSqr = Drops("gold-sqr-1", "gold-sqr-2", "gold-sqr-3");
    protected readonly Node[] DropMythstones = Drops("mythstones-1", "mythstones-2");
    protected readonly Node[] DropCredits = Drops("credits-1", "credits-2");
    protected readonly Node[] DropTokens = Drops("tokens-1", "tokens-2");
    protected readonly Node[] DropScraps = Drops("scraps-1", "scraps-2");
    protected readonly Node[] DropAeons = Drops("aeons-1", "aeons-2");
    protected readonly Node[] DropCandies = Drops("candies-1", "candies-2", "candies-3", "candies-4");
    protected readonly Node[] DropTrinketBoxes = Drops("trinket-box-1", "trinket-box-2");
    /// <summary>
    /// `Drops` returns an array even for one name, hence the `[0]`.
    /// </summary>
    protected readonly Node DropPowerupCritChance = Drops("powerup-crit")[0];
    protected readonly Node DropPowerupCooldown = Drops("powerup-cooldown")[0];
    protected readonly Node DropPowerupRevive = Drops("powerup-revive")[0];

    /// <summary>
    /// The node is kept, not the `HealthBar` itself, since node pools copy nodes. `PutHealthBar`
    /// gets the component back from its view with `Get`.
    /// </summary>
    protected readonly Node HealthBar = new HealthBar().Node;
    protected readonly Node TimeBar = BarParts.Plate();
    protected readonly Node FloaterDamage = new FloatingText();

    /// <summary>
    /// Makes the newest archive the current one; building a second replaces the first. A subclass's
    /// constructor body runs after this, so whatever it sets up is not there yet when `inst` is
    /// assigned.
    /// </summary>
    protected RenderArchieve() => inst = this;

    private static Sprite Shot(string name) => new("effects/projectiles#" + name);

    /// <summary>
    /// The second picture is the first one's name with `-2` added: `apple-aid` goes with
    /// `apple-aid-2`. Both have to be on the sheet.
    /// </summary>
    private static VariantSpriteRenderer Variants(string name) => new("effects/projectiles#" + name, "effects/projectiles#" + name + "-2");

    private static SmartProjectileRenderer Thrown(string figure) => new(figure, 0, 1, 2, 3, 4, 5, 6, 7, 8, 9);

    /// <summary>
    /// Keeps the order of the names, so `DropGolds[0]` shows `gold-1`. Each entry is a `Pickup` of
    /// its own.
    /// </summary>
    private static Node[] Drops(params string[] names) => [.. names.Select(name => new Pickup(Pictures.Get("effects/pickups#" + name)))];
}
