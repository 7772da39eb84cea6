using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>The alchemist himself: his body behind the pot, and his hands with the spoon in it.</summary>
public class AlchemistSpine : VhoBehaviour
{
    private static readonly string[] mixes = ["mix_1", "mix_1", "mix_2", "mix_3", "mix_4", "mix_5"];

    public Figure skeletonGraphic;

    /// <summary>Stirs in front of the pot, in step with the rest of him.</summary>
    public Figure hands;

    public string animLast = "";

    public AlchemistSpine()
    {
        skeletonGraphic = new Figure("Alchemist");
        skeletonGraphic.Behaviours.Add(this);
        skeletonGraphic.Rig!.SetSkin("body");
        hands = new Figure("Alchemist");
        hands.Rig!.SetSkin("hands");
    }

    public void Show(bool isShown) => skeletonGraphic.Active = hands.Active = isShown;

    public void SetColor(Color color) => skeletonGraphic.Color = hands.Color = color;

    public void SetAnimation(string name, bool loop)
    {
        if (loop && name == animLast)
            return;
        animLast = name;
        skeletonGraphic.SetToSetupPose();
        hands.SetToSetupPose();
        skeletonGraphic.Play(name, loop);
        hands.Play(name, loop);
    }

    public void Spawn() => SetAnimation("appear", false);

    public void End() => SetAnimation("end", false);

    public void Idle() => SetAnimation("idle", true);

    /// <summary>The fuller the bar, the faster he stirs.</summary>
    public void Mix(float ratio) => SetAnimation(mixes[(int)MathF.Ceiling(Math.Clamp(ratio, 0f, 1f) * 5f)], true);
}
