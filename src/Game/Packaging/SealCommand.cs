/*
 * Seals an app bundle in two steps that must keep their order. First it writes
 * Contents/_CodeSignature/CodeResources, a property list with the SHA-256 hash of each file under
 * Resources. Then MacProgramSignature puts the hashes of that list and of Info.plist into the
 * signature of the program in Contents/MacOS. A change to either file after that no longer matches
 * the program.
 */
using System.CommandLine;
using System.Security.Cryptography;
using System.Xml.Linq;

namespace ZarnGame.Game;

internal sealed class SealCommand() : GameCommand("seal", "Signs a macOS app without a certificate, for build/package.")
{
    /// <summary>How macOS finds the files that the list must name; these are its usual rules.</summary>
    private const string Rules = """
        <dict>
          <key>^.*</key><true/>
          <key>^Info\.plist$</key><dict><key>omit</key><true/><key>weight</key><real>20</real></dict>
          <key>^PkgInfo$</key><dict><key>omit</key><true/><key>weight</key><real>20</real></dict>
          <key>^(Frameworks|SharedFrameworks|PlugIns|Plug-ins|XPCServices|Helpers|MacOS|Library/(Automator|Spotlight|LoginItems))/</key>
          <dict><key>nested</key><true/><key>weight</key><real>10</real></dict>
          <key>^Resources/</key><dict><key>weight</key><real>20</real></dict>
        </dict>
        """;

    private readonly Argument<DirectoryInfo> app = new Argument<DirectoryInfo>("app").AcceptExistingOnly();

    protected override int Run(ParseResult arguments)
    {
        var contents = Path.Combine(arguments.GetRequiredValue(app).FullName, "Contents");
        var list = Path.Combine(contents, "_CodeSignature", "CodeResources");
        Directory.CreateDirectory(Path.GetDirectoryName(list)!);
        File.WriteAllText(list, ListFiles(contents));

        // Single throws unless the folder holds exactly one file, so nothing else may lie beside
        // the program.
        var program = Directory.GetFiles(Path.Combine(contents, "MacOS")).Single();
        var info = File.ReadAllBytes(Path.Combine(contents, "Info.plist"));
        // The list is read back from disk, so the hash covers its bytes exactly as they were
        // written.
        File.WriteAllBytes(program, MacProgramSignature.Extend(File.ReadAllBytes(program), info, File.ReadAllBytes(list)));
        return 0;
    }

    /// <summary>
    /// Builds the text of CodeResources. Only "files2" and "rules2" are filled; "files" and "rules"
    /// are present but empty.
    /// </summary>
    private static string ListFiles(string contents)
    {
        // Ordinal order makes the list independent of the order in which the file system returns
        // the files. Each file yields two neighbours, a key such as Resources/art/a.png and a dict
        // with its hash, because a property list pairs a key with the element after it.
        var files = Directory.EnumerateFiles(Path.Combine(contents, "Resources"), "*", SearchOption.AllDirectories)
            .Order(StringComparer.Ordinal)
            .SelectMany(file => new[]
            {
                new XElement("key", Path.GetRelativePath(contents, file)),
                new XElement("dict", new XElement("key", "hash2"), new XElement("data", Convert.ToBase64String(SHA256.HashData(File.ReadAllBytes(file))))),
            });
        XDocument list = new(
            new XDocumentType("plist", "-//Apple//DTD PLIST 1.0//EN", "http://www.apple.com/DTDs/PropertyList-1.0.dtd", null),
            new XElement("plist", new XAttribute("version", "1.0"), new XElement("dict",
                new XElement("key", "files"), new XElement("dict"),
                new XElement("key", "files2"), new XElement("dict", files),
                new XElement("key", "rules"), new XElement("dict"),
                new XElement("key", "rules2"), XElement.Parse(Rules))));
        // XDocument.ToString leaves out the XML declaration, so it is put in front by hand.
        return $"{new XDeclaration("1.0", "UTF-8", null)}\n{list}";
    }
}
