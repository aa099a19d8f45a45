/*
 * Draws the program's icon once for each size in a fixed list and saves each as a PNG named after
 * its size, so 16 becomes 16.png in the given folder.
 */
using System.CommandLine;

namespace ZarnGame.Game;

internal sealed class IconsCommand() : GameCommand("icons", "Draws the program's icon in every size as PNG files, for build/package.")
{
    private static readonly int[] Sizes = [16, 24, 32, 48, 64, 128, 256, 512, 1024];

    private readonly Argument<DirectoryInfo> folder = new("folder");

    protected override int Run(ParseResult arguments)
    {
        foreach (var size in Sizes)
        {
            // Disposed at the end of each round, so only one picture is held at a time.
            using var picture = ProgramIcon.Draw(size);
            PictureFile.Save(Path.Combine(arguments.GetRequiredValue(folder).FullName, $"{size}.png"), picture);
        }
        return 0;
    }
}
