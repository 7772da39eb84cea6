using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Render;

// The scene's nodes and pools, and how they fit the view.
public partial class RenderManager
{
    /// <summary>Depth of the scenery; the figures stand about 0.</summary>
    public const float BACKGROUND_DEPTH = 100f;

    private const float SHADOW_DEPTH = 50f;
    private const float CURTAIN_DEPTH = -20f;

    // The view at 9:16 and at 1:2; between them it grows, and the background with it.
    private const float WIDEST_ASPECT = 0.5625f;
    private const float CAMERA_SIZE = 1.33f;
    private const float CAMERA_SIZE_ADD = 0.27f;
    private const float BACKGROUND_STRETCH = 0.1f;

    /// <summary>The battle stands a little above the middle at 9:16, or the console would cover the feet of those in front.</summary>
    private const float BATTLE_LIFT = 0.05f;

    // Where pickups fly to, in model units; computed from the counters on the screen.
    public static Vector3 POS_GOLD_INV_DEFAULT;
    public static Vector3 POS_GOLD_INV_TIMECHALLENGE;
    public static Vector3 POS_CURRENCY_SIDE_INV;
    public static Vector3 POS_CURRENCY_DAILY_QUEST;
    public static Vector3 POS_CURRENCY_SHOP;

    /// <summary>The root of the battle. Off while a page hides all of it.</summary>
    public readonly Node _scene;

    /// <summary>Everything that the battle's pools show. Off while a screen covers it.</summary>
    public readonly Node _sceneRenderers = new("SceneRenderers");

    /// <summary>Pickups that fly over a screen. Hang it where they belong among the screens; its units stay the battle's.</summary>
    public readonly Node _uiSceneRenderers = new("UiSceneRenderers") { SortsByDepth = true };

    /// <summary>Damage and heal numbers, below all screens.</summary>
    public readonly Node _floaterContainer = new("Floaters");

    // What pickups fly to; the screens put their counters here.
    public Node _goldFlyTarget = new() { Anchor = Anchor.TopLeft };
    public Node _goldTimeChallengeFlyTarget = new() { Anchor = Anchor.TopLeft };
    public Node _currencySideFlyTarget = new() { Anchor = Anchor.TopRight };
    public Node _dailyQuestFlyTarget = new() { Anchor = Anchor.TopRight };
    public Node _shopFlyTarget = new() { Anchor = Anchor.BottomRight };

    private readonly Stage mainCam;
    private readonly ColorBox _blackCurtain = new(Color.Clear) { Size = new Vector2(10f), LocalPosition = new Vector3(0f, 0f, CURTAIN_DEPTH) };
    private readonly GroundShadows groundShadows = new() { LocalPosition = new Vector3(0f, 0f, SHADOW_DEPTH) };
    private readonly TimeWarpEffect timeWarp = new() { Node = { Active = false } };
    private readonly BackgroundSpineAnim _worldBackground = new() { LocalPosition = new Vector3(0f, 0f, BACKGROUND_DEPTH) };

    /// <summary>By <see cref="Environment.Bg"/>.</summary>
    private readonly Landscape[] _backgrounds =
        [.. new[] { "dungeon", "desert", "village", "forest", "dead-land", "lava", "rift-dungeon" }.Select(name => Landscape.Get("places/" + name))];

    private readonly PictureFont fontBitmapDamage = new(FontWeight.Black, 38f, Palette.Ink);
    private readonly PictureFont fontNormal = new(FontWeight.Black, 30f, Palette.Ink);

    private bool isViewNew = true;

    /// <summary>Pixels for one unit of the place's art.</summary>
    private float PlaceScale => mainCam.ViewSize.Y / mainCam.ViewHeight * _worldBackground.ScaleY / Sprite.ART_PER_UNIT;

    public RenderManager(Stage stage)
    {
        mainCam = stage;
        _scene = stage.World;
        _scene.Add(_worldBackground, _sceneRenderers, _blackCurtain);
        _sceneRenderers.Add(groundShadows, timeWarp.Node);
        stage.Canvas.Add(_floaterContainer, _goldFlyTarget, _goldTimeChallengeFlyTarget, _currencySideFlyTarget, _dailyQuestFlyTarget, _shopFlyTarget);
        stage.Root.Add(_uiSceneRenderers);
        _floaterContainer.ToBack();
        CreatePools();
        FitToView();
    }

    public void OnScreenSizeChanged(ScreenRes currentResolution)
    {
        SetCameraAndWorldSize(currentResolution);
        // The screens move their counters after this call.
        isViewNew = true;
    }

    public void SetCameraAndWorldSize(ScreenRes currentResolution)
    {
        float t = GameMath.Clamp((WIDEST_ASPECT - currentResolution.AspectRatio()) * 16f, 0f, 1f);
        _worldBackground.ScaleY = 1f + BACKGROUND_STRETCH * t;
        _scene.Y = BATTLE_LIFT * (1f - t);
        mainCam.ViewHeight = 2f * (CAMERA_SIZE + CAMERA_SIZE_ADD * t);
    }

    public void SetBg(Environment.Bg bg)
    {
        if (!Enum.IsDefined(bg))
            throw new NotImplementedException("No background for " + bg);
        Landscape place = _backgrounds[(int)bg];
        if (_worldBackground.Place == place)
            return;
        _worldBackground.Place?.Release();
        _worldBackground.Place = place;
        groundShadows.Hue = place.Shadow;
    }

    private void FitToView()
    {
        isViewNew = false;
        Vector3 unit = _uiSceneRenderers.Parent!.ToLocal(Vector3.UnitX) - _uiSceneRenderers.Parent.ToLocal(Vector3.Zero);
        _uiSceneRenderers.Scale = new Vector3(unit.X);
        _uiSceneRenderers.Position = _scene.Position;
        POS_GOLD_INV_DEFAULT = FindFlyTarget(_goldFlyTarget);
        POS_GOLD_INV_TIMECHALLENGE = FindFlyTarget(_goldTimeChallengeFlyTarget);
        POS_CURRENCY_SIDE_INV = FindFlyTarget(_currencySideFlyTarget);
        POS_CURRENCY_DAILY_QUEST = FindFlyTarget(_dailyQuestFlyTarget);
        POS_CURRENCY_SHOP = FindFlyTarget(_shopFlyTarget);
    }

    private Vector3 FindFlyTarget(Node target) => _scene.ToLocal(target.Position) with { Z = 0f };
}
