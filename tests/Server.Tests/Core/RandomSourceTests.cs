/*
 * Checks that a server without a seed draws from SecureRandom in the three places where its code
 * runs: on its own loop, in background work and in a battle room. A battle is played to its
 * conclusion because SourceOfRoom sees the room's generator only when the conclusion is put
 * together.
 */
namespace ZarnGame;

public sealed class RandomSourceTests
{
    [Fact]
    public void WithoutASeedNobodyCanWorkOutADraw()
    {
        using var server = new TestServer(static options => options with { Seed = null, ExtraServices = [typeof(SourceOfRoom)] });
        using var fighter = new TestFighter(server, server.LogIn()).Search();
        fighter.PlayUntil(() => fighter.HasTurn);
        server.WinBattleOf(fighter.Client.Key);
        fighter.PlayUntil(() => fighter.Conclusion != null);
        SeededRandom? background = null;
        // The generator is read in the background and handed back to the server, which the
        // following Step lets happen.
        server.Run(() => server.Server.RunInBackground(static () => RandomGenerator.Instance, source => background = source));
        server.Step();

        Assert.IsType<SecureRandom>(server.Run(static () => RandomGenerator.Instance));
        Assert.IsType<SecureRandom>(background);
        Assert.IsType<SecureRandom>(server.Get<SourceOfRoom>().Seen);
    }

    /// <summary>Runs among the room's own draws.</summary>
    private sealed class SourceOfRoom : ConclusionStep
    {
        public SeededRandom? Seen { get; private set; }

        public override void AddTo(Conclusion conclusion) => Seen = RandomGenerator.Instance;
    }
}
