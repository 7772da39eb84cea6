using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The scene in a question about a trinket: it changes hands, or goes into the pot.</summary>
public class PanelTrinketPopup : VhoBehaviour
{
    private const float PORTRAIT_SCALE = 1.5f;

    public MenuShowCurrency menuShowCurrency;

    /// <summary>Who hands it over, and who gets it.</summary>
    public HeroPortrait[] heroPortraits;

    public TrinketUi trinketUi;
    public Node parentTransfer;
    public Label[] textDescs;

    private readonly Node parentDestroy;
    private TrinketUi meltedTrinket;

    public PanelTrinketPopup()
    {
        textDescs =
        [
            new Label("", TextStyles.Sentence with { FontSize = 28f, Weight = FontWeight.Bold }) { Y = -49f, Size = new(610f, 68f), Wraps = true },
            new Label("", TextStyles.Sentence with { Color = Palette.Description }) { Y = -114f, Size = new(610f, 68f), Wraps = true },
        ];
        // Taps belong to the popup below.
        Node.Add(parentTransfer = LayOutTransfer(), parentDestroy = LayOutDestroy(), textDescs[0], textDescs[1]);
    }

    public void SetTransfer(HeroDataBase heroFrom, HeroDataBase heroTo, Trinket trinket, Dictionary<string, Picture> spritesHeroPortrait)
    {
        Show(isTransfer: true);
        heroPortraits[0].SetHero(spritesHeroPortrait[heroFrom.id], heroFrom.evolveLevel, false, -5f);
        heroPortraits[1].SetHero(spritesHeroPortrait[heroTo.id], heroTo.evolveLevel, false, -5f);
        trinketUi.Init(trinket);
    }

    public void SetDestroy(Trinket trinket)
    {
        Show(isTransfer: false);
        meltedTrinket.Init(trinket);
        menuShowCurrency.SetCurrency(CurrencyType.SCRAPS, GameMath.GetDoubleString(trinket.GetDestroyReward()), true, GameMode.STANDARD);
    }

    private void Show(bool isTransfer)
    {
        parentTransfer.Active = isTransfer;
        parentDestroy.Active = !isTransfer;
        for (int i = 0; i < textDescs.Length; i++)
            textDescs[i].Text = LM.Get((isTransfer ? "TRINKET_TRANSFER_DESC" : "TRINKET_DESTROY_DESC") + i);
    }

    // A trinket on the washing line between two heroes.
    private Node LayOutTransfer()
    {
        Image scene = Scene("question-hand-over");
        heroPortraits = [new HeroPortrait { Node = { Scale = new(PORTRAIT_SCALE) } }, new HeroPortrait { Node = { Scale = new(PORTRAIT_SCALE) } }];
        trinketUi = new TrinketUi { Node = { Scale = new(1.12f) } };
        scene.Add(
            new Image("screens/wardrobe#washing-line") { HitTarget = false }.PivotFromTop(130f, 92f),
            heroPortraits[0].Node.FromTop(96f, 172f),
            heroPortraits[1].Node.FromTop(512f, 172f),
            trinketUi.Node.FromTop(304f, 202f),
            new Image("screens/wardrobe#peg") { HitTarget = false }.PivotFromTop(298f, 122f),
            new Image("screens/wardrobe#question-arrow") { HitTarget = false }.PivotFromTop(212f, 164f),
            new Image("screens/wardrobe#question-arrow") { HitTarget = false }.PivotFromTop(396f, 164f));
        return scene;
    }

    // The pot gives back what went into the trinket.
    private Node LayOutDestroy()
    {
        Image scene = Scene("question-melt");
        menuShowCurrency = new MenuShowCurrency(TextStyles.Gold with { FontSize = 34f });
        var purse = new Image("screens/widgets#panel-purse") { Size = new(196f, 84f), HitTarget = false };
        purse.Add(menuShowCurrency.Node);
        scene.Add(
            new Image("screens/items#pot") { Scale = new(0.88f), HitTarget = false }.PivotFromTop(144f, 156f),
            new Image("screens/items#whirl") { Scale = new(0.88f), HitTarget = false }.PivotFromTop(144f, 100f),
            (meltedTrinket = new TrinketUi { Node = { Scale = new(0.8f) } }).Node.FromTop(144f, 76f),
            new Image("screens/items#arrow-finer") { Scale = new(1.4f), HitTarget = false }.FromTop(316f, 146f),
            purse.FromTop(476f, 146f));
        return scene;
    }

    private static Image Scene(string picture) => new("screens/wardrobe#" + picture) { Y = 150f, HitTarget = false };
}
