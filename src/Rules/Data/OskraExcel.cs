using System.Numerics;

namespace Morvia.Game.Entity;

/// <summary>A row whose cells also hold points and borders. They are read at each use; an empty one is an error.</summary>
public abstract class OskraExcel<TKey> : DataWithID<TKey> where TKey : notnull
{
    /// <summary>"x:y"; fewer parts give the zero vector.</summary>
    protected static Vector2 StringToVector2(string text)
    {
        var parts = Parts(text);
        return parts.Length < 2
            ? Vector2.Zero
            : new Vector2(CellConverter.StringToFloat(parts[0]), CellConverter.StringToFloat(parts[1]));
    }

    /// <summary>"left:right:top:bottom"; fewer than two parts give zeros, and so does each missing one.</summary>
    protected static (int Left, int Right, int Top, int Bottom) StringToRectOffset(string text)
    {
        var parts = Parts(text);
        if (parts.Length < 2) return default;
        int Part(int index) => index < parts.Length ? CellConverter.StringToInt(parts[index]) : 0;
        return (Part(0), Part(1), Part(2), Part(3));
    }

    private static string[] Parts(string text) =>
        string.IsNullOrEmpty(text) ? throw new FormatException("A point or border is missing") : text.Split(':');
}
