using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class HubOptions
{
    private const string SIGNS = "screens/mode#option-";

    // Columns of the book, which is 804 wide.
    private const float LEFT = 222f;
    private const float RIGHT = 582f;
    private const float MIDDLE = 402f;
    private const float RIGHT_EDGE = 744f;
    private const float ENTRY = 348f;

    private static readonly Color line = Color.FromHex("E9D0A0");

    private readonly Node store;
    private readonly Image cup, medals;

    /// <summary>Under the three buttons of the account.</summary>
    private readonly Label[] storeCaptions = new Label[3];

    public HubOptions()
    {
        var page = new HubPage();
        (buttonBack, textHeader) = (page.BackButton, page.Title);
        enabledButtonSprite = Drawn.Button(Palette.Buy);
        disabledButtonSprite = Drawn.Button(Palette.Cannot);
        googlePlayIcon = Pictures.Get(SIGNS + "jar-lid");
        (cup, medals) = (Placing.Decor(SIGNS + "trophy-prize"), Placing.Decor(SIGNS + "ranks-prize"));
        Node book = page.Book;
        LayOutSwitches(book);
        book.Add(
            (buttonAdvancedOptions = Entry("advanced", Palette.Tile)).Node.FromTop(LEFT, 500f),
            (buttonContact = Entry("support", Palette.Tile)).Node.FromTop(RIGHT, 500f),
            (buttonWiki = Entry("wiki", Palette.Tile)).Node.FromTop(LEFT, 632f),
            (buttonCommunity = Entry("community", Palette.Tile)).Node.FromTop(RIGHT, 632f),
            (store = LayOutStore()).FromTop(MIDDLE, 852f),
            (buttonCredits = Entry("credits", Palette.Tile)).Node.FromTop(LEFT, 1078f),
            (buttonDeleteSave = Entry("trash", Color.FromHex("F0A08A"))).Node.FromTop(RIGHT, 1078f));
        buttonCredits.text!.Text = PanelCredits.MAKER;
        LayOutFoot(book);
        panelAdvancedOptions = new PanelAdvancedOptions();
        Node.Add(page, panelAdvancedOptions.Node);
    }

    /// <summary>What leads nowhere goes; the others close up, and one alone in its row takes all of it.</summary>
    public void ShowLinks(bool hasSupport, bool hasWiki, bool hasCommunity)
    {
        (buttonContact.Node.Active, buttonWiki.Node.Active, buttonCommunity.Node.Active) = (hasSupport, hasWiki, hasCommunity);
        GameButton[] shown = [.. ((GameButton[])[buttonAdvancedOptions, buttonContact, buttonWiki, buttonCommunity]).Where(entry => entry.Node.Active)];
        bool isOneRow = shown.Length <= 2;
        for (int i = 0; i < shown.Length; i++)
        {
            bool isAlone = i % 2 == 0 && i == shown.Length - 1;
            shown[i].Node.Width = isAlone ? ENTRY + RIGHT - LEFT : ENTRY;
            shown[i].Node.FromTop(isAlone ? MIDDLE : i % 2 == 0 ? LEFT : RIGHT, isOneRow ? 522f : 500f + 132f * (i / 2));
        }
        store.FromTop(MIDDLE, isOneRow ? 800f : 852f);
    }

    /// <summary>Nobody has prizes who is not signed in.</summary>
    public void ShowPrizes(bool isSignedIn) => cup.Alpha = medals.Alpha = isSignedIn ? 1f : 0.4f;

    private void LayOutSwitches(Node book)
    {
        buttonSoundOnOff = new ButtonOnOff { Node = { Scale = new(1.35f) } };
        buttonMusicOnOff = new ButtonOnOff { Node = { Scale = new(1.35f) } };
        buttonLanguage = new GameButton(Drawn.Button(Palette.Info), 240f, 84f, TextStyles.Price with { FontSize = 30f, Outline = Palette.Outline(Palette.Info) });
        textSoundOnOff = Row(book, 0, "sound", buttonSoundOnOff.Node);
        textMusicOnOff = Row(book, 1, "music", buttonMusicOnOff.Node);
        textLanguage = Row(book, 2, "language", buttonLanguage.Node);
    }

    private static Label Row(Node book, int index, string sign, Node wish)
    {
        float y = 94f + 118f * index;
        Label text = new Label("", TextStyles.Title with { FontSize = 34f }) { Size = new(300f, 50f), Align = Align.Left, MinFontSize = 18f }.FromTop(318f, y);
        book.Add(
            Placing.Decor(SIGNS + sign).FromTop(92f, y),
            text,
            wish.FromTop(RIGHT_EDGE - wish.Width * wish.ScaleX / 2f, y),
            new ColorBox(line) { Size = new(690f, 3f), HitTarget = false }.FromTop(MIDDLE, y + 59f));
        return text;
    }

    private static GameButton Entry(string sign, Color face)
    {
        var button = new GameButton(Drawn.Button(face), ENTRY, 112f)
        {
            spriteNotInteractable = Drawn.Button(Palette.Cannot),
            allowColorChangeInteractable = false,
            allowColorChangeText = true,
            colorTextInteractable = Palette.Text,
            colorTextNotInteractable = Color.FromHex("A08C7A"),
        };
        Image icon = Placing.Decor(SIGNS + sign).FromTop(56f, 50f);
        icon.Scale = new Vector3(0.88f);
        button.Node.Add(icon, button.text = new Label("", TextStyles.Value with { FontSize = 27f }) { Size = new(226f, 60f), Align = Align.Left, MinFontSize = 16f }.FromTop(220f, 51f));
        return button;
    }

    // The account that keeps trophies, ranks and a copy of the game.
    private Node LayOutStore()
    {
        var shelf = new Image("screens/widgets#panel-wood") { Size = new(708f, 300f), HitTarget = false };
        buttonAchievements = Shelf("trophy", Palette.Buy, Color.FromHex("DDF6A6"), out achievementsIcon);
        buttonLeaderboards = Shelf("ranks", Palette.Buy, Color.FromHex("DDF6A6"), out leaderboardsIcon);
        buttonCloudSave = Shelf("jar-lid", Color.FromHex("9A6A58"), Color.FromHex("714539"), out cloudSaveIcon);
        achievementsIcon.Add(cup);
        leaderboardsIcon.Add(medals);
        cloudSaveIcon.Parent!.Add(Placing.Decor(SIGNS + "jar").FromTop(104f, 72f));
        cloudSaveIcon.ToFront();
        shelf.Add(
            storeName = new Label("", TextStyles.OnWood with { FontSize = 30f }) { Size = new(560f, 42f) }.FromTop(354f, 40f),
            buttonAchievements.Node.FromTop(132f, 154f),
            buttonLeaderboards.Node.FromTop(354f, 154f),
            buttonCloudSave.Node.FromTop(576f, 154f));
        for (int i = 0; i < storeCaptions.Length; i++)
            shelf.Add(storeCaptions[i] = new Label("", TextStyles.OnWood with { FontSize = 24f }) { Size = new(208f, 34f) }.FromTop(132f + 222f * i, 256f));
        return shelf;
    }

    // The signs change their colour, so each has a plate on which it can be read.
    private static GameButton Shelf(string sign, Color face, Color plate, out Image icon)
    {
        var button = new GameButton(Drawn.Button(face), 208f, 158f) { allowColorChangeInteractable = false };
        button.Node.Add(
            new Image("screens/mode#disc") { Color = plate, Size = new(160f, 112f), Y = 6f, HitTarget = false },
            icon = Placing.Decor(SIGNS + sign));
        icon.Y = 6f;
        return button;
    }

    private void LayOutFoot(Node book)
    {
        TextStyle small = TextStyles.Caption with { FontSize = 23f };
        playfabidCoppier = new GameButton(Drawn.Button(Palette.Tile), 76f, 76f);
        Image sheets = Placing.Decor(SIGNS + "copy");
        sheets.Scale = new Vector3(0.8f);
        sheets.Y = 5f;
        playfabidCoppier.Node.Add(sheets);
        var corner = new Image((Picture?)null) { Size = new(240f, 44f) };
        buttonSecret = new GameButton { raycastTarget = corner, deltaScaleOnDown = 0f };
        corner.Behaviours.Add(buttonSecret);
        book.Add(
            corner.FromTop(170f, 1188f),
            textVersion = new Label("", small) { Size = new(240f, 34f), Align = Align.Left }.FromTop(170f, 1188f),
            textPlayfabId = new Label("", small) { Size = new(560f, 34f), Align = Align.Left }.FromTop(330f, 1226f),
            textCopied = new Label("", TextStyles.Value with { FontSize = 25f, Color = Color.FromHex("4E9A12") }) { Size = new(280f, 40f), Align = Align.Right, Alpha = 0f }.FromTop(524f, 1206f),
            playfabidCoppier.Node.FromTop(716f, 1206f));
    }
}
