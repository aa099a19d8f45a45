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
        ann.TakeEvents<EventBase>();

        var isOdd = false;
        for (var end = Server.Server.Uptime + TimeSpan.FromSeconds(Seconds); Server.Server.Uptime < end; isOdd = !isOdd)
        {
            foreach (var pest in pests)
            {
                if (flood == "they connect again and again") pest.Reconnect();
                else pest.Send(NextRequest(pest));
            }
            Server.Step(TestServer.Frame);
        }

        Assert.InRange(ann.TakeEvents<EventBase>().Count, 1, 60 * Seconds);

        RequestBase NextRequest(TestClient pest) => flood switch
        {
            "they write" => new AddUnionLogRequest(new UnionChatLogData("Hello")),
            "they leave and join" => isOdd ? new JoinUnionRequest(unionKey) : new LeaveUnionRequest(),
            _ => isOdd ? new LogInRequest(pest.Credentials) : new LogOutRequest(),
        };
    }
}
