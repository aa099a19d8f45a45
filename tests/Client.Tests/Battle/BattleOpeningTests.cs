/*
 * Steps a local battle scene through its first frames, once watching for a white square from the
 * input panel and once disturbing the opening with friend updates.
 */
using Engine;

namespace ZarnGame;

public class BattleOpeningTests
{
    [Fact]
    public void TheEmptyBattlePanelNeverShowsWhileTheBattleOpens()
    {
        using var host = new HeadlessHost();
        new LocalBattleScene().Open();
        var check = new ScreenCheck { Kinds = ScreenFaultKind.WhiteSquare };
        // 48 checks, one after every tenth frame.
        for (var frame = 0; frame < 480; frame += 10)
        {
            host.Step(10);
            Assert.DoesNotContain(check.Run(host.World), fault => fault.Path.Contains(nameof(BattleInputPanel1)));
        }

        // Shows that the panel did become visible, so the checks above did not pass merely for
        // want of a panel.
        Assert.Equal(1, host.Find<BattleInputPanel1>().Object.GetComponentInChildren<CanvasGroup>()!.Alpha);
    }

    [Fact]
    public void AReconnectMayRenewTheFriendsBeforeThePlayersAreSeated()
    {
        using var host = new HeadlessHost();
        new LocalBattleScene().Open();
        // Nothing is asserted: the test passes if no notification or step throws.
        for (var frame = 0; frame < 120; frame++)
        {
            ClientDataController.Instance.NotifyChanged(PlayerChange.Friends);
            host.Step();
        }
    }
}
