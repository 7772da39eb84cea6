namespace SaveLoad;

/// <summary>The classes of a family by their stored codes, which count from 1 in the order of adding.</summary>
internal sealed class KindTable<TBase> where TBase : class
{
    private readonly List<Func<TBase>> creators = [];
    private readonly Dictionary<Type, int> codes = [];

    public KindTable<TBase> Add<T>() where T : TBase, new()
    {
        creators.Add(() => new T());
        codes.Add(typeof(T), creators.Count);
        return this;
    }

    public int GetCode(TBase item) =>
        codes.TryGetValue(item.GetType(), out int code) ? code : throw new NotImplementedException(item.GetType().Name);

    public TBase Create(int code) =>
        code >= 1 && code <= creators.Count ? creators[code - 1]() : throw new NotImplementedException($"{typeof(TBase).Name} {code}");
}
