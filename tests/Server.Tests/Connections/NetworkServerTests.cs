/*
 * Runs a real server on loopback sockets, creates an account over TCP and then logs in to it over
 * UDP on a second server. Both servers use the same temporary folder, so the account has to come
 * from what the first one stored. LogIn makes the whole trip: it connects, sends one request part
 * and services the link until the listener holds an answer.
 */
using System.Net;

namespace ZarnGame;

/// <summary>The server as <c>./run server</c> starts it: its own thread, real time, background work on the pool.</summary>
public sealed class NetworkServerTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("network-server-");

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public void AnAccountMadeOverTcpIsFoundOverUdpAfterARestart()
    {
        var first = LogIn(LinkProtocol.Tcp);
        var second = LogIn(LinkProtocol.Udp);

        Assert.Equal((GameOPResultCode.SuccessLoginWithNewAccount, GameOPResultCode.Success), (first.Result, second.Result));
        Assert.Equal(first.loginData!.PlayerKey, second.loginData!.PlayerKey);
    }

    private LogInResponse LogIn(LinkProtocol protocol)
    {
        // Port 0 lets the system pick a free port, which PortOf then tells the client. The server
        // lives only as long as this call, so the next call is the restart.
        using var server = new NetworkServer(new ServerOptions(folder.FullName) { PasswordIterations = 1000 }, IPAddress.Loopback, tcpPort: 0, udpPort: 0);
        var listener = new Listener();
        using var link = new NetworkLinks(new KnownServers(folder.FullName)).Create(listener, protocol);
        link.Connect($"localhost:{server.PortOf(protocol)}", "");
        WaitUntil(() => link.IsConnected);
        var request = new LogInRequest(new LoginData { LoginMethod = LoginType.Normal, LoginToken = "Ann", Pwd = "secret" });
        link.Send(new MessagePart(1, request.Code, OperationBase.Serialize(request), 0, IsLast: true));
        WaitUntil(() => listener.Answer != null);
        return OperationBase.Deserialize<LogInResponse>(listener.Answer)!;

        void WaitUntil(Func<bool> condition)
        {
            // 600 tries of up to 100 ms each end the wait after about a minute, with the link's
            // problem as the message.
            for (var tries = 0; !condition(); tries++)
            {
                Assert.True(tries < 600, link.Problem);
                link.WaitForInput(TimeSpan.FromMilliseconds(100));
                link.Service();
            }
        }
    }

    private sealed class Listener : ILinkListener
    {
        public string? Answer { get; private set; }

        public void OnStatusChanged(LinkStatus status) { }

        public void OnResponsePart(MessagePart part) => Answer = part.Data;

        public void OnEventPart(MessagePart part) { }
    }
}
