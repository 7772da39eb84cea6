namespace Simulation;

/// <summary>What the hero has learned, what its gear adds, and the skills and permanent buffs that follow from both.</summary>
public partial class Hero
{
    /// <summary>A skill that was just learned waits this long before it is first cast.</summary>
    private const float FIRST_COOLDOWN = 10f;

    public SkillTree GetSkillTree() => data.dataBase.skillTree;

    public SkillTreeProgress GetSkillTreeProgress() => skillTreeProgressTotal;

    public SkillTreeProgress GetSkillTreeProgressGained() => skillTreeProgressGained;

    /// <summary>Takes over learned levels from a save: what fits the tree, none above what can be learned.</summary>
    public void SetSkillTreeProgressGained(SkillTreeProgress progress)
    {
        SkillTree tree = GetSkillTree();
        var fitted = new SkillTreeProgress(tree) { ulti = Math.Clamp(progress.ulti, 0, tree.ulti.maxLevel) };
        for (int b = 0; b < fitted.branches.Length && b < (progress.branches?.Length ?? 0); b++)
        {
            int[] saved = progress.branches![b];
            for (int i = 0; i < fitted.branches[b].Length && i < (saved?.Length ?? 0); i++)
                fitted.branches[b][i] = Math.Clamp(saved![i], -1, tree.branches[b][i].maxLevel);
        }

        skillTreeProgressGained = fitted;
    }

    public void UpdateSkillTreeProgress()
    {
        skillTreeProgressGeared.InitAsAdditional();
        for (int i = 0; i < gears.Count; i++)
            AddGearedLevels(gears[i].data.skillToLevelUp, gears[i].GetSkillLevelIncAmount());
        UpdateSkillTreeProgressTotal();
    }

    /// <summary>Does nothing for the node of another hero's tree.</summary>
    private void AddGearedLevels(SkillTreeNode node, int amount)
    {
        SkillTree tree = GetSkillTree();
        if (node == tree.ulti)
        {
            skillTreeProgressGeared.ulti += amount;
            return;
        }

        for (int b = tree.branches.Length - 1; b >= 0; b--)
        {
            int index = Array.LastIndexOf(tree.branches[b], node);
            if (index < 0)
                continue;
            skillTreeProgressGeared.branches[b][index] += amount;
            return;
        }
    }

    private void UpdateSkillTreeProgressTotal()
    {
        skillTreeProgressTotal.ulti = skillTreeProgressGained.ulti + skillTreeProgressGeared.ulti;
        for (int b = skillTreeProgressTotal.branches.Length - 1; b >= 0; b--)
        {
            int[] total = skillTreeProgressTotal.branches[b];
            // Upwards: whether a node is within reach depends on the totals before it.
            for (int i = 0; i < total.Length; i++)
            {
                total[i] = IsSkillUpgradableByGear(b, i)
                    ? skillTreeProgressGained.branches[b][i] + skillTreeProgressGeared.branches[b][i]
                    : -1;
            }
        }
    }

    public bool IsSkillUpgradableByGear(int branchIndex, int skillIndex) =>
        HasLevelForNode(branchIndex, skillIndex) && AreEarlierNodesAvailable(branchIndex, skillIndex);

    private bool HasLevelForNode(int branchIndex, int skillIndex) =>
        level >= GetSkillTree().branches[branchIndex][skillIndex].requiredHeroLevel
            - world.universalBonus.heroLevelRequiredForSkillDecrease
            - world.activeChallenge.totalGainedUpgrades.heroLevelRequiredForSkillDecrease;

    private bool AreEarlierNodesAvailable(int branchIndex, int skillIndex)
    {
        int[] total = skillTreeProgressTotal.branches[branchIndex];
        for (int i = 0; i < skillIndex; i++)
        {
            if (total[i] < 0)
                return false;
        }

        return true;
    }

    public void RefreshSkillsAccordingToProgress()
    {
        RefreshSkillEnhancers();
        RefreshActiveAndPassiveSkills();
        RefreshPermanentBuffs();
    }

    private void RefreshSkillEnhancers()
    {
        skillEnhancers.Clear();
        SkillTreeNode[][] branches = GetSkillTree().branches;
        for (int b = branches.Length - 1; b >= 0; b--)
        {
            for (int i = branches[b].Length - 1; i >= 0; i--)
            {
                int total = skillTreeProgressTotal.branches[b][i];
                if (total >= 0 && branches[b][i].IsEnhancer())
                    skillEnhancers.Add(new SkillEnhancer((SkillEnhancerBase)branches[b][i], total));
            }
        }
    }

