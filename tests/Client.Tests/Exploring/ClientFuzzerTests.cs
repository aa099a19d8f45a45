namespace ZarnGame;

/// <summary>One round of each kind. <c>./run fuzz-client</c> makes thousands.</summary>
public sealed class ClientFuzzerTests
{
    [Fact]
    public void DamagedThingsCostNothingElse()
    {
        var finding = ClientFuzzer.Run(seed: 0, rounds: 4);

        Assert.True(finding is null, finding);
    }
}
