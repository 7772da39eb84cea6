using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelPrestige
{
    private const float WIDTH = 780f;
    private const float MIDDLE = WIDTH / 2f;
    private const string MYTHSTONE = "icons/interface#spriteIconMythstones";

    private static readonly Color water = Color.FromHex("7FB7EA");
    private static readonly Color waterInk = Color.FromHex("1E3E7A");
    private static readonly TextStyle onWater = TextStyles.Price with { Outline = waterInk };
    private static readonly TextStyle gain = TextStyles.Value with { FontSize = 30f, Color = Color.FromHex("7A1FB0") };

    /// <summary>Fills the room of the short info where that is left out.</summary>
    private readonly Node washing = Washing(0.6f);

    public PanelPrestige()
    {
        popupRect = new Node("Popup") { Size = new(WIDTH, evenBigHeight) };
        popupRect.Add(frame = new Image("screens/mode#frame") { Anchor = Anchor.Fill });
        paperBackground = new Image("screens/widgets#panel-paper") { Anchor = Anchor.Fill, OffsetMin = new(20f, paperSmallBottomDelta), OffsetMax = new(-20f, -22f), HitTarget = false };
        popupRect.Add(paperBackground);
        LayOutRun();
        LayOutButtons();
        LayOutLastRun();
        LayOutInfo();
        buttonCancel = new GameButton("screens/widgets#button-close") { Node = { Anchor = Anchor.TopRight, At = new(-20f, -14f) } };
        popupRect.Add(
            new Image("screens/widgets#ribbon-title") { Anchor = Anchor.Top, At = new(0f, -2f), Size = new(562f, 88f), HitTarget = false },
            textTitle = new Label("", TextStyles.Title with { FontSize = 39f }) { Anchor = Anchor.Top, At = new(0f, 1f), Size = new(440f, 50f) },
            buttonCancel.Node);
        Node.Add(new Backdrop(), popupRect);
    }

    // What this run gives, and how long it took.
    private void LayOutRun()
    {
        Node earned = Inset(214f);
        Node played = Inset(566f);
        textMythstoneInfos = [Caption(earned, 0, 168f), Caption(earned, 1, 168f)];
        textMythstoneAmounts = [Earned(earned, 0), Earned(earned, 1)];
        textTimePlayed = Caption(played, 0, 138f);
        textTimePlayedAmount = Value(played, 0);
        textStage = Caption(played, 1, 138f);
        textStageAmount = Value(played, 1);
        mythStoneCurrencyWidget = new MenuShowCurrency(true);
        gemStoneCurrencyWidget = new MenuShowCurrency(true);
        Node purse = new Node("Purse") { Layout = new Row { Spacing = 24f, Align = Align.Center }, FitWidth = Fit.Preferred, Height = 66f }.FromTop(MIDDLE, 334f);
        purse.Add(mythStoneCurrencyWidget.Node, gemStoneCurrencyWidget.Node);
        popupRect.Add(earned, played, purse);
        popupRect.Add(washing.FromTop(MIDDLE, 446f));
    }

    private static Node Inset(float x) => new Image("screens/widgets#panel-inset") { Size = new(336f, 164f), HitTarget = false }.FromTop(x, 186f);

    private static float RowY(int row) => 48f + 66f * row;

    private static Label Caption(Node parent, int row, float width)
    {
        Label label = new Label("", TextStyles.Sentence with { FontSize = 23f, Weight = FontWeight.Bold }) { Size = new(width, 34f), Align = Align.Left }.FromTop(18f + width / 2f, RowY(row));
        parent.Add(label);
        return label;
    }

    private static Label Value(Node parent, int row)
    {
        Label label = new Label("", TextStyles.Value with { FontSize = 26f }) { Size = new(160f, 38f), Align = Align.Right }.FromTop(240f, RowY(row));
        parent.Add(label);
        return label;
    }

    private static Label Earned(Node parent, int row)
    {
        Amount amount = new Amount(Pictures.Get(MYTHSTONE), "", gain with { FontSize = 28f }) { Pivot = new(1f, 0.5f) }.FromTop(318f, RowY(row));
        parent.Add(amount);
        return amount.Label;
    }

    // The gain sits on the edge of its button.
    private void LayOutButtons()
    {
        buttonsParent = new Node("Buttons") { Anchor = Anchor.Bottom, Y = buttonsYPosSmall };
        buttonPrestige = new GameButton(Drawn.Button(Palette.Buy), 338f, 106f, TextStyles.Price with { FontSize = 41f, Outline = Palette.Outline(Palette.Buy) });
        buttonMegaPrestige = new ButtonUpgradeAnim(338f, 106f, 34f, 30f) { iconUpType = ButtonUpgradeAnim.IconType.CREDITS, isLevelUp = true, spriteLevelUp = Pictures.Get("screens/mode#button-mega") };
        bgPrestige = Offer(-185f, buttonPrestige, out textAmountPrestige);
        bgMegaPrestige = Offer(185f, buttonMegaPrestige.gameButton, out textAmountMegaPrestige);
        buttonsParent.Add(bgPrestige, bgMegaPrestige);
        popupRect.Add(buttonsParent);
    }

    private static Node Offer(float x, GameButton button, out Label amount)
    {
        var offer = new Node("Offer") { X = x };
        var plate = new Image("screens/widgets#plate-gain") { Size = new(176f, 50f), At = new(0f, 5f), Rotation = x < 0f ? 2f : -2f, HitTarget = false };
        var earned = new Amount(Pictures.Get(MYTHSTONE), "", gain) { Y = 3f };
        amount = earned.Label;
        plate.Add(earned);
        button.Node.Y = -75f;
        offer.Add(button.Node, plate);
        return offer;
    }

    private void LayOutLastRun()
    {
        lastRunParent = new Node("LastRun") { Anchor = Anchor.Bottom };
        var sheet = new Image("screens/widgets#panel-paper") { Size = new(732f, 118f), Y = 111f, HitTarget = false };
        lastRunParent.Add(
            lastRunHeader = new Label("", TextStyles.OnWood with { FontSize = 29f }) { Size = new(560f, 40f), Y = 196f },
            sheet);
        lastRunTimePlayed = LastRunCaption(sheet, 0);
        lastRunStage = LastRunCaption(sheet, 1);
        lastRunMythstoneEarned = LastRunCaption(sheet, 2);
        sheet.Add(
            lastRunTimePlayedAmount = new Label("", TextStyles.Value) { Size = new(230f, 40f) }.FromTop(122f, 74f),
            lastRunStageAmount = new Label("", TextStyles.Value with { FontSize = 31f }) { Size = new(230f, 40f) }.FromTop(366f, 74f));
        Amount earned = new Amount(Pictures.Get(MYTHSTONE), "", TextStyles.Value with { FontSize = 31f }).FromTop(610f, 74f);
        lastRunMythstoneEarnedAmount = earned.Label;
        sheet.Add(earned);
        popupRect.Add(lastRunParent);
    }

    private static Label LastRunCaption(Node sheet, int column)
    {
        Label label = new Label("", TextStyles.Caption with { FontSize = 21f }) { Size = new(230f, 30f) }.FromTop(122f + 244f * column, 34f);
        sheet.Add(label);
        if (column > 0)
            sheet.Add(new ColorBox(Color.FromHex("E2C28E")) { Size = new(3f, 72f), HitTarget = false }.FromTop(244f * column, 52f));
        return label;
    }

    private void LayOutInfo()
    {
        bgWarningParent = new Image(Drawn.Panel(water)) { Size = smallInfoSize };
        var inside = new Node("Inside") { Anchor = Anchor.Fill, OffsetMin = new(3f, 10f), OffsetMax = new(-3f, -3f), Clips = true };
        smallCanvasGroup = new Node("Short") { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), Size = smallInfoSize };
        bigCanvasGroup = new Node("Long") { Anchor = Anchor.Top, Pivot = new(0.5f, 1f), Size = bigInfoSize, Active = false };
        header1 = Header(out textWhenPrestigeYouLL);
        header2 = Header(out prestigeInfoHeader);
        header2.Active = false;
        LayOutShortInfo();
        LayOutLongInfo();
        inside.Add(
            new Rays(Color.White.WithAlpha(0.17f)) { Anchor = Anchor.Top, At = new(194f, -190f) },
            smallCanvasGroup, bigCanvasGroup, header1, header2);
        bgWarningParent.Add(inside);
        buttonMoreInfo = Placing.InfoButton();
        buttonMoreInfo.deltaScaleOnDown = 0f;
        popupRect.Add(bgWarningParent, buttonMoreInfo.Node);
    }

    private static Node Header(out Label text)
    {
        var header = new Node("Header") { Anchor = Anchor.Top, Y = -40f };
        header.Add(text = new Label("", onWater) { Size = new(540f, 46f) });
        return header;
    }

    private void LayOutShortInfo()
    {
        TextStyle sentence = onWater with { FontSize = 24f, Weight = FontWeight.Bold };
        ColorBox floor = new ColorBox(Color.FromHex("5B93D0")) { Size = new(smallInfoSize.X, 90f), HitTarget = false }.FromTop(smallInfoSize.X / 2f, 357f);
        smallCanvasGroup.Add(
            floor,
            Washing(1f).FromTop(smallInfoSize.X / 2f, 190f),
            textRestart = new Label("", sentence) { Size = new(330f, 84f), Wraps = true }.FromTop(182f, 350f),
            textGetMythstones = new Label("", sentence) { Size = new(330f, 84f), Wraps = true }.FromTop(572f, 350f));
    }

    private static Node Washing(float scale)
    {
        var washing = new Node("Washing") { Scale = new(scale) };
        washing.Add(
            new Image("screens/mode#dishes") { At = new(-195f, 4f), HitTarget = false },
            new Image("screens/widgets#arrow") { Rotation = 90f, Scale = new(0.56f), HitTarget = false },
            new Image("screens/mode#clean-plate") { At = new(195f, -10f), Scale = new(1.08f), HitTarget = false });
        return washing;
    }

    private void LayOutLongInfo()
    {
        float middle = bigInfoSize.X / 2f;
        TextStyle sentence = onWater with { FontSize = 27f, Weight = FontWeight.Bold };
        var yellow = Color.FromHex("FFE98A");
        bigCanvasGroup.Add(
            prestigeInfoYouKeepEverything = new Label("", sentence) { Size = new(600f, 116f), Wraps = true }.FromTop(middle, 142f),
            Kept(),
            prestigeInfoButYouReset = new Label("", sentence) { Size = new(600f, 76f), Wraps = true }.FromTop(middle, 366f),
            Placing.Decor("screens/mode#dishes").FromTop(176f, 500f),
            prestigeInfoResetElemets = new Label("", sentence with { FontSize = 32f, Color = yellow }) { Size = new(340f, 150f), Wraps = true, LineSpacing = 1.2f }.FromTop(478f, 500f),
            prestigeInfoWhyPrestige = new Label("", onWater with { FontSize = 31f }) { Size = new(600f, 80f), Wraps = true }.FromTop(middle, 654f),
            prestigeInfoYouWillGetMyth = new Label("", sentence) { Size = new(340f, 80f), Wraps = true }.FromTop(206f, 772f),
            Placing.Decor("screens/mode#clean-plate").FromTop(500f, 780f));
        Amount amount = new Amount(Pictures.Get(MYTHSTONE), "", onWater with { FontSize = 44f, Color = yellow }).FromTop(206f, 842f);
        prestigeInfoMythAmount = amount.Label;
        buttonLessInfo = new GameButton(Drawn.Button(Palette.Info), 260f, 92f, TextStyles.Price with { Outline = Palette.Outline(Palette.Info) });
        bigCanvasGroup.Add(
            amount,
            prestigeInfoLastInfo = new Label("", sentence) { Size = new(600f, 80f), Wraps = true }.FromTop(middle, 932f),
            buttonLessInfo.Node.FromTop(middle, 1036f));
    }

    // All of this stays in the cupboard.
    private static Node Kept()
    {
        Image shelf = new Image("screens/widgets#panel-wood") { Size = new(560f, 104f), HitTarget = false }.FromTop(bigInfoSize.X / 2f, 262f);
        string[] things = ["gear#gear.HORATIO.0", "interface#trinketNormalSprite", "interface#iconTabHubArtifact", "interface#currencySprites-3", "interface#currencySprites-1"];
        for (int i = 0; i < things.Length; i++)
            shelf.Add(new Image("icons/" + things[i]) { Size = new(72f, 72f), HitTarget = false }.FromTop(72f + 104f * i, 48f));
        return shelf;
    }

    // In the corner of the short info, or where that would be.
    private void PlaceMoreInfo() => buttonMoreInfo.Node.At = isShowingSmallWarningInfo
        ? new Vector2(smallInfoSize.X / 2f - 46f, bgWarningParent.Y + smallInfoSize.Y / 2f - 42f)
        : new Vector2(MIDDLE - 70f, popupRect.Height / 2f - 334f);
}
