using Engine.Widgets;

namespace Ui;

/// <summary>What flashes and burns around a ring.</summary>
public class RingSpine : VhoBehaviour
{
    private const int FIRES = 3;

    public TotemDataBase? totem;
    public Figure[] spineFires;
    public Figure spineLightning, spineLightningBig;

    /// <summary>Burns behind the ring, so it hangs there and not here.</summary>
    public Figure spineFireOverheat = new("RingOverheat") { Scale = new(0.88f, 1.12f, 1f) };

    public Vector3[] spineFiresScale;
    public Vector3 spineFireOverheatScale, spineLightningScale, spineLightningBigScale;
    public bool spineFirePlayingOverheat;

    public RingSpine()
    {
        spineFires = new Figure[FIRES];
        for (int i = 0; i < FIRES; i++)
            Node.Add(spineFires[i] = new Figure("RingFire") { X = (i - 1) * 26f });
        Node.Add(
            spineLightning = new Figure("RingLightning"),
            spineLightningBig = new Figure("RingLightningBig"));
    }

    public override void Register() => AddToInits();

    public override void Init()
    {
        spineFiresScale = [.. spineFires.Select(HideUntilPlayed)];
        spineLightningScale = HideUntilPlayed(spineLightning);
        spineLightningBigScale = HideUntilPlayed(spineLightningBig);
        spineFireOverheatScale = spineFireOverheat.Scale;
        spineFireOverheat.Scale = Vector3.Zero;
    }

    public void PlayEffectLightning() => PlayOnce(spineLightning, spineLightningScale, GameMath.GetRandomInt(0, 3, GameMath.RandType.NoSeed) switch
    {
        0 => "attack_1",
        1 => "attack_2",
        _ => "attack_3",
    });

    public void PlayEffectLightningBig() => PlayOnce(spineLightningBig, spineLightningBigScale, "attack_1");

    public void PlayEffectFire()
    {
        int i = GameMath.GetRandomInt(0, spineFires.Length, GameMath.RandType.NoSeed);
        spineFires[i].SetToSetupPose();
        PlayOnce(spineFires[i], spineFiresScale[i], GameMath.Roll(0.5f) ? "tap" : "tap2");
    }

    public void PlayEffectOverheat(bool isOverHeated)
    {
        if (spineFirePlayingOverheat == isOverHeated)
            return;
        spineFirePlayingOverheat = isOverHeated;
        spineFireOverheat.Scale = isOverHeated ? spineFireOverheatScale : Vector3.Zero;
        if (isOverHeated)
            spineFireOverheat.Play("idle", loop: true);
        else
            spineFireOverheat.Stop();
    }

    /// <summary>The ring's own effect, whatever it is made of.</summary>
    public void PlayGenericEffect(bool playSound)
    {
        SoundArchieve clips = SoundArchieve.inst;
        SoundEvent? sound = null;
        switch (totem)
        {
            case TotemDataBaseFire:
                PlayEffectFire();
                sound = new SoundEventUiVariedSimple(clips.totemThrows, 1f);
                break;
            case TotemDataBaseLightning:
                PlayEffectLightning();
                sound = new SoundEventUiVariedSimple(clips.lightnings, 1f);
                break;
            case TotemDataBaseIce:
                sound = new SoundEventUiSimple(clips.totemIceChargeStart, 1f);
                break;
            case TotemDataBaseEarth:
                sound = new SoundEventUiVariedSimple(clips.earthRingMeteorImpact, 1f);
                break;
        }
        if (playSound && sound != null)
            UiManager.sounds.Add(sound);
    }

    private static void PlayOnce(Figure figure, Vector3 scale, string animation)
    {
        figure.Scale = scale;
        figure.Play(animation, loop: true);
    }

    // Effects loop, and vanish when their first loop ends.
    private static Vector3 HideUntilPlayed(Figure figure)
    {
        Vector3 scale = figure.Scale;
        figure.Scale = Vector3.Zero;
        figure.Completed += _ =>
        {
            figure.Scale = Vector3.Zero;
            figure.Stop();
        };
        return scale;
    }
}
