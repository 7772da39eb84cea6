namespace Ui;

/// <summary>Remembers what a text shows, so that the next one is only written for another value, in another language or after an event.</summary>
public struct Shown<T>
{
    private T value;
    private Language language;
    private bool isSet;

    /// <summary>Whether the text has to be written; the value counts as shown from now on.</summary>
    public bool Changes(T next)
    {
        if (isSet && !UiManager.stateJustChanged && language == LM.currentLanguage && EqualityComparer<T>.Default.Equals(value, next))
            return false;
        isSet = true;
        language = LM.currentLanguage;
        value = next;
        return true;
    }
}
