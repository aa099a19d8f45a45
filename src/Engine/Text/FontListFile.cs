using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>Fills a <see cref="FontLibrary"/> from an XML file that names families, their font files, and what no line's end may divide.</summary>
public static class FontListFile
{
    /// <summary>Reads the list. What is wrong in it is reported with file and line and left out.</summary>
    /// <param name="report">Takes the faults in place of the log.</param>
    public static FontLibrary Read(string path, Action<string>? report = null)
    {
        report ??= Log.Error;
        var fonts = new FontLibrary();
        try
        {
            var root = XDocument.Load(path, LoadOptions.SetLineInfo).Root!;
            foreach (var family in root.Elements("Family")) AddFamily(fonts, path, family, report);
            if (root.Element("LineBreaks") is { } breaks)
                fonts.LineBreaks = new((string?)breaks.Attribute("beginnings") ?? "", (string?)breaks.Attribute("endings") ?? "", breaks.Value);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or XmlException)
        {
            report($"{path}: {fault.Message}");
        }
        return fonts;
    }

    private static void AddFamily(FontLibrary fonts, string path, XElement family, Action<string> report)
    {
        try
        {
            var name = Need(family, "name");
            var folder = Path.Combine(Path.GetDirectoryName(path) ?? "", (string?)family.Attribute("folder") ?? "");
            var characters = (string?)family.Attribute("characters");
            foreach (var font in family.Elements("Font"))
            {
                var weight = int.Parse(Need(font, "weight"), CultureInfo.InvariantCulture);
                var file = Path.Combine(folder, Need(font, "file"));
                if (File.Exists(file)) fonts.AddFont(name, weight, file, characters);
                else report($"{path}:{((IXmlLineInfo)font).LineNumber}: there is no font file {file}");
            }
            if ((bool?)family.Attribute("fallback") != true) return;
            fonts.AddFallback(name, (float?)family.Attribute("scale") ?? 1, (int?)family.Attribute("heavier") ?? 0);
        }
        catch (FormatException fault)
        {
            report($"{path}:{((IXmlLineInfo)family).LineNumber}: {fault.Message}");
        }
    }

    private static string Need(XElement element, string attribute) =>
        (string?)element.Attribute(attribute)
        ?? throw new FormatException($"{element.Name} needs the attribute '{attribute}'");
}
