/*
 * Pairs a damage decrease with a mana requirement, both floats, under the id Shatter.
 */
namespace Simulation;

public class BuffDataShatter : BuffData
{
    public float damageDec;
    public float manaReq;

    public BuffDataShatter(float damageDec, float manaReq)
    {
        this.damageDec = damageDec;
        this.manaReq = manaReq;
        id = BuffIds.Shatter;
    }
}
