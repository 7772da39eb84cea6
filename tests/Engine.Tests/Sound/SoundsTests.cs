using Engine.Host;
using Engine.Sound;
using SkiaSharp;

namespace Engine.Tests.Sound;

public sealed class SoundsTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("sounds").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void MakesEveryClipThatTheTextDescribes()
    {
        Write("""
            sound cheerIda   2  shout|sigh  E4  0.5|0.8  -9
            sound cheerSam   2  shout       G2  0.6      -9
            sound tune       -  march       -   4        -28  loop
            sound tap        -  tin         A5  0.25     -12
            recipe shout
                say ha-jo|ho tune 0/2
            recipe sigh
                say o-u tune 0/-2
            recipe march beats 8
                notes tin step 0.5 play ( C4 . E4+G4! - )x4
            recipe tin room 0.2
                hit metal pitch note decay 0.2
            body metal 1 2.7 5.4        # may stand anywhere
            """);

        Assert.Equal(["cheerIda.1", "cheerIda.2", "cheerSam.1", "cheerSam.2", "tap", "tune"], Sounds.Names.Order(StringComparer.Ordinal));
        Assert.Equal(4f, new AudioClip("tune").Length, 3);
        Assert.Equal(0.8f, new AudioClip("cheerIda.2").Length, 3);
        Assert.InRange(Sounds.Measure("cheerSam.2").Peak, -20f, -8.9f);
        Assert.Equal(-28f, Sounds.Measure("tune").Loudness, 1);
    }

    [Theory]
    [InlineData("recipe a\n    tone sine pitch H4", "line 2: H4 is no number")]
    [InlineData("\nrecipe a\n    noise pitch 100", "line 3: noise knows no pitch")]
    [InlineData("recipe a\n    use b", "line 2: there is no recipe b")]
    public void SaysWhereAMistakeStands(string text, string message) =>
        Assert.EndsWith(message, Assert.Throws<FormatException>(() => Write(text)).Message);

    [Fact]
    public void ABrokenSoundCostsOnlyItself()
    {
        Write("sound tap - hiss C4 0.2 -12\nrecipe hiss\n    noise");
        SoundData sound = new AudioClip("tap").Data!;
        sound.Prepare();
        var broken = new Voice(sound, 1f, 1f) { Position = -1 };
        var whole = new Voice(sound, 1f, 1f);
        Mixer.Start(broken);
        Mixer.Start(whole);
        Mixer.Mix(new float[200]);
        Assert.True(broken.HasEnded);
        Assert.True(whole.Position > 0);
    }

    [Fact]
    public void SourcesEndWithoutASoundDevice()
    {
        Write("sound tap - hiss C4 0.2 -12\nrecipe hiss\n    noise");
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

    [Fact]
    public void MusicThatBeganInSilenceIsHeardOnceThereIsADevice()
    {
        Write("sound tune - hiss C4 0.2 -12 loop\nrecipe hiss\n    noise");
        var music = new AudioSource { Clip = new AudioClip("tune"), Loop = true };
        music.Play();
        FrameLoop.Step(new Nothing(), 1f);

        float[] heard = new float[200];
        Assert.True(SpinWait.SpinUntil(Hear, TimeSpan.FromSeconds(10)));
        // It fades in: a start in the middle of a wave clicks.
        Assert.Equal(0f, heard[0]);
        music.Stop();

        bool Hear()
        {
            Mixer.Mix(heard);
            return heard.Any(sample => sample != 0f);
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
