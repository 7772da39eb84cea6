namespace Tests;

public class SkillTextTests
{
    [Fact]
    public void EverySkillCanBeReadInEveryLanguage()
    {
        LM.Initialize(ParsedLoc.Load(Path.Combine(AppContext.BaseDirectory, "assets", "texts")));
        GameMath.InitStrings();
        SkillTreeNode[] nodes =
        [
            .. typeof(SkillTreeNode).Assembly.GetTypes()
                .Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(SkillTreeNode)))
                .Select(type => (SkillTreeNode)Activator.CreateInstance(type)!),
        ];
        Assert.Equal(143, nodes.Length);
        foreach (Language language in LM.availableLanguages)
        {
            LM.SelectLanguage(language);
            foreach (SkillTreeNode node in nodes)
            {
                SkillData data = Learn(node);
                string all = LM.Get(node.nameKey) + node.GetDescZero() + data.GetDesc() + data.GetDescFull();
                Assert.DoesNotContain("#SKILL", all);
                Assert.DoesNotContain("{", all);
            }
        }
        LM.SelectLanguage(Language.EN);
    }

    private static SkillData Learn(SkillTreeNode node) => node switch
    {
        SkillActiveDataBase active => new SkillActiveData(active, [], 1),
        SkillPassiveDataBase passive => new SkillPassiveData(passive, [], 1),
        _ => new SkillEnhancer((SkillEnhancerBase)node, 1),
    };
}
