using System.Net;

namespace ZarnGame.Server;

/// <summary>Serves the storage to a client in the same process. It opens no port, and every answer is complete when the call returns.</summary>
public class InProcessStorage(StorageFolder folder) : HttpMessageHandler
{
    public static Uri Address { get; } = new("https://storage.invalid");

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
        Task.FromResult(request.Method != HttpMethod.Get ? new HttpResponseMessage(HttpStatusCode.MethodNotAllowed)
            : folder.Find(Uri.UnescapeDataString(request.RequestUri!.AbsolutePath)) is { } file
                ? new() { Content = new ByteArrayContent(File.ReadAllBytes(file)) }
            : new(HttpStatusCode.NotFound));
}
