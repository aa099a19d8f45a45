namespace ZarnGame;

public static class DictionaryExtensions
{
    /// <summary>The value of the key; a new one is stored first if there is none.</summary>
    public static TValue GetOrAdd<TKey, TValue>(this IDictionary<TKey, TValue> dictionary, TKey key) where TValue : new() =>
        dictionary.TryGetValue(key, out var value) ? value : dictionary[key] = new();
}
