using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>Which ring comes along.</summary>
public partial class PanelSelectTotem : VhoBehaviour
{
    private const float BUSY_ALPHA = 0.6f;

    /// <summary>-1 for none.</summary>
    public int selected = -1;

    public ButtonSelectTotem[] buttonTotems;
    public Image imageSelectedTotem;
    public Node selectedBg, notSelectedBg;
    public Image imageName;
    public Label textTitle, textName, textDesc, textNotSelected;
    public GameButton buttonSelectTotem;
    public GameButton[] buttonCloses;
    public RingRow ringScroll;

    public override void Register() => AddToInits();

    public override void Init()
    {
        for (int i = 0; i < buttonTotems.Length; i++)
        {
            int index = i;
            buttonTotems[i].gameButton.onClick = () => OnClickedButtonSelectTotem(index);
        }
    }

    public void InitStrings()
    {
        textTitle.Text = LM.Get("UI_SELECT_RING_HEADER");
        buttonSelectTotem.text!.Text = LM.Get("UI_SELECT");
        textNotSelected.Text = LM.Get("UI_SELECT_RING_DESC");
    }

    public void OnClickedButtonSelectTotem(int index)
    {
        UiManager.stateJustChanged = true;
        if (selected == index)
        {
            if (!buttonTotems[index].gameButton.isSecondClick)
                selected = -1;
            return;
        }
        selected = index;
        UiManager.AddUiSound(SoundArchieve.inst.uiRingSelect);
    }

    public void SetTotems(
        List<TotemDataBase> allTotems, bool[] allTotemLockeds, Dictionary<string, Picture> spritesTotem,
        Dictionary<string, Picture> spritesTotemSelected, Dictionary<TotemDataBase, Picture?> boughtTotems)
    {
        ringScroll.ShowSelected(selected);
        for (int i = 0; i < buttonTotems.Length; i++)
        {
            ButtonSelectTotem button = buttonTotems[i];
            bool exists = i < allTotems.Count;
            Picture? flag = null;
            bool isBusy = exists && boughtTotems.TryGetValue(allTotems[i], out flag);
            button.totem = exists ? allTotems[i] : null;
            button.locked = !exists || allTotemLockeds[i];
            button.gameButton.interactable = !button.locked && !isBusy;
            button.imageModeFlag.Active = isBusy;
            button.imageModeFlag.Picture = flag;
            if (!exists)
                continue;
            button.spriteIcon = spritesTotem.GetValueOrDefault(allTotems[i].id);
            button.imageIcon.Alpha = isBusy ? BUSY_ALPHA : 1f;
        }
        selectedBg.Active = buttonSelectTotem.interactable = selected >= 0;
        notSelectedBg.Active = selected < 0;
        if (selected < 0)
            return;
        TotemDataBase ring = allTotems[selected];
        textName.Text = ring.GetName();
        textDesc.Text = ring.GetDesc();
        imageSelectedTotem.Picture = spritesTotemSelected.GetValueOrDefault(ring.id);
    }
}
