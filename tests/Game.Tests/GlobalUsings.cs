global using System.Numerics;
global using Core;
global using Render;
global using SaveLoad;
global using Services;
global using Simulation;
global using Static;
global using Ui;
global using Environment = Simulation.Environment;
global using MerchantItem = Simulation.MerchantItem;
global using Rune = Simulation.Rune;

// The model has class-level state: its tests run one after the other.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
