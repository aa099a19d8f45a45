/*
 * Checks the limits on connections and new accounts per origin, which are set to 3 and 2 here. The
 * tests use up a limit from one address and then show that the next attempt is turned down, while
 * other addresses, known accounts or the next day aren't affected. LogIn closes its link after the
 * answer, so that the connection limit doesn't get in the way of the account limit.
 */
namespace ZarnGame;

/// <summary>What a single address may take from a server that others use, too.</summary>
public sealed class OriginLimitTests : IDisposable
{
    private const string Somewhere = "203.0.113.5";

    private readonly TestServer server = new(static options => options with { Limits = new() { ConnectionsPerOrigin = 3, AccountsPerOrigin = 2 } });

    public void Dispose() => server.Dispose();

    [Fact]
    public void OneAddressCantOccupyTheServer()
    {
        for (var i = 0; i < 3; i++) Assert.True(server.Connect(address: Somewhere).Link.IsConnected);

        Assert.Equal(LinkStatus.DisconnectByServer, server.Connect(address: Somewhere).Status);
        Assert.True(server.Connect(address: "203.0.113.6").Link.IsConnected);
        Assert.True(server.Connect().Link.IsConnected);
    }

    [Fact]
    public void AnIpv6NetworkCountsAsOneAddress()
    {
        // These three addresses and the refused one share their first four groups, 2001:db8:1:2,
        // and count as one origin. The address that is let in differs in the fourth group.
        for (var i = 0; i < 3; i++) server.Connect(address: $"2001:db8:1:2::{i}");

        Assert.Equal(LinkStatus.DisconnectByServer, server.Connect(address: "2001:db8:1:2:ffff::1").Status);
        Assert.True(server.Connect(address: "2001:db8:1:3::1").Link.IsConnected);
    }

    [Fact]
    public void NewAccountsAreCountedAndTheNextNameLooksTakenUntilTomorrow()
    {
        var known = server.CreateAccount();
        Assert.Equal(GameOPResultCode.SuccessLoginWithNewAccount, LogIn());
        Assert.Equal(GameOPResultCode.SuccessLoginWithNewAccount, LogIn());

        var guess = known.Clone();
        guess.Pwd = "guess";
        // Once both accounts are used up, a new name gets the same answer as a wrong password for
        // an existing name.
        Assert.Equal(LogIn(guess), LogIn());
        Assert.Equal(GameOPResultCode.RegisterFail, LogIn(new() { LoginMethod = LoginType.Quick, LoginToken = "a new device", Pwd = "a new device" }));
        Assert.Equal(GameOPResultCode.Success, LogIn(known));

        server.Step(TimeSpan.FromHours(13));
        Assert.Equal(GameOPResultCode.SuccessLoginWithNewAccount, LogIn());

        GameOPResultCode LogIn(LoginData? credentials = null)
        {
            var client = server.Connect(credentials, Somewhere);
            var result = client.LogIn().Result;
            client.Link.Dispose();
            return result;
        }
    }
}
