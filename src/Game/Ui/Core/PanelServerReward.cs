using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The list of a present from the backend, below the question whether to take it.</summary>
public class PanelServerReward : VhoBehaviour
{
    public MenuShowCurrency[] menuShowCurrencies;
    public Label textDesc;
    public float timer;

    public PanelServerReward()
    {
        // It lies over the general popup and must let its buttons be pressed.
        Node.TakesInput = false;
        var rows = new Node("Currencies") { At = new(0f, 0f), Size = new(600f, 130f), Layout = new Grid { CellSize = new(176f, 54f), Spacing = new(12f, 12f), Columns = 3, Align = Align.Center } };
        menuShowCurrencies = new MenuShowCurrency[5];
        for (int i = 0; i < menuShowCurrencies.Length; i++)
            rows.Add((menuShowCurrencies[i] = new MenuShowCurrency()).Node);
        Node.Add(textDesc = new Label("", TextStyles.Sentence) { At = new(0f, 110f), Size = new(580f, 70f), Wraps = true }, rows);
    }

    public void Refresh()
    {
        PlayfabManager.RewardData reward = Main.rewardToClaim!;
        textDesc.Text = reward.desc;
        int row = 0;
        Show(CurrencyType.CREDITS, reward.amountCredits, ref row);
        Show(CurrencyType.MYTHSTONES, reward.amountMythstones, ref row);
        Show(CurrencyType.SCRAPS, reward.amountScraps, ref row);
        Show(CurrencyType.TOKENS, reward.amountToken, ref row);
        Show(CurrencyType.AEONS, reward.amountAeons, ref row);
        for (int i = 0; i < menuShowCurrencies.Length; i++)
            menuShowCurrencies[i].Node.Active = i < row;
    }

    private void Show(CurrencyType currency, double amount, ref int row)
    {
        if (amount > 0.0)
            menuShowCurrencies[row++].SetCurrency(currency, GameMath.GetDoubleString(amount), true, GameMode.STANDARD);
    }
}
