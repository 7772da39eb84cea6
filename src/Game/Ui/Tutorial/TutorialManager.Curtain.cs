using Engine.Scene;

namespace Ui;

// The curtain over the whole interface, and what is lifted above it to be touched.
public static partial class TutorialManager
{
    private const float SPOTLIGHT_TURNS = 15f;

    private static readonly List<MaskedElement> maskedElements = [];

    /// <summary>Lifts elements above the curtain for this frame; the first lies on top.</summary>
    public static void MaskElements(params ReadOnlySpan<Node> elements)
    {
        pt.imageBlackCurtain.Enabled = true;
        for (int i = elements.Length - 1; i >= 0; i--)
            MaskElement(elements[i]);
    }

    private static void MaskElement(Node element)
    {
        for (int i = 0; i < maskedElements.Count; i++)
        {
            if (maskedElements[i].element != element)
                continue;
            maskedElements[i].Follow();
            return;
        }
        // What was made anew meanwhile has no place to come back to.
        if (!element.IsDestroyed && element.Parent != null)
            maskedElements.Add(new MaskedElement(element, pt.imageBlackCurtain));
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
        foreach (MaskedElement masked in maskedElements)
            masked.isWanted = false;
    }

    // The last one first, so that each finds the siblings that it left.
    private static void PutBackUnwanted()
    {
        for (int i = maskedElements.Count - 1; i >= 0; i--)
        {
            if (maskedElements[i].isWanted)
                continue;
            maskedElements[i].PutBack();
            maskedElements.RemoveAt(i);
        }
    }

    /// <summary>An element that hangs above the curtain, in a stand-in for its parent, so that nothing about its place changes.</summary>
    private sealed class MaskedElement
    {
        public readonly Node element;
        public bool isWanted;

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
            {
                // A page that opens with the lesson has not been arranged yet.
                parent.RebuildLayout();
                parent.Layout!.Enabled = false;
            }
            curtain.Add(standIn = new Node("Lifted"));
            Follow();
            element.Parent = standIn;
        }

        public void Follow()
        {
            isWanted = true;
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
