using Engine;

namespace ZarnGame.Ui;

/// <summary>Gives effects the names by which the rules ask for them. Several names may show one effect, each in its own size.</summary>
public static class EffectNames
{
    private static string NamesFile => ArtFiles.Path("art", "effects", "Names.art");

    /// <summary>Every effect that some name shows.</summary>
    public static IEnumerable<string> Effects => NamedTemplates.Read(NamesFile).Select(words => words[1]).Distinct().Order(StringComparer.Ordinal);

    /// <summary>The names that the battle asks for.</summary>
    public static IEnumerable<string> Names => NamedTemplates.Read(NamesFile).Select(words => words[0]);

    public static void AddTo(TemplateLibrary library)
    {
        library.AddFolder(ArtFiles.Path("art", "effects"));
        NamedTemplates.AddTo(library, NamesFile);
    }
}
