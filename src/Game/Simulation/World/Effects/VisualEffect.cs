namespace Simulation;

/// <summary>A short effect at one point; the renderer plays its animation by the share of its time that has passed.</summary>
public class VisualEffect(VisualEffect.Type type, float dur)
{
    public enum Type
    {
        REVERSED_EXCALIBUR_MUD = 0,
        BOMBERMAN_DINAMIT = 1,
        DEREK_BOOK = 2,
        TOTEM_THUNDERBOLT = 3,
        TOTEM_THUNDERBOLT_PURPLE = 4,
        TOTEM_FIRE_SMOKE = 5,
        MAGOLIES_PROJECTILE_EXPLOSION = 6,
        GREEN_APPLE_EXPLOSION = 7,
        SAM_BOTTLE_EXPLOSION = 8,
        DUCK = 9,
        DUCK_CHARM = 10,
        HIT = 11,
        ENEMY_DEATH = 12,
        TOTEM_EARTH_IMPACT = 13,
        TOTEM_EARTH_TAP = 14,
        TOTEM_EARTH_TAP_DISABLE = 15,
        TOTEM_EARTH_STAR_IMPACT = 16,
        TAM_FLARE = 17,
        GOBLIN_SACK = 18,
        GOBLIN_SMOKE = 19,
        WARLOCK_SWARM = 20,
    }

    public Type type = type;
    public float dur = dur;
    public float time;
    public Vector3 pos;
    /// <summary>Degrees.</summary>
    public float rot;
    public float scale = 1f;
    /// <summary>-1 takes the skin of the projectile that brings the effect.</summary>
    public int skinIndex = -1;
    public float dirX = 1f;

    /// <summary>The same effect at the same moment and place, unturned and unscaled.</summary>
    public VisualEffect GetCopy() => new(type, dur) { time = time, pos = pos };

    public void Update(float dt) => time += dt;

    public bool IsToBeRemoved() => time > dur;
}
