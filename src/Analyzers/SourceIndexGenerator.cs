using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Security.Cryptography;
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Analyzers;

/// <summary>
/// Embeds facts that only the source knows in the assembly, for <c>SourceIndex</c> to read at run time: the folder of each
/// class, a hash of each folder, the string literals of scenes, and the content names that the code passes (see <see cref="NamedArguments"/>).
/// They stand in the bodies of an internal class's members, which the reference assembly leaves out: else every edit would compile all
/// projects above again.
/// A project opts in with the property <c>HasSourceIndex</c>.
/// </summary>
[Generator]
public sealed class SourceIndexGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context) =>
        context.RegisterImplementationSourceOutput(context.CompilationProvider.Combine(context.AnalyzerConfigOptionsProvider), static (output, input) =>
        {
            var options = input.Right.GlobalOptions;
            if (!options.TryGetValue("build_property.HasSourceIndex", out var wanted) || wanted != "true") return;
            if (options.TryGetValue("build_property.ProjectDir", out var root)) output.AddSource("SourceIndex.g.cs", Write(input.Left, root));
        });

    private static string Write(Compilation compilation, string root)
    {
        var files = compilation.SyntaxTrees.Where(tree => tree.FilePath.StartsWith(root, StringComparison.Ordinal))
            .OrderBy(tree => tree.FilePath, StringComparer.Ordinal).ToList();
        var folders = files.ToLookup(tree => Path.GetDirectoryName(tree.FilePath.Substring(root.Length)).Replace('\\', '/'));
        var source = new StringBuilder("internal static class SourceIndexData\n{\n");
        Add("Folders", folders.SelectMany(folder => folder.SelectMany(ClassesOf).Distinct().Select(name => $"{name}\t{folder.Key}")));
        Add("Hashes", folders.Select(folder => $"{folder.Key}\t{Hash(folder)}"));
        Add("Literals", files.Where(IsScene).SelectMany(LiteralsOf));
        Add("Arguments", NamedArguments.Find(compilation, files));
        return source.Append('}').ToString();

        void Add(string key, IEnumerable<string> lines) => source.AppendLine(
            $"    public static string {key} => {SymbolDisplay.FormatLiteral(string.Join("\n", lines), quote: true)};");
    }

    private static IEnumerable<string> ClassesOf(SyntaxTree file) =>
        file.GetRoot().DescendantNodes(node => node is not TypeDeclarationSyntax).OfType<ClassDeclarationSyntax>().Select(type => type.Identifier.Text);

    private static bool IsScene(SyntaxTree file) => file.FilePath.EndsWith("Scene.cs", StringComparison.Ordinal);

    private static IEnumerable<string> LiteralsOf(SyntaxTree file) =>
        from token in file.GetRoot().DescendantTokens()
        where token.Value is string && token.Parent is LiteralExpressionSyntax or InterpolatedStringTextSyntax
        from line in token.ValueText.Split('\n', '\t')
        where line.Any(char.IsLetter)
        select $"{Path.GetFileNameWithoutExtension(file.FilePath)}\t{line.Trim()}";

    /// <summary>Scenes only show the code beside them, so they are left out.</summary>
    private static string Hash(IEnumerable<SyntaxTree> files)
    {
        using var hash = SHA256.Create();
        var sums = files.Where(file => !IsScene(file)).SelectMany(file => file.GetText().GetChecksum());
        return Convert.ToBase64String(hash.ComputeHash(sums.ToArray()), 0, 9);
    }
}
