using System.Globalization;
using Engine.Host;
using Engine.Storage;

namespace Tests;

/// <summary>A game that goes on from its save, saves without end and says what is safe, until someone kills it.</summary>
internal static class PlayingProcess
{
    public static int Run(string folder)
    {
        Log.IsEnabled = false;
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        Outside.Preferences = Preferences.Open(folder);
        var main = new Main();
        main.LoadStoredGame();
        Console.Out.WriteLine(PlayerStats.lifeTime);
        while (true)
        {
            for (int i = 0; i < 30; i++)
                main.sim.Update(1f / 30f, null, null);
            PlayerStats.Update(1f);
            main.sim.credits.Increment(1);
            main.TrySave();
            if (Outside.Preferences.Flush())
                Console.Out.WriteLine(PlayerStats.lifeTime);
        }
    }
}
