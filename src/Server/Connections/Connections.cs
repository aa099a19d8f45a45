/*
 * Link threads call OnOpened, OnPart and OnClosed, which pass work on through the server's queue,
 * while Drop and End run on the loop. A link leaves the table only in OnClosed, so a dropped
 * connection counts against the limits until its link reports the close. IsOpen turns false in
 * End, which makes a second Drop do nothing.
 */
using System.Collections.Concurrent;

namespace ZarnGame.Server;

/// <summary>Passes what the links report on their own threads to the loop, and drops connections that break a limit.</summary>
internal sealed class Connections : ServerService, ILinkAcceptor
{
    private readonly ConcurrentDictionary<IServerLink, ClientConnection> open = new();
    private volatile bool isStopped;

    public void OnOpened(IServerLink link)
    {
        var connection = open[link] = new ClientConnection(Server, link);
        // The new connection is already in the table and counts itself: with a limit of 100, the
        // 101st is closed.
        if (isStopped || open.Count > Server.Options.Limits.Connections || IsOriginFull(connection)) link.Close(LinkStatus.DisconnectByServer);
        else Server.Enqueue(() => ExpectLogin(connection));
    }

    public void OnPart(IServerLink link, MessagePart part)
    {
        // After a violation further parts are ignored, so a flood queues a single Drop for it.
        if (!open.TryGetValue(link, out var connection) || connection.Intake.Violation != null) return;
        if (connection.Intake.Add(part, Server.Uptime) is { } text) Get<RequestTurns>().Add(connection, part, text);
        else if (connection.Intake.Violation is { } violation) Server.Enqueue(() => Drop(connection, violation));
    }

    public void OnClosed(IServerLink link)
    {
        if (open.TryRemove(link, out var connection)) Get<RequestTurns>().AfterLast(connection, () => End(connection));
    }

    /// <summary>Starts the time in which a connection without login must log in.</summary>
    public void ExpectLogin(ClientConnection connection) =>
        connection.LoginDeadline = Server.After(Server.Options.Limits.TimeUntilLogin, () => Server.Enqueue(() => Drop(connection, "no login in time")));

    /// <summary>Call outside a transaction. Answers that are already waiting still go out.</summary>
    public void Drop(ClientConnection connection, string reason)
    {
        if (!connection.IsOpen) return;
        Server.Options.Log.Info($"Dropped the connection from {connection.RemoteAddress}: {reason}.");
        End(connection);
        Server.SendAfterCommit(OutgoingMessage.Closing(connection.Link, LinkStatus.DisconnectByServer));
    }

    public void DropAll(string reason)
    {
        foreach (var connection in open.Values) Drop(connection, reason);
    }

    public void CloseAll()
    {
        // Set before the walk: a link that opens meanwhile is either found in the table or sees
        // the flag in OnOpened.
        isStopped = true;
        foreach (var link in open.Keys) link.Close(LinkStatus.DisconnectByServer);
    }

    private bool IsOriginFull(ClientConnection connection) =>
        connection.Origin is { } origin && open.Count(other => other.Value.Origin == origin) > Server.Options.Limits.ConnectionsPerOrigin;

    private void End(ClientConnection connection)
    {
        connection.IsOpen = false;
        connection.LoginDeadline?.Cancel();
        // Inside a running transaction Transact would only log an error and return false, and
        // LogOut would not run.
        if (connection.PlayerKey != null) Server.Transact(() => Server.Presence.LogOut(connection));
    }
}
