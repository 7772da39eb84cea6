using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Who made this.</summary>
public class PanelCredits : VhoBehaviour
{
    public const string MAKER = "Tarrowin";

    private const float MIDDLE = 402f;

    public GameButton buttonBack;
    public Label textHeader, textTarrowin, textTarrowinContent, textSoundMusic, textSoundMusicContent, textAdditionalArt, textAdditionalArtContent, textWriting, textWritingContent, textCast, textCastContent0, textCastContent1;

    public PanelCredits()
    {
        var page = new HubPage();
        (buttonBack, textHeader) = (page.BackButton, page.Title);
        Node book = page.Book;
        Image hat = Placing.Decor("screens/mode#option-credits").FromTop(MIDDLE, 90f);
        hat.Scale = new Vector3(1.5f);
        book.Add(hat, Placing.Decor("screens/mode#cat").FromTop(MIDDLE, 1196f));
        textTarrowin = Caption(book, 176f, 44f);
        textTarrowinContent = Names(book, 236f, "Served hot since the first pot boiled over");
        textSoundMusic = Caption(book, 326f);
        textSoundMusicContent = Names(book, 384f, "Pots, pans, one kettle and a patient cat");
        textAdditionalArt = Caption(book, 474f);
        textAdditionalArtContent = Names(book, 550f, "Drawn with Skia and SDL\nLetters: Roboto");
        textWriting = Caption(book, 658f);
        textWritingContent = Names(book, 716f, "Grandmother’s recipe cards");
        textCast = Caption(book, 806f);
        textCastContent0 = Cast(book, 222f, "Horatio\nThour\nIda\nBramley\nDerek\nTabby\nJamie");
        textCastContent1 = Cast(book, 582f, "Milton\nDusty\nBeau\nSalty\nLord Drip\nPinch\nBasil");
        Node.Add(page);
    }

    public void InitStrings()
    {
        textHeader.Text = LM.Get("UI_BACK");
        textTarrowin.Text = MAKER;
        textSoundMusic.Text = LM.Get("UI_CREDITS_SOUND_MUSIC");
        textAdditionalArt.Text = LM.Get("UI_CREDITS_ADDITIONAL_ART");
        textWriting.Text = LM.Get("UI_CREDITS_WRITING");
        textCast.Text = LM.Get("UI_CREDITS_CAST");
    }

    private static Label Caption(Node book, float y, float size = 31f)
    {
        Label text = new Label("", TextStyles.Title with { FontSize = size }) { Size = new(640f, 56f) }.FromTop(MIDDLE, y);
        book.Add(text);
        return text;
    }

    private static Label Names(Node book, float y, string names)
    {
        Label text = new Label(names, TextStyles.Sentence with { FontSize = 26f, Color = Palette.SecondLine }) { Size = new(660f, 80f), Wraps = true }.FromTop(MIDDLE, y);
        book.Add(text);
        return text;
    }

    private static Label Cast(Node book, float x, string names)
    {
        Label text = new Label(names, TextStyles.Sentence with { FontSize = 26f, Color = Palette.SecondLine }) { Size = new(330f, 280f), Wraps = true, Align = Align.Top }.FromTop(x, 988f);
        book.Add(text);
        return text;
    }
}
