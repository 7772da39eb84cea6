using System.Globalization;

namespace Tests;

/// <summary>What every active skill does, at its first and its last level, there with all its enhancers. All modes are alike.</summary>
public class SkillTests
{
    [Theory]
    [InlineData("DeadlyTwirl 0", "cooldown 180 cast 5.23, self immune at 0 to 5, foe hit 4 x 8 at 3.1 to 4.5")]
    [InlineData("DeadlyTwirl 5, EverlastingSpin 6", "cooldown 180 cast 6.83, self immune at 0 to 5, foe hit 9 x 16 at 3.1 to 6.1")]
    [InlineData("HeHasThePower 0", "cooldown 150 cast 2.4, self damage 3 at 1.2")]
    [InlineData("HeHasThePower 2", "cooldown 150 cast 2.4, self damage 5 at 1.2")]
    [InlineData("ReversedExcalibur 0", "cooldown 120 cast 2.5, foe hit 4 at 1.97, foe stunned at 1.97 to 3.97")]
    [InlineData("ReversedExcalibur 6", "cooldown 120 cast 2.5, foe hit 16 at 1.97, foe stunned at 1.97 to 9.97")]
    public void Horatio(string cast, string does) => Check(HeroIds.HORATIO, cast, does);

    [Theory]
    [InlineData("Anger 0", "cooldown 120 cast 0, self immune at 0 to 5, self damage 4 at 0 to 12, self speed 0.5 at 0 to 12, self weapon 103 at 0 to 12")]
    [InlineData("Anger 4", "cooldown 120 cast 0, self immune at 0 to 5, self damage 12 at 0 to 12, self speed 0.5 at 0 to 12, self weapon 103 at 0 to 12")]
    [InlineData("Taunt 0", "cooldown 90 cast 1.5, self shield 0.4 at 1.5, self taunts at 1.5 to 21.5")]
    [InlineData("Taunt 6", "cooldown 90 cast 1.5, self shield 1 at 1.5, self taunts at 1.5 to 51.5")]
    [InlineData("LunchTime 0", "cooldown 150 cast 1.4, self damage 5 at 1.4, self regains 0.1 at 1.4 to 6.4")]
    [InlineData("LunchTime 4, FreshMeat 4", "cooldown 100 cast 1.4, self damage 15 at 1.4, self regains 0.1 at 1.4 to 6.4")]
    public void Thour(string cast, string does) => Check(HeroIds.THOUR, cast, does);

    [Theory]
    [InlineData("ShockWave 0", "cooldown 330 cast 6.83, self immune at 0 to 5, foe hit 5 x 6 at 1.77 to 5.77")]
    [InlineData("ShockWave 6, Earthquake 9", "cooldown 240 cast 14.83, self immune at 0 to 5, foe hit 20 x 16 at 1.77 to 13.77")]
    [InlineData("Concentration 0", "cooldown 150 cast 5.2, foe hit by party 3 at 4.33")]
    [InlineData("Concentration 6", "cooldown 150 cast 5.2, foe hit by party 12 at 4.33")]
    [InlineData("FastCheerful 0", "cooldown 140 cast 2.03, self speed 1 at 1.73 to 13.73, self heatless at 2.03 to 14.03")]
    [InlineData("FastCheerful 3", "cooldown 50 cast 2.03, self speed 1 at 1.73 to 22.73, self heatless at 2.03 to 23.03")]
    public void Ida(string cast, string does) => Check(HeroIds.VEXX, cast, does);

    [Theory]
    [InlineData("MiniCannon 0", "cooldown 100 cast 4.27, self immune at 0 to 4.27, foe hit 2 x 18 at 1.45 to 3.15")]
    [InlineData("MiniCannon 5, Constitution 4", "cooldown 100 cast 5.47, self immune at 0 to 5.47, foe hit 5.75 x 30 at 1.45 to 4.35")]
    [InlineData("Bombard 0", "cooldown 120 cast 5.87, foe hit 2 x 4 at 3.7 to 5.5")]
    [InlineData("Bombard 2", "cooldown 80 cast 8.27, foe hit 2 x 8 at 3.7 to 7.9")]
    [InlineData("EatApple 0", "cooldown 130 cast 2, self crit chance 0.3 at 1 to 13, self regains 0.025 at 1 to 13, friend crit chance 0.3 at 2.1 to 14.1, friend regains 0.025 at 2.1 to 14.1")]
    [InlineData("EatApple 5, BigStomach 5", "cooldown 80 cast 2, self crit chance 0.3 at 1 to 27, self regains 0.0385 at 1 to 27, friend crit chance 0.3 at 2.1 to 28.1, friend regains 0.0385 at 2.1 to 28.1")]
    public void KindLenny(string cast, string does) => Check(HeroIds.KIND_LENNY, cast, does);

