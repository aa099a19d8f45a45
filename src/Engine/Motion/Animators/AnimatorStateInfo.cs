namespace Engine;

/// <summary>Where a layer of an animator is.</summary>
/// <param name="Length">Seconds that the state's clip takes at the present speed; 0 without a clip.</param>
/// <param name="Elapsed">The share of the length that has passed: 1 at the end, counting on when the clip loops.</param>
public readonly record struct AnimatorStateInfo(string Layer, string Name, float Length, float Elapsed)
{
    /// <summary>By the state's name, alone or with its layer's: "Base Layer.Draw".</summary>
    public bool Is(string name) =>
        name == Name || name.Length == Layer.Length + 1 + Name.Length && name.StartsWith(Layer) && name[Layer.Length] == '.' && name.EndsWith(Name);
}
