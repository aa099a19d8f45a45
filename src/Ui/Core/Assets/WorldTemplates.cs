using System.Reflection;
using Engine;

namespace ZarnGame.Ui;

/// <summary>The templates of a world. Their objects belong to its thread, so worlds that live side by side have their own.</summary>
public sealed class WorldTemplates : FrameSystem
{
    private TemplateLibrary? library;
    private Assembly[] others = [];

    public static WorldTemplates Current => World.Current.System<WorldTemplates>();

    public TemplateLibrary Library => library ??= GameTemplates.Open(others);

    /// <summary>Templates may name classes of these assemblies, too.</summary>
    public void Use(Assembly[] assemblies)
    {
        others = assemblies;
        Forget();
    }

    /// <summary>All templates are read anew when next asked for.</summary>
    public void Forget() => library = null;
}
