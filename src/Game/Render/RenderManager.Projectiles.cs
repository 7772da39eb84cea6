using Engine.Rigs;
using Engine.Scene;

namespace Render;

public partial class RenderManager
{
    private const float PROJECTILE_DEPTH = -0.1f;
    private const float DEGREES = 180f / MathF.PI;

    public void Render(Projectile projectile)
    {
        float ratio = projectile.GetFlyRatio();
        Vector3 pos = GameMath.ConvertToScreenSpace(projectile.GetPos());
        float endX = projectile.GetPosEnd().X;
        if (projectile.target is Enemy struck && projectile.durFly * (1f - ratio) < STUMBLE)
            Expose(struck);
        pos.X += GetShift(projectile.by) * Math.Max(0f, 1f - ratio) + (KeepInside(endX) - endX) * ratio;
        Vector3 near = pos with { Z = pos.Z + PROJECTILE_DEPTH };
        if (projectilePools.TryGetValue(projectile.type, out RenderPoolGameObject? plain))
        {
            Node view = plain.GetInstance();
            view.LocalPosition = near;
            view.Rotation = GetFlyAngle(projectile) + MathF.Max(0f, projectile.rotateSpeed) * projectile.timeOnAir;
            return;
        }

        if (smartProjectilePools.TryGetValue(projectile.type, out RenderPoolSmartProjectile? thrown))
        {
            SmartProjectileRenderer view = Place(thrown, near);
            view.Node.Rotation = ratio * 360f * view.spinSpeed;
            view.SetSkin(projectile.visualVariation);
            return;
        }

        switch (projectile.type)
        {
            case Projectile.Type.REVERSED_EXCALIBUR_MUD:
                {
                    SmartProjectileRenderer view = Place(poolSmartProjectileHiltExcalibur, near);
                    view.Node.Rotation = ratio * 360f * view.spinSpeed;
                    view.SetSkin(projectile.visualVariation);
                    view.Apply(SpineAnimProjectileHiltExcalibur.anim, ratio * SpineAnimProjectileHiltExcalibur.anim.Duration * 3f, true);
                    break;
                }

            case Projectile.Type.APPLE_AID:
                PlaceVariant(poolProjectileAppleAid, projectile, near);
                break;
            case Projectile.Type.DEREK_MAGIC_BALL:
                PlaceVariant(poolProjectileDerekMagicBall, projectile, near);
                break;
            case Projectile.Type.DEREK_BOOK:
                PlaceVariant(poolProjectileDerekBook, projectile, near);
                break;
            case Projectile.Type.BOMBERMAN_FIREWORK:
                {
                    Vector3 end = GetShownEnd(projectile);
                    SmartProjectileRenderer view = Place(poolProjectileBombermanFirework, end with { Z = end.Z + PROJECTILE_DEPTH });
                    view.SetDirect(projectile.visualVariation);
                    view.Apply(SpineAnimProjectileBombermanFirework.anim, ratio * SpineAnimProjectileBombermanFirework.anim.Duration, false);
                    break;
                }

            case Projectile.Type.SHEELA:
            case Projectile.Type.CHARM_DAGGER:
                {
                    const int RARE_LOOK = 9;
                    SmartProjectileRenderer view = Place(poolSmartProjectileSheela, near);
                    view.Node.Rotation = ratio * 3600f;
                    if (projectile.type == Projectile.Type.SHEELA && projectile.by is Hero hero && hero.IsUsingTempWeapon() && hero.GetEquippedSkinIndex() == RARE_LOOK)
                        view.SetDirect(RARE_LOOK);
                    else
                        view.SetSkin(projectile.visualVariation);
                    break;
                }

            case Projectile.Type.DWARF_CORRUPTED:
                {
                    SpineAnim view = Place(poolProjectileDwarfCorrupted, near, SpineAnimProjectileDwarfCorrupted.anim, 0f, false);
                    // It throws what its own look lacks.
                    int look = projectile.by is Enemy enemy ? enemy.genericRandom : projectile.visualVariation;
                    view.SetSkin(SpineAnimProjectileDwarfCorrupted.skinNames[look % SpineAnimProjectileDwarfCorrupted.skinNames.Length]);
                    view.gameObject.Rotation = ratio * 1080f;
                    break;
                }

            case Projectile.Type.TOTEM_ICE_SHARD:
                Fly(poolProjectileTotemShard, GetShownEnd(projectile), SpineAnimProjectileTotemShard.anim, ratio, false);
                break;
            case Projectile.Type.MANGOLIES:
                Place(poolProjectileMagolies, near, SpineAnimProjectileMagolies.anim, 0f, false).gameObject.Rotation = ratio * 1080f;
                break;
            case Projectile.Type.TOTEM_EARTH:
                Fly(poolProjectileTotemEarth, pos, SpineAnimTotemEarth.anim, ratio, true);
                break;
            case Projectile.Type.TOTEM_EARTH_SMALL:
                Fly(poolProjectileTotemEarth, pos, SpineAnimTotemEarth.anim, ratio, true).gameObject.Scale = new Vector3(0.7f, 0.7f, 1f);
                break;
            case Projectile.Type.TOTEM_EARTH_STAR:
                Fly(poolProjectileTotemEarthStarfall, near, SpineAnimTotemEarthStarfall.anim, ratio, true);
                break;
            case Projectile.Type.WARLOCK_ATTACK:
                {
                    SpineAnim view = Fly(poolProjectileWarlockAttack, near, SpineAnimWarlockAttack.anim, ratio * 2f, true);
                    view.gameObject.Rotation = GetFlyAngle(projectile);
                    if (projectile.by is Hero warlock)
                    {
                        int every = projectile.projectileAlternativeIndex;
                        view.SetSkin(SpineAnimWarlockAttack.skins[every >= 0 ? every : warlock.GetNumHits() % 4 == 2 ? 1 : 0]);
                    }

                    break;
                }

            case Projectile.Type.WARLOCK_SWARM:
                Fly(poolProjectileWarlockSwarm, near, SpineAnimWarlockSwarm.loop, ratio * 2f, true).gameObject.Rotation = GetFlyAngle(projectile);
                break;
            case Projectile.Type.METEOR:
                Fly(poolProjectileDerekMeteor, GameMath.ConvertToScreenSpace(projectile.targetPosition), SpineAnimProjectileDerekMeteor.anim, ratio, false)
                    .gameObject.Scale = new Vector3(projectile.scale);
                break;
            default:
                throw new NotImplementedException("No view for the projectile " + projectile.type);
        }
    }

