namespace Engine.Drawing;

/// <summary>Medium for sentences, Bold for captions, Black for names, numbers and buttons.</summary>
public enum FontWeight { Medium, Bold, Black }
