/*
 * Checks how a computer player tries a card on a model before choosing its use, and what may
 * influence the score. `FindBestUse` at the end makes one player current, seats them with a fake
 * controller and returns the best result that `CardTrials` finds. The last test instead lets whole
 * decisions run while the board changes under them.
 */
namespace ZarnGame;

public class CardTrialsTests : CardFixture
{
    /// <summary>Whoever was there first doesn't hide the others.</summary>
    [Theory]
    [InlineData(0, 24, 2)]
    [InlineData(1, 29, 1)]
    public async Task EverybodyOnASharedSlotIsATarget(int player, int cardId, int target)
    {
        var best = await FindBestUse(player, cardId);
        // The card is tried by the given player; if no use is found the target is null and the
        // comparison fails.
        Assert.Equal(target, best.ListOfActions.FirstOrDefault()?.targetPlayerIndex);
    }

    [Fact]
    public async Task NobodyKnowsTheSecretsOfRivals()
    {
        var expected = (await FindBestUse(0, 24)).PointOffset;
        foreach (var rival in Model.getEnemyPlayer(0)) Give(rival.playerIndex, new HelmetBuff(50));
        // The helmets were given to the rivals between two equal searches. A changed score would
        // mean that the trial looked at buffs its player can't know of.
        Assert.Equal(expected, (await FindBestUse(0, 24)).PointOffset);
    }

    /// <summary>Any card would have done that. Counted for a few only, it made them worth playing at nobody.</summary>
    [Theory]
    [InlineData(203)]
    [InlineData(224)]
    [InlineData(231)]
    public void NoCardIsCreditedWithWhatTheHeroGainsByAnyCard(int cardId)
    {
        Give(0, new Pimsy_PassiveBuff(new() { param1 = 1, param2 = 100 }));
        Player(0).currentLife = 500;
        Model.GetCardDataByID(cardId, 1).PreExecuteAtModel(Model, new() { targetPlayerIndex = 1, targetSlot = Player(0).Place, otherParam1 = 1 });
        // The passive buff pays its owner for playing a card. Life staying at 500 shows that
        // executing the card on the model leaves this gain out.
        Assert.Equal(500, Life(0));
    }

    [Fact]
    public void TheBattleMayGoOnWhileCardsAreTried()
    {
        var rests = 0;
        for (var seed = 0; seed < 4; seed++)
            RandomBattle.Play(seed, new RandomSetup().Make, battle =>
            {
                // Decisions run on a copy, so clearing the board below doesn't disturb the random
                // battle that supplies the situations.
                var controller = FakeBattleController.For(battle.dataModel.CopyForAI());
                var model = controller.dataModel;
                if (model.getCurrentPlayer() is not { currentSlot: not null } player) return;
                var seat = new BattleInputExecutorBase();
                seat.SetData(player, controller);
                var mind = new AIDecisionMakerBase();
                mind.Init(new AIPlayerData { cardUsageLimit = EAICardUsageLimit.Rank4 });

                var decision = mind.DecideActionFunction(player, seat, static _ => { });
                // Each pass is a moment in which the decision rests. Taking every NPC off the
                // board then imitates a battle that moves on, so nothing found before a rest may
                // be relied on after it.
                for (; !decision.IsCompleted; rests++)
                {
                    controller.clock.Step(1);
                    model.mapData.GetAllSlots().ForEach(static slot => slot.slotNPC = null);
                }
                Assert.Null(decision.Exception?.GetBaseException());
            });
        // Without enough rests the loop above would have tested nothing.
        Assert.True(rests > 100);
    }

    private Task<DecisionResult> FindBestUse(int player, int cardId)
    {
        Model.currentPlayerIndex = player;
        // Plain skill cards replace those of the heroes, so that these don't take part in the
        // trials.
        foreach (var one in Model.players) one.activeSkillCard = new CharacterActiveSkillCardBase();
        var seat = new BattleInputExecutorBase();
        seat.SetData(Player(player), FakeBattleController.For(Model));
        var mind = new AIDecisionMakerBase();
        mind.Init(AIPlayerData.OfBot());
        return new CardTrials(mind, seat).FindBestUse(Model.GetCardDataByID(cardId, 1));
    }
}
