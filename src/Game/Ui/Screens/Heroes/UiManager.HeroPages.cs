using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// What the pages of a hero share: the head, the three tabs, and how heroes are shown and sorted.
public partial class UiManager
{
    public const float TabButton3X = 273f;
    public const float TabButton2X = 410f;

    /// <summary>Shows a hero at the head of a page.</summary>
    public void UpdatePanelHero(HeroDataBase heroBase, PanelHero panelHero)
    {
        if (!stateJustChanged)
            return;
        if (panelHero.heroPortrait != null)
            panelHero.SetHeroSprite(GetSpriteHeroPortrait(heroBase.id), heroBase.evolveLevel);
        panelHero.SetName(LM.Get(heroBase.nameKey));
        panelHero.panelHeroClass!.SetIcon(heroBase.heroClass);
    }

    public void SetHeroTabBarPositions()
    {
        bool hasTrinkets = sim.hasEverOwnedATrinket;
        bool isHinted = sim.HasTrinketTabHint();
        panelTrinketsScreen.SetTabLocked(!hasTrinkets && isHinted);
        SetTabButtonPositions(hasTrinkets || isHinted ? 3 : 2, panelGearScreen.buttonTab!, panelSkillsScreen.buttonTab!, panelTrinketsScreen.buttonTab!);
    }

    public static void SetTabButtonPositions(int numEnabled, GameButton b0, GameButton b1, GameButton b2)
    {
        switch (numEnabled)
        {
            case 3:
                PlaceTab(b0, TabButton3X, -TabButton3X);
                PlaceTab(b1, TabButton3X, 0f);
                PlaceTab(b2, TabButton3X, TabButton3X);
                break;
            case 2:
                SetTabButtonPositions(b0, b1);
                break;
            default:
                throw new EntryPointNotFoundException();
        }
        b2.raycastTarget.Active = numEnabled == 3;
    }

    internal static void SetTabButtonPositions(GameButton b0, GameButton b1)
    {
        PlaceTab(b0, TabButton2X, -TabButton2X / 2f);
        PlaceTab(b1, TabButton2X, TabButton2X / 2f);
    }

    private static void PlaceTab(GameButton button, float width, float x)
    {
        button.raycastTarget.Active = true;
        button.raycastTarget.Width = width;
        button.raycastTarget.X = x;
    }

    /// <summary>Unlocked heroes first, in their order; the others follow.</summary>
    public static List<HeroDataBase> SortHeroesByUnlocked(List<HeroDataBase> notSorted, HashSet<string> unlockedHeroIds)
    {
        List<HeroDataBase> sorted = [.. notSorted];
        for (int i = 0; i < sorted.Count; i++)
        {
            if (unlockedHeroIds.Contains(sorted[i].id))
                continue;
            int j = sorted.FindIndex(i + 1, hero => unlockedHeroIds.Contains(hero.id));
            if (j < 0)
                break;
            (sorted[i], sorted[j]) = (sorted[j], sorted[i]);
        }
        return sorted;
    }

    public string GetHeroIdOnScreen() => selectedHeroGearSkills!.GetId();

    public Picture GetHeroAvatar(SkinData skin) => GetHeroAvatar(skin.belongsTo.id, skin.index);

    public Picture GetHeroAvatar(int skinId) => GetHeroAvatar(sim.allSkins.First(skin => skin.id == skinId));

    /// <summary>Skins count from 1; one without a picture shows the first.</summary>
    public Picture GetHeroAvatar(string heroId, int skinIndex)
    {
        Picture[] avatars = spritesHeroPortraits[heroId];
        return avatars[skinIndex - 1 < avatars.Length ? skinIndex - 1 : 0];
    }

    private void LayOutHeroSubScreens(Node content)
    {
        panelHeroGearSkills = new PanelHero(PanelHero.Kind.HEADER);
        panelHeroGearSkills.Node.Add(panelSkillsScreen.buttonHeroNext.Node.FromTop(735f, 51f));
        AddPageTabs(content, panelGearScreen.buttonTab = PageTab(), panelSkillsScreen.buttonTab = PageTab(), panelTrinketsScreen.MakeTab());
        content.Add(panelHeroGearSkills.Node.FromTop(410f, 55f));
        SetTabButtonPositions(2, panelGearScreen.buttonTab, panelSkillsScreen.buttonTab, panelTrinketsScreen.buttonTab!);
    }

    /// <summary>The open tab and the edge below it are one sheet of paper.</summary>
    internal static void AddPageTabs(Node parent, params ReadOnlySpan<GameButton> tabs)
    {
        parent.Add(Stripe(147f, 62f, Color.FromHex("23606F")), Stripe(187f, 21f, Palette.Ink));
        foreach (GameButton tab in tabs)
            parent.Add(tab.Node);
        parent.Add(Stripe(184f, 11f, Palette.Paper), Stripe(192f, 5f, Color.FromHex("DDB57C")));
    }

    private static ColorBox Stripe(float y, float height, Color color) =>
        new ColorBox(color) { Size = new(820f, height), HitTarget = false }.FromTop(410f, y);

    /// <summary>The open page's tab cannot be pressed, and looks like a part of it.</summary>
    internal static GameButton PageTab() => new(Pictures.Get("screens/widgets#subtab-closed"), TabButton3X, 70f, TextStyles.Tab with { FontSize = 28f })
    {
        Node = { Anchor = Anchor.Top, Y = -152f },
        spriteNotInteractable = Pictures.Get("screens/widgets#subtab-open"),
        allowColorChangeInteractable = false,
        deltaScaleOnDown = 0f,
        allowColorChangeText = true,
        colorTextInteractable = Palette.Text,
        colorTextNotInteractable = Color.FromHex("8A2C40"),
    };
}