    private void RefreshActiveAndPassiveSkills()
    {
        List<SkillActiveData> oldSkills = activeSkills;
        List<float> oldCooldowns = skillCooldowns;
        activeSkills = new List<SkillActiveData>(oldSkills.Count);
        skillCooldowns = new List<float>(oldCooldowns.Count);
        passiveSkills.Clear();

        SkillTree tree = GetSkillTree();
        AddActive(tree.ulti, skillTreeProgressTotal.ulti);
        for (int b = tree.branches.Length - 1; b >= 0; b--)
        {
            for (int i = tree.branches[b].Length - 1; i >= 0; i--)
            {
                SkillTreeNode node = tree.branches[b][i];
                int total = skillTreeProgressTotal.branches[b][i];
                if (total < 0)
                    continue;
                if (node.IsActive())
                    AddActive(node, total);
                else if (node.IsPassive())
                    passiveSkills.Add(new SkillPassiveData((SkillPassiveDataBase)node, skillEnhancers, total));
            }
        }

        void AddActive(SkillTreeNode node, int total)
        {
            activeSkills.Add(new SkillActiveData((SkillActiveDataBase)node, skillEnhancers, total));
            float cooldown = 0;
            for (int i = 0; i < oldSkills.Count; i++)
            {
                if (oldSkills[i].dataBase == node)
                    cooldown = oldCooldowns[i];
            }

            skillCooldowns.Add(cooldown);
        }
    }

    /// <summary>In the order of <see cref="RefreshActiveAndPassiveSkills"/>, which a restored hero has; in play it is the order of learning.</summary>
    public List<float> GetSkillCooldownsByTree()
    {
        var cooldowns = new List<float>(skillCooldowns.Count);
        SkillTree tree = GetSkillTree();
        Add(tree.ulti);
        for (int b = tree.branches.Length - 1; b >= 0; b--)
        {
            for (int i = tree.branches[b].Length - 1; i >= 0; i--)
                Add(tree.branches[b][i]);
        }

        return cooldowns;

        void Add(SkillTreeNode node)
        {
            int index = activeSkills.FindIndex(skill => skill.dataBase == node);
            if (index >= 0)
                cooldowns.Add(skillCooldowns[index]);
        }
    }

    /// <summary>Counters and cooldowns of passive skills survive; those of the trinket start anew.</summary>
    public void RefreshPermanentBuffs()
    {
        ClearPermenantBuffs(out Dictionary<int, int> counters, out Dictionary<int, float> timers, out Dictionary<int, bool> flags);
        for (int i = 0; i < passiveSkills.Count; i++)
        {
            BuffData buffData = passiveSkills[i].passiveBuff;
            buffData.genericTimer = timers.GetValueOrDefault(buffData.id);
            buffData.genericFlag = flags.GetValueOrDefault(buffData.id);
            AddBuff(buffData, counters.GetValueOrDefault(buffData.id), false);
        }

        if (trinket == null)
            return;
        for (int i = 0; i < trinket.effects.Count; i++)
            trinket.effects[i].Apply(this);
        AddBuff(trinket.req.buffData, 0, false);
    }

    public bool HasSkillUltiReachedMaxLevel() => GetSkillTree().ulti.HasReachedMaxLevel(skillTreeProgressGained.ulti);

    public bool HasSkillReachedMaxLevel(int branchIndex, int skillIndex) =>
        GetSkillTree().branches[branchIndex][skillIndex].HasReachedMaxLevel(skillTreeProgressGained.branches[branchIndex][skillIndex]);

    public bool CanUpgradeSkillUlti() => numUnspentSkillPoints != 0 && !HasSkillUltiReachedMaxLevel();

    public bool CanUpgradeSkill(int branchIndex, int skillIndex) =>
        numUnspentSkillPoints != 0 && !HasSkillReachedMaxLevel(branchIndex, skillIndex) && CanSeeSkillInSkillScreen(branchIndex, skillIndex);

    /// <summary>Also remembers how far the player has ever seen this branch.</summary>
    public bool CanSeeSkillInSkillScreen(int branchIndex, int skillIndex)
    {
        if (!IsSkillUpgradableByGear(branchIndex, skillIndex))
            return false;
        int[] everUnlocked = data.dataBase.skillBranchesEverUnlocked;
        everUnlocked[branchIndex] = Math.Max(everUnlocked[branchIndex], skillIndex);
        return true;
    }

    public void TryUpgradeSkillUlti()
    {
        if (!CanUpgradeSkillUlti())
            return;
        numUnspentSkillPoints--;
        skillTreeProgressGained.ulti++;
        skillTreeProgressTotal.ulti++;
        activeSkills[0].SetLevel(skillTreeProgressTotal.ulti, skillEnhancers);
        TutorialManager.UpgradedSkill();
    }

    public void TryUpgradeSkill(int branchIndex, int skillIndex)
    {
        if (!CanUpgradeSkill(branchIndex, skillIndex))
            return;
        SkillTreeNode[] nodes = GetSkillTree().branches[branchIndex];
        int[] total = skillTreeProgressTotal.branches[branchIndex];
        int[] geared = skillTreeProgressGeared.branches[branchIndex];
        numUnspentSkillPoints--;
        skillTreeProgressGained.branches[branchIndex][skillIndex]++;
        total[skillIndex]++;
        SetSkillTreeNodeLevel(nodes[skillIndex], total[skillIndex]);

        // Gear may already wait on the nodes that this one has opened.
        for (int i = skillIndex + 1; i < nodes.Length && IsSkillUpgradableByGear(branchIndex, i); i++)
        {
            if (total[i] >= 0 || geared[i] == 0)
                break;
            total[i] = geared[i] - 1;
            SetSkillTreeNodeLevel(nodes[i], total[i]);
        }

        TutorialManager.UpgradedSkill();
    }

