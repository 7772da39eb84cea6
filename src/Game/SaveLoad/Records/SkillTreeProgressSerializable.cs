namespace SaveLoad;

public class SkillTreeProgressSerializable
{
    public int ulti;

    /// <summary>One array a branch, one entry a skill; -1 for a skill not learned.</summary>
    public int[][] branches;
}
