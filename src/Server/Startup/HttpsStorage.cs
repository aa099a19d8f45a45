/*
 * Runs a Kestrel server that answers GET requests over HTTPS with files from a StorageFolder. The
 * constructor builds and starts it, so it is already listening when the object is handed out. A
 * connection passes AdmitAsync, which counts it for its origin, then the TLS layer, and its
 * requests end in Serve. The counts are shared by connections that run at the same time, hence the
 * concurrent dictionary.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Security.Cryptography.X509Certificates;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;

namespace ZarnGame.Server;

/// <summary>Offers the storage to clients on other machines, with the same certificate as the server's links.</summary>
public sealed class HttpsStorage : IDisposable
{
    private const int MostConnections = 2000;

    /// <summary>A client opens up to eight.</summary>
    private const int MostFromOneOrigin = 200;

    private readonly ConcurrentDictionary<string, int> origins = new();
    private readonly WebApplication application;

    /// <param name="port">0 lets the system choose.</param>
    /// <exception cref="IOException">The port can't be used.</exception>
    public HttpsStorage(StorageFolder folder, IPAddress address, int port, X509Certificate2 certificate)
    {
        // The empty builder brings no server, configuration or logging of its own, so what the
        // storage needs is added here.
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.Services.AddSingleton<IHostLifetime, OwnedLifetime>();
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = 0;
            kestrel.Limits.MaxConcurrentConnections = MostConnections;
            kestrel.Listen(address, port, listener =>
            {
                // What is added first runs outermost, so a surplus connection is dropped before it
                // costs a TLS handshake.
                listener.Use(next => connection => AdmitAsync(connection, next));
                listener.UseHttps(certificate);
            });
        });
        application = builder.Build();
        application.Run(context => Serve(folder, context));
        application.Start();
        // Read after the start, because port 0 is replaced by a real number only then. Single fits
        // the one endpoint configured above.
        Port = new Uri(application.Urls.Single()).Port;
    }

    public int Port { get; }

    /// <summary>
    /// WebApplication implements IDisposable explicitly, hence the cast.
    /// </summary>
    public void Dispose() => ((IDisposable)application).Dispose();

    /// <summary>Hangs up if its <see cref="Origin"/> has too many connections.</summary>
    private async Task AdmitAsync(ConnectionContext connection, ConnectionDelegate next)
    {
        // A connection without an IP address or an origin is let through uncounted.
        if (connection.RemoteEndPoint is not IPEndPoint { Address: var address } || Origin.Of(address.ToString()) is not { } origin)
        {
            await next(connection);
            return;
        }
        try
        {
            // The count includes this connection: the 200th is served, the 201st isn't. The task
            // of next lasts as long as the connection, so the count covers its whole life.
            if (origins.AddOrUpdate(origin, 1, static (_, count) => count + 1) <= MostFromOneOrigin) await next(connection);
        }
        finally
        {
            // Refused connections were counted too, so they also pass here. The entry is removed
            // only if it still holds 0; if a new connection has raised it meanwhile, it stays.
            if (origins.AddOrUpdate(origin, 0, static (_, count) => count - 1) == 0) origins.TryRemove(new(origin, 0));
        }
    }

    private static Task Serve(StorageFolder folder, HttpContext context)
    {
        // HEAD gets this refusal too, as IsGet accepts GET alone.
        if (!HttpMethods.IsGet(context.Request.Method)) context.Response.StatusCode = StatusCodes.Status405MethodNotAllowed;
        else if (folder.Find(context.Request.Path.Value ?? "") is { } file) return context.Response.SendFileAsync(file, context.RequestAborted);
        else context.Response.StatusCode = StatusCodes.Status404NotFound;
        return Task.CompletedTask;
    }

    /// <summary>The default lifetime would take over Ctrl+C, which belongs to the program.</summary>
    private sealed class OwnedLifetime : IHostLifetime
    {
        /// <summary>
        /// Both tasks are complete at once, so neither starting nor stopping waits for a signal;
        /// the owner ends the server with Dispose.
        /// </summary>
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
