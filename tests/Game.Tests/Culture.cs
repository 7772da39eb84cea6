using System.Globalization;
using System.Runtime.CompilerServices;

namespace Tests;

internal static class Culture
{
    /// <summary>Numbers as the program writes them and the first game in English, whatever the machine speaks.</summary>
    [ModuleInitializer]
    internal static void Set()
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        CultureInfo.DefaultThreadCurrentUICulture = CultureInfo.CurrentUICulture = CultureInfo.GetCultureInfo("en");
    }
}
