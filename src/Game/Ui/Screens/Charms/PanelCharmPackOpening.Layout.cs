using Engine.Particles;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelCharmPackOpening
{
    private const float PACK_Y = -431f;

    // The card's left end, alone and with its texts.
    private static readonly Vector2 faceDownAt = new(-238f, 274f);
    private const float UNFOLDED_X = -360f;

    public PanelCharmPackOpening()
    {
        var ground = new Image("screens/shop#opening");
        skipButton = new GameButton { raycastTarget = ground, deltaScaleOnDown = 0f, allowColorChangeDown = false };
        ground.Behaviours.Add(skipButton);
        charmOptionCard = new CharmOptionCard();
        charmOptionCard.Node.Pivot = new Vector2(0f, 0.5f);
        charmOptionCard.button.raycastTarget.HitTarget = false;
        charmOptionCard.charmCard.barPaper.Active = true;
        packSpineSkeleton = new Figure("CharmPack") { Y = PACK_Y };
        packParticleSpineSkeleton = new Figure("CharmPackBurst") { Active = false, Scale = new(1.4f) };
        duplicateCounterText = new Label("", TextStyles.Price with { FontSize = 112f }) { At = new(150f, 274f), Size = new(380f, 140f) };
        confetti = new ParticleSystem("screens/mode#confetti")
        {
            At = faceDownAt + new Vector2(CharmOptionCard.FOLDED / 2f, 0f),
            Size = new(120f, 160f),
            Emits = false,
            Direction = (0f, 360f),
            Speed = (200f, 720f),
            Gravity = new(0f, -260f),
            Drag = 0.4f,
            Spin = (-260f, 260f),
            StartRotation = (0f, 360f),
            Lifetime = (1.6f, 3f),
            ParticleSize = (0.8f, 1.5f),
        };
        Node.Add(ground, confetti, packSpineSkeleton, packParticleSpineSkeleton, charmOptionCard.Node, duplicateCounterText);
    }
}
