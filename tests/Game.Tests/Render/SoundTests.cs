using System.Reflection;
using Engine.Sound;

namespace Tests;

public class SoundTests
{
    private static readonly Dictionary<string, int> readByPosition = new()
    {
        ["derekAutoSkills"] = 2,
        ["horatioReverseExcalibur"] = 3,
        ["jimWeepingSong"] = 4,
        ["warlockUltiAttacks"] = 2,
        ["uiAlchemistRarities"] = 6,
        ["uiLootpackSelect"] = 3,
        ["uiLootpackOpen"] = 3,
        ["uiLootpackItem"] = 6,
        ["uiCharmChoiceEnter"] = 4,
        ["uiCharmChoiceTurn"] = 4
    };

    private readonly SoundManager manager;

    public SoundTests()
    {
        Sounds.Open(Path.Combine(AppContext.BaseDirectory, "assets", "sounds"));
        manager = new SoundManager();
    }

    [Fact]
    public void EverySlotHasClipsThatCanBePlayed()
    {
        var faults = new List<string>();
        foreach (FieldInfo slot in typeof(SoundArchieve).GetFields(BindingFlags.Public | BindingFlags.Instance))
        {
            int count = Sounds.FindAll(slot.Name).Length;
            if (count < readByPosition.GetValueOrDefault(slot.Name, 1))
                faults.Add($"{slot.Name} has {count} clips");
        }

        Parallel.ForEach(Sounds.Names, name =>
        {
            SoundReport report = Sounds.Measure(name);
            bool isGood = report is { Peak: > -30f and < -5.9f, Moment: > -45f, Offset: > -0.002f and < 0.002f, Seam: < 1f };
            if (!isGood)
            {
                lock (faults)
                    faults.Add($"{name}: {report}");
            }
        });
        Faults.None(faults);
    }

    [Fact]
    public void ThirtySoundsAreEnoughButLoopsAlwaysPlay()
    {
        for (int i = 0; i < 40; i++)
            Play("enemy" + i);
        manager.PlayLoopedInfinite(SoundType.MUSIC, "music", 0f, 1f, manager.musicStandard, 0f);
        Assert.Equal(31, manager.sourcesActive.Count);

        manager.CancelAllExceptMusic();
        Assert.Equal("music", Assert.Single(manager.sourcesActive).by);
        Assert.Equal(30, manager.sourcesPassive.Count);
    }

    [Fact]
    public void AHeroSpeaksOnceAtATime()
    {
        Play("IDA", isVoice: true, priority: 1f);
        Play("SAM", isVoice: true);
        AudioSourceSimple first = manager.sourcesActive[0];
        Play("IDA", isVoice: true);
        Assert.Contains(first, manager.sourcesActive);
        Play("IDA", isVoice: true, priority: 1f);
        Assert.DoesNotContain(first, manager.sourcesActive);
        Assert.Equal(["IDA", "SAM"], manager.sourcesActive.Select(active => active.by).Order());
    }

    [Fact]
    public void DelaysAndFadesFollowTheGamesTime()
    {
        manager.PlayDelayed(SoundType.GAMEPLAY, "late", 0f, 1f, manager.uiHeroLevelUp, 1f);
        manager.PlayLooped(SoundType.GAMEPLAY, "loop", 0f, 1f, manager.totemIceRainLoop, 0f, 1f, 2f, 3f);
        AudioSourceSimple late = manager.sourcesActive[0], loop = manager.sourcesActive[1];

        manager.UpdateSound(0.5f);
        // A page that opens meanwhile must not cut into the fade.
        manager.SetVolumeGameplay(0.1f);
        Assert.Equal((false, true, 0.5f), (late.source.IsPlaying, loop.source.IsPlaying, loop.source.Volume));
        manager.UpdateSound(0.5f);
        Assert.Equal((true, true, 1f), (late.source.IsPlaying, loop.source.IsPlaying, loop.source.Volume));
        manager.UpdateSound(1.75f);
        Assert.Equal(0.25f, loop.source.Volume);
        manager.UpdateSound(0.5f);
        Assert.DoesNotContain(loop, manager.sourcesActive);
    }

    private void Play(string by, bool isVoice = false, float priority = 0f) =>
        manager.PlaySimple(SoundType.GAMEPLAY, by, isVoice, priority, 1f, manager.uiHeroLevelUp);
}
