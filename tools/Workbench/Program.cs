using System.Globalization;
using Workbench;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
return Verbs.Run(args);
