/*
 * Runs a pickup through its states on one clock, stateTime, which SetState restarts at each
 * change. InitVel or InitReach has to come first, because Update throws until one of them has run.
 * Update then waits out the delay, moves the drop by physics or easing, lets it rest and flies it
 * to invPos. It does not call Apply: it only brings IsTimeToCollect to true, and paying is left to
 * the caller.
 */
namespace Simulation;

/// <summary>A pickup: it appears, flies, lies on the ground, flies to its counter and only then pays.</summary>
public abstract class Drop
{
    public enum State
    {
        NON_EXISTENCE = 0,
        AIR = 1,
        GROUND = 2,
        FLY_TO_INV = 3,
        COLLECTED = 4,
    }

    public enum MoveType
    {
        VELOCITY = 0,
        REACH = 1,
    }

    public enum EaseType
    {
        LINEAR = 0,
        EASE_OUT = 1,
        EASE_IN_OUT = 2,
    }

    public const float GRAVITY = 9f;
    public const float DUR_STAY_ON_GROUND = 3f;
    public const float DUR_FLY_TO_INV = 0.8f;

    private const int BOUNCES_MAX = 3;
    private const float BOUNCE_SPEED_MAX = 2.5f;
    private const float BOUNCE_SPEED_MIN = 0.07f;

    public State state;
    public MoveType moveType;
    public EaseType easeType;
    public float durNonExistence;
    public float duration;
    public float scaleDuration;
    public Vector3 startPos;
    public Vector3 endPos;
    /// <summary>The counter it flies to.</summary>
    public Vector3 invPos;
    public Vector3 pos;
    public Vector3 vel;
    public bool showSideCurrency = true;
    public float endPosY;
    public float stateTime;
    public float durStayOnGround = DUR_STAY_ON_GROUND;
    public float durFlyToInv = DUR_FLY_TO_INV;
    public int bounced;
    public int variation;
    public float scale;
    public float scaleRandomness;
    public bool DEBUG_INITED;
    /// <summary>The screen it flies over; NONE for the battle.</summary>
    public UiState uiState;
    public float zOffsetInventory;

    public abstract void Apply(World world);

    /// <summary>Thrown: falls, bounces and lands near <paramref name="endPosY"/>.</summary>
    public void InitVel(float durNonExistence, Vector3 startPos, float endPosY, Vector3 velStart)
    {
        Start(MoveType.VELOCITY, durNonExistence, startPos);
        vel = velStart;
        // The landing height shifts by up to 0.15 either way, so drops thrown with the same
        // endPosY come to rest at different heights.
        this.endPosY = endPosY + GameMath.GetRandomFloat(-0.15f, 0.15f, GameMath.RandType.NoSeed);
        variation = GameMath.GetRandomInt(0, int.MaxValue, GameMath.RandType.NoSeed);
        scale = GameMath.GetRandomFloat(0.85f, 1f, GameMath.RandType.NoSeed);
        bounced = 0;
    }

    /// <summary>Eased from point to point while it grows.</summary>
    public void InitReach(
        float durNonExistence,
        Vector3 startPos,
        Vector3 endPos,
        Vector3 invPos,
        float duration,
        EaseType easeType,
        float scaleFactor)
    {
        Start(MoveType.REACH, durNonExistence, startPos);
        this.endPos = endPos;
        // Replaces any counter position chosen earlier, whereas InitVel leaves invPos as it was.
        this.invPos = invPos;
        this.duration = duration;
        scaleDuration = duration;
        this.easeType = easeType;
        variation = GameMath.GetRandomInt(0, int.MaxValue, GameMath.RandType.NoSeed);
        // The drop starts with no size; Reach grows it to scaleRandomness, which is 0.85 to 1
        // times scaleFactor.
        scale = 0f;
        scaleRandomness = GameMath.GetRandomFloat(0.85f, 1f, GameMath.RandType.NoSeed) * scaleFactor;
    }

