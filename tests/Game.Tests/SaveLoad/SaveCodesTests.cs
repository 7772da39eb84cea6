using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Tests;

/// <summary>What stored saves rely on: codes that never change their meaning and the exact form of the text.</summary>
public class SaveCodesTests
{
    [Fact]
    public void EveryKindComesBackAsItself()
    {
        foreach (ArtifactEffectType type in Enum.GetValues<ArtifactEffectType>())
        {
            var record = new ArtifactSerializable { effectTypes = [(int)type + 1], amounts = [3] };
            Artifact artifact = SaveLoadManager.ConvertArtifact(record);
            Assert.Equal(type, artifact.effects[0].GetEffectTypeSelf());
            Assert.Equal(record.amounts, SaveLoadManager.ConvertArtifact(artifact).amounts);
        }

        for (int code = 1; code <= 67; code++)
        {
            var record = new TrinketSerializable { effects = [code, 68 - code], levels = [2, 0], req = 1 + code % 9, progress = 0.5 };
            TrinketSerializable back = SaveLoadManager.ConvertTrinket(SaveLoadManager.ConvertTrinket(record));
            Assert.Equivalent(record, back, strict: true);
        }

        // A kind put before others would turn the trinkets of every player into other ones.
        Trinket last = SaveLoadManager.ConvertTrinket(new TrinketSerializable { effects = [67], levels = [0], req = 9 });
        Assert.IsType<TrinketEffectOffenceDeffence>(last.effects[0]);
        Assert.IsType<TrinketUpgradeReqStage>(last.req);

        for (int code = 0; code <= 31; code++)
            Assert.Equal(code, SaveLoadManager.ConvertDailyQuest(SaveLoadManager.ConvertDailyQuest(code)));
        for (int code = 0; code <= 12; code++)
            Assert.Equal(code, SaveLoadManager.ConvertShopPack(SaveLoadManager.ConvertShopPack(code)));
        for (int number = 1; number <= 48; number++)
        {
            if (number != 43)
                Assert.Equal(number, SaveLoadManager.ConvertAchievementId(SaveLoadManager.ConvertAchievementId(number)));
        }
    }

    [Theory]
    [InlineData(TutorialManager.First.RING_CLAIMED, 3, TutorialManager.First.WELCOME)]
    [InlineData(TutorialManager.First.ULTIMATE_SELECT, 13, TutorialManager.First.FIGHT_HERO)]
    [InlineData(TutorialManager.First.FIN, 19, TutorialManager.First.FIN)]
    public void TheFirstTutorialResumesWhereItCan(TutorialManager.First state, int code, TutorialManager.First resumed)
    {
        Assert.Equal(code, SaveLoadManager.ConvertTutStateFirst(state));
        Assert.Equal(resumed, SaveLoadManager.ConvertTutStateFirst(code));
    }

    [Fact]
    public void TheTextKeepsItsForm()
    {
        var data = new SaveData
        {
            gameVersion = "2.2.3",
            credits = 5,
            tokens = 1e23,
            scraps = double.NaN,
            playerStatLifeTime = 0.1f,
            riftRecords = new Dictionary<int, double> { [30] = 120 },
            udae = [ArtifactEffectType.BossTime],
        };
        string json = JsonConvert.SerializeObject(data);
        var members = JObject.Parse(json).Properties().Select(member => member.Name).ToList();
        Assert.True(members.Count == 212, $"A save has {members.Count} fields now. Count new ones here; old ones stay where they are, and keep their names.");
        Assert.Equal(["gameVersion", "saveTime", "languageSelected"], members[..3]);
        Assert.Equal("numRiftQuestsCompleted", members[210]);
        foreach (string part in (string[])
            ["\"credits\":5.0,", "\"tokens\":1E+23,", "\"scraps\":\"NaN\",", "\"playerStatLifeTime\":0.1,", "\"riftRecords\":{\"30\":120.0}", "\"udae\":[0]", "\"notifs\":-2147483648,"])
            Assert.Contains(part, json);

        Assert.Equal(json, JsonConvert.SerializeObject(SaveLoadManager.Load(json)));
        Assert.Equal(7, SaveLoadManager.Load("{\"CREDITS\":7.0,\"unknown\":[1]}").credits);
        Assert.ThrowsAny<JsonException>(() => SaveLoadManager.Load("{\"credits\":null}"));
        Assert.ThrowsAny<JsonException>(() => SaveLoadManager.Load("{\"numPrestiges\":1.5}"));
    }
}
