namespace Simulation;

/// <summary>How long a rift runs and how fast its enemies grow; several rifts share one.</summary>
public class RiftSetup
{
    /// <summary>Seconds.</summary>
    public float duration;
    public int numWaves;
    public int charmCD;
    public double rewardMul;

    /// <summary>Added to the base power of the enemies.</summary>
    public double difficulty;
    public double diffPerWave;
}
