/*
 * Runs the client's end of a network connection as one background task: dial, TLS handshake,
 * certificate check, then the exchange of parts. Statuses and incoming parts go to an inbox, which
 * the client empties through Service. The parts field is set only during the exchange, and so
 * decides whether the client counts as connected. A link is used for one attempt.
 */
using System.Net.Security;
using System.Security.Cryptography.X509Certificates;

namespace Relay;

internal delegate Task<Stream> Dialer(string host, int port, CancellationToken cancel);

/// <param name="checkCertificate">Returns why the certificate is refused for the address, or <c>null</c>.</param>
internal sealed class NetworkClientLink(ILinkListener listener, Dialer dial, Func<string, X509Certificate, string?> checkCertificate, LinkSettings settings)
    : IClientLink
{
    private readonly LinkInbox inbox = new(listener);
    /// <summary>
    /// Limits dialing and the handshake together, and lets Dispose abort them. The exchange doesn't
    /// use it, so the timeout can't end an established link.
    /// </summary>
    private readonly CancellationTokenSource connecting = new();
    private readonly Lock gate = new();
    private volatile PartStream? parts;
    private bool hasStarted;
    private bool isDisposed;

    public bool IsConnected => parts != null;

    public string? Problem { get; private set; }

    public bool Connect(string address, string application)
    {
        // The made-up scheme has no default port, so "example.org" without a port yields -1 and is
        // refused.
        if (!Uri.TryCreate("relay://" + address, UriKind.Absolute, out var target) || target.Port <= 0 || target.IdnHost == "") return false;
        lock (gate)
        {
            if (hasStarted || isDisposed) return false;
            hasStarted = true;
        }
        connecting.CancelAfter(settings.ConnectTimeout);
        // RunAsync has cleared the parts field before its result is reported, so the listener
        // hears the final status when IsConnected is already false.
        _ = Task.Run(async () => Report(await RunAsync(target)));
        return true;
    }

    public bool Send(MessagePart part) => parts?.Send(PartKind.Request, part) == true;

    public void Service() => inbox.Deliver();

    public void WaitForInput(TimeSpan timeout) => inbox.Wait(timeout);

    public void Dispose()
    {
        lock (gate)
        {
            isDisposed = true;
            // Queues a close frame behind the waiting parts, which PartStream still tries to send
            // for a short while after this returns.
            parts?.Close(LinkStatus.Disconnected);
            parts = null;
            inbox.Clear();
        }
        _ = connecting.CancelAsync();
    }

    /// <returns>The status that ends the link.</returns>
    private async Task<LinkStatus> RunAsync(Uri target)
    {
        // Holds the status that fits the step in progress, for the catch block. A timeout while
        // dialing gives CannotConnect; one during the handshake gives EncryptionFailed.
        var failure = LinkStatus.CannotConnect;
        try
        {
            await using var secure = new SslStream(await dial(target.IdnHost, target.Port, connecting.Token));
            Report(LinkStatus.Connected);
            failure = LinkStatus.EncryptionFailed;
            // The certificate is self-signed, so the pinned fingerprint stands in for the check of its chain. It is compared once the handshake
            // has proved that the server holds the key, and before anything is sent.
            await secure.AuthenticateAsClientAsync(
                new SslClientAuthenticationOptions
                {
                    TargetHost = target.IdnHost,
                    AllowTlsResume = false,
                    CertificateChainPolicy = new X509ChainPolicy { DisableCertificateDownloads = true, RevocationMode = X509RevocationMode.NoCheck },
                    RemoteCertificateValidationCallback = static (_, certificate, _, _) => certificate != null,
                },
                connecting.Token);
            // Remembered by host and port together. If the check itself throws, for example
            // because its file can't be read, the link ends with EncryptionFailed.
            Problem = checkCertificate(target.Authority, secure.RemoteCertificate!);
            if (Problem != null) return LinkStatus.CertificateChanged;
            failure = LinkStatus.Disconnected;
            return await ExchangeAsync(new PartStream(secure, settings));
        }
        catch (Exception fault)
        {
            // Whatever went wrong, the client is owed a status.
            Problem = fault is OperationCanceledException ? $"{target.Authority} didn't answer in time." : fault.Message;
            return failure;
        }
        finally
        {
            parts = null;
        }
    }

    private Task<LinkStatus> ExchangeAsync(PartStream stream)
    {
        lock (gate)
        {
            // Dispose may have run during the handshake, when there was no stream for it to close.
            // Returning here lets RunAsync dispose the connection.
            if (isDisposed) return Task.FromResult(LinkStatus.Disconnected);
            parts = stream;
        }
        // Queued before reading starts, so that it precedes the first part in the inbox.
        Report(LinkStatus.EncryptionEstablished);
        return stream.RunAsync((kind, part) =>
        {
            if (kind is not (PartKind.Response or PartKind.Event)) return false;
            inbox.Add(kind, part);
            return true;
        });
    }

    private void Report(LinkStatus status)
    {
        lock (gate)
        {
            if (!isDisposed) inbox.Add(status);
        }
    }
}
