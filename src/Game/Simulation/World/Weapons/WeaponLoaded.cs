namespace Simulation;

/// <summary>Strikes directly from a magazine; each hit of it may have a strike moment of its own.</summary>
public class WeaponLoaded : WeaponMagazine
{
    public float[] damageMoments;

    public void SetTiming(float durAttack, float[] damageMoments, float durAdditionalWait)
    {
        SetTiming(durAttack, damageMoments[0], durAdditionalWait);
        this.damageMoments = damageMoments;
    }

    protected override float GetDamageMoment() => damageMoments[numHits % damageMoments.Length];

    protected override void OnReloaded()
    {
        attackTime = 0f;
        waitTime = 0f;
    }

    protected override void Strike()
    {
        StrikeTarget();
        Engine.Sound.AudioClip[] clips = SoundArchieve.inst.tamAttacks;
        if (clips.Length > 0)
            AddSound(new SoundSimple(clips[numHits % clips.Length], 1f));
        load--;
    }
}
