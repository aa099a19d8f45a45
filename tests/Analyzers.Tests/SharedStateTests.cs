/*
 * Checks which static members SharedStateAnalyzer refuses, depending on the name of the assembly
 * they are compiled into. Each case compiles a class Sample against the System assemblies of the
 * running test, then compares the ids of all errors with the expected number of TF0010.
 */
using Analyzers;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

public class SharedStateTests
{
    /// <summary>
    /// The runtime lists the paths of its assemblies in one string. Those named System.* are enough
    /// for the collections and threading types in the cases.
    /// </summary>
    private static readonly MetadataReference[] Runtime =
    [
        .. ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator)
            .Where(static file => Path.GetFileName(file).StartsWith("System.", StringComparison.Ordinal))
            .Select(static file => MetadataReference.CreateFromFile(file)),
    ];

    /// <summary>
    /// A readonly dictionary may stand, but each change to it counts, so the case with an indexer
    /// write and a Remove gives two. Constants, unchanged lists and concurrent dictionaries pass,
    /// and so does a plain static field in "Engine".
    /// </summary>
    [Theory]
    [InlineData("Client", 1, "static int count;")]
    [InlineData("Server", 1, "static int Count { get; set; }")]
    [InlineData("Client", 1, "static event Action Changed;")]
    [InlineData("Client", 1, "[ThreadStatic] static readonly object Own;")]
    [InlineData("Client", 1, "static readonly System.Threading.ThreadLocal<int> Own = new();")]
    [InlineData("Server", 2, "static readonly Dictionary<int, int> Rooms = new(); void Open() { Rooms[1] = 2; Rooms.Remove(3); }")]
    [InlineData("Client", 0, "const int Most = 1; static readonly List<int> Ids = new() { 1 }; static int First => Ids[0]; int count;")]
    [InlineData("Client", 0, "static readonly System.Collections.Concurrent.ConcurrentDictionary<int, int> Cache = new(); void Fill() => Cache[1] = 2;")]
    [InlineData("Engine", 0, "static int count;")]
    public async Task ClientAndServerMayKeepNoStateInStatics(string assembly, int refusals, string members)
    {
        var cancel = TestContext.Current.CancellationToken;
        var source = CSharpSyntaxTree.ParseText($"using System; using System.Collections.Generic; class Sample {{ {members} }}", cancellationToken: cancel);
        // Built as a library, because a program without a Main method would add an error of its
        // own.
        var compilation = CSharpCompilation.Create(assembly, [source], Runtime, new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary));

        var found = await compilation.WithAnalyzers([new SharedStateAnalyzer()]).GetAllDiagnosticsAsync(cancel);

        // Compiler errors are in this list too, so a case that doesn't compile fails; warnings,
        // such as those for unused fields, are left out.
        Assert.Equal(Enumerable.Repeat("TF0010", refusals), found.Where(static d => d.Severity == DiagnosticSeverity.Error).Select(static d => d.Id));
    }
}
