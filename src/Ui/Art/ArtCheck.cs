/*
 * Gathers the faults of four kinds of art data into one list of texts, each kind read afresh from
 * the folder that ArtFiles finds.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>Faults in fonts, board things, sprite recipes and sounds.</summary>
internal sealed class ArtCheck : IClientCheck
{
    public IEnumerable<string> FindMistakes(TemplateLibrary templates)
    {
        List<string> fonts = [];
        // Faults arrive through the callback, so this must run before the list is spread below.
        FontListFile.Read(ArtFiles.Path("fonts.xml"), fonts.Add).OpenAll();
        return
        [
            .. fonts,
            .. new BoardThings(ArtFiles.Path("art", "board")).Faults.Select(fault => $"{fault}"),
            .. SpriteCatalog.Load().Check().Select(fault => $"{fault}"),
            .. new SoundLibrary(ArtFiles.Path("sounds")).Check(),
        ];
    }
}
