namespace Engine.Sound;

/// <summary>What a layer is made of, with the words that it knows beside those of all layers.</summary>
internal enum LayerKind
{
    /// <summary>A short noise into a body: hit BODY, pitch, decay (of the lowest partial), bright (0 to 1), click (0 to 1).</summary>
    Hit,

    /// <summary>A plucked string: pitch, decay, bright (0 to 1).</summary>
    Pluck,

    /// <summary>A wave: tone sine, triangle, saw, square, pulse or reed; pitch, vibrato (semitones), rate (Hz).</summary>
    Tone,

    /// <summary>Noise between above and below; grains breaks it into that many pieces.</summary>
    Noise,

    /// <summary>Single clicks at random: rate (a second).</summary>
    Crackle,

    /// <summary>Drops that rise an octave: count, pitch.</summary>
    Bubbles,

    /// <summary>
    /// A voice without words: say ha-mo|o-ho (clip by clip); pitch, size (1: a grown-up, smaller heads above), speed, rough and breath (0 to 1).
    /// Vowels sound, other letters only touch them, a point is a pause.
    /// </summary>
    Say,

    /// <summary>
    /// Music: notes INSTRUMENT; step (beats a sign), at (beats), shift (semitones), play SIGNS to the end of the line:
    /// C4 a note, C4+E4 a chord, ! louder, ? softer, x a beat without pitch, - goes on, . rests, ( ... )x4 repeats.
    /// </summary>
    Notes
}
