using Engine.Scene;

namespace Ui;

// The curtain over the whole interface, and what is lifted above it to be touched.
public static partial class TutorialManager
{
    private const float SPOTLIGHT_TURNS = 15f;
    private const float LONGEST_DEAD_END = 1f;

    private static readonly List<Node> wantedElements = [];
    private static readonly List<MaskedElement> maskedElements = [];

    /// <summary>What nobody could press although a lesson asked for it. Until somebody can, the lesson waits beside the game and holds nothing back.</summary>
    private static Node? outOfReach;

    private static float timeInDeadEnd;

    /// <summary>Wants elements above the curtain in this frame; the first lies on top.</summary>
    public static void MaskElements(params ReadOnlySpan<Node> elements)
    {
        pt.imageBlackCurtain.Enabled = true;
        for (int i = elements.Length - 1; i >= 0; i--)
        {
            // What was made anew meanwhile has no place to come back to.
            if (!elements[i].IsDestroyed && elements[i].Parent != null)
                wantedElements.Add(elements[i]);
        }
    }

    private static void PutInSpotlight(Node element)
    {
        pt.imageSpotlight.Active = true;
        pt.imageSpotlight.Position = element.Position;
        pt.imageSpotlight.Rotation = timeCounter * SPOTLIGHT_TURNS;
    }

    private static void ForgetMasks()
    {
        pt.imageBlackCurtain.Enabled = false;
        pt.imageSpotlight.Active = false;
        wantedElements.Clear();
    }

    // The curtain takes all other taps, so it rises where it would lock the player in.
    private static void OpenDeadEnd(float dt)
    {
        bool isDeadEnd = pt.imageBlackCurtain.Enabled && !ptOkayActive && !wantedElements.Exists(CanPress);
        // What a lesson unlocks answers from the next frame on, however long this one took.
        timeInDeadEnd = isDeadEnd ? timeInDeadEnd + MathF.Min(dt, LONGEST_DEAD_END) : 0f;
        if (timeInDeadEnd > LONGEST_DEAD_END)
            outOfReach = wantedElements.Count > 0 ? wantedElements[^1] : pt.Node;
        else if (outOfReach != null && (CanPress(outOfReach) || !IsThereTutorialCurrently()))
            outOfReach = null;
        if (outOfReach == null)
            return;
        ForgetMasks();
        pt.messageParent.TakesInput = false;
    }

    private static bool CanPress(Node element) =>
        element.Find<GameButton>() is { interactable: true, Node.ActiveInHierarchy: true } button
        && button.Node.Get<ButtonUpgradeAnim>() is not { fakeDisabled: true };

    // When others are wanted, all go back first, the last one before the others: each must find the siblings that it left.
    private static void LiftWanted()
    {
        if (!AreWantedLifted())
        {
            for (int i = maskedElements.Count - 1; i >= 0; i--)
                maskedElements[i].PutBack();
            maskedElements.Clear();
            // A page that opens with the lesson has not been arranged yet.
            pt.Node.Stage!.ArrangeLayouts();
            foreach (Node element in wantedElements)
                maskedElements.Add(new MaskedElement(element, pt.imageBlackCurtain));
        }
        foreach (MaskedElement masked in maskedElements)
            masked.Follow();
    }

    private static bool AreWantedLifted()
    {
        if (maskedElements.Count != wantedElements.Count)
            return false;
        for (int i = 0; i < maskedElements.Count; i++)
        {
            if (maskedElements[i].element != wantedElements[i])
                return false;
        }
        return true;
    }

    /// <summary>An element that hangs above the curtain, in a stand-in for its parent, so that nothing about its place changes.</summary>
    private sealed class MaskedElement
    {
        public readonly Node element;

        private readonly Node parent, standIn;
        private readonly int siblingIndex;
        private readonly bool wasInLayout;

        public MaskedElement(Node element, Node curtain)
        {
            this.element = element;
            parent = element.Parent!;
            siblingIndex = element.SiblingIndex;
            // Its siblings must not close up.
            wasInLayout = parent.Layout is { Enabled: true };
            if (wasInLayout)
                parent.Layout!.Enabled = false;
            curtain.Add(standIn = new Node("Lifted"));
            Follow();
            element.Parent = standIn;
        }

        public void Follow()
        {
            standIn.Active = parent.ActiveInHierarchy;
            standIn.LieOver(parent);
        }

        public void PutBack()
        {
            if (element.Parent == standIn && !parent.IsDestroyed)
            {
                element.Parent = parent;
                element.SiblingIndex = siblingIndex;
                if (wasInLayout)
                    parent.Layout!.Enabled = true;
            }
            standIn.Destroy();
        }
    }
}
