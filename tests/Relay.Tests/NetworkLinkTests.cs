/*
 * Runs both ends of a network link against each other over loopback sockets, most cases once per
 * protocol. A test builds a `Loopback`, which starts a host and is handed to it to collect links,
 * received parts and closed links; the test then connects recording clients or raw sockets to it.
 * A client has to reach `EncryptionEstablished` before it sends. Because everything arrives on its
 * own time, tests wait for a status or a count first and compare the recorded lists afterwards.
 * The certificate and the remembered servers live in the `Folder` of the `Loopback`, so they
 * survive `RestartHost`.
 */
using System.Net;
using System.Net.Sockets;

namespace Relay;

public sealed class NetworkLinkTests
{
    /// <summary>
    /// The id sits one above the lowest int, so a part that loses its sign or some of its bits on
    /// the way no longer equals this one.
    /// </summary>
    private static readonly MessagePart Hello = new(Id: int.MinValue + 1, Code: 2, "SGVsbG8=", Index: 0, IsLast: true);
    private static readonly LinkSettings Impatient = new() { ConnectTimeout = TimeSpan.FromMilliseconds(300) };

    public static TheoryData<LinkProtocol> Protocols => [LinkProtocol.Tcp, LinkProtocol.Udp];

    [Theory, MemberData(nameof(Protocols))]
    public void PartsOfEverySizeArriveInOrderAndBeforeTheServersClose(LinkProtocol protocol)
    {
        using var net = new Loopback(protocol);
        var client = net.Connect().UntilStatus(LinkStatus.EncryptionEstablished);
        // Data lengths run from 0 over 800 up to 40 * 800 = 32,000 characters, with ids from 0
        // down to -40. Each part has its own letter, so a mix-up of contents shows as well as a
        // wrong order.
        List<MessagePart> parts = [.. Enumerable.Range(0, 41).Select(i => new MessagePart(-i, 1000 + i, new string((char)('A' + i), i * 800), i, i % 2 == 0))];

        parts.ForEach(part => client.Link.Send(part));
        // The server side answers each part with the same part, which is why the responses are
        // compared with what was sent.
        client.Until(_ => client.Responses.Count == parts.Count);
        net.Links.Single().Send(PartKind.Event, parts[^1]);
        // Closing directly after sending is the point: the event must still come out at the client
        // before the closing status does.
        net.Links.Single().Close(LinkStatus.DisconnectByServerLogic);
        client.UntilStatus(LinkStatus.DisconnectByServerLogic);

        Assert.Equal(parts, client.Responses);
        Assert.Equal([parts[^1]], client.Events);
        Assert.Equal([LinkStatus.Connected, LinkStatus.EncryptionEstablished, LinkStatus.DisconnectByServerLogic], client.Statuses);
        // Sending on an ended link reports false and doesn't throw.
        Assert.False(client.Link.Send(Hello));
    }

    [Theory, MemberData(nameof(Protocols))]
    public void WhatAClientSendsJustBeforeItHangsUpArrives(LinkProtocol protocol)
    {
        using var net = new Loopback(protocol);
        var client = net.Connect().UntilStatus(LinkStatus.EncryptionEstablished);
        client.Link.Send(Hello);
        // Nothing waits between sending and disposing, so disposing has to let the queued part out
        // first.
        client.Link.Dispose();

        // Once the server has counted the link as closed nothing more can come from it, and the
        // received list can be compared.
        Loopback.WaitUntil(() => net.ClosedLinks == 1);
        Assert.Equal([Hello], net.Received);
    }

    [Theory, MemberData(nameof(Protocols))]
    public void TheFirstCertificateIsRememberedAndAnotherRefused(LinkProtocol protocol)
    {
        using var net = new Loopback(protocol);
        net.Connect().UntilStatus(LinkStatus.EncryptionEstablished);
        net.RestartHost();
        net.Connect().UntilStatus(LinkStatus.EncryptionEstablished);

        // The restart above found the certificate file and kept its identity. Without the file the
        // next start creates another certificate, which the client's record of known servers
        // contradicts.
        File.Delete(Path.Combine(net.Folder, ServerCertificate.FileName));
        net.RestartHost();
        var refused = net.Connect().UntilStatus(LinkStatus.CertificateChanged);
        Assert.DoesNotContain(LinkStatus.EncryptionEstablished, refused.Statuses);
        Assert.Contains(KnownServers.FileName, refused.Link.Problem);

        // Forgetting the server makes the next connection a first one again, so the new
        // certificate is accepted and remembered.
        File.Delete(Path.Combine(net.Folder, KnownServers.FileName));
        net.Connect().UntilStatus(LinkStatus.EncryptionEstablished);
    }

    [Theory, MemberData(nameof(Protocols))]
    public void AnAttemptWithoutAServerEndsInAStatus(LinkProtocol protocol)
    {
        using var net = new Loopback(protocol);
        net.Host.Dispose();
        net.Connect(own: Impatient).UntilStatus(LinkStatus.CannotConnect);
    }

    [Fact]
    public void AServerThatNeverShakesHandsEndsTheAttemptToo()
    {
        using var net = new Loopback(LinkProtocol.Tcp);
        using var mute = new TcpListener(IPAddress.Loopback, 0);
        mute.Start();
        // The listener never accepts, but the system completes the TCP connection from its
        // backlog. The client is therefore connected and waits for a handshake, which the connect
        // timeout must cover too; hence `EncryptionFailed` and not `CannotConnect`.
        net.Connect(mute.LocalEndpoint.ToString(), new() { ConnectTimeout = TimeSpan.FromSeconds(2) }).UntilStatus(LinkStatus.EncryptionFailed);
    }

