namespace Simulation;

public partial class World
{
    /// <summary>A node of a hero's skill tree; branch -1 is the ultimate.</summary>
    public struct SkillIndex
    {
        public int branch;
        public int index;

        public static SkillIndex Create(int branch, int index) => new() { branch = branch, index = index };
    }
}
