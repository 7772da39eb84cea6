using Engine.Widgets;

namespace Ui;

/// <summary>What flashes and burns around a ring.</summary>
public partial class RingSpine : VhoBehaviour
{
    public TotemDataBase? totem;
    public Figure[] spineFires;
    public Figure spineFireOverheat, spineLightning, spineLightningBig;
    public Vector3[] spineFiresScale;
    public Vector3 spineFireOverheatScale, spineLightningScale, spineLightningBigScale;
    public bool spineFirePlayingOverheat;

    public void PlayEffectLightning() { }

    public void PlayEffectLightningBig() { }

    public void PlayEffectFire() { }

    public void PlayEffectOverheat(bool isOverHeated) { }

    public void PlayGenericEffect(bool playSound) { }
}