    public void Update(float dt)
    {
        if (!DEBUG_INITED)
            throw new InvalidOperationException("Not Inited");
        float step = uiState == UiState.NONE ? dt : ScreenClock.GetStep(dt);
        stateTime += step;
        // One state is handled per call and SetState discards leftover time, so even a very long
        // step cannot skip a state.
        switch (state)
        {
            case State.NON_EXISTENCE:
                if (stateTime >= durNonExistence)
                    SetState(State.AIR);
                break;
            case State.AIR:
                if (moveType == MoveType.VELOCITY)
                    Fall(step);
                else if (moveType == MoveType.REACH)
                    Reach();
                else
                    throw new NotImplementedException();
                break;
            case State.GROUND:
                // On the ground and on the way to the counter time runs twice as fast.
                stateTime += step;
                // The clock has advanced by two steps here, so the default 3 seconds on the ground
                // pass in 1.5.
                if (stateTime > durStayOnGround)
                    FlyToCounter();
                break;
            case State.FLY_TO_INV:
                stateTime += step;
                // FlyToCounter has moved startPos to the place of pickup, so the flight begins
                // there. It follows easeType, which stays LINEAR for a thrown drop unless someone
                // sets it.
                pos.X = Ease(stateTime, startPos.X, invPos.X, durFlyToInv);
                pos.Y = Ease(stateTime, startPos.Y, invPos.Y, durFlyToInv);
                // A counter Z of 0 leaves the drop at its own depth; any other value is taken at
                // once, without easing.
                if (invPos.Z != 0f)
                    pos.Z = invPos.Z;
                if (stateTime > durFlyToInv)
                    SetState(State.COLLECTED);
                break;
        }
    }

    public bool IsTimeToCollect() => state == State.COLLECTED;

    /// <summary>A tap picked it up.</summary>
    public void CollectManually() => FlyToCounter();

    /// <summary>
    /// Shared by both Init methods: puts the drop at its start with the delay still to run, and
    /// sets the flag that Update checks.
    /// </summary>
    private void Start(MoveType moveType, float durNonExistence, Vector3 startPos)
    {
        SetState(State.NON_EXISTENCE);
        this.moveType = moveType;
        this.durNonExistence = durNonExistence;
        this.startPos = startPos;
        pos = startPos;
        DEBUG_INITED = true;
    }

    private void SetState(State state)
    {
        this.state = state;
        stateTime = 0f;
    }

    /// <summary>
    /// Serves both a tap and the end of the rest. The position reached so far becomes startPos, so
    /// the drop does not jump when the flight begins.
    /// </summary>
    private void FlyToCounter()
    {
        SetState(State.FLY_TO_INV);
        startPos = pos;
    }

    private void Fall(float step)
    {
        // Speed changes before position, so each step already falls at the new speed.
        vel.Y -= GRAVITY * step;
        pos += vel * step;
        if (pos.Y >= endPosY)
            return;
        pos.Y = endPosY;
        bounced++;
        vel.X *= 0.7f;
        // The bounce returns 35 percent of the landing speed, capped at 2.5. Landing at -4 gives
        // 1.4 upward; landing at -10 would give 3.5 and is cut to 2.5.
        vel.Y = Math.Min(-0.35f * vel.Y, BOUNCE_SPEED_MAX);
        // The drop settles when the next bounce would be slower than 0.07, which means it landed
        // slower than 0.2, or at its third touch. It therefore hops at most twice.
        if (MathF.Abs(vel.Y) < BOUNCE_SPEED_MIN || bounced >= BOUNCES_MAX)
        {
            SetState(State.GROUND);
            bounced = 0;
        }
    }

    private void Reach()
    {
        // Time is capped at scaleDuration, so growth stops at full size even if scaleDuration is
        // made shorter than duration.
        scale = Ease(Math.Min(stateTime, scaleDuration), 0f, scaleRandomness, scaleDuration);
        pos.X = Ease(stateTime, startPos.X, endPos.X, duration);
        pos.Y = Ease(stateTime, startPos.Y, endPos.Y, duration);
        if (stateTime > duration)
            SetState(State.GROUND);
    }

    /// <summary>
    /// Maps time to a value between from and to along the chosen curve. At a quarter of dur the
    /// covered share is 0.25 for LINEAR, about 0.58 for EASE_OUT and 0.0625 for EASE_IN_OUT. It
    /// divides by dur, so dur must not be 0.
    /// </summary>
    private float Ease(float time, float from, float to, float dur)
    {
        float ratio = time / dur;
        float eased;
        switch (easeType)
        {
            case EaseType.EASE_OUT:
                eased = Cube(ratio - 1f) + 1f;
                break;
            case EaseType.EASE_IN_OUT:
                eased = ratio < 0.5f ? 0.5f * Cube(2f * ratio) : 0.5f * (Cube(2f * ratio - 2f) + 2f);
                break;
            default:
                eased = ratio;
                break;
        }
        return from + (to - from) * eased;
    }

    private static float Cube(float x) => x * x * x;
}
