namespace ZarnGame;

/// <summary>A short run. <c>./run fuzz</c> sends a million messages.</summary>
public sealed class RequestFuzzerTests
{
    [Fact]
    public void MadeUpRequestsDoNoHarm()
    {
        HashSet<Type> accepted = [];

        var finding = RequestFuzzer.Run(seed: 0, messages: 600, type => accepted.Add(type));

        Assert.True(finding is null, finding);
        Assert.True(accepted.Count > 20, "The made-up requests must get past the first checks");
    }
}
