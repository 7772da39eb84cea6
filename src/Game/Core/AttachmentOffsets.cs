namespace Core;

/// <summary>Where on a unit its shots start and its death effect appears.</summary>
public static class AttachmentOffsets
{
    public const float SCALE = 0.2f;
    public static void Init(UnitDataBase unit) => throw new NotImplementedException();
    public static void Init<T>(List<T> units) where T : UnitDataBase => throw new NotImplementedException();
    public static Vector3 GetProjectileStart(Projectile.Type type) => throw new NotImplementedException();
    public static Vector3 GetDeathEffect(string enemyName) => throw new NotImplementedException();
}
