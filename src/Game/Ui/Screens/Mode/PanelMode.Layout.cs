using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelMode
{
    private const float MIDDLE = 410f;
    private const float ROW_Y = -78f;
    private const int TILES = 6;
    private const float TILE_X = 264f;
    private const float TILE_Y = 276f;
    private const float FIRST_TILE_Y = -134f;
    private const float MERCHANT_Y = -2f;
    private const float MERCHANT_HEIGHT = 154f;

    private static readonly Color[] discs =
    [
        Color.FromHex("FFD98A"), Color.FromHex("A9E2FF"), Color.FromHex("D9B8F7"),
        Color.FromHex("FFC6DC"), Color.FromHex("DDF08A"), Color.FromHex("C4F4F0"),
    ];

    public PanelMode()
    {
        spriteAdventureEndModeBg = Pictures.Get("screens/mode#sink");
        spriteChallengeEndModeBg = Pictures.Get("screens/mode#back-door");
        Node.Name = "ModeTab";
        Node.Width = 820f;
        LayOutQuest();
        LayOutWayOut();
        LayOutMerchant();
    }

    private void LayOutQuest()
    {
        buttonSeeAllUnlocks = new GameButton(Drawn.Button(Palette.Info), 190f, 56f, TextStyles.Price with { FontSize = 27f, Outline = Palette.Outline(Palette.Info) });
        buttonSeeAllUnlocks.text!.OffsetMin = new Vector2(12f, 9f);
        panelNextUnlock = new PanelUnlock { Node = { Anchor = Anchor.Top, At = new(0f, ROW_Y) } };
        imageAllUnlocksCollected = new Image("screens/mode#order") { Size = new(822f, PanelUnlock.HEIGHT), Pivot = new(0.5f, 1f), Anchor = Anchor.Top, At = new(0f, ROW_Y), HitTarget = false };
        imageAllUnlocksCollected.Add(
            Placing.Decor("screens/mode#cat").FromTop(112f, 62f),
            textAllUnlocksCollected = new Label("", TextStyles.Value with { FontSize = 27f }) { Size = new(580f, 76f), Wraps = true, Align = Align.Left }.FromTop(500f, 58f));
        Node.Add(
            panelNextUnlock.Node,
            imageAllUnlocksCollected,
            buttonSeeAllUnlocks.Node.FromTop(640f, 37f),
            textNextUnlock = new Label("", TextStyles.OnWood with { Outline = Palette.Outline(Palette.ModeWall) }) { Size = new(430f, 44f), Align = Align.Left }.FromTop(305f, 38f));
    }

    // Plates go into the sink, whoever gives up leaves through the garden.
    private void LayOutWayOut()
    {
        var ground = new Node("WayOut") { Size = new(788f, 312f), Pivot = new(0.5f, 1f), Anchor = Anchor.Top, At = new(0f, -222f) };
        presrigeButtonParent = new Node("Prestige") { Size = new(330f, 170f) }.FromTop(590f, 124f);
        buttonPrestige = Placing.PalingButton(Palette.LevelUp, 330f, 106f, 41f);
        presrigeButtonParent.Add(
            prestigeLabel = new Label("", TextStyles.OnWood with { FontSize = 27f, Outline = Color.FromHex("0B4A40") }) { Size = new(330f, 38f) }.FromTop(165f, 22f),
            buttonPrestige.Node.FromTop(165f, 100f));
        buttonAbandonChallenge = new GameButton(Drawn.Button(Palette.Close), 300f, 106f, TextStyles.Price with { FontSize = 41f, Outline = Palette.Outline(Palette.Close) });
        ground.Add(
            imagePrestigeBgDecor = Placing.Decor("screens/mode#tiles"),
            imagePrestigeBg = Placing.Decor("screens/mode#sink"),
            presrigeButtonParent,
            buttonAbandonChallenge.Node.FromTop(612f, 130f));
        Node.Add(ground);
    }

    private void LayOutMerchant()
    {
        panelMerchantParent = new Node("MerchantParent") { Size = new(820f, 690f), Pivot = new(0.5f, 1f), Anchor = Anchor.Top, At = new(0f, panelMerchantUpPos) };
        panelMerchant = new Node("Merchant") { Anchor = Anchor.Fill };
        panelMerchantClosed = new Node("MerchantClosed") { Anchor = Anchor.Fill };
        toggleInfo = Placing.InfoButton();
        imageMerchant = Placing.Decor("screens/mode#merchant-peeks").FromTop(676f, -MERCHANT_Y);
        imageMerchant.Scale = new Vector3(0.86f);
        panelMerchantParent.Add(
            LayOutInfo(),
            imageMerchant,
            panelMerchant,
            panelMerchantClosed,
            Placing.Decor("screens/widgets#awning-purple").FromTop(MIDDLE, 94f),
            new Image("screens/widgets#sign-wood") { Size = new(360f, 50f), HitTarget = false }.FromTop(MIDDLE, 76f),
            textMerchant = new Label("", TextStyles.OnWood with { FontSize = 31f }) { Size = new(330f, 40f) }.FromTop(MIDDLE, 74f),
            toggleInfo.Node.FromTop(62f, 80f));
        LayOutTiles();
        panelMerchantClosed.Add(
            Placing.Decor("screens/mode#stall-closed").FromTop(MIDDLE, 259f),
            imageEyes = Placing.Decor("screens/mode#eyes").FromTop(193f, 208f),
            Placing.Decor("screens/mode#note").FromTop(570f, 282f),
            textMerchantClosed = new Label("", TextStyles.Sentence) { Size = new(330f, 96f), Wraps = true, Rotation = 2f }.FromTop(570f, 284f));
        Node.Add(panelMerchantParent);
    }

    private Node LayOutInfo()
    {
        mercanInfoParent = new Node("MerchantInfo") { Size = new(580f, 122f), Pivot = new(0.5f, 0f), Anchor = Anchor.TopLeft, At = new(304f, -44f) };
        mercanInfoParent.Add(
            new Image("screens/widgets#speech-bubble") { Size = new(580f, 122f), ScaleX = -1f, HitTarget = false },
            textMerchantInfo = new Label("", TextStyles.Sentence with { FontSize = 23f }) { Size = new(500f, 88f), Wraps = true, Align = Align.Left }.FromTop(274f, 57f));
        return mercanInfoParent;
    }

    private void LayOutTiles()
    {
        merchantItems = new MerchantItem[TILES];
        merchantItemLockeds = new Image[TILES];
        for (int i = 0; i < TILES; i++)
        {
            var at = new Vector2((i % 3 - 1) * TILE_X, FIRST_TILE_Y - i / 3 * TILE_Y);
            merchantItemLockeds[i] = new Image("screens/mode#crate") { HitTarget = false };
            merchantItems[i] = new MerchantItem { imageDisc = { Color = discs[i] } };
            foreach (Node place in (ReadOnlySpan<Node>)[merchantItemLockeds[i], merchantItems[i].Node])
            {
                place.Pivot = new Vector2(0.5f, 1f);
                place.Anchor = Anchor.Top;
                place.At = at;
                panelMerchant.Add(place);
            }
        }
    }
}
