/*
 * Poses pooled Spine views for the swarm dragons, the falling chests, the ad dragon and the
 * currency dragons. A method takes a view from its pool, sets place, skin and mirroring, then
 * chooses an animation by the simulated object's state. The moment within that animation is worked
 * out from the object's own time counters, so no progress is kept here and the same state gives
 * the same picture. The ad dragon and the currency dragons draw from one pool and one rig, and so
 * both set skin and flip on what they get.
 */
using Engine.Rigs;

namespace Render;

// Dragons and falling chests.
public partial class RenderManager
{
    private const float SWARM_DEPTH = -0.003f;
    /// <summary>
    /// Replaces the Z of the ad dragon's position outright, while the swarm and currency depths are
    /// added to a converted Z.
    /// </summary>
    private const float AD_DRAGON_DEPTH = -0.2f;
    private const float CURRENCY_DRAGON_DEPTH = -1.2f;
    private const float CURRENCY_DRAGON_SCALE = 0.75f;
    private const int TOURIST_LOOK = 10;

    public void Render(SwarmDragon dragon)
    {
        const int VAMPIRE_LOOK = 9;
        SpineAnim view = poolProjectileWarlockSwarm.GetInstance();
        Vector3 pos = GameMath.ConvertToScreenSpace(dragon.pos);
        view.gameObject.LocalPosition = pos with { Z = pos.Z + SWARM_DEPTH };

        // Who flies left is mirrored instead of lying on its back.
        float angle = dragon.currentRotation * DEGREES;
        float side = 1f;
        // Headings with a leftward part get half a turn and a negative X scale: 120 becomes 300
        // mirrored, -120 becomes 60 mirrored, and 180 becomes 360, upright and facing left.
        // Exactly 90 or -90 stays unmirrored.
        if (angle is > -270f and < -90f or > 90f and < 270f)
        {
            angle += 180f;
            side = -1f;
        }

        view.gameObject.Rotation = angle;
        view.gameObject.Scale = new Vector3(side, 1f, 1f);
        // The pattern also fails when the dragon's owner is no hero at all, which leaves skin 0.
        view.SetSkin(dragon.by is Hero hero && hero.GetId() == HeroIds.WARLOCK && hero.GetEquippedSkinIndex() == VAMPIRE_LOOK ? 1 : 0);
        Animation loop = SpineAnimWarlockSwarm.loop;
        switch (dragon.state)
        {
            case SwarmDragon.State.INITIAL_KICK:
                // Two rounds of the loop for each unit of totalTime, whatever the loop's length.
                // Counting by totalTime instead of stateTime lets the wings beat on without a jump
                // when HEADING follows, which uses the same formula.
                view.Apply(loop, loop.Duration * dragon.totalTime * 2f, true);
                // Grows to full size in the first quarter of a unit of stateTime; the clamp holds
                // the easing at its end afterwards. The scale set above is overwritten, so side
                // has to be multiplied in again or a dragon flying left would flip over.
                float size = Engine.Motion.Easing.BackEaseOut(GameMath.Clamp(dragon.stateTime * 4f, 0f, 1f), 0f, 1f, 1f);
                view.gameObject.Scale = new Vector3(side * size, size, size);
                break;
            case SwarmDragon.State.SEEKING:
                view.Apply(loop, 0f, true);
                break;
            case SwarmDragon.State.HEADING:
                view.Apply(loop, loop.Duration * dragon.totalTime * 2f, true);
                break;
            case SwarmDragon.State.HIT:
                // The attack is run at three times its length per unit of stateTime. Up to 0.19
                // the wing loop is still shown, and the attack then enters at 0.19 instead of at
                // its first frame. With an attack 0.6 long the change comes at a stateTime of
                // about 0.106.
                float time = SpineAnimWarlockSwarm.attack.Duration * dragon.stateTime * 3f;
                if (time < 0.19f)
                    view.Apply(loop, time, true);
                else
                    view.Apply(SpineAnimWarlockSwarm.attack, time, false);
                break;
            case SwarmDragon.State.DISAPPEAR:
                view.Apply(SpineAnimWarlockSwarm.end, SpineAnimWarlockSwarm.end.Duration * dragon.stateTime * 2f, true);
                break;
        }
    }

