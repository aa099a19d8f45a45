using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>
/// The templates of a program: XML files, found by name, each built once into an inert tree that is then copied.
/// A file's name without ending is the template's name, whatever folder it stands in.
/// </summary>
public sealed class TemplateLibrary
{
    private static readonly ConcurrentDictionary<Assembly, List<Type>> NamedTypes = new();

    private readonly Dictionary<string, Type> classes = new(StringComparer.Ordinal);
    private readonly Dictionary<string, string> files = new(StringComparer.Ordinal);
    private readonly Dictionary<string, TemplateNode?> nodes = new(StringComparer.Ordinal);
    private readonly Dictionary<string, SceneObject> built = new(StringComparer.Ordinal);
    private readonly Dictionary<string, Type> hooks = new(StringComparer.Ordinal);
    private readonly Dictionary<string, Type> records = new(StringComparer.Ordinal);
    private readonly Dictionary<string, AnimatorDefinition> animators = new(StringComparer.Ordinal);
    private readonly List<TemplateFault> faults = [];
    private bool isChecking;

    /// <summary>Templates may name every component class of these assemblies and of the layer.</summary>
    public TemplateLibrary(params Assembly[] assemblies)
    {
        foreach (var type in assemblies.Append(typeof(Component).Assembly).Distinct().SelectMany(TypesOf))
        {
            if (typeof(Component).IsAssignableFrom(type)) classes.TryAdd(type.Name, type);
            else if (type.IsAbstract) continue;
            else if (typeof(StateHook).IsAssignableFrom(type)) hooks.TryAdd(type.Name, type);
            else records.TryAdd(type.Name, type);
        }
        Values.Add(name => name == "None" ? null : GetAnimator(name) ?? throw new FormatException($"there is no animator {name}"));
        Values.Add(FindClip);
    }

    /// <summary>How the texts of attributes become values; the game adds its own types here.</summary>
    public TextValues Values { get; } = new();

    public IEnumerable<string> Names => files.Keys.Order(StringComparer.Ordinal);

    /// <summary>What was wrong in the templates built so far.</summary>
    public IReadOnlyList<TemplateFault> Faults => faults;

    public void AddFolder(string folder)
    {
        foreach (var file in Directory.EnumerateFiles(folder, "*.xml", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var name = Path.GetFileNameWithoutExtension(file);
            if (!files.TryAdd(name, file)) Report(new TemplateFault(file, 1, $"a template of this name stands in {files[name]} already"));
        }
    }

    /// <summary>A template given as text, for tests and tools.</summary>
    public void AddText(string name, string text) => AddText(name, text, name, line: 1);

    /// <summary>A template made from a line of another file, which its faults then name.</summary>
    public void AddText(string name, string text, string file, int line)
    {
        files[name] = file;
        using var reader = new StringReader(text);
        nodes[name] = Guard(() => TemplateNode.Read(file, reader, line));
        built.Remove(name);
        animators.Remove(name);
    }

    public bool Has(string name) => files.ContainsKey(name);

    /// <summary>The template as an inert tree: it may be read and changed, and is copied with Instantiate. Null when missing or unreadable.</summary>
    public SceneObject? Get(string name)
    {
        if (built.TryGetValue(name, out var known)) return known;
        if (FindNode(name) is not { } node) return null;
        var builder = new TemplateBuilder(this);
        var made = Guard(() => builder.Build(node, name));
        if (made is not null)
        {
            built[name] = made;
            builder.Finish();
            if (isChecking) builder.CheckMotion();
        }
        foreach (var fault in builder.Faults) Report(fault);
        return made;
    }

    /// <summary>A state machine by its file's name; all that use it share it.</summary>
    public AnimatorDefinition? GetAnimator(string name)
    {
        if (animators.TryGetValue(name, out var known)) return known;
        if (FindNode(name) is not { Name: AnimatorReader.Element } node) return null;
        var reader = new AnimatorReader(this, node, name);
        var made = Guard(reader.Read);
        foreach (var fault in reader.Faults) Report(fault);
        if (made is not null) animators[name] = made;
        return made;
    }

    /// <summary>Creates a live copy of the template; logs an error if it is missing.</summary>
    public SceneObject? Instantiate(string name, Transform? parent = null)
    {
        if (Get(name) is { } template) return SceneObject.Instantiate(template, parent);
        if (!Has(name)) Log.Error($"There is no template {name}");
        return null;
    }

    /// <summary>Builds everything and gives all that is wrong.</summary>
    public IReadOnlyList<TemplateFault> Check()
    {
        isChecking = true;
        foreach (var name in Names)
        {
            if (FindNode(name) is not { } node || TemplateBuilder.IsFragment(node)) continue;
            if (node.Name == AnimatorReader.Element) GetAnimator(name);
            else Get(name);
        }
        return faults;
    }

    internal Type? FindHook(string name) => hooks.GetValueOrDefault(name);

    internal bool HasMethod(string name) => classes.Values.Any(type => MessageTable.Find(type, name) is not null);

    internal Type? FindRecord(string name) => records.GetValueOrDefault(name);

    internal Type? FindClass(string name) => classes.GetValueOrDefault(name);

    internal TemplateNode? FindNode(string name)
    {
        if (nodes.TryGetValue(name, out var known)) return known;
        if (!files.TryGetValue(name, out var file)) return null;
        return nodes[name] = Guard(() =>
        {
            try
            {
                return TemplateNode.ReadFile(file);
            }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
            {
                throw new TemplateException(new TemplateFault(file, 1, fault.Message));
            }
        });
    }

    /// <summary>"Popup/In" is the clip In of the animator Popup.</summary>
    private AnimationClip FindClip(string path)
    {
        var parts = path.Split('/', 2);
        return GetAnimator(parts[0])?.Clips.Find(clip => clip.Name == parts[^1]) ?? throw new FormatException($"there is no clip {path}; write animator/clip");
    }

    /// <summary>The component classes, hooks and records, which take a look at every type of the assembly to find.</summary>
    private static List<Type> TypesOf(Assembly assembly) => NamedTypes.GetOrAdd(assembly, static searched => [.. searched.GetTypes().Where(static type =>
        typeof(Component).IsAssignableFrom(type) && !type.IsGenericTypeDefinition
        || typeof(StateHook).IsAssignableFrom(type)
        || type.IsDefined(typeof(TemplateRecordAttribute)))]);

    private T? Guard<T>(Func<T> work) where T : class
    {
        try
        {
            return work();
        }
        catch (TemplateException fault)
        {
            Report(fault.Fault);
            return null;
        }
    }

    private void Report(TemplateFault fault)
    {
        faults.Add(fault);
        Log.Error(fault.ToString());
    }
}
