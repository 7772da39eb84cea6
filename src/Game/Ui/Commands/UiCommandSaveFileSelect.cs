namespace Ui;

/// <summary>Chooses between the local and the remote game. No screen asks for it.</summary>
public class UiCommandSaveFileSelect : UiCommand
{
    public bool selectPlayfabSave;

    public override void Apply(Simulator sim)
    {
    }
}
