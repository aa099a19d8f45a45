namespace Engine;

/// <summary>
/// A figure made of parts that turn about their pivots, as data: many renderers can show it at once, each in its
/// own pose and skin.
/// </summary>
public sealed class Skeleton
{
    public string Name { get; set; } = "";

    /// <summary>Parents come before their children.</summary>
    public List<SkeletonPart> Parts { get; } = [];

    /// <summary>The first one is worn unless another is asked for.</summary>
    public List<SkeletonSkin> Skins { get; } = [];

    /// <summary>
    /// What the figure can do. Curves name parts: "head.rotation", "armLeft.position", "body.scale", "armLeft.order",
    /// all counted from the pose at rest, and "smile.active".
    /// </summary>
    public List<AnimationClip> Clips { get; } = [];
}

/// <summary>A part at rest.</summary>
/// <param name="On">The parent part; <c>null</c> for the figure itself.</param>
/// <param name="X">The pivot's position relative to the parent's pivot; y goes up.</param>
/// <param name="Order">Higher orders are drawn later; equal ones in list order.</param>
/// <param name="Hidden">Visible only when a clip activates it, such as another face.</param>
public sealed record SkeletonPart(string Name, float X, float Y, string? On = null, float Order = 0, bool Hidden = false);

/// <summary>The pictures of one look; parts without a picture are not seen in it.</summary>
public sealed class SkeletonSkin
{
    public string Name { get; set; } = "";

    public Dictionary<string, PartPicture> Pictures { get; } = [];

    /// <summary>Packs all pictures into one texture; call it after filling the skin. A figure of many textures is several times slower on the GPU.</summary>
    public void PackPictures()
    {
        var parts = Pictures.Keys.ToArray();
        var sprites = new List<Sprite>();
        foreach (var part in parts)
        {
            sprites.Add(Pictures[part].Sprite);
            if (Pictures[part].Behind is { } behind) sprites.Add(behind);
        }
        var packed = new Queue<Sprite>(SpriteSheet.Pack(sprites, Name));
        foreach (var part in parts)
        {
            var hasBehind = Pictures[part].Behind != null;
            Pictures[part] = new PartPicture(packed.Dequeue(), hasBehind ? packed.Dequeue() : null);
        }
    }
}

/// <summary>The sprites' pivots lie on the part's. They need a clear border, for their edges aren't smoothed.</summary>
/// <param name="Behind">Drawn behind all parts of the figure, such as the outline of the whole.</param>
public sealed record PartPicture(Sprite Sprite, Sprite? Behind = null);
