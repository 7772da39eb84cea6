namespace Engine.Sound;

/// <summary>What a layer is made of, with the words that it knows beside those of all layers.</summary>
internal enum LayerKind
{
    /// <summary>A short noise into a body: hit BODY, pitch, decay (of the lowest partial), bright (0 to 1), click (0 to 1).</summary>
    Hit,

    /// <summary>A plucked string: pitch, decay, bright (0 to 1).</summary>
    Pluck,

    /// <summary>A wave: tone sine, triangle, saw, square, pulse, reed or horn; pitch, vibrato (semitones), rate (Hz).</summary>
    Tone,

    /// <summary>Noise between above and below; grains breaks it into that many pieces.</summary>
    Noise,

    /// <summary>Single clicks at random: rate (a second).</summary>
    Crackle,

    /// <summary>Drops that rise an octave: count, or rate (a second); pitch.</summary>
    Bubbles,

    /// <summary>
    /// A voice without words: say ha-mo|o-ho (clip by clip); pitch, size (1: a grown-up, smaller heads above), rough, breath and
    /// nose (0 to 1), glide (seconds from one pitch to the next), vibrato; tune 0/2/4|1/0 (steps of the scale above the pitch,
    /// one a syllable; the last syllable goes through all that are left). It takes the time that it is given.
    /// Vowels sound, other letters only touch them, a point is a pause.
    /// </summary>
    Say,

    /// <summary>Another recipe as part of this one: use RECIPE; pitch.</summary>
    Use,

    /// <summary>
    /// Music: notes RECIPE; step (beats a sign, seconds in a sound without beats), shift (semitones), swing (0 to 1, how late
    /// every other sign is), play SIGNS to the end of the line: C4 a note, C4+E4 a chord, ! louder, ? softer, x a beat
    /// without pitch, - goes on, . rests, ( ... )x4 repeats, | nothing, for the eye.
    /// </summary>
    Notes
}
