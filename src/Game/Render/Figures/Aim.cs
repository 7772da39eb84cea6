namespace Render;

/// <summary>Where a hero's present blow goes. It outlives its target: what has left the hand still has to come home.</summary>
public sealed class Aim
{
    private float time = float.PositiveInfinity;

    /// <summary>From the hero's feet to the middle of whom he strikes, in canvas units, y down.</summary>
    public Vector2 way { get; private set; }

    /// <summary>Out of the arm's reach. Stays as it is once the weapon is on its way.</summary>
    public bool isFar { get; private set; }

    /// <summary>Takes a new look at the target; none if nobody is left.</summary>
    public void Follow(Vector2? target, float attackTime, float leaveTime, float arm)
    {
        // Some choose their first target as they strike.
        bool isFirst = way == Vector2.Zero;
        way = target ?? way;
        if (attackTime < time || attackTime < leaveTime || isFirst)
            isFar = way.X > arm;
        time = attackTime;
    }
}
