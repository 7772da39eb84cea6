using Engine.Widgets;

namespace Ui;

/// <summary>Who made this.</summary>
public partial class PanelCredits : VhoBehaviour
{
    public GameButton buttonBack;
    public Label textHeader, textTarrowin, textTarrowinContent, textSoundMusic, textSoundMusicContent, textAdditionalArt, textAdditionalArtContent, textWriting, textWritingContent, textCast, textCastContent0, textCastContent1;

    public void InitStrings() { }
}
