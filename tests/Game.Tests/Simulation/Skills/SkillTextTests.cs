using System.Globalization;
using System.Text.RegularExpressions;

namespace Tests;

public partial class SkillTextTests
{
    private static readonly List<SkillTreeNode> nodes = Kinds.CreateAll<SkillTreeNode>();

    public SkillTextTests()
    {
        LM.Initialize(ParsedLoc.Load(Path.Combine(AppContext.BaseDirectory, "assets", "texts")));
        GameMath.InitStrings();
    }

    [Fact]
    public void EverySkillCanBeReadInEveryLanguage()
    {
        Assert.Equal(143, nodes.Count);
        Texts.AssertInEveryLanguage(() => nodes.SelectMany(node =>
        {
            SkillData data = Learn(node, 1, []);
            return new[] { LM.Get(node.nameKey), node.GetDescZero(), data.GetDesc(), data.GetDescFull() };
        }));
    }

    [Fact]
    public void EveryPromisedStepIsWhatTheNextLevelBrings()
    {
        LM.SelectLanguage(Language.EN);
        List<SkillEnhancer> enhancers = [.. nodes.OfType<SkillEnhancerBase>().Select(node => new SkillEnhancer(node, 1))];
        foreach (SkillTreeNode node in nodes)
        {
            for (int level = 0; level < node.maxLevel; level++)
            {
                string text = node.GetDesc(Learn(node, level, enhancers));
                (double Value, double Step)[] now = ReadSteps(text);
                (double Value, double Step)[] next = ReadSteps(node.GetDesc(Learn(node, level + 1, enhancers)));
                Assert.Equal(now.Length, next.Length);
                // Three digits are shown.
                Assert.All(now.Zip(next), pair =>
                    Assert.True(Math.Abs(pair.First.Value + pair.First.Step - pair.Second.Value) <= 0.01 * pair.Second.Value, text));
            }
        }
    }

    private static (double Value, double Step)[] ReadSteps(string text) =>
        [.. SteppedNumber().Matches(Tag().Replace(text, "")).Select(match => (ReadNumber(match.Groups[1].Value), ReadNumber(match.Groups[2].Value)))];

    private static double ReadNumber(string text) =>
        double.Parse(text.TrimEnd('K'), CultureInfo.InvariantCulture) * (text.EndsWith('K') ? 1000 : 1);

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tag();

    [GeneratedRegex(@"([\d.]+K?)(?:%|\ss)? \(([+-][\d.]+K?)")]
    private static partial Regex SteppedNumber();

    private static SkillData Learn(SkillTreeNode node, int level, List<SkillEnhancer> enhancers) => node switch
    {
        SkillActiveDataBase active => new SkillActiveData(active, enhancers, level),
        SkillPassiveDataBase passive => new SkillPassiveData(passive, enhancers, level),
        _ => new SkillEnhancer((SkillEnhancerBase)node, level),
    };
}
