using System.Collections.Concurrent;
using Engine;
using SkiaSharp;

namespace ZarnGame;

/// <summary>Gives sprites by name. They are drawn once at twice their size, kept on disk, and read when they are shown.</summary>
public sealed class SpriteStore(SpriteCatalog catalog, string cacheFolder)
{
    /// <summary>Where, inside the content folder, a packaged game has its sprites ready.</summary>
    public const string BakedFolder = "baked/sprites";

    private readonly ConcurrentDictionary<string, BakedSprite> sprites = new(StringComparer.Ordinal);
    // Sprites with the same recipe share one picture.
    private readonly ConcurrentDictionary<string, Lazy<SKSizeI>> sizes = new(StringComparer.Ordinal);
    private readonly SpriteCache cache = new(cacheFolder);

    public static string DefaultCacheFolder =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "TolvaneFight", "sprites");

    /// <summary>The sprite of that name, drawn now if it isn't on disk; one that cannot be drawn is a marked placeholder, and the log tells why.</summary>
    public BakedSprite Get(string name) => sprites.GetOrAdd(name, Find);

    public bool Has(string name) => catalog.Find(name) != null;

    /// <summary>Draws the sprites that aren't on disk yet, on worker threads.</summary>
    /// <param name="progress">Told after each of them how much is done, from 0 to 1.</param>
    public Task Bake(IProgress<float>? progress = null, CancellationToken cancellation = default) => Task.Run(async () =>
    {
        var missing = catalog.Recipes.DistinctBy(static recipe => recipe.Content).AsParallel().Where(recipe => !cache.Has(SourceOf(recipe))).ToList();
        var done = 0;
        ParallelOptions workers = new() { CancellationToken = cancellation, MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount - 1) };
        await Parallel.ForEachAsync(missing, workers, (recipe, _) =>
        {
            SizeOf(recipe);
            progress?.Report((float)Interlocked.Increment(ref done) / missing.Count);
            return ValueTask.CompletedTask;
        });
        if (missing.Count > 0) cache.DropUnused();
    }, cancellation);

    private static string SourceOf(SpriteRecipe recipe) => $"{recipe.Content} {SpritePlates.CodeHashOf(recipe.Plate)}";

    private BakedSprite Find(string name)
    {
        if (catalog.Find(name) is { } recipe) return new(name, SizeOf(recipe), recipe.Detail, isHalf => Read(recipe, isHalf)) { Foot = recipe.Foot };
        Log.Error($"No recipe for the sprite {name}");
        var missing = new MissingPiece();
        return new(name, new((int)missing.Width, (int)missing.Height), 1, _ => Draw(missing, 1));
    }

    private SKSizeI SizeOf(SpriteRecipe recipe) => sizes.GetOrAdd(recipe.Content, _ => new(() =>
    {
        if (cache.SizeOf(SourceOf(recipe)) is { } known) return known;
        using var drawn = DrawAndKeep(recipe);
        return new(drawn.Width, drawn.Height);
    })).Value;

    private SKImage Read(SpriteRecipe recipe, bool isHalf)
    {
        if (cache.Read(SourceOf(recipe), isHalf) is { } kept) return kept;
        var drawn = DrawAndKeep(recipe);
        if (!isHalf) return drawn;
        using (drawn) return PictureFile.Halve(drawn);
    }

    private SKImage DrawAndKeep(SpriteRecipe recipe)
    {
        if (recipe.TryBuild(out var fault) is not { } piece)
        {
            Log.Error(fault!.ToString());
            return Draw(new MissingPiece(), recipe.Detail);
        }
        var picture = Draw(piece, recipe.Detail);
        cache.Write(SourceOf(recipe), picture, withHalf: recipe.Detail > 1);
        return picture;
    }

    private static SKImage Draw(KitPiece piece, float scale)
    {
        GameFonts.Use();
        return PictureFile.Draw((int)MathF.Ceiling(piece.Width * scale), (int)MathF.Ceiling(piece.Height * scale), canvas =>
        {
            canvas.Scale(scale);
            piece.Draw(canvas);
        });
    }
}
