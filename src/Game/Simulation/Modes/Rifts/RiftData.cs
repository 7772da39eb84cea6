namespace Simulation;

/// <summary>One row of the catalogue of rifts.</summary>
public class RiftData
{
    public int id;
    public RiftEnemySet enemySet;
    public RiftSetup setup;
    public List<RiftEffect> effects;
    public int numHeroes;
    public bool hasRing;

    /// <summary>The level step at which the heroes start.</summary>
    public int startLevel;

    /// <summary>The group with which the rift is discovered.</summary>
    public int discovery;
}
