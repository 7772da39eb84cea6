namespace Simulation;

/// <summary>Levels of a skill tree's nodes: -1 is not learned, 0 the first level.</summary>
public class SkillTreeProgress
{
    public int ulti;
    public int[][] branches;

    public SkillTreeProgress()
    {
    }

    public SkillTreeProgress(int branchLength0, int branchLength1) => Init(branchLength0, branchLength1);

    public SkillTreeProgress(SkillTree tree) => Init(tree.branches[0].Length, tree.branches[1].Length);

    public void Init(int branchLength0, int branchLength1)
    {
        ulti = 0;
        branches = [new int[branchLength0], new int[branchLength1]];
        Array.Fill(branches[0], -1);
        Array.Fill(branches[1], -1);
    }

    public void InitAsAdditional()
    {
        ulti = 0;
        Array.Clear(branches[0]);
        Array.Clear(branches[1]);
    }

    public void SetAsTotal(SkillTreeProgress a, SkillTreeProgress b)
    {
        ulti = a.ulti + b.ulti;
        for (int branch = 0; branch < branches.Length; branch++)
        {
            for (int node = 0; node < branches[branch].Length; node++)
                branches[branch][node] = a.branches[branch][node] + b.branches[branch][node];
        }
    }
}
