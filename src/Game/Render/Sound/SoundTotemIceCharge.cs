namespace Render;

/// <summary>The charge loop swells in over the start clip and then plays until cancelled.</summary>
public class SoundTotemIceCharge : Sound
{
    public override void Play(SoundType type, string by, bool isVoice, float priority, SoundManager soundManager)
    {
        soundManager.PlaySimple(type, by, isVoice, priority, 1f, soundManager.totemIceChargeStart);
        soundManager.PlayLooped(type, by, priority, 1f, soundManager.totemIceChargeLoop,
            0f, soundManager.totemIceChargeStart.Length, float.PositiveInfinity, float.PositiveInfinity);
    }

    public override float GetVolume() => 1f;
}
