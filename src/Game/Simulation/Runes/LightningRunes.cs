namespace Simulation;

// The runes of the lightning ring: their numbers, and which of them the description tells.

public class RuneCharge : Rune
{
    public const int CHARGE_REQ_DEC = 10;

    public RuneCharge(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataCharge(CHARGE_REQ_DEC), RuneIds.LIGHTNING_CHARGE, "CHARGE");

    public override string GetDesc() => Fill(SpecialAttack, Number(CHARGE_REQ_DEC));
}

public class RuneBounce : Rune
{
    public const double SECONDARY_DAMAGE = 0.5;

    public RuneBounce(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataBounce(SECONDARY_DAMAGE), RuneIds.LIGHTNING_BOUNCE, "BOUNCE");

    public override string GetDesc() => Fill(Percent(SECONDARY_DAMAGE));
}

public class RuneShock : Rune
{
    public const float PROBABILITY = 0.3f;
    public const float DURATION = 2f;

    public RuneShock(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataShock(PROBABILITY, DURATION), RuneIds.LIGHTNING_SHOCK, "SHOCK");

    public override string GetDesc() => Fill(SpecialAttack, Percent(PROBABILITY), Time(DURATION));
}

public class RuneZap : Rune
{
    public const double GOLD_FACTOR_ADD = 0.5;

    public RuneZap(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataZap(GOLD_FACTOR_ADD), RuneIds.LIGHTNING_ZAP, "ZAP");

    public override string GetDesc() => Fill(SpecialAttack, Percent(GOLD_FACTOR_ADD));
}

public class RuneOverload : Rune
{
    public const double DAMAGE_BONUS = 1;

    public RuneOverload(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataOverload(DAMAGE_BONUS), RuneIds.LIGHTNING_OVERLOAD, "OVERLOAD");

    public override string GetDesc() => Fill(SpecialAttack, Percent(DAMAGE_BONUS));
}

public class RuneThunder : Rune
{
    public const double DAMAGE_BONUS_ADD = 2;
    public const int CHARGE_ADD = 10;

    public RuneThunder(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataThunder(DAMAGE_BONUS_ADD, CHARGE_ADD), RuneIds.LIGHTNING_THUNDER, "THUNDER");

    public override string GetDesc() => Fill(SpecialAttack, Percent(DAMAGE_BONUS_ADD), Number(CHARGE_ADD));
}

public class RuneEnergy : Rune
{
    public const int CHARGE_TO_EARN = 10;

    public RuneEnergy(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataEnergy(CHARGE_TO_EARN), RuneIds.LIGHTNING_ENERGY, "ENERGY");

    public override string GetDesc() => Fill(SpecialAttack, Number(CHARGE_TO_EARN));
}

public class RuneDaze : Rune
{
    public const double DAMAGE_BOOST = 0.2;

    public RuneDaze(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataDaze(DAMAGE_BOOST), RuneIds.LIGHTNING_DAZE, "DAZE");

    public override string GetDesc() => Fill(SpecialAttack, Percent(DAMAGE_BOOST));
}

public class RuneRash : Rune
{
    public const float DELAY = 0.2f;
    public const int CHARGE_REQUIRED = 5;

    public RuneRash(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataRash(DELAY, CHARGE_REQUIRED), RuneIds.LIGHTNING_RASH, "RASH");

    public override string GetDesc() => Fill(TenthsOfSeconds(DELAY), SpecialAttack, Number(CHARGE_REQUIRED));
}

public class RuneDischarge : Rune
{
    public const float CHANCE = 0.25f;

    public RuneDischarge(TotemDataBase belongsTo) => Initialize(belongsTo, new BuffDataDischarge(CHANCE), RuneIds.LIGHTNING_DISCHARGE, "DISCHARGE");

    public override string GetDesc() => Fill(Percent(CHANCE), SpecialAttack);
}
