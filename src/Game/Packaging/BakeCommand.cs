/*
 * Prepares a copy of the content folder for packaging: ContentCache bakes the tables first, then
 * SpriteStore writes the drawn sprites into a folder inside the same copy.
 */
using System.CommandLine;

namespace ZarnGame.Game;

internal sealed class BakeCommand() : GameCommand("bake", "Compiles the tables and draws the sprites into a copy of the content folder, for build/package.")
{
    private readonly Argument<DirectoryInfo> copy = new Argument<DirectoryInfo>("folder").AcceptExistingOnly();

    protected override int Run(ParseResult arguments)
    {
        var content = new ContentFolder(arguments.GetRequiredValue(copy).FullName);
        // Compares the two roots as plain strings, so the folder that ContentFolder.Find picks is
        // refused before anything is written.
        if (content.Root == ContentFolder.Find().Root) throw new FormatException("Bake a copy: a baked folder ignores changes to its tables");
        ContentCache.Bake(content);
        GameContent.Load();
        SpriteCatalog sprites = new(Path.Combine(content.Root, "art", "sprites"));
        // Waiting through GetResult rethrows a failure as itself, not inside an
        // AggregateException, so Program's filter can still recognise its type.
        SpriteStore.Ship(sprites, Path.Combine(content.Root, SpriteStore.BakedFolder)).GetAwaiter().GetResult();
        return 0;
    }
}
