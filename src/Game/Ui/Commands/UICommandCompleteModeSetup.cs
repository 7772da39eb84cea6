namespace Ui;

/// <summary>Begins a mode with the chosen team.</summary>
public class UICommandCompleteModeSetup : UiCommand
{
    public GameMode mode;
    public TotemDataBase? totemDatabase;
    public HeroDataBase[] heroDatabases;

    public override void Apply(Simulator sim)
    {
        sim.TrySetupChallenge(mode, totemDatabase, heroDatabases);
        sim.TrySwitchGameMode(mode);
    }
}
