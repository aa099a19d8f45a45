/*
 * Keeps named values in three separate dictionaries, so one name can hold a number, a colour and a
 * texture at once. The setters go through Set, which takes a new stamp only when a value changes.
 * Stamp combines that with the stamps of the textures held, so comparing it reveals both kinds of
 * change.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Named values that a look reads: a material has them, and a renderer can override some for itself.</summary>
public sealed class MaterialProperties : ICopiedWithObject
{
    /// <summary>
    /// Floats live here too, as X: SetFloat("a", 2) stores (2, 0, 0, 0) and replaces a vector of
    /// that name.
    /// </summary>
    private readonly Dictionary<string, Vector4> numbers = [];
    private readonly Dictionary<string, SKColor> colors = [];
    private readonly Dictionary<string, Texture?> textures = [];

    private long ownStamp = ChangeStamp.Next();

    /// <summary>The latest change of a value, or of what one of the textures shows.</summary>
    internal long Stamp
    {
        get
        {
            var stamp = ownStamp;
            foreach (var (_, texture) in textures)
            {
                if (texture != null) stamp = Math.Max(stamp, texture.Stamp);
            }
            return stamp;
        }
    }

    public MaterialProperties Copy()
    {
        // The copy gets a stamp of its own when constructed, so the entries bypass Set. Textures
        // are shared, not duplicated.
        var copy = new MaterialProperties();
        foreach (var (name, value) in numbers) copy.numbers[name] = value;
        foreach (var (name, value) in colors) copy.colors[name] = value;
        foreach (var (name, value) in textures) copy.textures[name] = value;
        return copy;
    }

    /// <summary>A copied renderer gets its own overrides.</summary>
    public object CopyFor(Func<object?, object?> map) => Copy();

    public void SetFloat(string name, float value) => SetVector(name, new Vector4(value, 0, 0, 0));

    public void SetVector(string name, Vector4 value) => Set(numbers, name, value);

    public void SetColor(string name, SKColor value) => Set(colors, name, value);

    public void SetTexture(string name, Texture? value) => Set(textures, name, value);

    public bool TryGetFloat(string name, out float value)
    {
        var found = numbers.TryGetValue(name, out var vector);
        value = vector.X;
        return found;
    }

    public bool TryGetVector(string name, out Vector4 value) => numbers.TryGetValue(name, out value);

    public bool TryGetColor(string name, out SKColor value) => colors.TryGetValue(name, out value);

    /// <summary>
    /// A texture set to null reads as not set, though its entry stays until Remove or Clear.
    /// </summary>
    public bool TryGetTexture(string name, out Texture? value) => textures.TryGetValue(name, out value) && value != null;

    public void Remove(string name)
    {
        // The single | runs all three removals; || would stop at the first hit and leave the name
        // in the others.
        if (numbers.Remove(name) | colors.Remove(name) | textures.Remove(name)) ownStamp = ChangeStamp.Next();
    }

    public void Clear()
    {
        numbers.Clear();
        colors.Clear();
        textures.Clear();
        ownStamp = ChangeStamp.Next();
    }

    private void Set<T>(Dictionary<string, T> values, string name, T value)
    {
        // The first value for a name counts as a change, even zero or null.
        if (values.TryGetValue(name, out var old) && EqualityComparer<T>.Default.Equals(old, value)) return;
        values[name] = value;
        ownStamp = ChangeStamp.Next();
    }
}
