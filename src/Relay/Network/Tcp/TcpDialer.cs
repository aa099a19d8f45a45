/*
 * Opens a TCP connection and returns it as a stream that owns its socket; a failed or cancelled
 * attempt disposes the socket and rethrows.
 */
using System.Net.Sockets;

namespace Relay;

internal static class TcpDialer
{
    public static async Task<Stream> ConnectAsync(string host, int port, CancellationToken cancel)
    {
        var socket = new Socket(SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        try
        {
            await socket.ConnectAsync(host, port, cancel);
            return new NetworkStream(socket, ownsSocket: true);
        }
        catch
        {
            socket.Dispose();
            throw;
        }
    }
}
