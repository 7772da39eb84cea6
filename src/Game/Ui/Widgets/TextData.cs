namespace Ui;

/// <summary>Remembers whether a text may shrink, while a language shows that cannot.</summary>
public class TextData : VhoBehaviour
{
    public bool resizeTextForBestFit;
}
