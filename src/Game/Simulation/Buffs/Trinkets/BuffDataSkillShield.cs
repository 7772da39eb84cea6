/*
 * Holds a single skill cooldown addition, copied from the constructor argument.
 */
namespace Simulation;

public class BuffDataSkillShield(float skillCdAdd) : BuffData
{
    public float skillCdAdd = skillCdAdd;
}
