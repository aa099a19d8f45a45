/*
 * Checks two rules of DialectAnalyzer on small members. FaultsOf puts a member into a class Sample
 * with the int fields a and b, runs the analyzer and returns the ids it reports.
 */
using Analyzers;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

public class DialectTests
{
    /// <summary>
    /// A tuple of values assigned to a tuple of targets is refused, but passes where the right side
    /// reads fields that the left side writes, as in a swap, where one existing pair is taken
    /// apart, and in a constructor.
    /// </summary>
    [Theory]
    [InlineData(1, "private void Set(Sample other) { (a, other.b) = (1, 2); }")]
    [InlineData(1, "private void Set(Sample other) => (a, b) = (other.a, other.b);")]
    [InlineData(1, "private void Set() { (a, var c) = (1, 2); b = c; }")]
    [InlineData(0, "private void Swap() { (a, b) = (b, a); }")]
    [InlineData(0, "private void Next() { (a, b) = (b, a + b); }")]
    [InlineData(0, "private void Take((int, int) pair) { (a, b) = pair; }")]
    [InlineData(0, "private Sample(int a, int b) => (this.a, this.b) = (a, b);")]
    public async Task TuplesAreNoListsOfAssignments(int refusals, string member) =>
        Assert.Equal(Enumerable.Repeat("TF0106", refusals), await FaultsOf(member));

    /// <summary>
    /// The start stands right before the number, so "x" tests the text $"x{a}". With "x=" another
    /// sign comes between, and that passes.
    /// </summary>
    [Theory]
    [InlineData(1, "x")]
    [InlineData(1, "X ")]
    [InlineData(1, "\u00d7")]
    [InlineData(0, "x=")]
    [InlineData(0, "")]
    public async Task CountsAreWrittenInOnePlace(int refusals, string start) =>
        Assert.Equal(Enumerable.Repeat("TF0107", refusals), await FaultsOf($$"""private string Text => $"{{start}}{a}";"""));

    private static async Task<IEnumerable<string>> FaultsOf(string member)
    {
        var cancel = TestContext.Current.CancellationToken;
        var source = CSharpSyntaxTree.ParseText($"public class Sample {{ private int a, b; {member} }}", cancellationToken: cancel);
        var compilation = CSharpCompilation.Create("Sample", [source]);

        // Returns only what the analyzer reports, so compile errors from the missing references
        // don't count.
        var found = await compilation.WithAnalyzers([new DialectAnalyzer()]).GetAnalyzerDiagnosticsAsync(cancel);

        return found.Select(static fault => fault.Id);
    }
}
