namespace SaveLoad;

/// <summary>A text found in the store, with the record read from it; none when it cannot be read.</summary>
public readonly record struct StoredSave(string Text, SaveData? Data);
