namespace ZarnGame;

public class SpendingTests : CardFixture
{
    private sealed class Spender : SpendingDecisionMaker;

    /// <summary>A missile that reaches nobody can still set off what lies around.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void AMissileWithoutAnEnemyInReachIsNotSpentOnTheOwnBomb(int bomber, bool plays)
    {
        foreach (var player in Model.players) player.activeSkillCard = new CharacterActiveSkillCardBase();
        Put(0, 0, 0, EDirection.Right);
        Put(1, 3, 3, EDirection.Left);
        Put(2, 3, 3, EDirection.Left);
        var cross = new DistanceStruct(EDistanceRule.Cross, 1);
        var bomb = new BasicBombNPC(new(EDamageSourceType.Bomb) { originValue = 5, casterIndex = bomber }, cross, 3);
        new CreateNPCAtPosDA(new(0, 2), bomb, bomber, 1).ExcuteOutside(Model);

        Player(0).currentMana = 100;
        var missile = CardOn<BasicMissileCard>(cross, 20);
        missile.cardBaseExcel = new BaseCardExcelEntity
        {
            id = 2, targetType = EBattleTargetType.AnySpace, distanceRule = EDistanceRule.Diamond, distance = 2,
            areaRule = cross.rule, areaDistance = cross.range,
        };
        Player(0).cardControl.AddAdditionalCard_ToHands(missile)!.isFromDeck = true;

        var seat = new BattleInputExecutorBase();
        seat.SetData(Player(0), FakeBattleController.For(Model));
        var mind = new Spender();
        mind.Init(AIPlayerData.OfBot());
        List<PlayerInputActionBase> actions = [];
        mind.DecideActionFunction(Player(0), seat, actions.Add);
        for (var i = 0; i < 20; i++) seat.controller.clock.Step(1);
        Assert.Equal(plays ? typeof(UseCardPIAction) : typeof(RollDicePIAction), Assert.Single(actions).GetType());
    }
}
