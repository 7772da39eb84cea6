namespace Ui;

/// <summary>Names a picture of <c>UiData</c> by its table and position, so that the model can point at it without loading it.</summary>
public readonly record struct SpriteHandle(string table, int index);
