/*
 * Lays out the buttons for the heroes' ultimates and keeps them in step with the sim.
 * LayOutSkillButtons makes the buttons, and InitSkillButtons, which has to follow it, collects
 * their animations and sets the clicks. From then on one index means the same hero in
 * buttonSkills, buttonSkillAnims and the sim's lists. A click doesn't fire the skill here but
 * leaves a UiCommandSkill in command.
 */
using Engine.Scene;

namespace Ui;

// The heroes' ultimates.
public partial class UiManager
{
    private const int SKILL_BUTTONS = 5;
    private const float SKILL_BUTTONS_APART = 117f;

    // Where the second button stands, from the lower left corner.
    private static readonly Vector2 skillButtonsPos = new(394f, 328f);
    private static readonly Vector2 skillButtonsPosWithoutRing = new(285f, 328f);

    public List<GameButton> buttonSkills = [];
    public Node buttonSkillsParent;
    public List<ButtonSkillAnim> buttonSkillAnims = [];

    private void InitSkillButtons()
    {
        // Emptied first, so a second call doesn't add the animations twice and shift them against
        // the buttons.
        buttonSkillAnims.Clear();
        for (int i = 0; i < buttonSkills.Count; i++)
        {
            // Each handler needs its own copy. The loop variable is shared, and with five buttons
            // all of them would see 5 after the loop.
            int index = i;
            buttonSkillAnims.Add(buttonSkills[i].Get<ButtonSkillAnim>()!);
            buttonSkills[i].onClick = () => OnClickedButtonSkill(index);
        }
        panelSkillsScreen.buttonTab?.onDown = () => GoTo(UiState.HEROES_SKILL, SoundArchieve.inst.uiTabSwitch);
        panelSkillsScreen.buttonHeroNext.onClick = () => OnClickedSkillsScreenNextHero(true);
    }

    public void OnClickedButtonSkill(int buttonIndex)
    {
        // The second click of a double click would otherwise send another command for a skill that
        // is already running.
        if (buttonSkills[buttonIndex].isSecondClick && buttonSkillAnims[buttonIndex].state == ButtonSkillAnim.State.ACTIVE)
            return;
        command = new UiCommandSkill { index = buttonIndex };
        buttonSkillAnims[buttonIndex].PressedButton();
        AddUiSound(SoundArchieve.inst.uiActivateSkill);
    }

    private void UpdateSkillButtons()
    {
        // All these lists go by the hero's place and are read with the same index, so they have to
        // be at least as long as skillTypes.
        List<bool> isActives = sim.GetMainSkillIsActives();
        List<bool> isTogglables = sim.GetMainSkillIsTogglable();
        List<bool> isTogglings = sim.GetMainSkillIsToggling();
        List<bool> canActivates = sim.GetMainSkillCanActivates();
        List<float> cooldownRatios = sim.GetMainSkillCooldownRatios();
        List<float> cooldownMaxes = sim.GetMainSkillCooldownMaxes();
        List<float> autoRatios1 = sim.GetAutoActiveSkillCooldownRatios(0);
        List<float> autoRatios2 = sim.GetAutoActiveSkillCooldownRatios(1);
        List<float> reviveTimes = sim.GetHeroReviveTimes();
        List<float> reviveMaxes = sim.GetHeroReviveTimeMaxes();
        List<bool> rechargeBuffs = sim.GetHeroRechargeBuffs();
        List<Type> skillTypes = sim.GetSkillTypes();

        // Without a ring the row moves 109 to the left into its room. In a rift it keeps the usual
        // place even without a totem.
        buttonSkillsParent.At = sim.activeWorld.totem != null || sim.currentGameMode == GameMode.RIFT ? skillButtonsPos : skillButtonsPosWithoutRing;
        // The larger number counts, so places that are still empty show a button too.
        int numSlots = Math.Max(sim.GetActiveWorldNumHeroes(), sim.GetActiveWorldNumHeroesMax());
        for (int i = buttonSkills.Count - 1; i >= 0; i--)
        {
            ButtonSkillAnim button = buttonSkillAnims[i];
            buttonSkills[i].Node.Active = skillTypes.Count > 0 && i < numSlots && TutorialManager.ShouldShowSkillButtons();
            // A place without a hero has no entry in the lists, so it gets an empty look and the
            // loop must go on before they are read.
            if (i >= skillTypes.Count)
            {
                button.SetHalfRings(false, 0f, 0f);
                button.SetState(true, false, false, 0f, 0f, 0f, 1f, null, false, null);
                buttonSkills[i].interactable = false;
                continue;
            }
            // The half rings for the automatic skills show only with the sim's setting on and
            // while the hero isn't waiting to revive.
            button.SetHalfRings(sim.secondaryCdUi && reviveTimes[i] <= 0f, autoRatios1[i], autoRatios2[i]);
            button.isToggling = isTogglings[i];
            button.imageBadge.Picture = button.spritesBadge[(int)sim.activeWorld.heroes[i].GetData().GetDataBase().ultiCatagory];
            button.SetState(
                false, isActives[i], canActivates[i], reviveTimes[i], reviveMaxes[i], cooldownRatios[i], cooldownMaxes[i],
                GetSpriteSkillIconMainScreen(skillTypes[i]), rechargeBuffs[i],
                isTogglables[i] ? GetSpriteSkillToggleIconMainScreen(skillTypes[i]) : null);
            buttonSkills[i].interactable = canActivates[i];
        }
        // Comes after the loop, which has just decided whether the first button shows.
        spill.Active = !buttonSkills[0].Node.Active;
    }

    private Node LayOutSkillButtons()
    {
        buttonSkillsParent = new Node("Skills") { Anchor = Anchor.BottomLeft, At = skillButtonsPos };
        for (int i = 0; i < SKILL_BUTTONS; i++)
        {
            Node button = new ButtonSkillAnim().Node;
            // The second button sits on the parent's own point, so the five stand at -117, 0, 117,
            // 234 and 351.
            button.X = (i - 1) * SKILL_BUTTONS_APART;
            buttonSkillsParent.Add(button);
            buttonSkills.Add(button.Get<GameButton>()!);
        }
        return buttonSkillsParent;
    }
}
