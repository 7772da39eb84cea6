using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelHeroesRunes
{
    /// <summary>The longest list of one ring.</summary>
    private const int ROWS = 12;

    private const float ROW_STEP = PanelRune.HEIGHT + 8f;
    private const float STAGE_HEIGHT = 372f, RING_Y = 46f, LIST_TOP = 496f;

    // Around the ring: left, right, below.
    private static readonly Vector2[] slots = [new(-240f, -36f), new(240f, -36f), new(0f, -164f)];

    private Image imageBgLeft, imageBgMiddle, imageBgRight;

    /// <summary>Before there are runes and a shop: what the holes are for.</summary>
    private Image later;

    private Image rail;
    private Label textLater;

    public PanelHeroesRunes()
    {
        spriteRingBgNormal = Pictures.Get("screens/items#ring-ground");
        spriteRingBgGlow = Pictures.Get("screens/items#ring-ground-glow");
        spriteRuneBgNormal = Pictures.Get("screens/items#rune-slot");
        spriteRuneBgGlow = Pictures.Get("screens/items#rune-slot-glow");
        spriteRuneLineNormal = Pictures.Get("screens/items#rune-line");
        spriteRuneLineGlow = Pictures.Get("screens/items#rune-line-glow");
        LayOutList();
        LayOutHead();
    }

    private void LayOutHead()
    {
        var stage = new Node("Ring") { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), Y = -4f, Size = new(788f, STAGE_HEIGHT) };
        var room = new Node("Room") { Anchor = Anchor.Fill, Clips = true };
        room.Add(
            (imageBgLeft = Ground()).FromTop(114f, STAGE_HEIGHT / 2f), (imageBgMiddle = Ground()).FromTop(394f, STAGE_HEIGHT / 2f),
            (imageBgRight = Ground()).FromTop(674f, STAGE_HEIGHT / 2f));
        imageBgRight.ScaleX = -1f;
        var ground = new Node("Ground") { Y = RING_Y };
        var ring = new Node("Middle") { Y = RING_Y };
        room.Add(ground);
        ground.Add(imageRingBg = new Image(spriteRingBgNormal) { HitTarget = false });
        imageRing = new Image((Picture?)null) { Size = new(214f, 214f), HitTarget = false };
        ringRuneSlots = new RingRuneSlot[slots.Length];
        wornRunes = new Image[slots.Length];
        for (int i = 0; i < slots.Length; i++)
        {
            ringRuneSlots[i] = LayOutSlot(slots[i], ground);
            wornRunes[i] = new Image((Picture?)null) { At = slots[i], Size = new(72f, 72f), HitTarget = false, Enabled = false };
        }
        ringSpine = new RingSpine();
        ring.Add(imageRing, ringSpine.Node);
        foreach (RingRuneSlot slot in ringRuneSlots)
            ring.Add(slot.bgGlow);
        ring.Add(wornRunes);
        stage.Add(new Image("screens/items#frame-stage") { HitTarget = false }, room, new Image("screens/items#frame-stage-edge") { HitTarget = false }, ring);
        Node.Add(LayOutPlate(), stage);
    }

    private static Image Ground() => new((Picture?)null) { HitTarget = false };

    // The thread runs from the ring's rim to the slot.
    private static RingRuneSlot LayOutSlot(Vector2 place, Node ground)
    {
        float length = place.Length();
        var slot = new RingRuneSlot
        {
            bgGlow = new Image("screens/items#rune-slot") { At = place, HitTarget = false },
            line = new Image("screens/items#rune-line")
            {
                At = place / 2f,
                Size = new(17f, length),
                Stretches = true,
                HitTarget = false,
                Rotation = MathF.Atan2(place.Y, place.X) * 180f / MathF.PI + 90f,
            },
        };
        ground.Add(slot.line);
        slot.bgGlow.Behaviours.Add(slot);
        return slot;
    }

    private Image LayOutPlate()
    {
        var plate = new Image("screens/widgets#panel-paper") { Anchor = Anchor.Top, Y = -(STAGE_HEIGHT + 62f), Size = new(788f, 104f) };
        plate.Add(
            (textName = new Label("", TextStyles.Title with { FontSize = 30f }) { Size = new(740f, 36f) }).FromTop(394f, 27f),
            (textDesc = new Label("", TextStyles.Sentence with { FontSize = 21f, Color = Palette.Description }) { Size = new(730f, 50f), Wraps = true }).FromTop(394f, 68f));
        return plate;
    }

    private void LayOutList()
    {
        var list = new ScrollView { Anchor = Anchor.Fill, OffsetMin = Vector2.Zero, OffsetMax = new(0f, -LIST_TOP) };
        scrollviewContent = new Node("Runes") { Anchor = Anchor.FillTop, Pivot = new(0.5f, 1f), Height = 20f + ROWS * ROW_STEP };
        panelRunes = new PanelRune[ROWS];
        for (int i = 0; i < ROWS; i++)
        {
            panelRunes[i] = new PanelRune();
            scrollviewContent.Add(panelRunes[i].Node.FromTop(410f, 14f + PanelRune.HEIGHT / 2f + i * ROW_STEP));
        }
        list.Content = scrollviewContent;
        imageShopBg = new Image("screens/widgets#panel-wood") { Anchor = Anchor.Top, Y = -(LIST_TOP + 130f), Size = new(620f, 212f) };
        buttonShop = new GameButton(Drawn.Button(Palette.Info), 210f, 70f, TextStyles.Price with { FontSize = 29f, Outline = Palette.InfoInk });
        imageShopBg.Add(
            (textShopBg = new Label("", TextStyles.OnWood with { FontSize = 26f, Weight = FontWeight.Bold }) { Size = new(560f, 72f), Wraps = true }).FromTop(310f, 62f),
            buttonShop.Node.FromTop(310f, 148f));
        later = new Image("screens/widgets#panel-wood") { Anchor = Anchor.Top, Y = -(LIST_TOP + 84f), Size = new(620f, 112f), HitTarget = false };
        later.Add(textLater = new Label("", TextStyles.OnWood with { FontSize = 26f, Weight = FontWeight.Bold }) { Size = new(560f, 72f), Wraps = true, Y = 4f });
        rail = new Image("screens/items#wall-rail") { Anchor = Anchor.Top, Y = -(LIST_TOP + 350f), HitTarget = false };
        Node.Add(rail, list, imageShopBg, later);
    }
}
