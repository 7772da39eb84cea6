using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A mode to play, with its progress, its bonuses or its lock.</summary>
public partial class ButtonGameMode : VhoBehaviour
{
    public enum State { NONE = 0, SELECTED = 1, LOCKED = 2 }

    public State state;
    public string goldString = "";
    public Label text;
    public Image image;
    public Label textGold;
    public GameButton gameButton, buttonInfo;
    public Color colorSelected, colorUnlocked, colorLocked;
    public Node lockedObject;
    public Figure spineAnimLock;
    public Scaler barUnlocks;
    public Label textBarUnlocks, textLock;
    public bool dontAutoEnableBar;
    public PanelGlobalBonus panelGlobalBonus;
    public bool forceLockState, unlockAnimationPlaying, unlockAnimationInSession, unlockAnimationCalled, unlockAnimationEventSet;
    public float startAnimTimer;

    public void InitStrings() { }

    public void Reset() { }

    public void StartUnlockAnim(float startAnimDelay) { }

    public bool IsInfoEnabled() => panelGlobalBonus.Node.Active;

    public void Enableinfo() => panelGlobalBonus.Node.Active = true;

    public void Disableinfo() => panelGlobalBonus.Node.Active = false;
}
