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
                RenderMud(projectile, near, ratio);
                break;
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
                RenderFirework(projectile, ratio);
                break;
            case Projectile.Type.SHEELA:
            case Projectile.Type.CHARM_DAGGER:
                RenderDagger(projectile, near, ratio);
                break;
            case Projectile.Type.DWARF_CORRUPTED:
                RenderDwarfThrow(projectile, near, ratio);
                break;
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
                RenderWarlockAttack(projectile, near, ratio);
                break;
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

    private void RenderMud(Projectile projectile, Vector3 pos, float ratio)
    {
        SmartProjectileRenderer view = Place(poolSmartProjectileHiltExcalibur, pos);
        view.Node.Rotation = ratio * 360f * view.spinSpeed;
        view.SetSkin(projectile.visualVariation);
        view.Apply(SpineAnimProjectileHiltExcalibur.anim, ratio * SpineAnimProjectileHiltExcalibur.anim.Duration * 3f, true);
    }

    private void RenderFirework(Projectile projectile, float ratio)
    {
        Vector3 end = GetShownEnd(projectile);
        SmartProjectileRenderer view = Place(poolProjectileBombermanFirework, end with { Z = end.Z + PROJECTILE_DEPTH });
        view.SetDirect(projectile.visualVariation);
        view.Apply(SpineAnimProjectileBombermanFirework.anim, ratio * SpineAnimProjectileBombermanFirework.anim.Duration, false);
    }

    private void RenderDagger(Projectile projectile, Vector3 pos, float ratio)
    {
        SmartProjectileRenderer view = Place(poolSmartProjectileSheela, pos);
        view.Node.Rotation = ratio * 3600f;
        if (projectile.type == Projectile.Type.SHEELA && projectile.by is Hero hero && hero.IsUsingTempWeapon() && hero.GetEquippedSkinIndex() == HeroSkins.RARE_INDEX)
            view.SetDirect(HeroSkins.RARE_INDEX);
        else
            view.SetSkin(projectile.visualVariation);
    }

    /// <summary>He throws what his own look lacks.</summary>
    private void RenderDwarfThrow(Projectile projectile, Vector3 pos, float ratio)
    {
        SpineAnim view = Place(poolProjectileDwarfCorrupted, pos, SpineAnimProjectileDwarfCorrupted.anim, 0f, false);
        int look = projectile.by is Enemy enemy ? enemy.genericRandom : projectile.visualVariation;
        view.SetSkin(SpineAnimProjectileDwarfCorrupted.skinNames[look % SpineAnimProjectileDwarfCorrupted.skinNames.Length]);
        view.gameObject.Rotation = ratio * 1080f;
    }

    private void RenderWarlockAttack(Projectile projectile, Vector3 pos, float ratio)
    {
        SpineAnim view = Fly(poolProjectileWarlockAttack, pos, SpineAnimWarlockAttack.anim, ratio * 2f, true);
        view.gameObject.Rotation = GetFlyAngle(projectile);
        if (projectile.by is not Hero warlock)
            return;
        int every = projectile.projectileAlternativeIndex;
        view.SetSkin(SpineAnimWarlockAttack.skins[every >= 0 ? every : warlock.GetNumHits() % 4 == 2 ? 1 : 0]);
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
        VariantSpriteRenderer view = pool.GetInstance();
        view.Node.LocalPosition = pos;
        view.Node.Rotation = GetFlyAngle(projectile);
        view.SetSkin(projectile.visualVariation == HeroSkins.RARE_INDEX ? 1 : 0);
    }

    private static float GetFlyAngle(Projectile projectile)
    {
        Vector3 direction = projectile.GetDir();
        return MathF.Atan2(direction.Y, direction.X) * DEGREES;
    }
}
