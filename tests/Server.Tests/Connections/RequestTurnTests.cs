/*
 * Checks how the server shares its loop among clients. Requests queue up through Send until
 * server.Step lets the server work on them, so a test decides what is waiting at the same moment.
 * The scripted handler stands for work of any length: it moves the test clock forward while it
 * runs, which the server sees as time spent on that sender.
 */
namespace ZarnGame;

public sealed class RequestTurnTests : IDisposable
{
    private readonly TestServer server = ScriptedHandler.StartServer();
    private readonly TestClient noisy;
    private readonly TestClient quiet;

    public RequestTurnTests() => (noisy, quiet) = (server.LogIn(), server.LogIn());

    public void Dispose() => server.Dispose();

    [Fact]
    public void AQuietClientIsServedBetweenTheRequestsOfANoisyOne()
    {
        List<string> served = [];
        server.Get<ScriptedHandler>().Script = reply =>
        {
            served.Add(reply.Connection.PlayerKey!);
            return GameOPResultCode.Success;
        };
        for (var i = 0; i < 100; i++) noisy.Send(ScriptedHandler.Request);
        quiet.Send(ScriptedHandler.Request);
        server.Step();

        Assert.Equal(101, served.Count);
        // At most two of the noisy client's 100 requests may come before the quiet one, although
        // all of them were sent first.
        Assert.InRange(served.IndexOf(quiet.Key), 0, 2);
    }

    [Fact]
    public void WhatWasSentJustBeforeTheLinkClosedIsStillDone()
    {
        for (var i = 0; i < 5; i++) quiet.Send(new SetPlayerFlagRequest($"Seen{i}", "1"));
        quiet.Link.Dispose();
        server.Step();

        Assert.All(Enumerable.Range(0, 5), i => Assert.True(quiet.Data.HasFlag($"Seen{i}")));
        Assert.False(server.Server.Presence.IsOnline(quiet.Key));
    }

    [Fact]
    public void WhoeverHasUsedTheirShareOfTheLoopWaitsAlsoAfterALoginElsewhere()
    {
        var served = 0;
        server.Get<ScriptedHandler>().Script = reply =>
        {
            served++;
            // Each request seems to take half a second, so the 1 to 6 served at once amount to 3
            // seconds at most.
            server.Clock.Advance(TimeSpan.FromSeconds(0.5));
            return GameOPResultCode.Success;
        };
        for (var i = 0; i < 100; i++) noisy.Send(ScriptedHandler.Request);
        server.Step();
        var atOnce = served;
        quiet.Do(new SetPlayerFlagRequest("Seen", "1"));
        noisy.Reconnect();
        var waiting = noisy.Send(ScriptedHandler.Request);
        server.Step();

        Assert.InRange(atOnce, 1, 6);
        // The new connection doesn't give the player a new share. The quiet client's request isn't
        // a scripted one and doesn't count here.
        Assert.Equal(atOnce, served);
        server.Step(TimeSpan.FromMinutes(1));
        noisy.AnswerTo(waiting)!.Require();
    }

    [Fact]
    public void OneSlowRequestKeepsItsSenderWaitingForASecondOnly()
    {
        server.Get<ScriptedHandler>().Script = reply =>
        {
            server.Clock.Advance(TimeSpan.FromSeconds(10));
            return GameOPResultCode.Success;
        };
        noisy.Do(ScriptedHandler.Request);
        var next = noisy.Send(new SetPlayerFlagRequest("Seen", "1"));
        // The request took 10 seconds, but the sender's next one is answered after 1.1.
        server.Wait(1.1);

        noisy.AnswerTo(next)!.Require();
    }
}
