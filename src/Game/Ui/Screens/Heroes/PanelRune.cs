using Engine.Drawing;
using Engine.Widgets;

namespace Ui;

/// <summary>One rune to put on or to take off.</summary>
public partial class PanelRune : VhoBehaviour
{
    private static readonly Color worn = new(1f, 1f, 1f, 0.35f);

    public Image imageIconBg, imageIcon;
    public Label textName, textDesc;

    /// <summary>The name of a rune that the player does not have.</summary>
    public Label textBlank;

    public GameButton buttonUse, buttonRemove;
    public string runeId = "";
    public Picture spriteIconBgEmpty, spriteIconBgFull;

    public void SetDetails(Rune rune, bool isBought, bool canUse, bool canRemove, Picture? spriteIcon)
    {
        runeId = rune.id;
        textName.Enabled = textDesc.Enabled = imageIcon.Enabled = isBought;
        textBlank.Enabled = !isBought;
        (isBought ? textName : textBlank).Text = LM.Get(rune.nameKey);
        imageIconBg.Picture = isBought ? spriteIconBgFull : spriteIconBgEmpty;
        buttonUse.Node.Active = isBought && (canUse || !canRemove);
        buttonUse.interactable = canUse;
        buttonRemove.Node.Active = isBought && canRemove;
        imageIcon.Color = canRemove ? worn : Color.White;
        if (!isBought)
            return;
        textDesc.Text = Wuxe.OnCream(rune.GetDesc());
        imageIcon.Picture = spriteIcon;
    }
}
