namespace Core;

/// <summary>Where the player touches the battle in this frame, in game space.</summary>
public class Taps
{
    public static Dictionary<int, bool> touchStartedOnUi = [];
    public static bool mouseStartedOnUi;

    /// <summary>Where the ice ring gathers mana when it charges by itself.</summary>
    public static Vector3 ICE_RING_AUTO_CHARGE_POS = Vector3.Zero;

    /// <summary>Taps that began in this frame; the world adds its automatic ones.</summary>
    public List<Vector3> newSimPoses = [];

    /// <summary>Touches that are held.</summary>
    public List<Vector3> oldSimPoses = [];

    public void Reset()
    {
        newSimPoses.Clear();
        oldSimPoses.Clear();
    }

    public void AddNewSimPos(Vector3 pos) => newSimPoses.Add(pos);
    public void AddOldSimPos(Vector3 pos) => oldSimPoses.Add(pos);
    public bool HasAtLeastOneNew() => newSimPoses.Count > 0;
    public bool HasAtLeastOneOld() => oldSimPoses.Count > 0;
    public bool HasNoNew() => newSimPoses.Count == 0;
    public bool HasNoOld() => oldSimPoses.Count == 0;
    public bool HasAny() => newSimPoses.Count > 0 || oldSimPoses.Count > 0;
    public bool HasNone() => newSimPoses.Count == 0 && oldSimPoses.Count == 0;
    public Vector3 GetAnyNew() => newSimPoses[0];
    public Vector3 GetAnyOld() => oldSimPoses[0];
    public Vector3 GetAny() => oldSimPoses.Count > 0 ? oldSimPoses[0] : newSimPoses[0];
    public int GetNumNew() => newSimPoses.Count;

    public IEnumerable<Vector3> GetAll()
    {
        for (int i = 0; i < newSimPoses.Count; i++)
            yield return newSimPoses[i];
        for (int i = 0; i < oldSimPoses.Count; i++)
            yield return oldSimPoses[i];
    }

    /// <summary>Where the fire and lightning rings aim their automatic taps.</summary>
    public static Vector3 GetRandomAutoTapPos() => new(
        GameMath.GetRandomFloat(-0.5f, 0f, GameMath.RandType.NoSeed),
        GameMath.GetRandomFloat(-0.5f, 0.5f, GameMath.RandType.NoSeed),
        0f);

    // The first record of a finger wins, until no finger is left on the screen.
    public static void AddTouchOnUi(int fingerId, bool isOnUi) => touchStartedOnUi.TryAdd(fingerId, isOnUi);
    public static bool WasTouchOnUi(int fingerId) => touchStartedOnUi.GetValueOrDefault(fingerId);
    public static void ResetTouchStartedOnUi() => touchStartedOnUi.Clear();
}
