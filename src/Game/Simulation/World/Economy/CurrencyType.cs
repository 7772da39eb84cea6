/*
 * Names the balances that Currency holds and DropCurrency pays into.
 */
namespace Simulation;

public enum CurrencyType
{
    GOLD = 0,
    SCRAPS = 1,
    MYTHSTONES = 2,
    CREDITS = 3,
    TOKENS = 4,
    AEONS = 5,
    CANDY = 6,
    TRINKET_BOX = 7,
}