    [Theory]
    [InlineData("LobMagic 0", "cooldown 240 cast 3.83, self immune at 0 to 3.83, foe hit by party 4 at 2.85, foe stunned at 2.85 to 7.85")]
    [InlineData("LobMagic 4, Tricks 9", "cooldown 240 cast 3.83, self immune at 0 to 3.83, foe hit by party 19.92 at 2.85, foe stunned at 2.85 to 7.85")]
    [InlineData("OutOfControl 0", "cooldown 60 cast 3.67, foe hit 2 x 5 at 1.63 to 2.97")]
    [InlineData("OutOfControl 2, Tricks 9", "cooldown 60 cast 5, foe hit 3.32 x 9 at 1.63 to 4.3")]
    [InlineData("ThunderSomething 0", "cooldown 180 cast 4.1, foe hit 15 at 2.82, foe takes 0.2 at 2.82 to 10.82")]
    [InlineData("ThunderSomething 4, Tricks 9, RapidThunder 4", "cooldown 72 cast 4.1, foe hit 58.1 at 2.82, foe takes 0.4 at 2.82 to 10.82")]
    public void Derek(string cast, string does) => Check(HeroIds.WENDLE, cast, does);

    [Theory]
    [InlineData("MasterThief 0", "cooldown 300 cast 0, self immune at 0 to 5, self damage 2 at 0 to 12, self weapon 106 at 0 to 12")]
    [InlineData("MasterThief 6", "cooldown 300 cast 0, self immune at 0 to 5, self damage 8 at 0 to 24, self weapon 106 at 0 to 24")]
    [InlineData("SliceDice 0", "cooldown 90 cast 1.8, foe hit 4 at 0.6, foe stunned at 0.6 to 2.6")]
    [InlineData("SliceDice 6", "cooldown 90 cast 1.8, foe hit 16 at 0.6, foe stunned at 0.6 to 5.6")]
    [InlineData("RunEmmetRun 0", "cooldown 150 cast 4, gold 2 at 2.67")]
    [InlineData("RunEmmetRun 4, SwiftEmmet 4", "cooldown 75 cast 4, gold 6 at 2.67")]
    public void Sheela(string cast, string does) => Check(HeroIds.V, cast, does);

    [Theory]
    [InlineData("SelfDestruct 0", "cooldown 180 cast 3.2, self immune at 0 to 3.2, foe hit 30 at 2.08, self loses 0.5 at 2.08")]
    [InlineData("SelfDestruct 10, WhatDoesNotKillYou 5", "cooldown 180 cast 3.2, self immune at 0 to 16.08, foe hit 180 at 2.08, self loses 0.5 at 2.08")]
    [InlineData("Fireworks 0", "cooldown 150 cast 4.2, foe hit 5 x 3 at 5.65 to 7.65")]
    [InlineData("Fireworks 5, Madness 5", "cooldown 150 cast 4.2, foe hit 17.5 x 10 at 5.65 to 14.65")]
    [InlineData("JokesOnYou 0", "cooldown 80 cast 3.4, friend hit 0.2 at 3.35, friend speed 0.5 at 3.35 to 18.35")]
    [InlineData("JokesOnYou 8", "cooldown 80 cast 3.4, friend hit 0.2 at 3.35, friend speed 2.1 at 3.35 to 18.35")]
    public void Bomberman(string cast, string does) => Check(HeroIds.BOOMER_BADLAD, cast, does);

    [Theory]
    [InlineData("Revenge 0", "cooldown 240 cast 0, self immune at 0 to 15, self weapon 108 at 0 to 15")]
    [InlineData("Revenge 3", "cooldown 240 cast 0, self immune at 0 to 15, self weapon 108 at 0 to 15")]
    [InlineData("ShieldAll 0", "cooldown 120 cast 1.6, friend shield 0.2 at 0.8, self shield 0.2 at 0.8")]
    [InlineData("ShieldAll 9, MasterShielder 4", "cooldown 80 cast 1.6, friend shield 0.83 at 0.8, self shield 0.83 at 0.8")]
    [InlineData("Slam 0", "cooldown 60 cast 1.73, foe hit 5 at 0.87, foe stunned at 0.87 to 3.87")]
    [InlineData("Slam 5", "cooldown 60 cast 1.73, foe hit 17.5 at 0.87, foe stunned at 0.87 to 8.87")]
    public void Sam(string cast, string does) => Check(HeroIds.SAM, cast, does);

