using System.Diagnostics.CodeAnalysis;
using Engine;

namespace ZarnGame.Ui;

/// <summary>A board on which one screen leaves values for another.</summary>
public static class DataPass
{
    private static readonly WorldLocal<Dictionary<string, object?>> m_parameters = new(static () => []);

    /// <returns>Whether the key was new. A known one keeps its value unless it is to be replaced.</returns>
    public static bool SetParameter(string key, object? value, bool replace = false)
    {
        if (m_parameters.Value.TryAdd(key, value)) return true;
        if (replace) m_parameters.Value[key] = value;
        return false;
    }

    public static bool SetParameter<T>(string key, T value, bool replace = false) => SetParameter(key, (object?)value, replace);

    /// <summary>Takes the value off the board.</summary>
    public static bool GetParameter(string key, out object? value) => GetParameter(key, out value, deleteOnGet: true);

    public static bool GetParameter(string key, out object? value, bool deleteOnGet) =>
        deleteOnGet ? m_parameters.Value.Remove(key, out value) : m_parameters.Value.TryGetValue(key, out value);

    public static bool GetParameter<T>(string key, [MaybeNullWhen(false)] out T value) => GetParameter(key, out value, deleteOnGet: true);

    /// <exception cref="InvalidCastException">The value is of another type.</exception>
    public static bool GetParameter<T>(string key, [MaybeNullWhen(false)] out T value, bool deleteOnGet)
    {
        var found = GetParameter(key, out object? stored, deleteOnGet);
        value = found ? (T)stored! : default;
        return found;
    }

    public static bool HasParameter(string key) => m_parameters.Value.ContainsKey(key);

    public static bool ClearParameter(string key) => m_parameters.Value.Remove(key);
}
