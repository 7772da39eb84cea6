using Engine.Widgets;

namespace Ui;

/// <summary>What all heroes of a mode gain: damage, ring damage, gold and health.</summary>
public partial class PanelGlobalBonus : VhoBehaviour
{
    public Label[] textTitles, textPercents;
    public Image nonEffectingBonusIcon, ornament;

    public void InitStrings() { }

    public void SetColumn(int index, double mult) { }
}
