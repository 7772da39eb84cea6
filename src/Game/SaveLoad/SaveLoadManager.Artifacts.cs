namespace SaveLoad;

public static partial class SaveLoadManager
{
    // The stored code of an effect is its type + 1.

    public static ArtifactSerializable ConvertArtifact(Artifact artifact)
    {
        var record = new ArtifactSerializable { effectTypes = [], amounts = [] };
        foreach (ArtifactEffect effect in artifact.effects)
        {
            record.effectTypes.Add((int)effect.GetEffectTypeSelf() + 1);
            record.amounts.Add(effect.GetStoredNumber());
        }
        return record;
    }

    public static Artifact ConvertArtifact(ArtifactSerializable record)
    {
        if (record.effectTypes.Count == 0)
            throw new InvalidDataException("Artifact without effects");
        var artifact = new Artifact();
        for (int i = 0; i < record.effectTypes.Count; i++)
        {
            if (!double.IsFinite(record.amounts[i]))
                throw new InvalidDataException($"Artifact strength {record.amounts[i]}");
            ArtifactEffect effect = Artifact.GetEffect((ArtifactEffectType)(record.effectTypes[i] - 1)).GetCopy();
            effect.Restore(record.amounts[i]);
            artifact.effects.Add(effect);
        }
        return artifact;
    }

    public static double GetTotalArtifactQP(List<ArtifactSerializable> records) =>
        records.Sum(record => ConvertArtifact(record).GetQuality());
}