    public int GetSkillBranchLength(int branchIndex) => GetSkillTree().branches[branchIndex].Length;

    public void SetSkillTreeNodeLevel(SkillTreeNode node, int newLevel)
    {
        if (newLevel < 0)
            throw new ArgumentException("A skill level cannot be negative: " + newLevel, nameof(newLevel));
        if (!IsSkillTreeNodeUnlocked(node))
        {
            UnlockSkillNode(node, newLevel);
            return;
        }

        GetSkillData(node)!.SetLevel(newLevel, skillEnhancers);
        if (node.IsEnhancer())
            OnChangedSkillEnhancer();
        else if (node.IsPassive())
            RefreshPermanentBuffs();
    }

    public bool IsSkillTreeNodeUnlocked(SkillTreeNode node) => GetSkillData(node) != null;

    public void UnlockSkillNode(SkillTreeNode node, int newLevel)
    {
        switch (node)
        {
            case SkillActiveDataBase active:
                activeSkills.Add(new SkillActiveData(active, skillEnhancers, newLevel));
                skillCooldowns.Add(activeSkills.Count == 1 ? 0 : FIRST_COOLDOWN);
                break;
            case SkillPassiveDataBase passive:
                var data = new SkillPassiveData(passive, skillEnhancers, newLevel);
                passiveSkills.Add(data);
                AddBuff(data.passiveBuff, 0, false);
                break;
            case SkillEnhancerBase enhancer:
                skillEnhancers.Add(new SkillEnhancer(enhancer, newLevel));
                OnChangedSkillEnhancer();
                break;
            default:
                throw UnknownNode(node);
        }
    }

    public void OnChangedSkillEnhancer()
    {
        for (int i = 0; i < activeSkills.Count; i++)
            activeSkills[i].SetLevel(activeSkills[i].level, skillEnhancers);
        for (int i = 0; i < passiveSkills.Count; i++)
            passiveSkills[i].SetLevel(passiveSkills[i].level, skillEnhancers);
        RefreshPermanentBuffs();
    }

    /// <summary>The hero's instance of a node, or none while it is not learned.</summary>
    public SkillData? GetSkillData(SkillTreeNode node) => node switch
    {
        SkillActiveDataBase => GetSkillDataActive(node),
        SkillPassiveDataBase => GetSkillDataPassive(node),
        SkillEnhancerBase => GetSkillEnhancer(node),
        _ => throw UnknownNode(node),
    };

    private static ArgumentException UnknownNode(SkillTreeNode node) =>
        new("A node is an active skill, a passive skill or an enhancer, not " + node.GetType().Name, nameof(node));

    public SkillActiveData? GetSkillDataActive(SkillTreeNode node)
    {
        int index = GetSkillDataActiveIndex(node);
        return index < 0 ? null : activeSkills[index];
    }

    public SkillPassiveData? GetSkillDataPassive(SkillTreeNode node)
    {
        for (int i = 0; i < passiveSkills.Count; i++)
        {
            if (passiveSkills[i].dataBase == node)
                return passiveSkills[i];
        }

        return null;
    }

    public SkillEnhancer? GetSkillEnhancer(SkillTreeNode node)
    {
        for (int i = 0; i < skillEnhancers.Count; i++)
        {
            if (skillEnhancers[i].enhancerBase == node)
                return skillEnhancers[i];
        }

        return null;
    }

    public int GetSkillDataActiveIndex(SkillTreeNode node)
    {
        for (int i = 0; i < activeSkills.Count; i++)
        {
            if (activeSkills[i].dataBase == node)
                return i;
        }

        return -1;
    }

    public string GetSkillDescUlti() =>
        skillTreeProgressGained.ulti == GetSkillTree().ulti.maxLevel ? activeSkills[0].GetDescFull() : activeSkills[0].GetDesc();

    public string GetSkillDesc(int branchIndex, int skillIndex)
    {
        SkillTreeNode node = GetSkillTree().branches[branchIndex][skillIndex];
        SkillData? data = GetSkillData(node);
        if (data == null)
            return node.GetDescZero();
        return skillTreeProgressGained.branches[branchIndex][skillIndex] == node.maxLevel ? data.GetDescFull() : data.GetDesc();
    }

    /// <summary>Branch -1 means the ultimate.</summary>
    public bool IsSkillNodeMaxMinusOne(int branchIndex, int skillIndex, int itemLevel)
    {
        SkillTreeNode node = branchIndex == -1 ? GetSkillTree().ulti : GetSkillTree().branches[branchIndex][skillIndex];
        SkillData? data = GetSkillData(node);
        return data != null && itemLevel + node.maxLevel == data.level + 1;
    }

    public bool IsSkillFromRightNode(SkillTreeNode node) => node == GetSkillTree().branches[0][0];
}
