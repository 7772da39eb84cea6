namespace Engine.Sound;

/// <summary>What makes one rendering of a recipe differ from another.</summary>
/// <param name="Variant">The clip's place in its list.</param>
/// <param name="Seed">The same for the same clip in every run.</param>
/// <param name="Note">The pitch that it is played at, in Hz.</param>
/// <param name="Hold">The seconds that it is given.</param>
internal readonly record struct Take(int Variant, uint Seed, float Note, float Hold);
