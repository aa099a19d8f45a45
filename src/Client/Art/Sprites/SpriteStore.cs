using System.Collections.Concurrent;
using Engine;
using SkiaSharp;

namespace ZarnGame;

/// <summary>
/// Gives sprites by name. They are drawn once at twice their size and kept on disk between starts;
/// <see cref="Prepare"/> brings all of them into memory, so that no frame waits for one.
/// </summary>
public sealed class SpriteStore(SpriteCatalog catalog, string cacheFolder)
{
    /// <summary>Where, inside the content folder, a packaged game has its sprites ready.</summary>
    public const string BakedFolder = "baked/sprites";

    /// <summary>
    /// Pictures with more pixels than this come from the disk when they are shown: a battle needs one backdrop and two to four heroes, not all.
    /// </summary>
    private const int MostPixelsAhead = 400_000;

    private const int MostForgottenPixels = 20_000_000;

    private readonly ConcurrentDictionary<string, BakedSprite> sprites = new(StringComparer.Ordinal);
    // Sprites with the same recipe share one picture.
    private readonly ConcurrentDictionary<string, Lazy<SKImage>> pictures = new(StringComparer.Ordinal);
    private readonly SpriteCache cache = new(cacheFolder);
    private int forgottenPixels;

    public static string DefaultCacheFolder =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "TolvaneFight", "sprites");

    /// <summary>The sprite of that name; one that cannot be drawn is a marked placeholder, and the log tells why.</summary>
    public BakedSprite Get(string name) => sprites.GetOrAdd(name, Load);

    public bool Has(string name) => catalog.Find(name) != null;

    /// <summary>Brings every sprite into memory on worker threads.</summary>
    /// <param name="progress">Told after each sprite how much is done, from 0 to 1.</param>
    public async Task Prepare(IProgress<float>? progress = null, CancellationToken cancellation = default)
    {
        await Load(catalog.Recipes, progress, cancellation);
        cache.DropUnused();
    }

    /// <summary>Draws the sprites that aren't on disk yet, and completes. One worker then brings all into memory, these folders first.</summary>
    /// <param name="progress">Told after each sprite that had to be drawn how much is done, from 0 to 1.</param>
    public Task Bake(IReadOnlyList<string> foldersAhead, IProgress<float> progress, CancellationToken cancellation) => Task.Run(async () =>
    {
        var missing = catalog.Recipes.Where(recipe => !cache.Has(SourceOf(recipe))).ToList();
        await Load(missing, progress, cancellation);
        _ = Task.Run(() => Load([.. catalog.Recipes.OrderByDescending(IsAhead)], null, cancellation, workerCount: 1), cancellation);
        if (missing.Count > 0) cache.DropUnused();

        bool IsAhead(SpriteRecipe recipe) => foldersAhead.Any(folder => recipe.Name.StartsWith(folder, StringComparison.Ordinal));
    }, cancellation);

    private static string SourceOf(SpriteRecipe recipe) => $"{recipe.Content} {SpritePlates.CodeHashOf(recipe.Plate)}";

    private Task Load(IReadOnlyCollection<SpriteRecipe> recipes, IProgress<float>? progress, CancellationToken cancellation, int? workerCount = null)
    {
        var done = 0;
        var most = workerCount ?? Math.Max(1, Environment.ProcessorCount - 1);
        ParallelOptions workers = new() { CancellationToken = cancellation, MaxDegreeOfParallelism = most };
        return Parallel.ForEachAsync(recipes, workers, (recipe, _) =>
        {
            var picture = Get(recipe.Name).Picture;
            if (picture.Width * picture.Height > MostPixelsAhead) Forget(recipe, picture.Width * picture.Height);
            progress?.Report((float)Interlocked.Increment(ref done) / recipes.Count);
            return ValueTask.CompletedTask;
        });
    }

    private BakedSprite Load(string name)
    {
        if (catalog.Find(name) is { } recipe)
        {
            return new(name, pictures.GetOrAdd(recipe.Content, _ => new(() => ReadOrDraw(recipe))).Value, recipe.Detail) { Foot = recipe.Foot };
        }
        Log.Error($"No recipe for the sprite {name}");
        return new(name, Draw(new MissingPiece(), 1), 1);
    }

    private void Forget(SpriteRecipe recipe, int pixels)
    {
        sprites.TryRemove(recipe.Name, out _);
        pictures.TryRemove(recipe.Content, out _);
        // A screen may have taken the picture meanwhile, so it can't be disposed; and the collector doesn't see how large it is.
        if (Interlocked.Add(ref forgottenPixels, pixels) < MostForgottenPixels) return;
        forgottenPixels = 0;
        GC.Collect(1);
    }

    private SKImage ReadOrDraw(SpriteRecipe recipe)
    {
        var source = SourceOf(recipe);
        if (cache.Read(source) is { } kept) return kept;
        if (recipe.TryBuild(out var fault) is not { } piece)
        {
            Log.Error(fault!.ToString());
            return Draw(new MissingPiece(), recipe.Detail);
        }
        var picture = Draw(piece, recipe.Detail);
        cache.Write(source, picture);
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
