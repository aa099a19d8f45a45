/*
 * Keeps a client offline through many changes of day with two screens open, and counts the
 * requests it sends from then on. An operation may be sent once at most, however many days went
 * by.
 */
using Engine;
using Relay;

namespace ZarnGame;

public sealed class LongOfflineTests
{
    [Fact]
    public void ANightWithoutALinkPilesUpNoRequests()
    {
        using var game = new TestGame { FrameLength = 1 / 10.0 };
        var ann = game.LogIn(AccountStage.Veteran);
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        ann.WaitFor<MainPanel>();
        ann.Do(static () => OverlapUIManager.Instance.PopupDirectly<ChallengePopup>());
        ann.WaitFor<ChallengePopup>();
        List<RelayOperationCode> asked = [];
        // The hook that could cut the link serves as a listener here: it returns false and cuts
        // nothing. Counting the last part records a request of several parts once.
        ann.Links.CutWhen = (kind, part) =>
        {
            if (kind == PartKind.Request && part.IsLast) asked.Add((RelayOperationCode)part.Code);
            return false;
        };

        ann.Links.IsOffline = true;
        ann.CutLink();
        for (var days = 0; days < 16; days++)
        {
            game.MoveDate(TimeSpan.FromDays(1));
            ann.Host.Wait(30);
        }
        ann.Links.IsOffline = false;
        ann.WaitUntilOnline();

        Assert.Equal([], asked.CountBy(static code => code).Where(static count => count.Value > 1));
        // These two make sure that the empty list above doesn't come from a client that sent
        // nothing.
        Assert.Contains(RelayOperationCode.CheckAndGetNewDailyMissionOperation, asked);
        Assert.Contains(RelayOperationCode.GetSingleBattleInfoOperation, asked);
    }
}
