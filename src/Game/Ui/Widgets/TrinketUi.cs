using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>A trinket as it hangs: the body tells its quest, the colour its rarity, and everything on it an effect.</summary>
public class TrinketUi : VhoBehaviour
{
    private const int SHINES = 2;

    // By body: both shines, then the places of common effects in the middle, left and right, and the heights of the others.
    private static readonly Places[] places =
    [
        new(new(-29f, 33f), new(3f, -24f), new(0f, -56f), new(-55f, -22f), new(55f, -22f), 8f, 60f),
        new(new(-29f, 33f), new(3f, -24f), new(0f, -54f), new(-38f, -29f), new(38f, -29f), 8f, 57f),
        new(new(-28f, 22f), new(23f, -16f), new(0f, -55f), new(-49f, -31f), new(49f, -31f), 1f, 59f),
        new(new(-17f, 20f), new(20f, -24f), new(0f, -54f), new(-53f, -33f), new(53f, -33f), -4f, 58f),
        new(new(-18f, 31f), new(18f, -24f), new(0f, -55f), new(-52f, -42f), new(52f, -42f), 8f, 61f),
        new(new(-18f, 23f), new(3f, -21f), new(0f, -52f), new(-39f, -36f), new(39f, -36f), 3f, 53f),
    ];

    private readonly record struct Places(Vector2 Shine0, Vector2 Shine1, Vector2 Middle, Vector2 Left, Vector2 Right, float SpecialY, float SecondaryY);

    public Trinket? simTrinket;
    public Image imageBg, imageBody;
    public Image[] icons = [];
    public int numEffects;

    /// <summary>Shows a trinket that nobody owns.</summary>
    public bool randomTrinket;

    public TrinketUi()
    {
        Node.Size = new Vector2(110f, 120f);
        Node.Add(
            imageBg = new Image((Picture?)null) { HitTarget = false },
            imageBody = new Image((Picture?)null) { HitTarget = false });
    }

    /// <summary>Whoever owns the picture says when it is made.</summary>
    public override void Register()
    {
    }

    public void Init(Trinket? trinket)
    {
        if (simTrinket == trinket)
            return;
        simTrinket = trinket;
        Init();
    }

    public override void Init()
    {
        if (randomTrinket)
            simTrinket = Trinket.GetRandom();
        foreach (Image icon in icons)
            icon.Destroy();
        icons = [];
        imageBg.Active = imageBody.Active = simTrinket != null;
        if (simTrinket == null)
            return;
        int body = simTrinket.req.GetBodySpriteIndex();
        if (body < 0 || body >= places.Length)
            throw new NotImplementedException($"There is no trinket body {body}.");
        UiData data = UiData.inst;
        Show(imageBg, data.spriteTrinketBgs[body]);
        Show(imageBody, data.spriteTrinketBodies[body]);
        imageBody.Color = UiManager.colorTrinketLevels[simTrinket.GetRarity()];
        numEffects = simTrinket.effects.Count;
        var made = new List<Image>
        {
            Icon(data.spriteTrinketShines[body * SHINES], places[body].Shine0),
            Icon(data.spriteTrinketShines[body * SHINES + 1], places[body].Shine1),
        };
        foreach (TrinketEffect effect in simTrinket.effects)
            AddIcons(effect, places[body], made);
        icons = [.. made];
    }

    private void AddIcons(TrinketEffect effect, Places at, List<Image> made)
    {
        SpriteHandle[] sprites = effect.GetSprites();
        Vector2[] points = effect.GetGroup() switch
        {
            TrinketEffectGroup.SPECIAL => [new(0f, at.SpecialY)],
            TrinketEffectGroup.SECONDARY => [new(0f, at.SecondaryY)],
            _ => sprites.Length switch
            {
                1 => [at.Middle],
                2 => [at.Left, at.Right],
                3 => [at.Middle, at.Left, at.Right],
                _ => throw new NotImplementedException($"A common effect has {sprites.Length} pictures."),
            },
        };
        for (int i = 0; i < points.Length; i++)
            made.Add(Icon(UiData.inst.Get(sprites[i]), points[i]));
    }

    private Image Icon(Picture picture, Vector2 at)
    {
        var icon = new Image(picture) { HitTarget = false, At = at };
        Node.Add(icon);
        return icon;
    }

    private static void Show(Image image, Picture picture)
    {
        image.Picture = picture;
        image.SetNativeSize();
    }
}
