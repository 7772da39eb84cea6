/*
 * Pairs the ice definition with one totem's progress and forwards its base numbers; TotemIce takes
 * the mana values from its stat cache.
 */
namespace Simulation;

public class TotemDataIce : TotemData
{
    public TotemDataBaseIce dataBase;

    public TotemDataIce(TotemDataBaseIce dataBase, int progress)
    {
        this.dataBase = dataBase;
        SetProgress(progress);
    }

    /// <summary>
    /// The definition's own template, not a copy; changing it would change later shards.
    /// </summary>
    public Projectile projectileShard => dataBase.projectileShard;

    public override TotemDataBase GetDataBase() => dataBase;

    public float GetManaMax() => dataBase.GetManaMax();

    public float GetManaGatherSpeed() => dataBase.GetManaGatherSpeed();

    public float GetManaUseSpeed() => dataBase.GetManaUseSpeed();

    public float GetShardReqMana() => dataBase.GetShardReqMana();

    public float GetShardAreaR() => dataBase.GetShardAreaR();
}
