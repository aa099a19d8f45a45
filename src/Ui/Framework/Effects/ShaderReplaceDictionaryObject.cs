using Engine;

namespace ZarnGame.Ui;

/// <summary>Says which look takes the place of another, written down in a template.</summary>
public class ShaderReplaceDictionaryObject : Component
{
    [NotCopied] private ShaderDictiony? replaceDict;

    /// <summary>Two and two: a look, and what replaces it.</summary>
    public List<Look> Pairs = [];

    public ShaderDictiony ReplaceDict => replaceDict ??= new ShaderDictiony(Pairs);
}

public sealed class ShaderDictiony : Dictionary<Look, Look>
{
    public ShaderDictiony(List<Look> pairs)
    {
        for (var i = 0; i + 1 < pairs.Count; i += 2) this[pairs[i]] = pairs[i + 1];
    }
}