    [Theory]
    [InlineData("TargetPractice 0", "cooldown 150 cast 0, self immune at 0 to 3, self damage 2.5 at 0 to 8, self misses 0.4 at 0 to 8, self speed 2.5 at 0 to 8, self weapon 107 at 0 to 8")]
    [InlineData("TargetPractice 5", "cooldown 150 cast 0, self immune at 0 to 3, self damage 2.5 at 0 to 18, self misses 0.4 at 0 to 18, self speed 2.5 at 0 to 18, self weapon 107 at 0 to 18")]
    [InlineData("Snipe 0", "cooldown 80 cast 2.9, foe hit 12 at 2.69")]
    [InlineData("Snipe 8", "cooldown 80 cast 2.9, foe hit 60 at 2.69")]
    [InlineData("SwiftMoves 0", "cooldown 150 cast 1, self crit chance 0.3 at 1 to 9, self dodges 0.8 at 1 to 9")]
    [InlineData("SwiftMoves 5", "cooldown 100 cast 1, self crit chance 0.3 at 1 to 14, self dodges 0.8 at 1 to 14")]
    public void BlindArcher(string cast, string does) => Check(HeroIds.LIA, cast, does);

    [Theory]
    [InlineData("Bittersweet 0", "cooldown 600 cast 6, self immune at 0 to 5, friend cools 3 at 1 to 5")]
    [InlineData("Bittersweet 10", "cooldown 600 cast 10, self immune at 0 to 5, friend cools 6 at 1 to 9")]
    [InlineData("Battlecry 0", "cooldown 120 cast 4.33, friend damage 0.4 at 1.2 to 21.2, friend speed 0.2 at 1.2 to 21.2, self damage 0.4 at 1.2 to 21.2, self speed 0.2 at 1.2 to 21.2")]
    [InlineData("Battlecry 6, Heroism 4", "cooldown 120 cast 4.33, friend crit damage 0.9 at 1.2 to 21.2, friend damage 1 at 1.2 to 21.2, friend speed 0.5 at 1.2 to 21.2, self crit damage 0.9 at 1.2 to 21.2, self damage 1 at 1.2 to 21.2, self speed 0.5 at 1.2 to 21.2")]
    [InlineData("WeepingSong 0", "cooldown 180 cast 12, foe takes 0.4 at 0.1 to 14.1")]
    [InlineData("WeepingSong 4, Depression 6, NotSoFast 6", "cooldown 140 cast 12, foe speed -0.48 at 0.1 to 14.1, foe takes 0.8 at 0.1 to 14.1, more gold 1.15 at 0.1 to 14.1")]
    public void Jim(string cast, string does) => Check(HeroIds.JIM, cast, does);

    [Theory]
    [InlineData("Roar 0", "cooldown 420 cast 2.5, foe stunned at 0.63 to 5.63, friend damage 0.4 at 0.63 to 12.63, self damage 0.4 at 0.63 to 12.63")]
    [InlineData("Roar 8", "cooldown 420 cast 2.5, foe stunned at 0.63 to 5.63, friend damage 2 at 0.63 to 20.63, self damage 2 at 0.63 to 20.63")]
    [InlineData("Flare 0", "cooldown 240 cast 4, foe takes 0.4286 at 4 to 12")]
    [InlineData("Flare 6", "cooldown 240 cast 4, foe takes 1.5 at 4 to 18")]
    [InlineData("CrowAttack 0", "cooldown 150 cast 3.2, foe misses 0.6 at 1.28 to 7.28")]
    [InlineData("CrowAttack 7, DeathFromAbove 9", "cooldown 150 cast 3.2, foe hit 16.5 at 1.28, foe misses 0.81 at 1.28 to 14.28")]
    public void Tam(string cast, string does) => Check(HeroIds.TAM, cast, does);

