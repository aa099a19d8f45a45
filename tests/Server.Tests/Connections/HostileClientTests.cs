/*
 * Attacks the server through the raw link with broken, oversized or too many message parts, and
 * checks that only the sender is dropped. Further tests set the bounds from the other side: heavy
 * but regular use must pass, while idle connections, repeated wrong passwords and too many
 * connections must not. The server is limited to 5 connections, which the tests on attacks and on
 * a full server have to respect.
 */
namespace ZarnGame;

public sealed class HostileClientTests : IDisposable
{
    private const int SetFlag = (int)RelayOperationCode.SetPlayerFlagOperation;

    /// <summary>
    /// Exactly the longest part allowed, so a single further character breaks the limit.
    /// </summary>
    private static readonly string FullPart = new('A', OperationBase.OperationMaxLength);

    /// <summary>
    /// Each attack goes beyond one rule. The oversized message consists of nine parts that are each
    /// of allowed length, so only their sum is too much. The unfinished messages are small, but
    /// none of the 65 is ever completed.
    /// </summary>
    private static readonly Dictionary<string, IEnumerable<MessagePart>> Attacks = new()
    {
        ["a huge part index"] = [new(1, SetFlag, "", 2_000_000_000, true)],
        ["a negative part index"] = [new(1, SetFlag, "", -1, true)],
        ["an oversized part"] = [new(1, SetFlag, FullPart + "A", 0, true)],
        ["an oversized message"] = Enumerable.Range(0, 9).Select(index => new MessagePart(1, SetFlag, FullPart, index, false)),
        ["many unfinished messages"] = Enumerable.Range(0, 65).Select(id => new MessagePart(id, SetFlag, "AAAA", 0, false)),
        ["an unknown code"] = [new(1, 987_654, "", 0, true)],
        ["a text that is not Base64"] = [new(1, SetFlag, "%%%", 0, true)],
        ["a body that is cut off"] = [new(1, SetFlag, Convert.ToBase64String([0x52, 0xff, 0xff, 0xff, 0xff, 0x07]), 0, true)],
        ["a flood"] = Enumerable.Range(100, 5000).Select(id => new MessagePart(id, (int)RelayOperationCode.VersionCheckOperation, "", 0, true)),
    };

    private readonly TestServer server = new(options => options with { Limits = new() { Connections = 5 } });

    public static TheoryData<string> AttackNames => [.. Attacks.Keys];

    public void Dispose() => server.Dispose();

    [Theory, MemberData(nameof(AttackNames))]
    public void AClientThatBreaksALimitIsDroppedAndOthersNoticeNothing(string attack)
    {
        var (hostile, bystander) = (server.LogIn(), server.LogIn());
        foreach (var part in Attacks[attack]) hostile.Link.Send(part);
        // Sent behind the attack on the same link. The flag must not be set, so nothing that
        // follows a breach may still be carried out.
        hostile.Send(new SetPlayerFlagRequest("After", "1"));

        bystander.Do(new SetPlayerFlagRequest("Beside", "1"));

        Assert.Equal(LinkStatus.DisconnectByServer, hostile.Status);
        Assert.False(hostile.Data.HasFlag("After"));
        Assert.Equal([bystander.Key], server.Server.Presence.OnlineKeys);
    }

    [Fact]
    public void ABattleBesideTheAttacksIsPlayedToItsEnd()
    {
        using var fighter = new TestFighter(server, server.LogIn()).Search();
        foreach (var attack in Attacks.Values)
        {
            var inputs = fighter.Battle?.pastPIAQueue.Count ?? 0;
            // Waits for at least one new input, so the battle is moving between the attacks.
            // Before the battle exists the comparison with null is false, so this also waits for
            // its start.
            fighter.PlayUntil(() => fighter.Battle?.pastPIAQueue.Count > inputs);
            var hostile = server.LogIn();
            foreach (var part in attack) hostile.Link.Send(part);
            server.Step();
            // The nine attackers fit under the limit of 5 connections only because each is dropped
            // before the next one logs in.
            Assert.False(hostile.Link.IsConnected);
        }

        fighter.PlayToEnd();
        // None of the inputs was forced by the server, so the attacks held up no player's move.
        Assert.DoesNotContain(fighter.Battle!.pastPIAQueue, static input => input.isServerForceAction);
    }

    [Fact]
    public void ASteadyStreamOfRequestsAndALongMessageAreWithinTheLimits()
    {
        var client = server.LogIn();
        // Each request is answered before the next is sent, unlike the flood, which sends 5000
        // without waiting.
        for (var i = 0; i < 1000; i++) client.Do(new VersionCheckRequest());

        var keys = Enumerable.Range(0, 10_000).Select(static i => $"{i:00000000}").Prepend(client.Key).ToList();
        // Of the 10,001 keys only the client's own belongs to a player, so one entry comes back.
        Assert.Single(client.Ask<GetOtherPlayerSmallDataResponse>(new GetOtherPlayerSmallDataRequest(keys)).playerDatas!);
    }

    [Fact]
    public void AConnectionWithoutLoginIsDroppedInTime()
    {
        var (idle, loggedIn, loggedOut) = (server.Connect(), server.LogIn(), server.LogIn());
        server.Wait(20);
        loggedOut.Do(new LogOutRequest());
        server.Wait(11);
        // The idle connection is dropped after 31 in all. The logged-out one is just as old, but
        // its time counts from the logout, so it has used only 11. After 20 more it reaches 31 and
        // is dropped too.
        Assert.Equal((false, true, true), (idle.Link.IsConnected, loggedIn.Link.IsConnected, loggedOut.Link.IsConnected));

        server.Wait(20);
        Assert.Equal((true, false), (loggedIn.Link.IsConnected, loggedOut.Link.IsConnected));
    }

    [Fact]
    public void GuessingPasswordsEndsTheConnection()
    {
        var guess = server.CreateAccount();
        guess.Pwd = "guess";
        var guesser = server.Connect(guess);
        for (var attempt = 1; attempt <= 5; attempt++)
        {
            Assert.Equal(GameOPResultCode.NoAccountOrPasswordError, guesser.LogIn().Result);
            // The first four wrong passwords leave the connection open, and the fifth is still
            // answered before it ends.
            Assert.Equal(attempt < 5, guesser.Link.IsConnected);
        }
    }

    [Fact]
    public void AFullServerTurnsNewConnectionsAwayUntilOneLeaves()
    {
        var admitted = Enumerable.Range(0, 5).Select(_ => server.LogIn()).ToList();
        Assert.Equal(LinkStatus.DisconnectByServer, server.Connect().Status);

        // Leaving frees one place, so the next login succeeds and five players are online again.
        admitted[0].Link.Dispose();
        server.LogIn();
        Assert.Equal(5, server.Server.Presence.OnlineKeys.Count);
    }
}
