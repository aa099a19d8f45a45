/*
 * Checks that busy members or applicants can't drown out the rest of a union. The first test lets
 * two members repeat one kind of action on every frame and counts what reaches a third. The second
 * fills the list of applications and then the log, to show that each has its own limit.
 */
namespace ZarnGame;

public sealed class UnionFloodTests : UnionFixture
{
    /// <summary>Her client takes 60 events in a second, and her battle waits behind them.</summary>
    [Theory]
    [InlineData("they write")]
    [InlineData("they leave and join")]
    [InlineData("they log out and in")]
    [InlineData("they connect again and again")]
    public void TwoMembersCantKeepAnotherFromPlaying(string flood)
    {
        const int Seconds = 5;
        var ann = Person();
        var unionKey = Found(ann);
        TestClient[] pests = [Enter(unionKey), Enter(unionKey)];
        // Drops the events of the setup, so that only the flood is counted.
        ann.TakeEvents<EventBase>();

        var isOdd = false;
        // The end is fixed once, and only the Step below brings it nearer. As isOdd starts false,
        // the pests first leave or log out and come back on the next frame.
        for (var end = Server.Server.Uptime + TimeSpan.FromSeconds(Seconds); Server.Server.Uptime < end; isOdd = !isOdd)
        {
            foreach (var pest in pests)
            {
                if (flood == "they connect again and again") pest.Reconnect();
                else pest.Send(NextRequest(pest));
            }
            Server.Step(TestServer.Frame);
        }

        // Five seconds allow 5 * 60 = 300 events; the lower bound shows that ann still hears
        // something.
        Assert.InRange(ann.TakeEvents<EventBase>().Count, 1, 60 * Seconds);

        RequestBase NextRequest(TestClient pest) => flood switch
        {
            "they write" => new AddUnionLogRequest(new UnionChatLogData("Hello")),
            "they leave and join" => isOdd ? new JoinUnionRequest(unionKey) : new LeaveUnionRequest(),
            _ => isOdd ? new LogInRequest(pest.Credentials) : new LogOutRequest(),
        };
    }

    [Fact]
    public void StrangersWhoApplyAgainAndAgainDontSilenceTheChat()
    {
        var ann = Person();
        var unionKey = Found(ann, joinType: UnionJoinType.NeedAdmission);
        // One more than the union holds, so the last stranger finds no place.
        var strangers = Enumerable.Range(0, UnionApplications.Capacity + 1).Select(_ => Person()).ToList();
        ann.TakeEvents<EventBase>();

        foreach (var stranger in strangers) stranger.Ask<JoinUnionResponse>(new JoinUnionRequest(unionKey));
        Assert.Equal(GameOPResultCode.AlreadySendToThisUnionError, strangers[0].Refusal(new JoinUnionRequest(unionKey)));
        Assert.Equal(GameOPResultCode.TooManyApplicationsError, strangers[^1].Refusal(new JoinUnionRequest(unionKey)));
        // At least one event for each application held, and at most two.
        Assert.InRange(ann.TakeEvents<EventBase>().Count, UnionApplications.Capacity, 2 * UnionApplications.Capacity);

        Write(UnionLogs.Capacity);
        ann.Do(new DeterminePendingUnionMemberRequest(strangers[0].Key, 0, false));
        Write(1);
        var log = UnionOf(ann).unionLogData.Values;
        // Applications don't count against the capacity of the other lines: one was turned down,
        // and the extra chat line only pushed out another ordinary line.
        Assert.Equal((UnionApplications.Capacity - 1, UnionLogs.Capacity), (log.Count(IsApplication), log.Count(static line => !IsApplication(line))));
        // Turning down the first stranger freed the place that the last one lacked before.
        strangers[^1].Do(new JoinUnionRequest(unionKey));

        static bool IsApplication(UnionLogData line) => line is UnionPendingLogData;

        void Write(int lines)
        {
            var sender = ann.Player;
            Server.Run(() =>
            {
                for (var line = 0; line < lines; line++)
                    Server.Get<UnionLogs>().Add(Server.Get<Unions>().Find(unionKey)!, sender, ChatLogType.Chat, [$"{line}"]);
            });
        }
    }
}
