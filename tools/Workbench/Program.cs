/*
 * Sets the invariant culture before the verb runs, so numbers parse and print alike everywhere.
 */
using System.Globalization;
using SkiaSharp;
using Workbench;

SKGraphics.Init();
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
return Verbs.Run(args);
