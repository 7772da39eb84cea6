/*
 * Moves the currency dragons through their states and turns what they carry into drops. A dragon
 * added by AddCurrencyDragon passes from ENTER to IDLE, flies to and fro until a tap or its time
 * limit, then enters DROP, releases its pieces, climbs and is removed. UpdateCurrencyDragons
 * drives this from stateTime, which it advances before it looks at the state.
 */
namespace Simulation;

public partial class World
{
    // What a dragon carries falls in at most this many pieces.
    private const int DRAGON_DROPS_MAX = 15;
    /// <summary>
    /// Climbing speed as a multiple of the dragon's own flying speed, used in both DROP and EXIT.
    /// </summary>
    private const float DRAGON_CLIMB_FACTOR = 3f;

    public void UpdateCurrencyDragons(float dt, Taps? taps)
    {
        // Runs backwards because finished dragons are removed inside the loop; going forwards,
        // RemoveAt would shift the next dragon into the current place and it would be skipped.
        for (int i = currencyDragons.Count - 1; i >= 0; i--)
        {
            CurrencyDragon dragon = currencyDragons[i];
            dragon.stateTime += dt;
            switch (dragon.state)
            {
                case CurrencyDragon.State.ENTER:
                    dragon.SetState(CurrencyDragon.State.IDLE);
                    break;
                case CurrencyDragon.State.IDLE:
                    FlyCurrencyDragon(dragon, dt, taps);
                    break;
                case CurrencyDragon.State.DROP:
                    // The flag makes this happen once, since the time condition stays true for the
                    // rest of the state. The three checks are independent, so one very long step
                    // can drop, climb and remove together, and the drop must stay ahead of the
                    // removal.
                    if (dragon.stateTime >= 0.2f && !dragon.dropsSpawned)
                    {
                        dragon.dropsSpawned = true;
                        DropFromDragon(dragon.pos, dragon.dropCurrency, dragon.dropAmount);
                    }
                    if (dragon.stateTime > 1.3f)
                        dragon.pos.Y += DRAGON_CLIMB_FACTOR * dragon.speed * dt;
                    if (dragon.stateTime > 1.8f)
                        currencyDragons.RemoveAt(i);
                    break;
                case CurrencyDragon.State.EXIT:
                    dragon.pos.X += dragon.speed * dragon.direction * dt;
                    if (dragon.stateTime > 0.6f)
                        dragon.pos.Y += DRAGON_CLIMB_FACTOR * dragon.speed * dt;
                    if (dragon.stateTime > 1.2f)
                        currencyDragons.RemoveAt(i);
                    break;
                default:
                    throw new InvalidOperationException(dragon.state.ToString());
            }
        }
    }

    private void FlyCurrencyDragon(CurrencyDragon dragon, float dt, Taps? taps)
    {
        float timeSpeed = GetTimeSpeedFactor();
        dragon.pos.X += dragon.speed * timeSpeed * dragon.direction * dt;
        // Height is computed afresh from the state time instead of being added up, so it stays
        // within 0.0175 of yOffset + 0.55. stateOffset shifts the phase of the wave.
        dragon.pos.Y = dragon.yOffset + 0.55f + 0.0175f * GameMath.Sin((dragon.stateTime + dragon.stateOffset) * 6.23f);
        if (IsBeyondTurn(dragon.pos.X, dragon.direction))
            dragon.direction = -dragon.direction;
        // A tap goes before the time limit when both fall in one step, and only a tap sets the
        // activation flag; the drop follows either way.
        if (taps != null && IsCurrencyDragonTapped(dragon, taps))
        {
            dragon.SetState(CurrencyDragon.State.DROP);
            dragon.PlayActivateSound(this);
            hasJustActivatedCurencyDragon = true;
        }
        else if (dragon.maxTime <= dragon.stateTime * timeSpeed)
        {
            dragon.SetState(CurrencyDragon.State.DROP);
            dragon.PlayActivateSound(this);
        }
    }

    /// <summary>
    /// One new tap within reach is enough. Taps are not used up, so the same one can hit several
    /// dragons that overlap.
    /// </summary>
    private static bool IsCurrencyDragonTapped(CurrencyDragon dragon, Taps taps)
    {
        for (int i = 0; i < taps.newSimPoses.Count; i++)
        {
            if (GameMath.D2xy(taps.newSimPoses[i], dragon.pos) < AD_DRAGON_TAP_R2_QUART)
                return true;
        }
        return false;
    }

    /// <summary>Less than one piece drops nothing.</summary>
    private void DropFromDragon(Vector3 from, CurrencyType type, double amount)
    {
        // Limited before the cast, so a huge amount cannot overflow the int. The fraction is not
        // lost, as the whole amount is shared out: 7.9 falls as 7 pieces of about 1.13, and 100 as
        // 15 of about 6.67. Zero or a negative amount skips the loop.
        int count = (int)Math.Min(amount, DRAGON_DROPS_MAX);
        for (int i = 0; i < count; i++)
        {
            DropCurrency drop = CreateDrop(type, amount / count);
            float endPosY = GameMath.GetRandomFloat(-0.4f, 0.2f, GameMath.RandType.NoSeed);
            // The term with from.X pulls pieces back towards the middle: dropped at X = 1, the
            // sideways speed lies between -1.3 and 0.3.
            var vel = new Vector3(
                GameMath.GetRandomFloat(-0.8f, 0.8f, GameMath.RandType.NoSeed) - 0.5f * from.X,
                GameMath.GetRandomFloat(-0.5f, 0f, GameMath.RandType.NoSeed),
                0f);
            // The first argument grows by 0.02 per piece, from 0 up to 0.28 for the last of 15.
            drop.InitVel(i * 0.02f, from, endPosY, vel);
            drops.Add(drop);
        }
    }

    public void AddCurrencyDragon(CurrencyDragon dragon)
    {
        dragon.PlayLoopSound(this);
        currencyDragons.Add(dragon);
    }
}
