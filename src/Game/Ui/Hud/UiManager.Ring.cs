/*
 * Shows the active world's totem as a ring with its charge. UpdateRingUi picks the view by the
 * totem's type: lightning gets separate charges through UpdateRing, while fire, ice and earth get
 * a running bar through ShowContinuousRing. Each view empties the other one, so nothing is left
 * over when the totem changes.
 */
using Engine.Drawing;

namespace Ui;

// The ring at the lower left.
public partial class UiManager
{
    /// <summary>
    /// Share of the bar lost per second, so a full bar would run empty in 0.2 s.
    /// </summary>
    private const float METEOR_DRAIN = 5f;

    /// <summary>While a lesson holds the lightning back.</summary>
    private static readonly Color resting = Color.FromHex("8A7A86");

    public PanelRing panelRing;

    private void UpdateRingUi(float dt, World activeWorld, bool isModeSetup)
    {
        Totem? totem = activeWorld.totem;
        // Without a totem there is nothing to draw, and the code below relies on it not being
        // null.
        if (!isModeSetup || !TutorialManager.ShouldShowRingUi() || totem == null)
        {
            HideRing();
            return;
        }
        panelRing.totem = totem;
        panelRing.ringSpine.totem = totem.GetData().GetDataBase();
        panelRing.SetRingSprites(GetSpriteTotemSmall(totem.id), GetSpriteTotemShineSmall(totem.id));
        switch (totem)
        {
            case TotemLightning lightning:
                UpdateRing(lightning);
                break;
            case TotemFire fire:
                ShowContinuousRing(fire.heat / fire.GetHeatMax(), fire.isOverHeated);
                panelRing.ringSpine.PlayEffectOverheat(fire.isOverHeated);
                if (fire.hasJustFired)
                {
                    panelRing.ringSpine.PlayEffectFire();
                    TiltRing(1f);
                }
                break;
            case TotemIce ice:
                // The second argument marks ice as using its mana, not as overheated, so the
                // overheat effect is switched off separately.
                ShowContinuousRing(ice.mana / ice.GetManaMax(), ice.IsUsingMana());
                panelRing.ringSpine.PlayEffectOverheat(false);
                break;
            case TotemEarth earth:
                float ratio = earth.timeCharged / earth.GetTimeChargedMax();
                // The bar runs down while the meteors are on their way.
                bool drains = earth.numMeteorsWaiting >= 1 && panelRing.fillRatioLast > ratio;
                // With the bar last at 0.9, a ratio of 0.1 and a step of 0.05 s, the drain gives
                // 0.9 - 0.25 = 0.65, which is shown instead of a jump to 0.1. The real ratio is
                // the floor, so the bar never runs below it.
                ShowContinuousRing(drains ? MathF.Max(ratio, panelRing.fillRatioLast - METEOR_DRAIN * dt) : ratio, drains || ratio >= 1f);
                panelRing.ringSpine.PlayEffectOverheat(false);
                break;
            default:
                HideRing();
                break;
        }
    }

    private void UpdateRing(TotemLightning lightning)
    {
        panelRing.MakePanelVisible(true);
        // Grey only while no pause is on and the lesson forbids firing.
        panelRing.imageRing.Color = TutorialManager.IsPaused() || TutorialManager.CanTotemFire() ? Color.White : resting;
        panelRing.SetViewDiscrete(lightning.GetChargeReq(), lightning.charge);
        panelRing.SetViewContinuous(0f, false);
        // Thunder is asked first, so when both flags are set the big effect and the stronger tilt
        // win.
        if (lightning.hasJustFiredThunder)
        {
            panelRing.ringSpine.PlayEffectLightningBig();
            TiltRing(3f);
        }
        else if (lightning.hasJustFired)
        {
            panelRing.ringSpine.PlayEffectLightning();
            TiltRing(1f);
        }
        panelRing.ringSpine.PlayEffectOverheat(false);
    }

    private void ShowContinuousRing(float ratio, bool overheated)
    {
        panelRing.MakePanelVisible(true);
        // Takes back the grey that a held back lightning ring may have left.
        panelRing.imageRing.Color = Color.White;
        panelRing.SetViewContinuous(ratio, overheated);
        panelRing.SetViewDiscrete(0, 0);
        panelRing.SetBarContinuousSprites();
    }

    private void TiltRing(float extraTilt)
    {
        // The reward screen for an unlock keeps the ring still, though the effects go on.
        if (state != UiState.MODE_UNLOCK_REWARD)
            panelRing.TiltRing(extraTilt);
    }

    /// <summary>
    /// Empties both views as well, so no old charge or heat shows when the ring returns.
    /// </summary>
    private void HideRing()
    {
        panelRing.MakePanelVisible(false);
        panelRing.SetViewDiscrete(0, 0);
        panelRing.SetViewContinuous(0f, false);
        panelRing.ringSpine.PlayEffectOverheat(false);
    }
}
