using Engine.Drawing;

namespace Ui;

/// <summary>The controller of all screens.</summary>
public partial class UiManager
{
    /// <summary>Tells the screens to refresh what only changes on events.</summary>
    public static bool stateJustChanged;

    public static List<SoundEvent> sounds = [];

    /// <summary>A store purchase is in progress.</summary>
    public static bool isPurchasing;

    /// <summary>Buttons forget presses that were held across a pause.</summary>
    public static bool resetButtonStates;

    public static bool showPlayfabCustomLoginWarning;

    /// <summary>The world whose gold counter pulses in this frame.</summary>
    public static World? imageGoldWorldToAnim;

    public static Color colorCantAfford = Color.FromHex("C93030");

    /// <summary>By rarity, common to mythical.</summary>
    public static Color[] colorHeroLevels =
    [
        Color.FromHex("CC9547"), Color.FromHex("5F9C00"), Color.FromHex("0092DB"),
        Color.FromHex("743B8B"), Color.FromHex("FF8300"), Color.FromHex("EF3C8D"),
    ];

    public static Vector3 POS_POWERUP_CRIT_CHANCE_FLY;
    public static Vector3 POS_POWERUP_COOLDOWN_FLY;
    public static Vector3 POS_POWERUP_REVIVE_FLY;

    public void Init(Simulator sim, SoundManager soundManager) => throw new NotImplementedException();

    public void UpdateUi(float dt, Simulator sim, Taps taps) => throw new NotImplementedException();

    public void OnScreenSizeChanged(ScreenRes res) => throw new NotImplementedException();

    public UiState state { get; set; }

    public UiCommand? command { get; set; }

    public UiCommand? GetCommand()
    {
        var pending = command;
        command = null;
        return pending;
    }

    public bool IsUiCoveringGame() => throw new NotImplementedException();

    public bool IsInHubMenus() => throw new NotImplementedException();

    public bool IsAnyUiShown() => throw new NotImplementedException();

    public static string LevelString(int level) => level switch
    {
        0 => LM.Get("UI_LEVEL_COMMON"),
        1 => LM.Get("UI_LEVEL_UNCOMMON"),
        2 => LM.Get("UI_LEVEL_RARE"),
        3 => LM.Get("UI_LEVEL_EPIC"),
        4 => LM.Get("UI_LEVEL_LEGENDARY"),
        5 => LM.Get("UI_ARTIFACTS_MYTHICAL"),
        _ => throw new NotImplementedException(),
    };
}