    private Vector3 GetShownEnd(Projectile projectile)
    {
        Vector3 end = GameMath.ConvertToScreenSpace(projectile.GetPosEnd());
        return end with { X = KeepInside(end.X) };
    }

    private static SmartProjectileRenderer Place(RenderPoolSmartProjectile pool, Vector3 pos)
    {
        SmartProjectileRenderer view = pool.GetInstance();
        view.Node.LocalPosition = pos;
        return view;
    }

    private static SpineAnim Place(RenderPoolSpineAnim pool, Vector3 pos, Animation animation, float time, bool loop)
    {
        SpineAnim view = pool.GetInstance();
        view.Apply(animation, time, loop);
        view.gameObject.LocalPosition = pos;
        return view;
    }

    /// <summary>Spreads an animation over the flight.</summary>
    private static SpineAnim Fly(RenderPoolSpineAnim pool, Vector3 pos, Animation animation, float ratio, bool loop) =>
        Place(pool, pos, animation, animation.Duration * ratio, loop);

    private static void PlaceVariant(RenderPoolVariantSprite pool, Projectile projectile, Vector3 pos)
    {
        const int RARE_LOOK = 9;
        VariantSpriteRenderer view = pool.GetInstance();
        view.Node.LocalPosition = pos;
        view.Node.Rotation = GetFlyAngle(projectile);
        view.SetSkin(projectile.visualVariation == RARE_LOOK ? 1 : 0);
    }

    private static float GetFlyAngle(Projectile projectile)
    {
        Vector3 direction = projectile.GetDir();
        return MathF.Atan2(direction.Y, direction.X) * DEGREES;
    }
}
