/*
 * Listens on a TCP address and passes each accepted connection to the base class as a stream that
 * owns its socket. The constructor binds, reads the port and then starts the accept loop in the
 * background, so a client may be served before the constructor returns. Dispose sets a flag and
 * closes the listener, which ends the loop.
 */
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography.X509Certificates;

namespace Relay;

public sealed class TcpHost : LinkHost
{
    private readonly TcpListener listener;
    private volatile bool isStopped;

    /// <exception cref="IOException">The address can't be used.</exception>
    public TcpHost(IPEndPoint address, X509Certificate2 certificate, ILinkAcceptor server, LinkSettings? settings = null) : base(certificate, server, settings)
    {
        listener = new TcpListener(address);
        try
        {
            listener.Start();
        }
        catch (SocketException fault)
        {
            throw new IOException($"Can't listen on TCP {address}: {fault.Message}", fault);
        }
        // Read back from the socket, because an address with port 0 lets the system choose a free
        // one.
        Port = ((IPEndPoint)listener.LocalEndpoint).Port;
        _ = Task.Run(AcceptAsync);
    }

    public override int Port { get; }

    public override void Dispose()
    {
        // Set before the listener closes, so that the loop sees it when the closed listener makes
        // accepting fail.
        isStopped = true;
        listener.Dispose();
    }

    private async Task AcceptAsync()
    {
        while (!isStopped)
        {
            Socket? socket = null;
            try
            {
                socket = await listener.AcceptSocketAsync();
                socket.NoDelay = true;
                Serve(new NetworkStream(socket, ownsSocket: true), ((IPEndPoint)socket.RemoteEndPoint!).Address);
            }
            catch (Exception fault) when (PartStream.IsLinkFault(fault) || fault is InvalidOperationException)
            {
                // A client that is already gone, or no file handle left: neither may end the listening, or make it spin.
                socket?.Dispose();
                await Task.Delay(10);
            }
        }
    }
}
