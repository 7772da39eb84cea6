using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;
using SkiaSharp;

namespace Ui;

public partial class PanelHubModeSetup
{
    private const string HUB = "screens/hub#";
    private const float WIDTH = 732f;
    private const float PICTURE_HEIGHT = 330f;
    private const float TABLE_HEIGHT = 304f;
    private const float PLATE = 124f;
    private const float LONGEST_ROW = 570f;
    private const float HERO_HEIGHT = 186f;

    private static readonly Picture[] spritesPlate = [.. Enumerable.Range(0, 7).Select(i => Pictures.Get(HUB + "plate-" + i))];
    private static readonly Picture[] spritesPlateRim = [.. Enumerable.Range(0, 7).Select(i => Pictures.Get(HUB + "plate-rim-" + i))];

    // Who is chosen sits behind the edge of a plate.
    private readonly Image[] plateRims = new Image[5];

    private readonly Column parts = new() { Align = Align.Bottom, Padding = new(0f, 0f, 0f, 24f) };
    private readonly Node places = new("Places") { Y = 20f };

    // Pictures of all sizes meet here; each is as high as its panel allows.
    private readonly Node rewardPlace = new("Reward") { Y = 5f };
    private readonly Image rewardDisc = new("screens/mode#disc") { HitTarget = false, Color = Color.FromHex("CFC8FF"), Y = 5f };

    public PanelHubModeSetup()
    {
        spritesModeStandard = Pictures.Get("icons/interface#spritesModeStandard");
        spritesModeCrusade = Pictures.Get("icons/interface#spritesModeCrusade");
        spritesChallengeIconStandard = Pictures.Get("icons/interface#spritesChallengeIconStandard");
        spritesChallengeIconCrusade = Pictures.Get("icons/interface#spritesChallengeIconCrusade");
        var page = new HubPage(160f);
        (buttonBack, textHeader) = (page.BackButton, page.Title);
        textHeader.Align = Align.Center;
        textHeader.FromTop(410f, 42f);
        panelBg = new Node("Table") { Size = new(WIDTH, panelHightForRift), Layout = parts };
        panelBg.Add(LayOutRift(), LayOutGoal(), LayOutTeam(), LayOutReward());
        modeImageParent = new Node("Mode") { Size = new(WIDTH, PICTURE_HEIGHT), Y = 360f };
        modeImageParent.Add(imageModeBg = new Image(spritesModeStandard) { HitTarget = false });
        buttonStart = Placing.GreenButton(508f, 118f, 47f);
        buttonStart.Node.Anchor = Anchor.Bottom;
        buttonStart.Node.Y = 83f;
        randomTeam = new GameButton("screens/widgets#button-random");
        page.Add(LayOutTitle().FromTop(410f, 162f), modeImageParent, panelBg, buttonStart.Node, randomTeam.Node.FromBottom(135f, 83f));
        Node.Add(page);
    }

    private Node LayOutTitle()
    {
        var row = new Node("Title") { Size = new(700f, 60f), Layout = new Row { Align = Align.Center, Spacing = 26f } };
        row.Add(Placing.Decor(HUB + "flourish"), textTitle = new Label("", TextStyles.Title with { FontSize = 42f }) { FitWidth = Fit.Preferred }, Placing.Decor(HUB + "flourish"));
        return row;
    }

    private Node LayOutRift()
    {
        const float SCALE = 0.9f;
        riftInfosParent = new Node("Rift") { Size = new(WIDTH, PICTURE_HEIGHT), Active = false };
        Picture place = Landscape.Get("places/rift-dungeon").Cut(SKRect.Create(-35f, 232f, 716f / SCALE, 310f / SCALE), SCALE);
        Image sign = Placing.Decor(HUB + "sign-number");
        sign.Add(selectedRiftNo = new Label("", TextStyles.OnWood with { FontSize = 54f }) { Size = new(110f, 70f), Y = 2f });
        buttonSelectRift = Placing.PalingButton(Palette.Info, 208f, 66f, 26f);
        buttonSelectRift.Node.Add((riftDiscoveryNotificationBadge = new NotificationBadge { Node = { Anchor = Anchor.TopRight, At = new(-8f, -6f) } }).Node);
        buttonRiftInfo = Placing.InfoButton();
        riftEffectsParent = new Node("Effects") { Size = new(420f, 92f), Scale = new(0.8f), Layout = new Row { Align = Align.Right, Spacing = 16f } };
        riftInfosParent.Add(
            new Image(place) { HitTarget = false, Y = 1f },
            new ColorBox(Color.FromHex("2C1F62").WithAlpha(0.72f)) { Size = new(716f, 84f), HitTarget = false }.FromTop(WIDTH / 2f, 277f),
            new Image(HUB + "frame-setup") { HitTarget = false, Color = Color.FromHex("A87CF0") },
            sign.FromTop(WIDTH / 2f, 208f),
            buttonSelectRift.Node.FromTop(122f, 50f),
            buttonRiftInfo.Node.FromTop(688f, 46f),
            riftEffectsHeader = new Label("", TextStyles.Name with { FontSize = 27f, Color = Palette.WoodText }) { Size = new(300f, 40f), Align = Align.Left }.FromTop(178f, 282f),
            riftEffectsParent.FromTop(546f, 280f));
        return riftInfosParent;
    }

