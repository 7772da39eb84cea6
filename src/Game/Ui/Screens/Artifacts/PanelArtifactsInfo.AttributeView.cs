namespace Ui;

public partial class PanelArtifactsInfo
{
    /// <summary>One kind of effect: what counts comes first, what is full behind it, what was lost last.</summary>
    public class AttributeView(int effectIndex) : IComparable<AttributeView>
    {
        public readonly int effectIndex = effectIndex;
        public double value;
        public bool maxedOut;

        /// <summary>It has a line, even where nothing of it is left.</summary>
        public bool discovered;

        public string name = "";
        public string valueString = "";

        public void UpdateValues()
        {
            name = GetAttributeString(false, out value, out maxedOut);
            discovered = value != 0.0 || uiManager.sim.unusedDiscoveredArtifactEffetcs.Contains((ArtifactEffectType)effectIndex);
            if (discovered)
                valueString = GetAttributeString(true, out value, out maxedOut);
        }

        public string GetAttributeString(bool isAmount, out double amount, out bool maxedOut) =>
            uiManager.GetAttributeString(effectIndex, isAmount, out amount, out maxedOut);

        public int CompareTo(AttributeView? other) =>
            (value == 0.0, value != 0.0 && maxedOut, effectIndex).CompareTo((other!.value == 0.0, other.value != 0.0 && other.maxedOut, other.effectIndex));
    }
}
