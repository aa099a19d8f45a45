namespace Engine;

/// <summary>
/// Keeps layouts that were asked for lately. Two generations instead of a list by age: a layout that is still
/// asked for moves over to the young one, the rest goes with the old one.
/// </summary>
internal sealed class TextCache
{
    private const int GenerationSize = 1000;

    private Dictionary<Key, TextLayout> young = [];
    private Dictionary<Key, TextLayout> old = [];

    public TextLayout? Find(string text, TextStyle style, in TextBox box)
    {
        var key = new Key(text, style, box);
        if (young.TryGetValue(key, out var layout)) return layout;
        if (!old.TryGetValue(key, out layout)) return null;
        Add(key, layout);
        return layout;
    }

    public void Add(string text, TextStyle style, in TextBox box, TextLayout layout) => Add(new Key(text, style, box), layout);

    public void Clear()
    {
        young.Clear();
        old.Clear();
    }

    private void Add(in Key key, TextLayout layout)
    {
        if (young.Count >= GenerationSize)
        {
            (young, old) = (old, young);
            young.Clear();
        }
        young[key] = layout;
    }

    private readonly record struct Key(string Text, TextStyle Style, TextBox Box);
}
