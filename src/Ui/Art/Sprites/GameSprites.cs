using System.Collections.Concurrent;
using Engine;

namespace ZarnGame.Ui;

/// <summary>The game's sprites as the engine shows them, whose pictures come from <see cref="SpriteStore"/> when they are first shown.</summary>
public static class GameSprites
{
    private static readonly Lazy<SpriteCatalog> SharedCatalog = new(SpriteCatalog.Load);
    private static readonly Lazy<SpriteStore> SharedStore = new(() => new(Catalog, SpriteStore.DefaultCacheFolder));
    private static readonly ConcurrentDictionary<string, Sprite> Made = new(StringComparer.Ordinal);

    public static SpriteCatalog Catalog => SharedCatalog.Value;

    /// <summary>The start-up screen awaits its <see cref="SpriteStore.Bake"/>.</summary>
    public static SpriteStore Store => SharedStore.Value;

    /// <summary>The sprite of that name, "Sprite/Buff/FreezeBuff"; a marked placeholder when there is none.</summary>
    public static Sprite Get(string name)
    {
        if (Made.TryGetValue(name, out var known) && known != null) return known;
        var baked = Store.Get(name);
        StoredTexture texture = new(name, baked.Pixels.Width, baked.Pixels.Height, baked.Read);
        var made = baked.Foot is { } foot
            ? new Sprite(texture) { PixelsPerUnit = BoardSpace.UnitLength * baked.Scale, Pivot = new(.5f, foot / baked.Height) }
            : new Sprite(texture) { PixelsPerUnit = 100 * baked.Scale };
        // Another thread may have created it meanwhile; all callers get the same instance.
        return Made.AddOrUpdate(name, made, (_, other) => other != null ? other : made);
    }
}
