using Analyzers;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

public class DialectTests
{
    [Theory]
    [InlineData(1, "private void Set(Sample other) { (a, other.b) = (1, 2); }")]
    [InlineData(1, "private void Set(Sample other) => (a, b) = (other.a, other.b);")]
    [InlineData(1, "private void Set() { (a, var c) = (1, 2); b = c; }")]
    [InlineData(0, "private void Swap() { (a, b) = (b, a); }")]
    [InlineData(0, "private void Next() { (a, b) = (b, a + b); }")]
    [InlineData(0, "private void Take((int, int) pair) { (a, b) = pair; }")]
    [InlineData(0, "private Sample(int a, int b) => (this.a, this.b) = (a, b);")]
    public async Task TuplesAreNoListsOfAssignments(int refusals, string member)
    {
        var cancel = TestContext.Current.CancellationToken;
        var source = CSharpSyntaxTree.ParseText($"public class Sample {{ private int a, b; {member} }}", cancellationToken: cancel);
        var compilation = CSharpCompilation.Create("Sample", [source]);

        var found = await compilation.WithAnalyzers([new DialectAnalyzer()]).GetAnalyzerDiagnosticsAsync(cancel);

        Assert.Equal(Enumerable.Repeat("TF0106", refusals), found.Select(static fault => fault.Id));
    }
}
