using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>One rift of the list: its rules and what it pays, or why it cannot be played yet.</summary>
public partial class RiftOptionWidget : VhoBehaviour
{
    public static readonly Color lockedBackgroundColor = Color.FromHex("B9B0F7");
    public static readonly Color normalBackgroundColor = Color.White;
    public static readonly Color lockedNameColor = Color.FromHex("5E4A74");
    public static readonly Color normalNameColor = Palette.Text;

    public Image background, selectionFrame;
    public List<RiftEffectImage> riftEffectImages = [];
    public Node riftEffectsParent, lockedRiftParent, discoveryHintParent, currencyRewardsParent;
    public Label riftName, riftDifficulty, lockHint, discoveryHintText, currencyRewardAmount;

    /// <summary>The first win's reward, or the dust of every further one. One of the two captions stands above it.</summary>
    public Image rewardBoard;
    public Label riftRecord, firstTimeRewardLabel;
    public Image currencyRewardIcon, currencyRewardBackground;
    public GameButton button;
    public Action<int>? onClicked;

    /// <summary>Its place among the rows that are shown, not in the list of rifts.</summary>
    public int riftIndex;

    public bool isLocked;

    public void SetSelected()
    {
        selectionFrame.Active = true;
        // Its frame lies over the neighbours.
        Node.ToFront();
    }

    public void SetUnlselected() => selectionFrame.Active = false;

    public void SetLocked()
    {
        Show(lockedRiftParent, gateLocked);
        background.Color = lockedBackgroundColor;
        riftName.Color = lockedNameColor;
        riftName.Y = LOCKED_NAME;
    }

    public void SetUnlocked(bool isWon)
    {
        Show(rewardBoard, isWon ? gateWon : gateOpen);
        background.Color = normalBackgroundColor;
        riftName.Color = normalNameColor;
        riftName.Y = NAME;
        riftRecord.Active = isWon;
        firstTimeRewardLabel.Active = !isWon;
    }

    /// <summary>Turns the row into the last one, which tells that there is more to discover.</summary>
    public void SetHiting()
    {
        Show(discoveryHintParent, null);
        background.Color = lockedBackgroundColor;
    }

    public void SetBestRecord(double seconds) =>
        riftRecord.Text = LM.Get("RIFT_BEST_TIME") + " " + (double.IsPositiveInfinity(seconds) ? "INF" : GameMath.GetLocalizedTimeString(TimeSpan.FromSeconds(seconds)));

    public void SetRewardAeonDust(double amount)
    {
        ResetElements(hasAmount: true);
        ShowSign(UiData.inst.spriteRewardAeonDustSmall, 0.85f, BESIDE_AMOUNT);
        currencyRewardAmount.Text = GameMath.GetDoubleString(amount);
    }

    public void SetReward(UnlockReward? reward, UiManager uiManager)
    {
        ResetElements(reward is UnlockRewardCurrency or UnlockRewardAeonDust or UnlockRewardSpecificCharm);
        switch (reward)
        {
            case UnlockRewardCurrency currency:
                ShowSign(UiData.inst.currencySprites[(int)currency.currencyType], 1f, BESIDE_AMOUNT);
                currencyRewardAmount.Text = GameMath.GetDoubleString(currency.amount);
                break;
            case UnlockRewardAeonDust dust: SetRewardAeonDust(dust.amount); break;
            case UnlockRewardMerchantItem item: ShowAlone(uiManager.GetSpriteMerchantItem(item.GetMerchantItemId())!); break;
            case UnlockRewardTrinketPack: ShowAlone(UiData.inst.spriteUnlockTrinketPack); break;
            case UnlockRewardCharmPack: ShowAlone(UiData.inst.spriteUnlockCharmPack); break;
            case UnlockRewardSpecificCharm charm: ShowCharm(charm, uiManager); break;
            default: throw new NotImplementedException();
        }
    }

    // Whoever only drags the list hears nothing.
    private void Press()
    {
        if (isLocked)
            UiManager.AddUiSound(SoundArchieve.inst.uiDefaultFailClick);
        else
            onClicked?.Invoke(riftIndex);
    }

    private void ShowCharm(UnlockRewardSpecificCharm charm, UiManager uiManager)
    {
        const float SCALE = 0.4f, X = 75f;
        ShowSign(uiManager.spritesCharmEffectIcon[charm.ced.baseData.id], SCALE, X);
        currencyRewardIcon.Color = UiManager.colorCharmIcon;
        currencyRewardBackground.Active = true;
        currencyRewardBackground.Picture = UiManager.GetCharmCardFace(charm.ced.baseData.charmType);
        currencyRewardBackground.SetNativeSize();
        currencyRewardBackground.Scale = new Vector3(SCALE);
        currencyRewardBackground.X = X;
        currencyRewardAmount.Text = "x" + GameMath.GetDoubleString(charm.numDuplicates);
    }

    private void ResetElements(bool hasAmount)
    {
        currencyRewardIcon.Color = Color.White;
        currencyRewardBackground.Active = false;
        currencyRewardAmount.Active = hasAmount;
        currencyRewardsParent.X = hasAmount ? WITH_AMOUNT : WITHOUT_AMOUNT;
    }

    // Pictures of all sizes meet here.
    private void ShowAlone(Picture sign)
    {
        const float ROOM = 104f, X = 94f;
        Vector2 seen = sign.SeenSize();
        ShowSign(sign, ROOM / MathF.Max(seen.X, seen.Y), X);
    }

    private void ShowSign(Picture? sign, float scale, float x)
    {
        currencyRewardIcon.Picture = sign;
        currencyRewardIcon.SetNativeSize();
        currencyRewardIcon.Scale = new Vector3(scale);
        currencyRewardIcon.X = x;
    }

    /// <param name="part">What tells about a rift that can be played, one that is locked, or those that are not discovered.</param>
    private void Show(Node part, Picture? gateState)
    {
        isLocked = part != rewardBoard;
        rewardBoard.Active = riftEffectsParent.Active = riftDifficulty.Active = !isLocked;
        lockedRiftParent.Active = part == lockedRiftParent;
        discoveryHintParent.Active = part == discoveryHintParent;
        riftName.Active = gate.Active = part != discoveryHintParent;
        gate.Picture = gateState ?? gate.Picture;
    }
}
