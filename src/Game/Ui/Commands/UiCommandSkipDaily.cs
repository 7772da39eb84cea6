namespace Ui;

/// <summary>Pays for another daily quest.</summary>
public class UiCommandSkipDaily : UiCommand
{
    public override void Apply(Simulator sim)
    {
        if (!sim.CanSkipDailyQuest())
            throw new InvalidOperationException("Can not skip quest");
        sim.SkipDailyQuest();
    }
}
