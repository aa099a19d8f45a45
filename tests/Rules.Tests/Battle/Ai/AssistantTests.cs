/*
 * Checks that the battle assistant drops a plan left over from its last suggestion and decides
 * anew from the present battle.
 */
namespace ZarnGame;

public class AssistantTests : CardFixture
{
    private sealed class Assistant : AIDecisionMaker_BattleAssistant
    {
        public void PlanToPlay(AbstractZarnCardBase card, UsingCardInput input)
        {
            // Card and input go into two parallel queues, so they must be added in pairs. This
            // leaves the assistant as if the rest of a combination were still to be played.
            Plan.StoredCard.Enqueue(card);
            Plan.StoredInput.Enqueue(input);
        }
    }

    /// <summary>Whoever was told to play a pair may have done something else with the first card.</summary>
    [Fact]
    public void ItThinksAgainInsteadOfGoingOnWithItsLastSuggestion()
    {
        foreach (var player in Model.players) player.activeSkillCard = new CharacterActiveSkillCardBase();
        for (var i = 0; i < Model.players.Count; i++) Put(i, i, 0, EDirection.Right);
        var card = Card<EmptyCard>();
        card.cardLevelExcel = new CardLevelExcelEntity { manaCost = 10 };
        card.cardBaseExcel = new BaseCardExcelEntity { id = 1, targetType = EBattleTargetType.Self };
        Player(0).cardControl.AddAdditionalCard_ToHands(card)!.isFromDeck = true;
        var seat = new BattleInputExecutorBase();
        seat.SetData(Player(0), FakeBattleController.For(Model));
        var input = new UsingCardInput
        {
            casterIndex = 0, controlIndex = card.controlIndex, isFromDeck = true, cardId = 1, targetSlot = Player(0).Place, targetPlayerIndex = 0,
        };
        // The planned card can be played right now. Otherwise the dice below could merely mean
        // that the plan had become invalid.
        Assert.True(new UseCardPIAction(0, input).CheckAction(seat.controller).IsGeneralSuccsess());
        var assistant = new Assistant();
        assistant.Init(AIPlayerData.OfBot());
        assistant.PlanToPlay(card, input);

        PlayerInputActionBase? suggestion = null;
        // The decision pauses on the controller's clock, so it finishes only while the loop below
        // steps that clock. An `EmptyCard` gives a fresh decision no reason to play it, hence the
        // dice.
        var thought = assistant.DecideActionFunction(Player(0), seat, action => suggestion = action);
        while (!thought.IsCompleted) seat.controller.clock.Step(1);
        Assert.IsType<RollDicePIAction>(suggestion);
    }
}
