using System.Globalization;
using System.Numerics;
using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>Materials by name, as an XML file describes them: each with its look and the values of its properties.</summary>
public sealed class MaterialLibrary
{
    private static readonly WorldLocal<MaterialLibrary> OfWorld = new(static () => new());
    [ThreadStatic] private static MaterialLibrary? ofWorker;

    private readonly Dictionary<string, Material> materials = new(StringComparer.Ordinal);

    /// <summary>The materials that templates and code of the current world name. Whoever changes one changes it for all.</summary>
    public static MaterialLibrary Current
    {
        get => World.Exists ? OfWorld.Value : ofWorker ??= new MaterialLibrary();
        set
        {
            if (World.Exists) OfWorld.Value = value;
            else ofWorker = value;
        }
    }

    public IEnumerable<string> Names => materials.Keys;

    /// <summary>Reads the file. Faulty entries are logged with file and line, and skipped.</summary>
    public static MaterialLibrary Read(string path)
    {
        var library = new MaterialLibrary();
        try
        {
            foreach (var element in XDocument.Load(path, LoadOptions.SetLineInfo).Root!.Elements())
            {
                try
                {
                    library.materials.Add(element.Name.LocalName, Make(element));
                }
                catch (Exception fault) when (fault is FormatException or ArgumentException)
                {
                    Log.Error($"{path}:{((IXmlLineInfo)element).LineNumber}: {fault.Message}");
                }
            }
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or XmlException)
        {
            Log.Error($"{path}: {fault.Message}");
        }
        return library;
    }

    public Material? Find(string name) => materials.GetValueOrDefault(name);

    /// <summary>For templates, where an unknown name is a fault.</summary>
    public Material Get(string name) => materials.TryGetValue(name, out var found) ? found : throw new FormatException($"there is no material {name}");

    private static Material Make(XElement element)
    {
        var name = (string?)element.Attribute("look") ?? throw new FormatException($"{element.Name} needs the attribute 'look'");
        var look = Look.Find(name) ?? throw new FormatException($"there is no look {name}");
        var material = new Material(look, element.Name.LocalName);
        foreach (var attribute in element.Attributes())
        {
            if (attribute.Name.LocalName != "look") SetProperty(material, attribute.Name.LocalName, attribute.Value);
        }
        return material;
    }

    /// <summary>A colour, or one to four numbers.</summary>
    private static void SetProperty(Material material, string name, string text)
    {
        if (TextColor.TryParse(text, out var color))
        {
            material.SetColor(name, color);
            return;
        }
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var value = Vector4.Zero;
        for (var i = 0; i < parts.Length; i++)
        {
            if (i > 3 || !float.TryParse(parts[i], NumberStyles.Float, CultureInfo.InvariantCulture, out var number))
            {
                throw new FormatException($"{name}: '{text}' is neither a colour nor up to four numbers");
            }
            value[i] = number;
        }
        material.SetVector(name, value);
    }
}
