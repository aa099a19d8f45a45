namespace Engine;

/// <summary>Caches recent layouts in two generations: a layout that is used again moves to the young one, and the rest is dropped with the old one.</summary>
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
