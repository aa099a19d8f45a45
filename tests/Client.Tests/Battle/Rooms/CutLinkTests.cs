namespace ZarnGame;

public sealed class CutLinkTests
{
    /// <summary>The same short battle again and again: the first time its first message is lost, then its second, until one passes uncut.</summary>
    [Fact]
    public void ABattleSurvivesACutAtEveryOneOfItsMessages()
    {
        var message = 0;
        while (PlayWithCutAt(message)) message++;
        Assert.True(message > 20, $"The battle had only {message} messages");
    }

    /// <returns>Whether the battle had that many messages.</returns>
    private static bool PlayWithCutAt(int lost)
    {
        using var game = new TestGame();
        var ann = new Fighter(game.LogIn());
        using var rival = new TestFighter(game.Server, game.Server.LogIn()) { Answers = false };
        var seen = 0;
        ann.Player.Links.CutWhen = (_, _) => seen++ == lost;

        // A cut before the match ends the search, and the player starts it again.
        do
        {
            ann.Search().Player.Host.Wait(0.5);
            ann.Player.WaitUntilOnline();
        }
        while (!ann.Player.Read(static () => BattleFlow.Instance.Place != PlayerPlace.Lobby));
        rival.Search();

        // Both throw once, and the rival leaves in their next turn.
        Fighter.PlayUntil(() => rival.HasTurn, ann);
        Assert.Equal(GameOPResultCode.Success, rival.Try(new RollDicePIAction(rival.Seat)));
        Fighter.PlayUntil(() => rival.HasTurn && rival.Battle!.dataModel.turnCount == 2 && IsInStep(), ann);
        Assert.Equal(Fighter.StateOf(rival.Battle!.dataModel), Fighter.StateOf(ann.Battle!.dataModel));
        rival.Client.Do(new PlayerLeaveBattleRoomRequest());
        Fighter.PlayUntil(() => ann.Result is not null, ann);

        Assert.Equal(EBattleResult.Win, ann.Result!.finishBattleEvent.Item<BattleConclusion_NormalWinLose>()!.normalWinLose);
        var wasCut = seen > lost;
        ann.Player.Links.CutWhen = null;
        ann.Player.WaitUntilOnline();
        ann.Player.Do(static () =>
        {
            BattleBridgeController.Instance.FinishBattlePreTo();
            PendingBattleGains.Instance.ApplyAll();
        });
        return wasCut;

        bool IsInStep() => ann.Battle?.pastPIAQueue.Count == rival.Battle!.pastPIAQueue.Count;
    }
}
