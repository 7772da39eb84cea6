namespace Simulation;

/// <summary>A dragon that crosses the battle line and drops its currency when tapped or when its time is up.</summary>
public class CurrencyDragon
{
    public enum State
    {
        ENTER = 0,
        IDLE = 1,
        DROP = 2,
        EXIT = 3,
    }

    private static int numMade;

    public float stateTime;
    public float stateOffset;
    public float maxTime = 22f;
    public float yOffset;
    public Vector3 pos;
    public float direction;
    public float speed;
    public CurrencyType dropCurrency;
    public double dropAmount;
    public State state;
    public bool dropsSpawned;
    public int visualVariation;

    // Cancelling stops every tag that starts alike, so all tags have one length.
    private readonly string soundTag = (++numMade).ToString("D10", System.Globalization.CultureInfo.InvariantCulture);

    public void SetState(State state)
    {
        if (this.state == state)
            return;
        this.state = state;
        stateTime = 0f;
    }

    public void PlayLoopSound(World world) => PlaySound(world, new SoundLooped(SoundArchieve.inst.adDragonLoop, 1f));

    public void PlayActivateSound(World world) => PlaySound(world, new SoundSimple(SoundArchieve.inst.adDragonTap, 1f));

    public void PlayLeaveSound(World world) => PlaySound(world, new SoundSimple(SoundArchieve.inst.adDragonLeave, 1f));

    private void PlaySound(World world, Sound sound)
    {
        world.AddSoundEvent(new SoundEventCancelBy(soundTag));
        world.AddSoundEvent(new SoundEventSound(SoundType.GAMEPLAY, soundTag, false, 0f, sound));
    }
}
