using Engine.Particles;
using Engine.Scene;

namespace Render;

/// <summary>Pulls the particles of a system to its own place while they age. Nothing uses it.</summary>
public sealed class ParticleAtractor : Behaviour, IFrameStep
{
    private const int LARGEST_BURST = 10;

    public ParticleSystem? particleSystem;

    void IFrameStep.Step(float dt)
    {
        if (particleSystem == null)
            return;
        Vector3 goal = Node.Position;
        foreach (ref Particle particle in particleSystem.Live)
        {
            float share = GameMath.Clamp(1f - 1.2f * particle.RemainingLifetime / particle.StartLifetime, 0f, 1f);
            Vector3 from = particleSystem.ToWorld(new Vector3(particle.Position, 0f));
            Vector3 pulled = particleSystem.ToLocal(new Vector3(Slerp(new Vector2(from.X, from.Y), new Vector2(goal.X, goal.Y), share), 0f));
            particle.Position = new Vector2(pulled.X, pulled.Y);
        }
    }

    /// <summary>Throws out that many at once; above ten they come in tens, a hundredth of a second apart.</summary>
    public void SetBrustCount(int count)
    {
        int size = Math.Min(count, LARGEST_BURST);
        particleSystem!.Bursts = [new Burst(0f, size, size, Math.Max(1, count / LARGEST_BURST), 0.01f)];
    }

    /// <summary>On a bow around the middle of the view instead of straight.</summary>
    private static Vector2 Slerp(Vector2 from, Vector2 to, float share)
    {
        (float near, float far) = (from.Length(), to.Length());
        if (near < 1e-5f || far < 1e-5f)
            return Vector2.Lerp(from, to, share);
        float start = MathF.Atan2(from.Y, from.X);
        float turn = MathF.IEEERemainder(MathF.Atan2(to.Y, to.X) - start, MathF.Tau);
        (float sin, float cos) = MathF.SinCos(start + turn * share);
        return new Vector2(cos, sin) * (near + (far - near) * share);
    }
}
