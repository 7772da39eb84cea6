namespace Core;

/// <summary>Where on a unit its shots start and its death effect appears.</summary>
public static class AttachmentOffsets
{
    /// <summary>Model units to one unit in which the offsets were drawn.</summary>
    public const float SCALE = 0.2f;

    // A type without an entry starts at the unit's position.
    public static readonly Dictionary<Projectile.Type, Vector3> PROJECTILE_STARTS = new()
    {
        [Projectile.Type.REVERSED_EXCALIBUR_MUD] = At(1.131f, 1.384f),
        [Projectile.Type.BOSS] = At(-1.6f, 2.2f),
        [Projectile.Type.APPLE] = At(1.44f, 0.63f),
        [Projectile.Type.APPLE_BOMBARD] = At(1.238f, 1.323f),
        [Projectile.Type.APPLE_AID] = At(1.44f, 0.63f),
        [Projectile.Type.DEREK_MAGIC_BALL] = At(0.9f, 0.7f),
        [Projectile.Type.DEREK_BOOK] = At(0.9f, 0.7f),
        [Projectile.Type.BOMBERMAN_DINAMIT] = At(1.73f, 1.736f),
        [Projectile.Type.BOMBERMAN_FIREWORK] = At(0f, 0f),
        [Projectile.Type.BOMBERMAN_FIRE_CRACKER] = At(0.714f, 0.869f),
        [Projectile.Type.SHEELA] = At(1.362f, 0.782f),
        [Projectile.Type.DWARF_CORRUPTED] = At(-1.622f, 1.692f),
        [Projectile.Type.HUMAN_CORRUPTED] = At(-0.859f, 1.363f),
        [Projectile.Type.SAM_AXE] = At(1.032f, 1.851f),
        [Projectile.Type.SAM_BOTTLE] = At(1.365f, 1.845f),
        [Projectile.Type.BLIND_ARCHER_ATTACK] = At(0.43f, 1.69f),
        [Projectile.Type.BLIND_ARCHER_AUTO] = At(0.32f, 1.49f),
        [Projectile.Type.BLIND_ARCHER_ULTI] = At(0.27f, 1.11f),
        [Projectile.Type.ELF_CORRUPTED] = At(-0.44f, 1.36f),
        [Projectile.Type.MANGOLIES] = At(-2.28f, 1.72f),
        [Projectile.Type.GOBLIN_SACK] = At(0.9f, 0.7f),
        [Projectile.Type.GOBLIN_SMOKE_BOMB] = At(0.56f, 0.28f),
        [Projectile.Type.WARLOCK_ATTACK] = At(1.3f, 0.8f),
        [Projectile.Type.WARLOCK_SWARM] = At(-1.2f, 1.2f),
        [Projectile.Type.WARLOCK_REGRET] = At(0.25f, 2.75f),
    };

    public static readonly Dictionary<string, Vector3> DEATH_EFFECTS = new()
    {
        ["BANDIT"] = At(0.202f, 0.014f),
        ["WOLF"] = At(0f, 0.105f),
        ["SPIDER"] = At(1.191f, 0.038f),
        ["BAT"] = At(0.8f, -0.012f),
        ["SEMI CORRUPTED ELF"] = At(0.785f, -0.021f),
        ["CORRUPTED ELF"] = At(0.851f, -0.016f),
        ["SEMI CORRUPTED DWARF"] = At(0.24f, 0f),
        ["CORRUPTED DWARF"] = At(0.259f, -0.023f),
        ["CORRUPTED HUMAN"] = At(0.538f, -0.025f),
        ["SEMI CORRUPTED HUMAN"] = At(0.594f, 0.034f),
        ["MANGOLIES"] = At(1.944f, 0f),
        ["BOSS"] = At(-0.6f, 0.29f),
        ["BOSS ELF"] = At(-1.537f, -0.173f),
        ["BOSS DWARF"] = At(-1.295f, 0.063f),
        ["BOSS HUMAN"] = At(-0.796f, -0.056f),
        ["BOSS MANGOLIES"] = At(-1.67f, -0.2f),
    };

    private static Vector3 At(float x, float y) => new Vector3(x, y, 0f) * SCALE;

    /// <summary>Brings a unit's measures from drawing units to model units; once for every definition.</summary>
    public static void Init(UnitDataBase unit)
    {
        unit.height *= SCALE;
        if (unit is UnitHealthyDataBase healthy)
        {
            healthy.projectileTargetOffset *= SCALE;
            healthy.projectileTargetRandomness *= SCALE;
        }
    }

    public static void Init<T>(List<T> units) where T : UnitDataBase
    {
        foreach (T unit in units)
            Init(unit);
    }

    public static Vector3 GetProjectileStart(Projectile.Type type) => PROJECTILE_STARTS.GetValueOrDefault(type);

    public static Vector3 GetDeathEffect(string enemyName) =>
        DEATH_EFFECTS.TryGetValue(enemyName, out Vector3 place) ? place : throw new NotImplementedException("No place for the death effect of the enemy " + enemyName);
}
