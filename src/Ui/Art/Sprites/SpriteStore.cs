using System.Collections.Concurrent;
using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Gives sprites by name. They are drawn once at twice their size, kept on disk, and read when they are shown.</summary>
public sealed class SpriteStore(SpriteCatalog catalog, string cacheFolder)
{
    /// <summary>Where, inside the content folder, a packaged game has its sprites ready.</summary>
    public const string BakedFolder = "baked/sprites";

    private static readonly Lazy<bool> IsPackaged = new(static () => Directory.Exists(ArtFiles.Path(BakedFolder)));

    private readonly ConcurrentDictionary<string, BakedSprite> sprites = new(StringComparer.Ordinal);
    // Sprites with the same recipe share one picture.
    private readonly ConcurrentDictionary<string, SKSizeI> sizes = new(StringComparer.Ordinal);
    private readonly SpriteCache cache = new(cacheFolder);
    private int notPackaged;

    public static string DefaultCacheFolder => CacheFolder.Of("sprites");

    /// <summary>
    /// The sprite of that name. One that isn't on disk is drawn when it is shown; one that cannot be drawn is a marked placeholder, and the log tells why.
    /// </summary>
    public BakedSprite Get(string name) => sprites.GetOrAdd(name, Find);

    public bool Has(string name) => catalog.Find(name) != null;

    /// <summary>Draws the sprites that aren't on disk yet, on worker threads.</summary>
    /// <param name="progress">Told after each of them how much is done, from 0 to 1.</param>
    /// <param name="beginnings">Only those whose names begin so.</param>
    public Task Bake(IProgress<float>? progress = null, CancellationToken cancellation = default, string[]? beginnings = null) => Task.Run(async () =>
    {
        var wanted = beginnings ?? [""];
        var missing = Pictures(wanted).TakeWhile(recipe => PlaceOf(recipe, wanted) < wanted.Length)
            .AsParallel().Where(recipe => !cache.Has(SourceOf(recipe))).ToList();
        var done = 0;
        ParallelOptions workers = new() { CancellationToken = cancellation, MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount - 1) };
        await Parallel.ForEachAsync(missing, workers, (recipe, _) =>
        {
            DrawAndKeep(recipe).Dispose();
            progress?.Report((float)Interlocked.Increment(ref done) / missing.Count);
            return ValueTask.CompletedTask;
        });
        if (missing.Count > 0 && beginnings is null) cache.DropUnused();
    }, cancellation);

    /// <summary>Draws all sprites into the folder of a packaged game, in a format that takes a quarter of the space.</summary>
    public static async Task Ship(SpriteCatalog catalog, string folder)
    {
        await new SpriteStore(catalog, folder).Bake();
        SpriteCache.Pack(folder);
    }

    /// <summary>Draws the sprites that aren't on disk yet while the game is played, on half of the cores, and gives way to all else.</summary>
    /// <param name="first">What the names of those begin with that come first, in their order.</param>
    public Task BakeBehind(string[] first, CancellationToken cancellation) => Task.Run(async () =>
    {
        ConcurrentQueue<SpriteRecipe> left = new(Pictures(first));
        var hasDrawn = false;
        await Task.WhenAll(Enumerable.Range(0, Math.Max(1, Environment.ProcessorCount / 2)).Select(_ => IdleThread.Run(() =>
        {
            while (!cancellation.IsCancellationRequested && left.TryDequeue(out var recipe))
            {
                if (cache.Has(SourceOf(recipe))) continue;
                DrawAndKeep(recipe).Dispose();
                hasDrawn = true;
            }
        })));
        if (hasDrawn && !cancellation.IsCancellationRequested) cache.DropUnused();
    }, cancellation);

    private static int PlaceOf(SpriteRecipe recipe, string[] beginnings)
    {
        var place = 0;
        while (place < beginnings.Length && !recipe.Name.StartsWith(beginnings[place], StringComparison.Ordinal)) place++;
        return place;
    }

    private static string SourceOf(SpriteRecipe recipe) => $"{recipe.Content} {SpritePlates.CodeHashOf(recipe.Plate)}";

    private BakedSprite Find(string name)
    {
        if (catalog.Find(name) is { } recipe) return new(name, SizeOf(recipe), recipe.Detail, isHalf => Read(recipe, isHalf)) { Foot = recipe.Foot };
        Log.Error($"No recipe for the sprite {name}");
        var missing = new MissingPiece();
        return new(name, new((int)missing.Width, (int)missing.Height), 1, _ => Draw(missing, 1));
    }

    /// <summary>Doesn't draw a missing picture: it may never be shown, and whoever asks for a whole folder would wait for all of it.</summary>
    private SKSizeI SizeOf(SpriteRecipe recipe) => sizes.GetOrAdd(
        recipe.Content, _ => cache.SizeOf(SourceOf(recipe)) ?? SizeOf(recipe.TryBuild(out TemplateFault? _) ?? new MissingPiece(), recipe.Detail));

    private static SKSizeI SizeOf(KitPiece piece, float scale) => new((int)MathF.Ceiling(piece.Width * scale), (int)MathF.Ceiling(piece.Height * scale));

    /// <summary>One recipe for each picture, those whose names begin so first.</summary>
    private IEnumerable<SpriteRecipe> Pictures(string[] first) =>
        catalog.Recipes.OrderBy(recipe => PlaceOf(recipe, first)).DistinctBy(static recipe => recipe.Content);

    private SKImage Read(SpriteRecipe recipe, bool isHalf)
    {
        if (cache.Read(SourceOf(recipe), isHalf) is { } kept) return kept;
        var drawn = DrawAndKeep(recipe);
        if (!isHalf) return drawn;
        using (drawn) return PictureFile.Halve(drawn);
    }

    private SKImage DrawAndKeep(SpriteRecipe recipe)
    {
        // The game goes on, but its first start takes minutes of all cores.
        if (IsPackaged.Value && Interlocked.Increment(ref notPackaged) == 1) Log.Error($"The package brings no picture of {recipe.Name}");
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
        var size = SizeOf(piece, scale);
        return PictureFile.Draw(size.Width, size.Height, canvas =>
        {
            canvas.Scale(scale);
            piece.Draw(canvas);
        });
    }
}
