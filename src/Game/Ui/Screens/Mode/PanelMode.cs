using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The mode tab: the next unlock, the merchant, and the way to begin anew.</summary>
public partial class PanelMode : VhoBehaviour
{
    public Node presrigeButtonParent;
    public GameButton buttonPrestige;
    public Label prestigeLabel;
    public Image imagePrestigeBg, imagePrestigeBgDecor, imageAllUnlocksCollected;
    public Label textAllUnlocksCollected;
    public PanelUnlock panelNextUnlock;
    public Node panelMerchantParent, panelMerchant, panelMerchantClosed;
    public Label textMerchantClosed, textMerchant;
    public Node mercanInfoParent;
    public Label textMerchantInfo, textMerchantBubble;
    public Ui.MerchantItem[] merchantItems;
    public Image[] merchantItemLockeds;
    public GameButton buttonSeeAllUnlocks;
    public Label textNextUnlock;
    public GameButton buttonAbandonChallenge;
    public Picture spriteAdventureEndModeBg, spriteChallengeEndModeBg;
    public GameButton toggleInfo;
    public bool isMercanDealInfoShowing;
    public float panelMerchantDownPos = -642f, panelMerchantUpPos = -544f;
    public Tween? infoAnim;

    public void InitStrings() { }
}
