namespace Core;

/// <summary>Where the player touches the battle in this frame, in game space.</summary>
public class Taps
{
    public static Dictionary<int, bool> touchStartedOnUi = [];
    public static bool mouseStartedOnUi;
    public static Vector3 ICE_RING_AUTO_CHARGE_POS = Vector3.Zero;

    public List<Vector3> newSimPoses = [];
    public List<Vector3> oldSimPoses = [];

    public void Reset() => throw new NotImplementedException();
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
    public IEnumerable<Vector3> GetAll() => throw new NotImplementedException();
    public static Vector3 GetRandomAutoTapPos() => throw new NotImplementedException();
    public static void AddTouchOnUi(int fingerId, bool isOnUi) => touchStartedOnUi.TryAdd(fingerId, isOnUi);
    public static bool WasTouchOnUi(int fingerId) => touchStartedOnUi.GetValueOrDefault(fingerId);
    public static void ResetTouchStartedOnUi() => touchStartedOnUi.Clear();
}