    private Node LayOutGoal()
    {
        challengePanel = new Image("screens/widgets#panel-wood") { Size = new(WIDTH, 74f), HitTarget = false };
        timePanel = new Image("screens/widgets#panel-purse") { Size = new(172f, 50f), HitTarget = false }.FromTop(626f, 34f);
        timePanel.Add(
            new Image("screens/hud#clock") { Size = new(44f, 44f), HitTarget = false }.FromTop(34f, 23f),
            textTime = new Label("", TextStyles.Value with { FontSize = 32f }) { Size = new(100f, 40f), Align = Align.Left }.FromTop(114f, 23f));
        Node sign = new Node("Sign") { Scale = new(0.66f) }.FromTop(50f, 33f);
        sign.Add(imageModeChallengeIcon = new Image(spritesChallengeIconStandard) { HitTarget = false });
        challengePanel.Add(
            sign,
            textChallenge = new Label("", TextStyles.OnWood with { FontSize = 31f }) { Size = new(440f, 44f), Align = Align.Left }.FromTop(304f, 34f),
            timePanel);
        return challengePanel;
    }

    private Node LayOutTeam()
    {
        int heroes = plateRims.Length;
        teamSelectPanel = new Node("Team") { Size = new(WIDTH, TABLE_HEIGHT + 46f) };
        buttonsSelect = new GameButton[heroes + 1];
        buttonsSelected = new GameButton[heroes + 1];
        heroPortraits = new HeroPortrait[heroes];
        Picture napkin = Pictures.Get("screens/widgets#place-ring-free");
        buttonsSelect[0] = Named(new GameButton(napkin));
        buttonsSelect[0].Node.Add(Placing.Decor(HUB + "plus"));
        buttonSelectTotem = new ButtonSelectTotem(napkin, napkin, 128f);
        buttonSelectTotem.imageIcon.Y = 12f;
        buttonsSelected[0] = Named(buttonSelectTotem.gameButton);
        for (int i = 0; i < heroes; i++)
        {
            buttonsSelect[i + 1] = Named(new GameButton("screens/widgets#place-free"));
            buttonsSelected[i + 1] = Named(TakenPlace(out heroPortraits[i], out plateRims[i]));
        }
        for (int i = 0; i <= heroes; i++)
            places.Add(buttonsSelect[i].Node, buttonsSelected[i].Node);
        var cloth = new Image(HUB + "tablecloth") { Anchor = Anchor.Bottom, Pivot = new(0.5f, 0f), HitTarget = false };
        cloth.Add(places);
        teamSelectPanel.Add(cloth, textSelectTeam = new Label("", TextStyles.Title with { FontSize = 29f }) { Size = new(640f, 40f) }.FromTop(WIDTH / 2f, 20f));
        return teamSelectPanel;
    }

    private static GameButton TakenPlace(out HeroPortrait portrait, out Image rim)
    {
        var touched = new Image((Picture?)null) { Name = "Place", Size = new(PLATE, PLATE) };
        var button = new GameButton { raycastTarget = touched };
        touched.Behaviours.Add(button);
        portrait = new HeroPortrait { spritesHeroLevelBg = spritesPlate, spritesHeroLevelFrame = spritesPlate };
        portrait.bg.Enabled = false;
        portrait.hero.Size = new Vector2(116f, 116f);
        portrait.hero.Y = 10f;
        touched.Add(portrait.Node, rim = new Image(spritesPlateRim[0]) { HitTarget = false });
        return button;
    }

    private static GameButton Named(GameButton place)
    {
        place.Node.Add(place.text = new Label("", TextStyles.Name with { FontSize = 25f, Outline = Color.FromHex("7C2A2A") }) { Y = -104f, Size = new(140f, 36f) });
        return place;
    }

    // More than five places move closer together.
    private void FitPlaces(float length) => places.Scale = new Vector3(MathF.Min(1f, LONGEST_ROW / MathF.Max(1f, length)));

    private Node LayOutReward()
    {
        const float CAT = 0.86f;
        rewardBg = new Image("screens/widgets#panel-paper") { Size = new(560f, 140f), HitTarget = false };
        heroAnimation = new HeroAnimation { Node = { At = new(-18f, -HERO_HEIGHT / 2f) } };
        imageAllUnlocksCollected = new Image("screens/mode#cat") { HitTarget = false, Active = false, At = new(-170f, 4f), Scale = new(CAT) };
        imageAllUnlocksCollected.Add(textAllUnlocksCollected = new Label("", TextStyles.Title with { FontSize = 31f }) { Size = new(360f, 110f), Wraps = true, Align = Align.Left, X = 296f, Scale = new(1f / CAT) });
        rewardPlace.Add(
            imageRewardBackground = new Image((Picture?)null) { HitTarget = false, Active = false, Scale = new(0.58f) },
            imageReward = new Image((Picture?)null) { HitTarget = false },
            heroAnimation.Node);
        rewardBg.Add(
            rewardDisc,
            rewardPlace,
            imageAllUnlocksCollected,
            textNextReward = new Label("", TextStyles.Caption with { FontSize = 23f }) { Size = new(290f, 30f), Align = Align.Left, X = 140f },
            textReward = new Label("", TextStyles.Title with { FontSize = 32f }) { Size = new(290f, 65f), Align = Align.Left, Wraps = true, X = 140f });
        return rewardBg;
    }
}
