using System.Numerics;
using Engine.Drawing;
using Engine.Rigs;
using Engine.Scene;
using Engine.Widgets;
using SkiaSharp;

namespace Workbench.Shots;

/// <summary>A fight that nobody plays: places, figures and their sizes side by side, to judge the art.</summary>
internal static class StagedFight
{
    private const float CANVAS_PER_UNIT = Sprite.ART_PER_UNIT;
    private const float INWARDS = 0.15f; // both sides stand closer on a portrait screen

    private static readonly (string Figure, string Clip, int Skin, float X, float Y)[] Heroes =
    [
        ("Horatio", "idle_1", 1, -0.65f, -0.15f),
        ("Ida", "attack_1", 4, -0.4f, 0.1f),
        ("Thour", "attack_1", 1, -0.4f, -0.41f),
        ("BlindArcher", "idle_1", 1, -0.735f, -0.55f),
        ("Derek", "attack_1", 1, -0.735f, 0.25f),
    ];

    private static readonly Dictionary<string, (string Figure, string Clip, int Skin, float X, float Y)[]> Enemies = new()
    {
        ["village"] = [("Bandit", "attack_1", 0, 0.3f, -0.1f), ("HumanSemiCorrupted", "idle", 1, 0.62f, 0.15f), ("HumanCorrupted", "idle", 0, 0.66f, -0.25f), ("Bandit", "idle_1", 1, 0.4f, -0.5f)],
        ["forest"] = [("Wolf", "attack_1", 0, 0.32f, -0.1f), ("ElfSemiCorrupted", "idle", 0, 0.55f, 0.15f), ("ElfCorrupted", "idle", 1, 0.68f, -0.2f), ("Wolf", "idle_1", 2, 0.4f, -0.52f)],
        ["dead-land"] = [("BossDwarf", "idle", 0, 0.5f, -0.2f)],
        ["lava"] = [("Spider", "attack_1", 0, 0.3f, -0.15f), ("Bat", "idle", 0, 0.6f, 0.1f), ("Magolies", "idle", 0, 0.6f, -0.35f), ("Spider", "idle", 1, 0.4f, -0.55f)],
        ["desert"] = [("DwarfSemiCorrupted", "attack_1", 0, 0.32f, -0.1f), ("DwarfCorrupted", "idle_1", 1, 0.62f, 0.1f), ("DwarfSemiCorrupted", "idle_1", 2, 0.55f, -0.4f)],
        ["dungeon"] = [("Chest", "idle", 0, 0.45f, -0.15f)],
        ["rift-dungeon"] = [("BossElf", "idle_1", 0, 0.5f, -0.2f)],
    };

    public static IEnumerable<string> Places => Enemies.Keys;

    public static void Build(Stage stage, string place)
    {
        var ground = Landscape.Get("places/" + place);
        stage.World.Add(new Ground(ground, inFront: false) { LocalPosition = new Vector3(0, 0, 100) }, new Ground(ground, inFront: true) { LocalPosition = new Vector3(0, 0, -100) });
        var shadow = Color.FromBytes(ground.Shadow.Red, ground.Shadow.Green, ground.Shadow.Blue) with { A = Landscape.SHADOW_ALPHA };
        foreach ((string name, string clip, int skin, float x, float y) in Heroes.Concat(Enemies[place]))
        {
            var figure = new Figure(name) { ArtPerUnit = CANVAS_PER_UNIT, Shadow = shadow, LocalPosition = new Vector3(x - MathF.Sign(x) * INWARDS, y, y / 100) };
            figure.Rig!.SetSkin(skin);
            figure.Play(clip, loop: true);
            stage.World.Add(figure);
        }
    }

    private sealed class Ground(Landscape place, bool inFront) : Node, IFrameStep
    {
        private float time;

        void IFrameStep.Step(float dt) => time += dt;

        protected override bool Draws => true;

        protected override void Draw(SKCanvas canvas, float alpha)
        {
            canvas.Scale(1 / CANVAS_PER_UNIT);
            canvas.Translate(-410, -729);
            place.Draw(canvas, time, inFront);
        }
    }
}
