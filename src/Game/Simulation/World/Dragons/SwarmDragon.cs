/*
 * Holds the flight data of one dragon together with two clocks. Update only advances those clocks;
 * it moves nothing and changes no state, so steering and calls to SetState are up to the caller.
 */
namespace Simulation;

/// <summary>A small homing dragon that delivers one hit and vanishes.</summary>
public class SwarmDragon
{
    public enum State
    {
        INITIAL_KICK = 0,
        SEEKING = 1,
        HEADING = 2,
        HIT = 3,
        DISAPPEAR = 4,
        DEAD = 5,
    }

    public Vector3 pos;
    public UnitHealthy? target;
    public Vector2 direction;
    public Vector2 targetDirection;
    public Vector3 targetPos;
    public float speed;
    public float speedMult = 1f;
    /// <summary>Degrees.</summary>
    public float targetRotation;
    /// <summary>Radians.</summary>
    public float currentRotation;
    public float rotationSpeed;
    public float totalTime;
    public float stateTime;
    public float seekTime;
    public Unit by;
    public Damage damage;
    public State state;

    public void Update(float dt)
    {
        totalTime += dt;
        stateTime += dt;
    }

    public void SetState(State state)
    {
        // Setting the current state again returns early, so stateTime keeps running; a real change
        // restarts it at 0.
        if (this.state == state)
            return;
        this.state = state;
        stateTime = 0f;
    }
}
