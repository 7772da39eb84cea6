using System.Numerics;
using Engine.Drawing;

namespace Engine.Particles;

/// <summary>One live particle, in the units of its <see cref="ParticleSystem"/>.</summary>
public struct Particle
{
    public Vector2 Position;
    public Vector2 Velocity;
    public float Rotation;
    public float Spin;
    public float Size;
    public float StartLifetime;
    public float RemainingLifetime;
    public Color Color;
}
