namespace Ui;

// A hero's skills, and the head of all pages of a hero.
public partial class UiManager
{
    private const float CLASS_FROM_RIGHT = -15f, CLASS_BESIDE_NEXT = -130f;

    private Shown<string> shownSkillInfo;

    private void InitSkills()
    {
        PanelSkillsScreen panel = panelSkillsScreen;
        panel.buttonUlti.gameButton.onClick = () => SelectSkillTreeUlti(false);
        panel.buttonUlti.gameButton.onLongPress = () => SelectSkillTreeUlti(true);
        for (int b = 0; b < panel.buttonsBranches.Count; b++)
        {
            for (int i = 0; i < panel.buttonsBranches[b].Count; i++)
            {
                (int branchIndex, int skillIndex) = (b, i);
                GameButton node = panel.buttonsBranches[b][i].gameButton;
                node.onClick = () => SelectSkillTreeNode(branchIndex, skillIndex, false);
                node.onLongPress = () => SelectSkillTreeNode(branchIndex, skillIndex, true);
            }
        }
        panel.buttonUpgrade.onClick = panel.buttonUpgrade.onLongPress = OnClickedUpgradeSkill;
        panel.buttonOneTapUpgrade.gameButton.onClick = OnClickedSkillOneTapUpgradeOnOff;
    }

    public void UpdateHeroPanelOnSkillsAndGearScreen(Hero hero, PanelHero panelHero)
    {
        if (!stateJustChanged)
            return;
        bool hasOthers = sim.activeWorld.heroes.Count > 1;
        panelSkillsScreen.buttonHeroNext.Node.Active = hasOthers;
        panelHero.SetLevel(hero.level);
        UpdatePanelHero(hero.GetData().GetDataBase(), panelHero);
        panelHero.panelHeroClass!.Node.X = hasOthers ? CLASS_BESIDE_NEXT : CLASS_FROM_RIGHT;
    }

    private void UpdateHeroesSkillScreen(Hero? hero)
    {
        if (hero == null)
            return;
        UpdateHeroPanelOnSkillsAndGearScreen(hero, panelHeroGearSkills);
        if (stateJustChanged)
        {
            SetHeroTabBarPositions();
            RebuildSkillTree(hero);
            panelSkillsScreen.CloseLockedSkill();
        }
        panelSkillsScreen.UpdateDetails(hero.numUnspentSkillPoints);
        UpdateSelectedSkill(hero, panelSkillsScreen);
        panelSkillsScreen.buttonOneTapUpgrade.isOn = sim.skillOneTapUpgrade;
    }

    private void RebuildSkillTree(Hero hero)
    {
        SkillTree tree = hero.GetSkillTree();
        SkillTreeProgress progress = hero.skillTreeProgressTotal;
        panelSkillsScreen.SetUltiBadge(hero);
        panelSkillsScreen.buttonUlti.SetDetails(
            GetSpriteSkillIconSkillScreen(tree.ulti.GetType()), ButtonSkillUpgrade.Kind.Ultimate, LM.Get(tree.ulti.nameKey), "",
            progress.ulti, sim.GetSkillEnhancerGearLevel(tree.ulti), tree.ulti.maxLevel, 0, 0, true, true);
        for (int b = 0; b < tree.branches.Length; b++)
            RebuildSkillBranch(hero, b, tree.branches[b], progress.branches[b]);
    }

    private void RebuildSkillBranch(Hero hero, int b, SkillTreeNode[] nodes, int[] levels)
    {
        int decrease = sim.activeWorld.universalBonus.heroLevelRequiredForSkillDecrease
            + sim.activeWorld.activeChallenge.totalGainedUpgrades.heroLevelRequiredForSkillDecrease;
        int[] everUnlocked = hero.GetData().GetDataBase().skillBranchesEverUnlocked;
        for (int i = 0; i < nodes.Length; i++)
        {
            // Asking also remembers how far the branch was ever open.
            bool canSeeSkill = hero.CanSeeSkillInSkillScreen(b, i);
            SkillTreeNode node = nodes[i];
            panelSkillsScreen.buttonsBranches[b][i].SetDetails(
                GetSpriteSkillIconSkillScreen(node.GetType()), node.IsActive() ? ButtonSkillUpgrade.Kind.AutoActive : ButtonSkillUpgrade.Kind.Passive,
                LM.Get(node.nameKey), "", levels[i], sim.GetSkillEnhancerGearLevel(node), node.maxLevel,
                node.requiredHeroLevel - decrease, hero.level, canSeeSkill, everUnlocked[b] >= i);
            panelSkillsScreen.pathsBranches[b][i].SetOnOff(levels[i] >= 0);
        }
    }

