using DevTools;
using Engine.Host;
using Newtonsoft.Json.Linq;

namespace Tests;

public sealed class RestoreTests
{
    public RestoreTests() => Log.IsEnabled = false;

    private static JObject Save(Simulator sim)
    {
        var save = JObject.Parse(SaveLoadManager.GetJsonOfCurrentState(sim, true, DateTime.UnixEpoch));
        save.Remove("saveTime");
        save.Remove("allPlayfabIds");
        foreach (JToken artifact in save["artifacts"]!)
        {
            // The prestige bonus loses its extra precision at the first load.
            for (int i = 0; i < artifact["amounts"]!.Count(); i++)
            {
                if ((int)artifact["effectTypes"]![i]! == 27)
                    artifact["amounts"]![i] = (double)(float)artifact["amounts"]![i]!;
            }
        }

        return save;
    }

    private static Simulator Restore(SaveData save)
    {
        SharedState.Reset();
        Simulator.LoadTutorialState(save);
        var sim = new Simulator();
        TutorialManager.sim = sim;
        sim.InitLoad(save);
        (GameMath.seedArtifact, GameMath.seedLootpack, GameMath.seedTrinket) = (save.seedArtifact, save.seedLootpack, save.seedTrinket);
        (GameMath.seedCharmpack, GameMath.seedCharmdraft) = (save.seedCharmpack, save.seedCharmdraft);
        return sim;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ARestoredGameIsTheSameGame(bool isLong)
    {
        Simulator sim = isLong ? LongGame.Create(1) : new AutoPlayer(2).sim;
        for (int i = 0; i < 10000; i++)
            sim.Update(0.05f, null, null);
        // One kind of effect loses its last digits when it is loaded; from then on it stays.
        sim.artifacts.ForEach(artifact => artifact.effects.ForEach(effect => effect.Restore(effect.GetStoredNumber())));
        // A skill that is ready would be cast as soon as the game is back.
        foreach (Hero hero in sim.allWorlds.SelectMany(world => world.heroes))
        {
            for (int i = 1; i < hero.skillCooldowns.Count; i++)
                hero.skillCooldowns[i] = Math.Max(1f, hero.skillCooldowns[i]);
        }

        JObject first = Save(sim);
        Simulator restored = Restore(first.ToObject<SaveData>()!);
        Assert.Empty(restored.skippedEntries);
        JObject second = Save(restored);
        foreach (JProperty field in first.Properties())
            Assert.True(JToken.DeepEquals(field.Value, second[field.Name]), $"{field} is now {second[field.Name]}");
    }

    [Fact]
    public void AnUnreadableArtifactCostsOnlyItself()
    {
        SaveData save = Save(LongGame.Create(1)).ToObject<SaveData>()!;
        int numArtifacts = save.artifacts.Count;
        save.artifacts.Insert(0, new ArtifactSerializable { effectTypes = [], amounts = [] });
        save.artifacts.Insert(1, new ArtifactSerializable { effectTypes = [999], amounts = [1] });
        Simulator restored = Restore(save);
        Assert.Equal((numArtifacts, 2), (restored.artifacts.Count, restored.skippedEntries.Count));
    }
}
