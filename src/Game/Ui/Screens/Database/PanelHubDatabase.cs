using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The hub's pages of all heroes and of all trinkets, with what both share.</summary>
public partial class PanelHubDatabase : VhoBehaviour
{
    public Node heroAvatarParent;
    public float heroAvatarButtonWidth = 146f, heroAvatarButtonInterval = 6f, heroAvatarButtonPadding = 46f;
    public ButtonNewHeroSelect[] buttonHeroes;
    public PanelGearScreen panelGear;
    public PanelHero panelHero;
    public GameButton buttonTabHeroes, buttonTabTrinkets;
    public MenuShowCurrency menuShowCurrency;

    /// <summary>His place in the row, where those who are unlocked come first.</summary>
    public int selectedHero;

    public GameButton buttonBack;
    public Label textHeader;

    /// <summary>One of them is shown: what he has, or how to find him.</summary>
    public Node heroItemsParent, heroUnlockHintParent;

    public Label heroUnlockHintLabel;

    /// <summary>Everything that belongs to the heroes alone.</summary>
    public Node heroesPage;

    public void InitStrings()
    {
        textHeader.Text = LM.Get("UI_HEROES");
        buttonTabHeroes.text!.Text = LM.Get("UI_OFFER_ITEMS");
        buttonTabTrinkets.text!.Text = LM.Get("UI_TAB_TRINKETS");
        trinketsLabel.Text = LM.Get("UI_TRINKET");
        trinketsDesc.Text = LM.Get("UI_TRINKET_DESC");
        foreach (ButtonNewHeroSelect button in buttonHeroes)
            button.gameButton.text!.Text = LM.Get("UI_NEW");
    }

    /// <summary>Makes a button for each hero.</summary>
    public void AddHeroes(int count)
    {
        float step = heroAvatarButtonWidth + heroAvatarButtonInterval;
        buttonHeroes = new ButtonNewHeroSelect[count];
        for (int i = 0; i < count; i++)
        {
            buttonHeroes[i] = new ButtonNewHeroSelect();
            buttonHeroes[i].Node.Anchor = Anchor.Left;
            buttonHeroes[i].Node.At = new Vector2(heroAvatarButtonPadding + heroAvatarButtonWidth / 2f + i * step, 0f);
            heroAvatarParent.Add(buttonHeroes[i].Node);
            // The next one's hat must not cover his flag.
            buttonHeroes[i].Node.ToBack();
        }
        heroAvatarParent.Width = count * step - heroAvatarButtonInterval + 2f * heroAvatarButtonPadding;
        SetSelectedHero(selectedHero);
    }

    public void SetSelectedHero(int index)
    {
        selectedHero = index;
        for (int i = 0; i < buttonHeroes.Length; i++)
            buttonHeroes[i].SetSelected(i == index);
    }
}
