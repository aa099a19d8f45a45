/*
 * Plays a client twice against a server on real sockets, once per protocol, to show that the
 * account made in the first run is found in the second. Each run has its own HeadlessHost, while
 * the device and the server outlive both. The client waits in virtual time, so OtherThreads holds
 * that clock whenever a network answer is due.
 */
using System.Net;
using Engine;
using Relay;

namespace ZarnGame;

/// <summary>Client and server as two programs run them: each on its own threads, with nothing between them but sockets.</summary>
public sealed class RealTimeServerTests
{
    [Theory]
    [InlineData(EProtocolType.TCP, LinkProtocol.Tcp)]
    [InlineData(EProtocolType.UDP, LinkProtocol.Udp)]
    public void AGameStartedWithAnAddressCreatesItsAccountThereAndFindsItAgain(EProtocolType protocol, LinkProtocol link)
    {
        using var device = new Device();
        // Port 0 lets the system choose free ports, so PortOf must be asked for the actual one. A
        // single password iteration keeps the login quick.
        using var server = new NetworkServer(new ServerOptions(Path.Combine(device.DataFolder, "server")) { PasswordIterations = 1 }, IPAddress.Loopback, 0, 0);

        Play(host =>
        {
            var isAnswered = false;
            new SetPlayerFlagRequestAndResponseHandler("Seen", "1", callback: _ => isAnswered = true).Send();
            host.WaitUntil(() => isAnswered, "the flag is stored");
        });
        // The new host starts without the first one's data, so the flag can only come from the
        // server, found through the same device id.
        Play(_ => Assert.True(ClientDataController.Instance.fromServerData.playerData.HasFlag("Seen")));

        void Play(Action<HeadlessHost> loggedIn)
        {
            using var host = new HeadlessHost(device: device);
            GameWorld.Enter();
            InterfaceScene.MakeManager(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
            RemoteServer.Use($"localhost:{server.PortOf(link)}", protocol, device);
            host.AddPeer(new OtherThreads(MPClientWrapperBase.Instance));
            ConnectionController.Instance.SendLoginRequest(new LoginData { LoginMethod = LoginType.Quick, LoginToken = device.Id });
            host.WaitUntil(() => ConnectionController.Instance.IsPlayerLoaded, "the player has arrived");
            loggedIn(host);
        }
    }

    /// <summary>Holds the virtual clock while the client waits for the network.</summary>
    private sealed class OtherThreads(MPClientWrapperBase clients) : IHeadlessPeer
    {
        public bool IsAnswerAwaited => clients.IsWaiting;

        /// <summary>
        /// Gives the other threads a millisecond of real time per step; otherwise the waiting loop
        /// would spin.
        /// </summary>
        public void Step(TimeSpan passed) => Thread.Sleep(1);
    }
}
