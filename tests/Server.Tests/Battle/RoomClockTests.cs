namespace ZarnGame;

public sealed class RoomClockTests() : RoomTest(typeof(RoomClockTests.BlessedMode))
{
    private double SecondsUntilNextInput(TestFighter fighter)
    {
        var (start, inputs) = (Server.Now, fighter.Battle!.pastPIAQueue.Count);
        fighter.PlayUntil(() => fighter.Battle.pastPIAQueue.Count > inputs);
        return (Server.Now - start).TotalSeconds;
    }

    [Fact]
    public void TheClockPlaysAWholeBattleForPeopleWhoNeverAnswer()
    {
        var (first, second) = Duel();
        float turnTime = first.Battle!.pastPIAQueue.OfType<PlayerStartTurnPIAction>().Single().turnTime;
        Assert.Equal(turnTime, SecondsUntilNextInput(first), 0.6);
        Assert.True(first.Battle.pastPIAQueue.Last() is RollDicePIAction { isServerForceAction: true });

        first.PlayUntil(() => first.Battle.dataModel.modelState == EBattleModelState.AcceptBuildingWonder);
        Assert.Equal(Server.Run(static () => GameDefinitions.Instance.ServerForceMoveTime_SelectBuildWonderState), SecondsUntilNextInput(first), 0.6);
        first.PlayToEnd();
        Assert.Equal(StateOf(first.Battle), StateOf(second.Battle!));
    }

    [Fact]
    public void TheNextTurnWaitsForASlowScreenButNotForEver()
    {
        var (first, second) = Duel();
        first.Answers = true;
        second.Acknowledges = false;
        first.PlayUntil(() => first.Battle!.dataModel.LastDA(typeof(SomeoneTurnEndDA)) != null);
        Assert.Equal(60, SecondsUntilNextInput(first), 0.6);

        // The answer is early, so it waits with the turn's start.
        int early = second.Client.Send(new BattlePlayerInputRequest(second.Room!.roomId, "", new RollDicePIAction(second.Seat)));
        Server.Wait(5);
        Assert.Null(second.Client.AnswerTo(early));
        second.Client.Do(new SCAckRequest(second.Room.roomId, "", EAckType.StartTurn));
        Assert.Equal(GameOPResultCode.Success, second.Client.AnswerTo(early)?.ResultCode);
    }

    [Fact]
    public void TheBattleBeginsWithoutAPlayerWhoDoesntEnter()
    {
        TestFighter present = Fighter().Search(), absent = Fighter().Search();
        absent.Dispose();
        present.PlayUntil(() => present.Battle != null);
        Assert.Equal(8, SecondsUntilNextInput(present), 0.6);
    }

    [Fact]
    public void ABlessingThatIsntChosenInTimeIsChosenByTheServer()
    {
        var fighter = Fighter().Search(EGameMode.PvPFairFight);
        fighter.Answers = false;
        fighter.PlayUntil(() => fighter.Battle?.startGamePlayerSelection.Count == 1);
        Server.Restart();
        fighter.Resume();
        fighter.PlayUntil(() => fighter.Battle != null);
        Assert.Equal(20, SecondsUntilNextInput(fighter), 0.6);
        fighter.PlayUntil(() => fighter.HasTurn);
        Assert.Equal(2, fighter.Battle!.startGamePlayerSelection.Count);
    }

    internal sealed class BlessedMode() : BattleMode(EGameMode.PvPFairFight)
    {
        public override int Order => -1;

        public override void Arrange(BattleSetting setting, List<Participant> participants)
        {
            base.Arrange(setting, participants);
            setting.startRule.AbsorbWithStartFightData(new() { [0] = null, [1] = null }, "BlessSelectionSame");
        }
    }
}
