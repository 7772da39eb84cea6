using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>
/// The controller of all screens: it keeps their panels, the state that says which one is shown, and the one request
/// that waits for the model. Each screen's part stands beside its panel.
/// </summary>
public partial class UiManager : Behaviour
{
    /// <summary>Tells the screens to refresh what only changes on events.</summary>
    public static bool stateJustChanged;

    public static List<SoundEvent> sounds = [];

    public static List<VhoBehaviour> toInits = [];
    public static List<VhoBehaviour> toUpdates = [];

    /// <summary>A store purchase is in progress.</summary>
    public static bool isPurchasing;

    /// <summary>Buttons forget presses that were held across a pause.</summary>
    public static bool resetButtonStates;

    public static bool showPlayfabCustomLoginWarning;

    /// <summary>The world whose gold counter pulses in this frame.</summary>
    public static World? imageGoldWorldToAnim;

    public static Color colorCantAfford = Palette.CannotAfford;

    /// <summary>By rarity, common to mythical.</summary>
    public static Color[] colorHeroLevels = Palette.Rarity;

    public static Color[] colorCurrencyTypes = [.. Enumerable.Repeat(Palette.Text, 8)];

    // The active mode's coin.
    public static Picture spriteGoldIcon, spriteGoldIconDisabled, spriteRewardGold;

    public static Vector3 POS_POWERUP_CRIT_CHANCE_FLY;
    public static Vector3 POS_POWERUP_COOLDOWN_FLY;
    public static Vector3 POS_POWERUP_REVIVE_FLY;

    public Simulator sim;
    public SoundManager soundManager;
    public UiData uiData;

    private UiState _state;
    private UiCommand? _command;

    public void Init(Simulator sim, SoundManager soundManager) => throw new NotImplementedException();

    public void UpdateUi(float dt, Simulator sim, Taps taps) => throw new NotImplementedException();

    public void OnScreenSizeChanged(ScreenRes res) => throw new NotImplementedException();

    /// <summary>The screen that is shown. Setting it is the only way to another one.</summary>
    public UiState state
    {
        get => _state;
        set => _state = value;
    }

    /// <summary>The request that the model takes at its next step; a later one replaces it.</summary>
    public UiCommand? command
    {
        get => _command;
        set
        {
            _command = value;
            if (value != null)
                stateJustChanged = true;
        }
    }

    public UiCommand? GetCommand()
    {
        UiCommand? pending = _command;
        _command = null;
        return pending;
    }

    public bool HasCommand() => _command != null;

    /// <summary>Plays a clip of the interface at the end of the frame.</summary>
    public static void AddUiSound(Engine.Sound.AudioClip clip) => sounds.Add(new SoundEventUiSimple(clip, 1f));

    public bool IsUiCoveringGame() => throw new NotImplementedException();

    public bool IsInHubMenus() => throw new NotImplementedException();

    public bool IsAnyUiShown() => state != UiState.NONE;
}