    /// <summary>
    /// In order: nothing at all, no port, a port above 65,535, and no host. `Connect` returns false
    /// for these.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("localhost")]
    [InlineData("localhost:70000")]
    [InlineData(":4530")]
    public void AMalformedAddressIsRefusedAtOnce(string address) =>
        Assert.False(new Loopback.Client(new NetworkLinks(new KnownServers("unused")), LinkProtocol.Tcp).Link.Connect(address, ""));

    [Theory, MemberData(nameof(Protocols))]
    public void ASilentServerTimesOut(LinkProtocol protocol)
    {
        using var net = new Loopback(protocol, new() { SilenceTimeout = TimeSpan.FromHours(1) });
        // The server has an hour, so the limit that runs out is the client's 200 ms.
        net.Connect(own: new() { SilenceTimeout = TimeSpan.FromMilliseconds(200) }).UntilStatus(LinkStatus.TimeoutDisconnect);
    }

    [Fact]
    public void AnIdleLinkSendsHeartbeatsAndASilentClientIsDropped()
    {
        using var net = new Loopback(LinkProtocol.Tcp, new() { SilenceTimeout = TimeSpan.FromSeconds(2) });
        // A frame header takes 18 bytes: 1 for the kind, 13 more, and 4 for the length. Reading
        // that many without having sent anything shows that the idle server speaks by itself; the
        // client's own silence then gets it dropped after two seconds.
        net.ConnectRaw().ReadExactly(new byte[18]);
        Loopback.WaitUntil(() => net.ClosedLinks == 1);
    }

    [Theory]
    [InlineData(0, int.MaxValue)]
    [InlineData(0, -1)]
    [InlineData(0, 32_001)]
    [InlineData(1, 0)]
    [InlineData(77, 0)]
    public void AFrameOfAWrongKindOrLengthEndsItsOwnLinkOnly(byte kind, int length)
    {
        // Silence is allowed for an hour on both sides, so a link that closes here was closed
        // because of the frame.
        using var net = new Loopback(LinkProtocol.Tcp, new() { SilenceTimeout = TimeSpan.FromHours(1) });
        var bystander = net.Connect(own: new() { SilenceTimeout = TimeSpan.FromHours(1) }).UntilStatus(LinkStatus.EncryptionEstablished);

        // No payload follows the header, so the server has to judge by kind and length alone
        // instead of waiting for the announced bytes.
        net.ConnectRaw().Write([kind, .. new byte[13], .. BitConverter.GetBytes(length)]);
        Loopback.WaitUntil(() => net.ClosedLinks == 1);

        bystander.Link.Send(Hello);
        bystander.Until(_ => bystander.Responses.Count == 1);
        Assert.Equal([Hello], net.Received);
    }

    [Theory, MemberData(nameof(Protocols))]
    public void BytesThatAreNoHandshakeNeverReachTheServer(LinkProtocol protocol)
    {
        using var net = new Loopback(protocol);
        using var stranger = protocol == LinkProtocol.Tcp ? new Socket(SocketType.Stream, ProtocolType.Tcp) : new Socket(SocketType.Dgram, ProtocolType.Udp);
        stranger.Connect(IPAddress.Loopback, net.Host.Port);
        stranger.Send("GET / HTTP/1.1\r\nHost: localhost\r\n\r\n"u8);

        var client = net.Connect().UntilStatus(LinkStatus.EncryptionEstablished);
        client.Link.Send(Hello);
        client.Until(_ => client.Responses.Count == 1);
        // A whole round trip of a proper client gives the stranger's bytes time to be handled. The
        // single link is that client's, so the stranger didn't get one.
        Assert.Single(net.Links);
    }

    [Fact]
    public void AClientThatDoesntReadIsDroppedWithoutBlockingTheSender()
    {
        using var net = new Loopback(LinkProtocol.Tcp, new() { MaxBytesWaiting = 100_000, SilenceTimeout = TimeSpan.FromHours(1) });
        net.ConnectRaw();
        Loopback.WaitUntil(() => !net.Links.IsEmpty);

        var large = Hello with { Data = new string('A', 32_000) };
        // This offers 1000 * 32,000 characters, far beyond the 100,000 bytes that may wait.
        // `Single` keeps working after the drop because a closed link stays in the list, and
        // sending to it must not throw.
        for (var i = 0; i < 1000; i++) net.Links.Single().Send(PartKind.Event, large);

        Loopback.WaitUntil(() => net.ClosedLinks == 1);
    }

    [Theory, MemberData(nameof(Protocols))]
    public void APortInUseIsReportedWithItsAddress(LinkProtocol protocol)
    {
        using var net = new Loopback(protocol);
        var (address, certificate) = (IPEndPoint.Parse(net.Address), ServerCertificate.LoadOrCreate(net.Folder));
        // `Assert.Throws` demands exactly this type, so a bare `SocketException` from binding
        // would fail the test.
        var fault = Assert.Throws<IOException>(() =>
            protocol == LinkProtocol.Tcp ? new TcpHost(address, certificate, net) : new UdpHost(address, certificate, net));
        Assert.Contains(net.Address, fault.Message);
    }

    [Fact]
    public void TheCertificateIsPrivateAndADamagedOneIsNotReplaced()
    {
        using var net = new Loopback(LinkProtocol.Tcp);
        var path = Path.Combine(net.Folder, ServerCertificate.FileName);
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(path));

        File.WriteAllText(path, "damaged");
        // Quietly creating a new certificate would lock out the clients that remember the old one,
        // so loading must fail, name the file and leave its content alone.
        Assert.Contains(path, Assert.Throws<IOException>(() => ServerCertificate.LoadOrCreate(net.Folder)).Message);
        Assert.Equal("damaged", File.ReadAllText(path));
    }
}
