/*
 * Moves the swarm dragons from their kick through homing flight and hit until they leave
 * swarmDragons. On each step UpdateSwarmDragons first runs Seek, which renews target, targetPos
 * and targetDirection, and only then acts on the state, so the state code works with this step's
 * aim. Head steers and deals the damage, with TurnTowards working out the angle.
 */
namespace Simulation;

public partial class World
{
    private const float DEGREES = 57.29578f;
    private const float RADIANS = 0.017453292f;
    private const float SWARM_HIT_DISTANCE = 0.1f;
    private const float SWARM_LIFE = 15f;

    public void UpdateSwarmDragons(float dt)
    {
        // Runs from the end, because a DEAD dragon is removed at i and the indices still to come
        // must stay valid.
        for (int i = swarmDragons.Count - 1; i >= 0; i--)
        {
            SwarmDragon dragon = swarmDragons[i];
            dragon.Update(dt);
            Seek(dragon, dt);
            switch (dragon.state)
            {
                case SwarmDragon.State.INITIAL_KICK:
                    float distance = dragon.targetDirection.Length();
                    // Avoids dividing by zero when the dragon is already on its aim. X moves by
                    // its share of the full length: an aim of (3, 4) gives 3 / 5 = 0.6 of speed.
                    if (distance > 0.00001f)
                        dragon.pos.X += dragon.targetDirection.X / distance * dt * dragon.speed;
                    if (dragon.stateTime >= 0.2f)
                    {
                        dragon.currentRotation = GameMath.GetRandomFloat(-MathF.PI / 2f, MathF.PI / 2f, GameMath.RandType.NoSeed);
                        dragon.SetState(SwarmDragon.State.HEADING);
                    }
                    break;
                case SwarmDragon.State.HEADING:
                    Head(dragon, dt);
                    break;
                case SwarmDragon.State.HIT:
                    // If the blow killed the target, Seek may have drawn another. The distance
                    // test keeps the dragon from being pulled across to it.
                    if (dragon.target != null && dragon.targetDirection.Length() <= SWARM_HIT_DISTANCE)
                        dragon.pos = GameMath.Lerp(dragon.pos, dragon.targetPos, Math.Min(dragon.stateTime / 0.3f, 1f));
                    if (dragon.stateTime >= 0.3f)
                        dragon.SetState(SwarmDragon.State.DISAPPEAR);
                    break;
                case SwarmDragon.State.DISAPPEAR:
                    if (dragon.stateTime >= 0.4f)
                        dragon.SetState(SwarmDragon.State.DEAD);
                    break;
                case SwarmDragon.State.DEAD:
                    RemoveBySwap(swarmDragons, i);
                    break;
            }
        }
    }

    private void Seek(SwarmDragon dragon, float dt)
    {
        // With no enemy to be had, targetPos stays as it was, so the dragon flies on towards the
        // last known place.
        if (dragon.target == null || !dragon.target.IsAlive() || !dragon.target.IsOnWorld())
            dragon.target = GetRandomAliveEnemyNontransitioning();
        if (dragon.target != null)
        {
            dragon.seekTime = 0f;
            dragon.targetPos = dragon.target.pos;
        }
        else
        {
            dragon.seekTime += dt;
        }
        dragon.targetDirection = new Vector2(dragon.targetPos.X - dragon.pos.X, dragon.targetPos.Y - dragon.pos.Y);
    }

    private void Head(SwarmDragon dragon, float dt)
    {
        bool hasTarget = dragon.target != null;
        dragon.targetRotation = MathF.Atan2(dragon.targetDirection.Y, dragon.targetDirection.X) * DEGREES;
        // The share of the remaining angle turned in this step. With a target the factor grows
        // with stateTime, from 1 at 0 s to 2.6 at 1 s.
        float turn = GameMath.Clamp((hasTarget ? dragon.stateTime * 1.6f + 1f : 1f) * dragon.rotationSpeed * dt, 0f, 1f);
        dragon.currentRotation = TurnTowards(dragon.currentRotation * DEGREES, dragon.targetRotation, turn) * RADIANS;
        dragon.direction = new Vector2(GameMath.Cos(dragon.currentRotation), GameMath.Sin(dragon.currentRotation));
        dragon.speedMult = hasTarget ? Math.Min(dragon.speedMult + 2f * dt, 1f) : Math.Max(dragon.speedMult - 2f * dt, 0.4f);
        dragon.pos += new Vector3(dragon.direction * dt * dragon.speed * dragon.speedMult, 0f);

        // The distance is the one before this move.
        if (hasTarget && dragon.targetDirection.Length() <= SWARM_HIT_DISTANCE)
        {
            DamageMain(dragon.by, dragon.target!, dragon.damage);
            dragon.SetState(SwarmDragon.State.HIT);
        }
        else if (dragon.totalTime > SWARM_LIFE)
        {
            dragon.SetState(SwarmDragon.State.DISAPPEAR);
        }
    }

    /// <summary>The shorter way round, in degrees.</summary>
    private static float TurnTowards(float from, float to, float ratio)
    {
        // The remainder keeps the sign of its left side, hence the 360 added below zero. From 170
        // to -170, -340 becomes 20, and a ratio of 0.5 gives 180.
        float difference = (to - from) % 360f;
        if (difference < 0f)
            difference += 360f;
        if (difference > 180f)
            difference -= 360f;
        return from + difference * ratio;
    }
}
