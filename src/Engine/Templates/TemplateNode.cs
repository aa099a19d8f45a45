using System.Collections.Concurrent;
using System.Xml;

namespace Engine;

/// <summary>A fault in a template file, with its place, in the form that editors can jump to.</summary>
public sealed record TemplateFault(string File, int Line, string Text)
{
    public override string ToString() => $"{File}:{Line}: {Text}";
}

/// <summary>One element of a template file and the line on which it stands.</summary>
public sealed class TemplateNode
{
    private static readonly ConcurrentDictionary<string, (DateTime Written, TemplateNode Root)> Files = new();

    private readonly Dictionary<string, string> attributes = new(StringComparer.Ordinal);

    private TemplateNode(string file, int line, string name)
    {
        File = file;
        Line = line;
        Name = name;
    }

    public string File { get; }

    public int Line { get; }

    public string Name { get; }

    public IReadOnlyDictionary<string, string> Attributes => attributes;

    public List<TemplateNode> Children { get; } = [];

    /// <summary>The text between the tags, trimmed.</summary>
    public string Content { get; private set; } = "";

    public TemplateFault Fault(string text) => new(File, Line, text);

    /// <summary>Reads a file's root element. The game's next start in this process gets the same one, unless the file has changed.</summary>
    public static TemplateNode ReadFile(string file)
    {
        var written = System.IO.File.GetLastWriteTimeUtc(file);
        if (Files.TryGetValue(file, out var known) && known.Written == written) return known.Root;
        using var reader = new StreamReader(file);
        var root = Read(file, reader);
        Files[file] = (written, root);
        return root;
    }

    /// <summary>Reads a file's root element; broken XML becomes a fault with its line.</summary>
    /// <param name="firstLine">The line of the file on which the text begins.</param>
    public static TemplateNode Read(string file, TextReader text, int firstLine = 1)
    {
        var linesBefore = firstLine - 1;
        using var reader = XmlReader.Create(text, new XmlReaderSettings
        {
            IgnoreComments = true,
            IgnoreProcessingInstructions = true,
            IgnoreWhitespace = true,
            DtdProcessing = DtdProcessing.Prohibit,
        });
        var place = (IXmlLineInfo)reader;
        var open = new Stack<TemplateNode>();
        TemplateNode? root = null;
        try
        {
            while (reader.Read())
            {
                switch (reader.NodeType)
                {
                    case XmlNodeType.Element:
                        var node = new TemplateNode(file, linesBefore + place.LineNumber, reader.Name);
                        var isEmpty = reader.IsEmptyElement;
                        while (reader.MoveToNextAttribute()) node.attributes.Add(reader.Name, reader.Value);
                        if (open.TryPeek(out var parent)) parent.Children.Add(node);
                        root ??= node;
                        if (!isEmpty) open.Push(node);
                        break;
                    case XmlNodeType.Text or XmlNodeType.CDATA:
                        open.Peek().Content = reader.Value.Trim();
                        break;
                    case XmlNodeType.EndElement:
                        open.Pop();
                        break;
                }
            }
        }
        catch (XmlException fault)
        {
            throw new TemplateException(new TemplateFault(file, linesBefore + Math.Max(1, fault.LineNumber), fault.Message));
        }
        return root ?? throw new TemplateException(new TemplateFault(file, firstLine, "the file is empty"));
    }
}

public sealed class TemplateException(TemplateFault fault) : Exception(fault.ToString())
{
    public TemplateFault Fault { get; } = fault;
}
