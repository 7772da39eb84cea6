global using System.Numerics;
global using Core;
global using Render;
global using SaveLoad;
global using Services;
global using Simulation;
global using Static;
global using Ui;
global using Cheats = DevTools.Cheats;
// The model's own words win over the framework's.
global using Environment = Simulation.Environment;
global using MerchantItem = Simulation.MerchantItem;
global using Rune = Simulation.Rune;
global using StatisticId = scripts.achievements.StatisticId;
