namespace SaveLoad;

public static partial class SaveLoadManager
{
    public static ArtifactSerializable ConvertArtifact(Artifact artifact) => throw new NotImplementedException();

    public static Artifact ConvertArtifact(ArtifactSerializable record) => throw new NotImplementedException();

    public static double GetTotalArtifactQP(List<ArtifactSerializable> records) => throw new NotImplementedException();
}
