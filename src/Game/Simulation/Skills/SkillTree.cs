namespace Simulation;

public class SkillTree
{
    public SkillTreeNode ulti;
    public SkillTreeNode[][] branches;

    public SkillTree(SkillTreeNode ulti, SkillTreeNode[] branch1, SkillTreeNode[] branch2)
    {
        this.ulti = ulti;
        branches = [branch1, branch2];
    }
}
