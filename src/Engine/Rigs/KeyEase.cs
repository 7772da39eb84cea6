namespace Engine.Rigs;

/// <summary>How a pose is reached.</summary>
internal enum KeyEase : byte
{
    /// <summary>Evenly: holds.</summary>
    Linear,

    /// <summary>Soft on both sides.</summary>
    InOut,

    /// <summary>Leaves soon, arrives softly: wind-ups.</summary>
    Out,

    /// <summary>Arrives at full speed: blows, falls.</summary>
    In,

    /// <summary>Leaves at full speed: jumps, recoils.</summary>
    Up,
}
