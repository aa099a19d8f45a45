using System.Xml.Linq;

namespace ZarnGame;

/// <summary>The shared XML documents, by the name of their root element.</summary>
public static class XMLManagerLoader
{
    static readonly Dictionary<string, XDocument> s_documents = [];

    public static void Init(IReadOnlyDictionary<string, byte[]> xmlSharedDataTable)
    {
        s_documents.Clear();
        foreach (byte[] content in xmlSharedDataTable.Values)
        {
            var document = XDocument.Load(new MemoryStream(content));
            s_documents[document.Root!.Name.LocalName] = document;
        }
    }
}
