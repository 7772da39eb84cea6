using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

public partial class PanelLootItem
{
    public const float BIG_HEIGHT = 116f;

    private const float WIDTH = 576f;
    private const float AMOUNT_WIDTH = 238f;
    private const float SKIN_WIDTH = 360f;
    private const float SKIN_TEXT_X = 80f;

    private readonly Image strip, scrapsInstead;
    private readonly Label scrapsText;

    /// <summary>A narrow row, or a big one with a portrait and a picture of what was won.</summary>
    public PanelLootItem(bool isBig)
    {
        spriteTokens = Pictures.Get("icons/interface#spriteTokens");
        spriteScraps = Pictures.Get("icons/interface#spriteScraps");
        spriteCredits = Pictures.Get("icons/interface#spriteCredits");
        spriteTrinketBox = Pictures.Get("icons/interface#spriteTrinketBox");
        spriteGearLevels = [.. ((string[])["common", "uncommon", "rare", "epic", "legendary", "mythical"]).Select(level => Pictures.Get("icons/gear#frame-gear-" + level))];
        Node.Name = "Loot";
        Node.Anchor = Anchor.Top;
        heroPortrait = new HeroPortrait();
        iconBg = new Image((Picture?)null) { HitTarget = false, Anchor = Anchor.Left };
        icon = new Image((Picture?)null) { HitTarget = false };
        iconQuestionMark = new Image("screens/shop#ask") { HitTarget = false, Scale = new(0.52f) };
        iconRuneQuestionMark = new Image("icons/runes#frame-rune") { HitTarget = false, Anchor = Anchor.Left, Size = new(62f, 62f) };
        iconRuneQuestionMark.Add(new Image("screens/shop#ask") { HitTarget = false, Scale = new(0.42f) });
        strip = new Image(isBig ? "screens/widgets#panel-paper" : "screens/widgets#panel-inset") { HitTarget = false, Anchor = Anchor.Fill };
        textLootType = new Label("", TextStyles.Value with { FontSize = 25f }) { Anchor = Anchor.Left, Align = Align.Left };
        textLootAmount = new Label("", TextStyles.Value with { FontSize = 26f });
        Node.Add(strip, iconBg, iconRuneQuestionMark, heroPortrait.Node, textLootType, textLootAmount);
        iconBg.Add(icon, iconQuestionMark);
        scrapsInstead = new Image("screens/widgets#plate-gain") { Size = new(112f, 40f), Y = -34f, HitTarget = false, Active = false };
        var scraps = new Amount(spriteScraps, "", TextStyles.Value with { FontSize = 24f }) { Y = 2f };
        scrapsText = scraps.Label;
        scrapsInstead.Add(scraps);
        iconBg.Add(scrapsInstead);
        if (isBig)
            LayOutBig();
        else
            LayOutSmall();
    }

    private void LayOutSmall()
    {
        strip.OffsetMin = new Vector2(-12f, -9f);
        strip.OffsetMax = new Vector2(12f, 9f);
        iconBg.Size = new Vector2(58f, 58f);
        iconBg.X = iconRuneQuestionMark.X = 18f;
        // Its place counts from a little below its middle, so that both texts stand on one line.
        textLootType.Pivot = new Vector2(0f, 0.4f);
        heroPortrait!.Node.Anchor = Anchor.Left;
        heroPortrait.Node.Scale = new Vector3(0.8f);
        heroPortrait.Node.At = new Vector2(28f, 2f);
        SetCommonLayout();
    }

    private void LayOutBig()
    {
        Node.Size = new Vector2(600f, BIG_HEIGHT);
        heroPortrait!.Node.FromTop(62f, 56f);
        heroPortrait.Node.Scale = new Vector3(0.86f);
        textLootType.Style = TextStyles.Value with { FontSize = 24f, Color = Palette.SecondLine };
        textLootType.Size = new Vector2(350f, 34f);
        textLootType.FromTop(300f, 35f);
        textLootAmount.Size = new Vector2(350f, 38f);
        textLootAmount.Align = Align.Left;
        textLootAmount.FromTop(300f, 72f);
        iconBg.Size = new Vector2(92f, 92f);
        iconBg.FromTop(538f, 54f);
        icon.Size = new Vector2(92f, 92f);
        iconQuestionMark.Active = iconRuneQuestionMark.Active = false;
    }

    private void SetCommonLayout()
    {
        heroPortrait!.Node.Active = iconRuneQuestionMark.Active = iconQuestionMark.Active = false;
        iconBg.Active = true;
        Node.Size = new Vector2(WIDTH, normalHeight);
        Node.X = 0f;
        textLootType.Size = new Vector2(240f, 40f);
        textLootType.At = new Vector2(53f, -4f);
        textLootAmount.Anchor = Anchor.Right;
        textLootAmount.Align = Align.Right;
        textLootAmount.Pivot = new Vector2(0.5f);
        textLootAmount.Size = new Vector2(AMOUNT_WIDTH, 40f);
        textLootAmount.At = new Vector2(-119f, 0f);
    }

    // Two lines beside the portrait that begin at the same place.
    private void SetSkinLayout()
    {
        const float NAME_X = 125f;
        Node.Size = new Vector2(500f, skinHeight);
        Node.X = 20f;
        textLootType.At = new Vector2(SKIN_TEXT_X, -20f);
        textLootAmount.Anchor = Anchor.Left;
        textLootAmount.Align = Align.Left;
        textLootAmount.Pivot = new Vector2((NAME_X - SKIN_TEXT_X) / SKIN_WIDTH, 0.75f);
        textLootAmount.Size = new Vector2(SKIN_WIDTH, 40f);
        textLootAmount.At = new Vector2(NAME_X, 30f);
    }
}
