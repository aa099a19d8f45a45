/*
 * Checks that VarAnalyzer reports a written-out type only where var would give the variable the
 * same type. Each statement is put into a method of a class Sample, and the number of TF0108
 * reports is compared with the expected one.
 */
using Analyzers;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

public class VarTests
{
    /// <summary>
    /// The passing cases would change or break with var: a long would become an int, a constant or
    /// two variables in one statement don't allow it, and null or new() has no type to take.
    /// </summary>
    [Theory]
    [InlineData(1, "int a = 1;")]
    [InlineData(1, "for (int i = 0; i < 3; i++) { }")]
    [InlineData(1, "foreach (char letter in \"ab\") { }")]
    [InlineData(0, "var a = 1;")]
    [InlineData(0, "long a = 1;")]
    [InlineData(0, "const int a = 1;")]
    [InlineData(0, "int a = 1, b = 2;")]
    [InlineData(0, "int a; a = 1;")]
    [InlineData(0, "int[] a = [1];")]
    [InlineData(0, "object a = new();")]
    [InlineData(0, "int? a = 1 > 0 ? 1 : null;")]
    [InlineData(0, "string a = null;")]
    [InlineData(0, "System.Func<int> a = () => 1;")]
    [InlineData(0, "foreach (object letter in \"ab\") { }")]
    public async Task VarStandsWhereItMeansTheSameType(int refusals, string statement)
    {
        var cancel = TestContext.Current.CancellationToken;
        var source = CSharpSyntaxTree.ParseText($"public class Sample {{ private void Run() {{ {statement} }} }}", cancellationToken: cancel);
        // The core library is referenced so that int, char and object resolve to real types that
        // can be compared.
        var compilation = CSharpCompilation.Create("Sample", [source], [MetadataReference.CreateFromFile(typeof(object).Assembly.Location)]);

        var found = await compilation.WithAnalyzers([new VarAnalyzer()]).GetAnalyzerDiagnosticsAsync(cancel);

        Assert.Equal(Enumerable.Repeat("TF0108", refusals), found.Select(static fault => fault.Id));
    }
}