    private void UpdateSelectedSkill(Hero hero, PanelSkillsScreen panel)
    {
        (int b, int i) = (panel.selectedBranchIndex, panel.selectedSkillIndex);
        if (b < -1)
        {
            // Whoever opens the same skill again may have raised it meanwhile.
            shownSkillInfo = default;
            return;
        }
        bool isUlti = b == -1;
        if (shownSkillInfo.Changes(panel.textSkillName.Text))
            panel.textSkillInfo.Text = isUlti ? hero.GetSkillDescUlti() : hero.GetSkillDesc(b, i);
        bool isMaxed = isUlti ? hero.HasSkillUltiReachedMaxLevel() : hero.HasSkillReachedMaxLevel(b, i);
        panel.buttonUpgrade.Node.Active = !isMaxed;
        panel.maxLevel.Active = isMaxed;
        if (!isMaxed)
            panel.buttonUpgrade.interactable = isUlti ? hero.CanUpgradeSkillUlti() : hero.CanUpgradeSkill(b, i);
        // What is missing may be the skill before it.
        panel.buttonUpgradeAnim.textUpNoCantAffordColorChangeForced = hero.numUnspentSkillPoints > 0;
    }

    public int GetSkillTreeBranchIndex() => panelSkillsScreen.selectedBranchIndex;

    public int GetSkillTreeSkillIndex() => panelSkillsScreen.selectedSkillIndex;

    public void SelectSkillTreeUlti(bool isLongPress)
    {
        if (sim.skillOneTapUpgrade && selectedHeroGearSkills!.CanUpgradeSkillUlti())
            UpgradeAtOnce(-1, 0);
        else
            OpenSkill(-1, 0, isLongPress);
    }

    public void SelectSkillTreeNode(int branchIndex, int skillIndex, bool isLongPres)
    {
        if (sim.skillOneTapUpgrade && selectedHeroGearSkills!.CanUpgradeSkill(branchIndex, skillIndex))
            UpgradeAtOnce(branchIndex, skillIndex);
        else
            OpenSkill(branchIndex, skillIndex, isLongPres);
    }

    private void UpgradeAtOnce(int branchIndex, int skillIndex)
    {
        panelSkillsScreen.SelectSkill(branchIndex, skillIndex);
        panelSkillsScreen.UpdateDetails(selectedHeroGearSkills!.numUnspentSkillPoints);
        UpgradeSkillTreeNode(branchIndex, skillIndex);
        AddUiSound(SoundArchieve.inst.uiSkillSelect);
        panelSkillsScreen.ResetSelectedSkill();
    }

    private void OpenSkill(int branchIndex, int skillIndex, bool isLongPress)
    {
        PanelSkillsScreen panel = panelSkillsScreen;
        if (isLongPress || (panel.selectedBranchIndex == branchIndex && panel.selectedSkillIndex == skillIndex))
            return;
        panel.SelectSkill(branchIndex, skillIndex);
        AddUiSound(SoundArchieve.inst.uiToggleOn);
    }

    public void UpgradeSkillTreeUlti() => UpgradeSkillTreeNode(-1, 0);

    /// <summary>Branch -1 means the ultimate.</summary>
    public void UpgradeSkillTreeNode(int branchIndex, int skillIndex)
    {
        command = new UiCommandUpgradeSkill { hero = selectedHeroGearSkills!, branchIndex = branchIndex, skillIndex = skillIndex };
        panelSkillsScreen.OnClickUpgradeSkill();
    }

    public void OnClickedUpgradeSkill()
    {
        (int b, int i) = (panelSkillsScreen.selectedBranchIndex, panelSkillsScreen.selectedSkillIndex);
        if (b < -1)
            return;
        Hero hero = selectedHeroGearSkills!;
        UpgradeSkillTreeNode(b, i);
        AddUiSound(SoundArchieve.inst.uiSkillSelect);
        SkillTreeNode node = b == -1 ? hero.GetSkillTree().ulti : hero.GetSkillTree().branches[b][i];
        // The model has not counted this upgrade yet.
        if (hero.numUnspentSkillPoints <= 1 || hero.IsSkillNodeMaxMinusOne(b, i, sim.GetSkillEnhancerGearLevel(node)))
            panelSkillsScreen.ResetSelectedSkill();
    }

    public void OnClickedSkillOneTapUpgradeOnOff()
    {
        sim.skillOneTapUpgrade = !sim.skillOneTapUpgrade;
        OnOptionChanged();
    }

    private void OnClickedSkillsScreenNextHero(bool isNext)
    {
        List<Hero> heroes = sim.activeWorld.heroes;
        int index = heroes.IndexOf(selectedHeroGearSkills!);
        // Whoever is not among them any more gives way to the first.
        int next = index < 0 ? 0 : (index + (isNext ? 1 : heroes.Count - 1)) % heroes.Count;
        selectedHeroGearSkills = heroes[next];
        stateJustChanged = true;
        AddUiSound(SoundArchieve.inst.uiTabSwitch);
    }
}
