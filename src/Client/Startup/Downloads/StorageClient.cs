using System.Net;
using System.Text;
using Engine;
using Relay;

namespace ZarnGame.Client;

/// <summary>Fetches files from the server's storage. No request fails with an exception, and none outlasts its time limit.</summary>
public sealed class StorageClient(Uri address, HttpMessageHandler handler)
{
    public const double TimeLimit = 15;

    private const int LargestAnswer = 256 << 20;

    private static readonly Lazy<HttpClient> Internet = new(static () => new HttpClient { MaxResponseContentBufferSize = LargestAnswer });

    private readonly HttpClient own = new(handler) { BaseAddress = address, MaxResponseContentBufferSize = LargestAnswer };

    /// <summary>For a client that has no storage: only full web addresses can be fetched.</summary>
    public static StorageClient None { get; } = new(new Uri("https://none.invalid"), new Unreachable());

    public Uri Address => address;

    /// <summary>Set when the server's certificate has been refused; the start-up shows it in place of its usual alert.</summary>
    public string? CertificateAdvice { get; set; }

    /// <summary>The storage's own client for its addresses, since only that one trusts its certificate.</summary>
    public HttpClient ClientFor(Uri? url) => url is { IsAbsoluteUri: true } && !address.IsBaseOf(url) ? Internet.Value : own;

    /// <param name="url">A path on the storage, or a full address anywhere.</param>
    /// <exception cref="OperationCanceledException">The token was cancelled.</exception>
    public Task<StorageAnswer> Get(string url, CancellationToken token = default, double seconds = TimeLimit) =>
        Send(new HttpRequestMessage(HttpMethod.Get, url), token, seconds);

    /// <inheritdoc cref="Get"/>
    public async Task<StorageAnswer> Send(HttpRequestMessage request, CancellationToken token = default, double seconds = TimeLimit)
    {
        token.ThrowIfCancellationRequested();
        using var abort = new CancellationTokenSource();
        var exchange = Exchange(request, abort.Token);
        var deadline = Clock.RealTime + seconds;
        try
        {
            await Delay.Until(() => exchange.IsCompleted || Clock.RealTime >= deadline, token);
            return exchange.IsCompleted ? await exchange : new StorageAnswer(null, 0, "no answer in time");
        }
        finally
        {
            abort.Cancel();
        }
    }

    private async Task<StorageAnswer> Exchange(HttpRequestMessage request, CancellationToken abort)
    {
        try
        {
            using (request)
            using (var response = await ClientFor(request.RequestUri).SendAsync(request, abort).ConfigureAwait(false))
            {
                return response.IsSuccessStatusCode
                    ? new StorageAnswer(await response.Content.ReadAsByteArrayAsync(abort).ConfigureAwait(false), response.StatusCode, "")
                    : new StorageAnswer(null, response.StatusCode, $"HTTP {(int)response.StatusCode}");
            }
        }
        catch (Exception fault) when (fault is HttpRequestException or OperationCanceledException or IOException or UnauthorizedAccessException
            or InvalidOperationException or NotSupportedException)
        {
            if (fault.GetBaseException() is CertificateRefusedException refusal) CertificateAdvice = refusal.Message;
            return new StorageAnswer(null, 0, fault.Message);
        }
    }

    private sealed class Unreachable : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            Task.FromException<HttpResponseMessage>(new HttpRequestException("there is no storage"));
    }
}

/// <param name="Bytes"><c>null</c> if the request failed.</param>
/// <param name="Status">0 if there was no answer.</param>
public sealed record StorageAnswer(byte[]? Bytes, HttpStatusCode Status, string Error)
{
    /// <summary>The storage has answered that it lacks the file, so asking again won't help.</summary>
    public bool IsMissing => Status == HttpStatusCode.NotFound;

    public string? Text => Bytes is null ? null : Encoding.UTF8.GetString(Bytes);
}
