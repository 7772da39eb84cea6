namespace SaveLoad;

/// <summary>An artifact as stored: the code and the strength of each effect, at equal positions.</summary>
public class ArtifactSerializable
{
    public List<int> effectTypes;
    public List<double> amounts;
}
