using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Somebody speaks to the player: a bubble, an arrow, a curtain with holes.</summary>
public partial class PanelTutorial : VhoBehaviour
{
    public Label text;
    public Image imageCharacter;
    public Node messageParent;
    public Image imageRingBg, imageRing;
    public Node canvasGroupRingBg, canvasGroupRing;
    public GameButton buttonRingOffer;
    public Image imageArrow, imageBlackCurtain;
    public float animTimer;
    public const float animPeriodOpen = 0.5f;
    public const float animPeriodClose = 0.14f;
    public float animPeriod = 0.5f;
    public float animMoveTimer, animMovePeriod = 0.4f;
    public bool isActive, isOkayActive;
    public float yBegin, xBegin, yGoal, xGoal;
    public Vector3 positionRingFirstLocal, positionRingFirst;
    public Picture spriteTutoCharGreenMan, spriteTutoCharAlchemist, spriteTutoCharMerchant, spriteTutoSerpent;
    public Image imageOkayBg;
    public GameButton buttonOkay;
    public Vector3 imageOkayScale;
    public float animOkayTimer;
    public const float animOkayPeriod = 0.2f;
    public const float DefaultBgWidth = 620f;
    public const float DefaultBgPos = 0f;
    public const float DefaultTextWidth = 400f;
    public const float DefaultXPosition = 64f;

    public void InitStrings() { }

    public void OpenClose(bool isActive) { }

    public void OpenCloseOkay(bool isOkayActive) { }

    public void Move(float y, float x = DefaultXPosition, float bgWidth = DefaultBgWidth, float bgPos = DefaultBgPos, float textWidth = DefaultTextWidth) { }
}
