namespace ZarnGame;

public class CardTrialsTests
{
    [Fact]
    public void TheBattleMayGoOnWhileCardsAreTried()
    {
        int rests = 0;
        for (int seed = 0; seed < 4; seed++)
            RandomBattle.Play(seed, new RandomSetup().Make, battle =>
            {
                var controller = FakeBattleController.For(battle.dataModel.CopyForAI());
                var model = controller.dataModel;
                if (model.getCurrentPlayer() is not { currentSlot: not null } player) return;
                var seat = new BattleInputExecutorBase();
                seat.SetData(player, controller);
                var mind = new AIDecisionMakerBase();
                mind.Init(new AIPlayerData { cardUsageLimit = EAICardUsageLimit.Rank4 });

                var decision = mind.DecideActionFunction(player, seat, static _ => { });
                for (; !decision.IsCompleted; rests++)
                {
                    controller.clock.Step(1);
                    model.mapData.GetAllSlots().ForEach(static slot => slot.slotNPC = null);
                }
                Assert.Null(decision.Exception?.GetBaseException());
            });
        Assert.True(rests > 100);
    }
}
