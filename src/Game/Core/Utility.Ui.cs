/*
 * Edits interface nodes for whoever builds a screen: it fills lists and arrays with elements made
 * from a template, changes one side or component of a rectangle or colour while the rest stays,
 * and measures text. Both fill methods go through Instantiate, so new elements start under the
 * given parent with the same scale and position. The measuring methods change a label only for the
 * moment of reading and then put its settings back, while OptimizeFontSizes leaves a new size
 * behind.
 */
using Engine.Scene;
using Engine.Widgets;

namespace Core;

// Single sides and components of a node's rectangle and colour.
public static partial class Utility
{
    /// <summary>Makes the list hold so many elements: the last ones go, new ones come from the template.</summary>
    public static void FillUiElementList<T>(Func<T> template, Node parent, int targetCount, List<T> listToFill) where T : Behaviour
    {
        while (listToFill.Count > targetCount)
        {
            // The node is destroyed while the list can still reach it, because the next line drops
            // the reference. Taking from the end keeps the indices of those that stay: from five
            // to three, items 4 and 3 go.
            GetLastItem(listToFill).Node.Destroy();
            listToFill.RemoveAt(listToFill.Count - 1);
        }

        while (listToFill.Count < targetCount)
            listToFill.Add(Instantiate(template, parent));
    }

    /// <summary>
    /// Writes the slots from startIndex to startIndex + targetCount - 1, which must exist in the
    /// array. Elements already there are overwritten, and their nodes are not destroyed.
    /// </summary>
    public static void FillUiElementArray<T>(Func<T> template, Node parent, int targetCount, T[] array, int startIndex) where T : Behaviour
    {
        for (int i = 0; i < targetCount; i++)
            array[startIndex + i] = Instantiate(template, parent);
    }

    private static T Instantiate<T>(Func<T> template, Node parent) where T : Behaviour
    {
        T element = template();
        element.Node.SetParent(parent, false);
        element.Node.Scale = Vector3.One;
        element.Node.LocalPosition = Vector3.Zero;
        return element;
    }

    public static void SetSizeDeltaX(Node rect, float x) => rect.SizeDelta = rect.SizeDelta with { X = x };
    public static void SetSizeDeltaY(Node rect, float y) => rect.SizeDelta = rect.SizeDelta with { Y = y };
    public static void SetAnchorPosX(Node rect, float x) => rect.X = x;
    public static void SetAnchorPosY(Node rect, float y) => rect.Y = y;
    /// <summary>
    /// Right and top store the distance with its sign turned, 10 as -10, while left and bottom
    /// store it as given.
    /// </summary>
    public static void SetRightDelta(Node rect, float d) => rect.OffsetMax = rect.OffsetMax with { X = -d };
    public static void SetTopDelta(Node rect, float d) => rect.OffsetMax = rect.OffsetMax with { Y = -d };
    public static void SetLeftDelta(Node rect, float d) => rect.OffsetMin = rect.OffsetMin with { X = d };
    public static void SetBottomDelta(Node rect, float d) => rect.OffsetMin = rect.OffsetMin with { Y = d };
    public static void SetImageAlpha(Image image, float a) => SetAlpha(image, a);
    public static void SetAlpha(Graphic graphic, float a) => graphic.Color = graphic.Color.WithAlpha(a);
    public static void SetImageLumminity(Image image, float a) => image.Color = new(a, a, a, image.Color.A);
    public static void SetScale(Node transform, float s) => transform.Scale = new Vector3(s);
    public static void SetScaleY(Node transform, float s) => transform.ScaleY = s;

    /// <summary>How high the text is at the largest size between the two that fits its rectangle.</summary>
    public static float GetPreferredHeight(Label text, float minSize, float maxSize) =>
        Measure(text, GetFittedSize(text, minSize, maxSize)).Y;

    public static float GetPreferredWidth(Label text, float maxSize) => Measure(text, maxSize).X;
    public static float GetTextPreferredWidth(Label text) => GetPreferredWidth(text, 32f);

    /// <summary>Gives all texts the size at which the longest of them fits its rectangle.</summary>
    public static void OptimizeFontSizes(List<Label> texts)
    {
        // The list must hold at least one text. Length is counted in characters, not in width, and
        // among equals the first stays.
        Label longest = texts[0];
        foreach (Label text in texts)
        {
            if (text.Text.Length > longest.Text.Length)
                longest = text;
        }

        float size = GetFittedSize(longest, longest.MinFontSize, 36f);
        foreach (Label text in texts)
            text.FontSize = size;
    }

    private static float GetFittedSize(Label text, float minSize, float maxSize)
    {
        (bool bestFit, float min, float max) = (text.BestFit, text.MinFontSize, text.MaxFontSize);
        (text.BestFit, text.MinFontSize, text.MaxFontSize) = (true, minSize, maxSize);
        // Must be read between the two swaps, while the given limits are in force.
        float size = text.FittedFontSize;
        (text.BestFit, text.MinFontSize, text.MaxFontSize) = (bestFit, min, max);
        return size;
    }

    private static Vector2 Measure(Label text, float fontSize)
    {
        float before = text.FontSize;
        text.FontSize = fontSize;
        // Read while the label has the wanted font size, since the preferred size depends on it.
        Vector2 size = text.PreferredSize;
        text.FontSize = before;
        return size;
    }
}
