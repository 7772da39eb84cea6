using Engine.Host;
using Engine.Sound;
using SkiaSharp;

namespace Engine.Tests.Sound;

public sealed class SoundsTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("sounds").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Makes_every_clip_that_the_text_describes()
    {
        Write("""
            instrument bell
                hit metal pitch note decay 0.5
            body metal 1 2.7 5.4        # may stand anywhere
            for who tone
                Ida 300
                Sam 150
            do
            sound cheer{who} x2 peak -9
                say ha-jo|ho pitch {tone}>{tone}*1.5
            done
            sound tune loop tempo 120 beats 8
                notes bell step 0.5 play ( C4 . E4+G4! - )x4
            sound tap length 0.25 room 0.2
                hit metal pitch A5 decay 0.2
            """);

        Assert.Equal(["cheerIda.1", "cheerIda.2", "cheerSam.1", "cheerSam.2", "tap", "tune"], Sounds.Names.Order(StringComparer.Ordinal));
        Assert.Equal(4f, new AudioClip("tune").Length, 3);
        Assert.True(new AudioClip("cheerIda.1").Length > new AudioClip("cheerIda.2").Length);
        Assert.Equal(-9f, Sounds.Measure("cheerSam.2").Peak, 1);
        Assert.Equal(-20f, Sounds.Measure("tune").Loudness, 1);
        Assert.All(Sounds.Names, name => Assert.InRange(Sounds.Measure(name).Offset, -0.001f, 0.001f));
    }

    [Theory]
    [InlineData("sound a\n    tone sine pitch H4", "line 2: H4 is no number")]
    [InlineData("\nsound a\n    noise pitch 100", "line 3: noise knows no pitch")]
    public void Says_where_a_mistake_stands(string text, string message) =>
        Assert.EndsWith(message, Assert.Throws<FormatException>(() => Write(text)).Message);

    [Fact]
    public void Sources_end_without_a_sound_device()
    {
        Write("sound tap\n    noise length 0.2");
        var once = new AudioSource { Clip = new AudioClip("tap") };
        var late = new AudioSource { Clip = new AudioClip("tap") };
        var loop = new AudioSource { Clip = new AudioClip("tap"), Loop = true };
        once.Play();
        late.PlayDelayed(0.5f);
        loop.Play();

        Assert.Equal((true, true, true), Step(0.15f));
        Assert.Equal((false, true, true), Step(0.1f));
        Assert.Equal(0.05f, loop.Time, 3);
        Assert.Equal((false, true, true), Step(0.4f));
        Assert.Equal((false, false, true), Step(0.1f));
        loop.Stop();
        Assert.False(loop.IsPlaying);

        (bool, bool, bool) Step(float seconds)
        {
            FrameLoop.Step(new Nothing(), seconds);
            return (once.IsPlaying, late.IsPlaying, loop.IsPlaying);
        }
    }

    private void Write(string text)
    {
        File.WriteAllText(Path.Combine(folder, "sounds.txt"), text);
        Sounds.Open(folder);
    }

    private sealed class Nothing : IGame
    {
        public void Start() { }
        public void Step() { }
        public void Draw(SKCanvas canvas) { }
        public void DrawBars(SKCanvas canvas, SKRectI window, SKRectI view) { }
        public void Focus(bool focused) { }
        public void Pause(bool paused) { }
        public void Quit() { }
    }
}
