using System.Reflection;
using Engine;

namespace ZarnGame;

/// <summary>The templates of a world. Their objects belong to its thread, so worlds that live side by side have their own.</summary>
internal sealed class WorldTemplates : FrameSystem
{
    private TemplateLibrary? library;

    public static TemplateLibrary Current => World.Current.System<WorldTemplates>().Library;

    public static void Use(Assembly[] others) => World.Current.System<WorldTemplates>().library = GameTemplates.Open(others);

    public TemplateLibrary Library => library ??= GameTemplates.Open();
}
