/*
 * Follows the news about a territory war from just before its start until after it. It has its own
 * server because the war needs another date than the union fixture offers. Events show what is
 * sent to players who are online, and the account's data shows what a later login finds.
 */
namespace ZarnGame;

public sealed class UnionNewsTickerTests : IDisposable
{
    /// <summary>Shortly before a territory war.</summary>
    private readonly TestServer server = new(startedAt: new(2026, 1, 8, 4, 40, 0));

    public void Dispose() => server.Dispose();

    [Fact]
    public void MembersOfUnionsHearOfAnActivityBeforeAndAtItsStart()
    {
        var (member, loner) = (server.LogIn(AccountStage.Veteran), server.LogIn());
        Assert.Empty(Texts(member));

        // The clock now reads 4:46, and 5:01 after the next move, on either side of the start.
        server.MoveDate(TimeSpan.FromMinutes(6));
        Assert.Equal("The territory war begins within 15 minutes!", News(member));
        server.MoveDate(TimeSpan.FromMinutes(15));
        Assert.StartsWith("The territory war has begun!", News(member));

        Assert.Empty(loner.TakeEvents<UpdateDynamicAnnouncementEvent>());
        var late = server.LogIn(AccountStage.Veteran);
        Assert.Single(Texts(late));
    }

    /// <summary>
    /// Takes the events, so each call sees only news since the last one and fails on none or
    /// several.
    /// </summary>
    private static string News(TestClient client) =>
        Assert.Single(Assert.Single(client.TakeEvents<UpdateDynamicAnnouncementEvent>()).newAnnouncementList!).contentEn;

    private List<string> Texts(TestClient client) =>
        server.Run(() => server.Server.Accounts[client.Key].Data.currentAnnouncement!.ConvertAll(static notice => notice.contentEn));
}
