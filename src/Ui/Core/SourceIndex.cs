using System.Collections.Concurrent;
using System.Reflection;

namespace ZarnGame.Ui;

/// <summary>Facts about an assembly's source, embedded at build time by <c>SourceIndexGenerator</c>.</summary>
public sealed class SourceIndex(Assembly assembly)
{
    private readonly Lazy<ILookup<string, string>> folders = new(() => Read(assembly, "Folders").ToLookup(line => line[0], line => line[1]));

    private static readonly ConcurrentDictionary<Assembly, SourceIndex> Known = new();

    /// <summary>One for each assembly with screens.</summary>
    public static IEnumerable<SourceIndex> OfScreens => ScreenAssemblies.All.Select(Of);

    /// <summary>The folder of a class within its project, such as "Shop/Panel".</summary>
    public static string FolderOf(Type type) => Of(type.Assembly).folders.Value[type.Name].FirstOrDefault() ?? "";

    /// <summary>A text that changes whenever the code in the class's folder, or below it, does.</summary>
    public static string HashBeside(Type type) => Of(type.Assembly).HashOf(FolderOf(type));

    /// <summary>A text that changes whenever the code in one of these folders, or below it, does.</summary>
    public string HashOf(params string[] roots) =>
        string.Concat(Read(assembly, "Hashes").Where(line => roots.Any(root => IsWithin(line[0], root))).Select(line => line[1]));

    /// <summary>Every constant passed to a parameter of that name, with one member that passes it. <c>NamedArguments</c> lists the names.</summary>
    public IEnumerable<(string Value, string Caller)> ArgumentsOf(string parameter) =>
        Read(assembly, "Arguments").Where(line => line[0] == parameter).Select(line => (Value: line[1], Caller: line[2])).DistinctBy(call => call.Value);

    /// <summary>The string literals in a scene's file: its made-up data.</summary>
    public static IEnumerable<string> LiteralsOf(Type scene) => Read(scene.Assembly, "Literals").Where(line => line[0] == scene.Name).Select(line => line[1]);

    public static bool IsWithin(string folder, string root) => $"{folder}/".StartsWith($"{root}/", StringComparison.OrdinalIgnoreCase);

    private static SourceIndex Of(Assembly assembly) => Known.GetOrAdd(assembly, static found => new(found));

    private static IEnumerable<string[]> Read(Assembly assembly, string key) =>
        ((string)assembly.GetType("SourceIndexData", throwOnError: true)!.GetProperty(key)!.GetValue(null)!)
            .Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => line.Split('\t'));
}
