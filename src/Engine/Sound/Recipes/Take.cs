namespace Engine.Sound;

/// <summary>What makes one rendering of a recipe differ from another.</summary>
/// <param name="Variant">The clip's place in its list.</param>
/// <param name="Seed">The same for the same clip in every run.</param>
/// <param name="Note">The pitch of the note that is played, in Hz.</param>
/// <param name="Hold">How long it is held, in seconds; 0 for what is no note.</param>
internal readonly record struct Take(int Variant, uint Seed, float Note, float Hold);
