/*
 * Decides the two things that depend on the kind of currency: the constructor picks the counter
 * the drop flies to, and Apply picks the balance of the world that is raised.
 */
namespace Simulation;

public class DropCurrency : Drop
{
    public CurrencyType currencyType;
    public double amount;

    public DropCurrency(CurrencyType type, double amount)
    {
        currencyType = type;
        this.amount = amount;
        switch (type)
        {
            case CurrencyType.GOLD:
                invPos = RenderManager.POS_GOLD_INV_DEFAULT;
                break;
            case CurrencyType.CANDY:
                invPos = RenderManager.POS_CURRENCY_DAILY_QUEST;
                break;
            case CurrencyType.TRINKET_BOX:
                invPos = RenderManager.POS_CURRENCY_SHOP;
                break;
            // Scraps, mythstones, credits, tokens and aeons share the side counter. InitReach
            // overwrites this choice, while InitVel keeps it.
            default:
                invPos = RenderManager.POS_CURRENCY_SIDE_INV;
                break;
        }
    }

    public override void Apply(World world)
    {
        switch (currencyType)
        {
            case CurrencyType.GOLD:
                world.AddGold(amount);
                // Gold also tells the UI which world it came from; the other currencies only
                // change a balance.
                UiManager.imageGoldWorldToAnim = world;
                break;
            case CurrencyType.SCRAPS:
                world.AddScrap(amount);
                break;
            case CurrencyType.MYTHSTONES:
                world.AddMythstone(amount);
                break;
            case CurrencyType.CREDITS:
                world.AddCredit(amount);
                break;
            case CurrencyType.TOKENS:
                world.AddToken(amount);
                break;
            case CurrencyType.AEONS:
                world.AddAeon(amount);
                break;
            case CurrencyType.CANDY:
                world.AddCandy(amount);
                break;
            case CurrencyType.TRINKET_BOX:
                // The cast drops the fraction, so 2.9 gives two boxes and 0.9 gives none.
                world.AddTrinketBox((int)amount);
                break;
            // A newly added currency gets the side counter from the constructor's default, but
            // throws here until it has its own case.
            default:
                throw new NotImplementedException();
        }
    }
}