    [Theory]
    [InlineData("DarkRitual 0", "cooldown 15 cast 26.67, self immune at 0 to 0.5, friend loses 0.1 x 30 at 2.45 to 25.65, foe hit 7 x 30 at 2.75 to 25.95")]
    [InlineData("DarkRitual 4, MyPittyTeam 12", "cooldown 15 cast 26.67, self immune at 0 to 0.5, friend loses 0.1 x 30 at 2.45 to 25.65, foe hit 19 x 30 at 2.75 to 25.95")]
    [InlineData("DemonicSwarm 0", "cooldown 120 cast 5.33, self loses 0.5 at 2.24, foe hit 2 x 5 at 3.85 to 4.65")]
    [InlineData("DemonicSwarm 4, ChakraBooster 4, WarmerSwarm 4", "cooldown 120 cast 5.33, self loses 0.23 at 2.24, foe hit 8 x 10 at 3.85 to 4.75")]
    [InlineData("Regret 0", "cooldown 130 cast 3, friend loses 0.5 at 1.5, self damage 6 at 1.5 to 9.5, friend regains 0.0625 at 1.5 to 9.5")]
    [InlineData("Regret 4", "cooldown 130 cast 3, friend loses 0.5 at 1.5, self damage 10 at 1.5 to 9.5, friend regains 0.0625 at 1.5 to 9.5")]
    public void Warlock(string cast, string does) => Check(HeroIds.WARLOCK, cast, does);

    [Theory]
    [InlineData("GreedGrenade 0", "cooldown 160 cast 6.7, self immune at 0 to 3, foe hit 10 at 2.34, gold 0.5 at 2.34")]
    [InlineData("GreedGrenade 6, Distraction 6", "cooldown 160 cast 6.7, self immune at 0 to 3, foe hit 40 at 2.34, gold 2 at 2.34, foe takes 0.7 at 2.34 to 12.34")]
    [InlineData("Negotiate 0", "cooldown 180 cast 3.6, foe misses 0.4 at 3.1 to 18.1, friend misses 0.4 at 3.1 to 18.1, gold 1 at 3.1, self misses 0.4 at 3.1 to 18.1")]
    [InlineData("Negotiate 6, Bargainer 4", "cooldown 180 cast 3.6, foe misses 0.4 at 3.1 to 18.1, friend misses 0.4 at 3.1 to 10.1, gold 2.5 at 3.1, self misses 0.4 at 3.1 to 10.1")]
    [InlineData("CommonAffinities 0", "cooldown 300 cast 4.33, dragon 3 x 2 at 3 to 3")]
    [InlineData("CommonAffinities 4", "cooldown 300 cast 4.33, dragon 3 x 6 at 3 to 3")]
    public void Goblin(string cast, string does) => Check(HeroIds.GOBLIN, cast, does);

    [Theory]
    [InlineData(HeroIds.HORATIO, "HeHasThePower 0", "foe hit 4 x 5 at")]
    [InlineData(HeroIds.HORATIO, "HeHasThePower 2", "foe hit 6 x 9 at")]
    [InlineData(HeroIds.THOUR, "Anger 0", "foe hit 5 x 14 at")]
    [InlineData(HeroIds.THOUR, "LunchTime 4", "foe hit 16 at")]
    [InlineData(HeroIds.V, "MasterThief 6", "foe hit 9 x")]
    [InlineData(HeroIds.SAM, "Revenge 0", "foe hit by party 2 x 13 at")]
    [InlineData(HeroIds.SAM, "Revenge 3", "foe hit by party 3.5 x 13 at")]
    [InlineData(HeroIds.LIA, "TargetPractice 0", "foe hit 3.5 x 36 at")]
    public void OrdinaryAttacksAfterwards(string heroId, string cast, string does) =>
        Assert.Contains(does, SkillFight.Cast(heroId, cast, isHeroStill: false));

    private static void Check(string heroId, string cast, string does)
    {
        foreach (GameMode mode in new[] { GameMode.STANDARD, GameMode.CRUSADE, GameMode.RIFT })
            Compare(mode + ": " + cast, does, SkillFight.Cast(heroId, cast, mode: mode));
    }

    /// <summary>Word by word; times may be a few steps late, values must fit.</summary>
    private static void Compare(string cast, string does, string did)
    {
        string[] expected = does.Replace(",", " ,").Split(' ');
        string[] actual = did.Replace(",", " ,").Split(' ');
        bool fits = expected.Length == actual.Length;
        for (int i = 0; fits && i < expected.Length; i++)
        {
            bool isTime = i > 0 && expected[i - 1] is "at" or "to" or "cast";
            fits = double.TryParse(expected[i], CultureInfo.InvariantCulture, out double wanted)
                ? double.TryParse(actual[i], CultureInfo.InvariantCulture, out double got)
                    && Math.Abs(got - wanted) <= (isTime ? 0.045 : 0.002 * Math.Abs(wanted))
                : expected[i] == actual[i];
        }
        Assert.True(fits, $"{cast}\nshould: {does}\ndid:    {did}");
    }
}
