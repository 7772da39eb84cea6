using achievements;

namespace Tests;

public sealed class AchievementTableTests : IDisposable
{
    private readonly Screens screens = Screens.Grown();

    public void Dispose() => screens.Dispose();

    /// <summary>Every achievement has a picture and texts, and a goal exactly where its description asks for one.</summary>
    [Fact]
    public void EveryAchievementCanBeDescribed()
    {
        string[] ids = [.. typeof(AchievementId).GetFields().Select(field => (string)field.GetRawConstantValue()!)];
        Assert.Equal(ids.Order(), screens.ui.spritesAchievements.Keys.Order());
        foreach (string id in ids)
        {
            Assert.DoesNotContain("#", LM.Get(UiManager.achievementTitle[id]));
            string description = LM.Get(UiManager.achievementDesc[id]);
            Assert.DoesNotContain("#", description);
            if (description.Contains("{0}"))
                Assert.True(UiManager.achievementDescParam.ContainsKey(id), id);
        }
        Assert.Equal("5", UiManager.achievementDescParam[AchievementId.PRESTIGE_2]);
    }
}
