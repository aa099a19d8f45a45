namespace ZarnGame;

/// <summary>Short runs, one for each stage of account. <c>./run explore</c> makes many long ones.</summary>
public sealed class ExplorerTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void TheExplorerFindsNothing(int seed)
    {
        var coverage = new ExplorerCoverage();

        var finding = Explorer.Run(seed, stepCount: 100, coverage);

        Assert.True(finding is null, finding?.ToString());
        Assert.True(coverage.HasReached<UIPopupBase>());
    }
}