    public void Render(TreasureDrop chest)
    {
        if (chest.state == TreasureDrop.State.REMOVE)
            return;
        SpineAnim view = poolChest.GetInstance();
        Animation die = SpineAnimChest.animDie;
        // A dropping chest idles in real time. In the other states that get here the death is
        // stretched over EXPLOSION_TIME, so half of that time shows the middle of the animation.
        if (chest.state == TreasureDrop.State.DROP)
            view.Apply(SpineAnimChest.animIdle, chest.stateTime, true);
        else
            view.Apply(die, die.Duration * chest.stateTime / TreasureDrop.EXPLOSION_TIME, false);
        Vector3 pos = GameMath.ConvertToScreenSpace(chest.pos);
        view.gameObject.Scale = new Vector3(chest.scale);
        view.gameObject.LocalPosition = pos;
        // The height is cut off at zero because AddShadow divides by a sum that contains it; a
        // chest below its ground line would otherwise get a swollen shadow.
        AddShadow(pos, Math.Max(0f, chest.pos.Y - chest.groundPosY), view.skeleton.Shadow.Width / 2f * chest.scale);
    }

    public void RenderAdDragon(World world)
    {
        if (world.adDragonState == World.AdDragonState.NONEXISTANCE)
            return;
        SpineAnim view = poolAdDragon.GetInstance();
        view.SetSkin(SpineAnimAdDragon.skins[1]);
        view.SetFlip(world.adDragonDir < 0f);
        view.gameObject.LocalPosition = world.adDragonPos with { Z = AD_DRAGON_DEPTH };
        Animation idle = SpineAnimAdDragon.animIdle;
        switch (world.adDragonState)
        {
            // With an adDragonIdleDur of 2.5 and a loop of 1, the offset is 1 - 0.5 = 0.5, so at
            // 2.5 the time is 3, a whole number of loops. Adding one idle.Duration keeps the
            // offset above zero.
            case World.AdDragonState.IDLE:
            case World.AdDragonState.WAIT_UI:
                // Its start falls on the end of the flight, so that the next animation follows without a jump.
                view.Apply(idle, world.adDragonTimeCounter + idle.Duration - world.adDragonIdleDur % idle.Duration, true);
                break;
            case World.AdDragonState.ACTIVATE:
                view.Apply(SpineAnimAdDragon.animActivate, world.adDragonTimeCounter, false);
                break;
            case World.AdDragonState.ESCAPE:
                view.Apply(SpineAnimAdDragon.animEscape, world.adDragonTimeCounter, false);
                break;
            default:
                throw new NotImplementedException("No pose for the dragon in " + world.adDragonState);
        }
    }

    public void RenderCurrencyDragons(World world)
    {
        for (int i = 0; i < world.currencyDragons.Count; i++)
        {
            CurrencyDragon dragon = world.currencyDragons[i];
            SpineAnim view = poolAdDragon.GetInstance();
            view.SetSkin(SpineAnimAdDragon.skins[dragon.visualVariation == TOURIST_LOOK ? 4 : 0]);
            view.SetFlip(dragon.direction < 0f);
            Vector3 pos = GameMath.ConvertToScreenSpace(dragon.pos);
            view.gameObject.LocalPosition = new Vector3(pos.X, pos.Y - 0.05f, pos.Z + CURRENCY_DRAGON_DEPTH);
            view.gameObject.Scale = new Vector3(CURRENCY_DRAGON_SCALE);
            switch (dragon.state)
            {
                case CurrencyDragon.State.ENTER:
                    break;
                case CurrencyDragon.State.IDLE:
                    // The whole stateTime is multiplied, so a speed of 0.5 at a stateTime of 2
                    // shows the loop at 3. A speed that changed within the state would make the
                    // pose jump.
                    view.Apply(SpineAnimAdDragon.animIdle, dragon.stateTime * dragon.speed * 3f, true);
                    break;
                case CurrencyDragon.State.DROP:
                    view.Apply(SpineAnimAdDragon.animActivate, dragon.stateTime, false);
                    break;
                case CurrencyDragon.State.EXIT:
                    view.Apply(SpineAnimAdDragon.animEscape, dragon.stateTime, false);
                    break;
                default:
                    throw new NotImplementedException(dragon.state.ToString());
            }
        }
    }
}
