/*
 * Checks that AIDecisionMakerBaseQuick would rather roll than spend mana on a poor card while a
 * much better one is still too dear. The test fills a hand with two missiles, seats the player at
 * a fake controller and inspects the one action handed to the callback.
 */
namespace ZarnGame;

public class QuickDecisionTests : CardFixture
{
    /// <summary>Two missiles for the hand; the second is far better.</summary>
    private static readonly (int Cost, int Damage)[] Missiles = [(10, 20), (100, 600)];

    [Theory]
    [InlineData(50, false)]
    [InlineData(100, true)]
    public void ItSavesForABetterCardThanItCanPayFor(int mana, bool plays)
    {
        foreach (var player in Model.players) player.activeSkillCard = new CharacterActiveSkillCardBase();
        Put(1, 3, 0, EDirection.Up);
        Put(2, 3, 3, EDirection.Left);
        Player(0).currentMana = mana;
        // With 50 mana only the missile for 10 can be paid for, and it is held back; with 100 the
        // strong one is within reach and a card is played.
        foreach (var (cost, damage) in Missiles)
        {
            var card = Model.GetCardDataByID(GameDefinitions.Instance.CARD_ID_Missile, 1)!;
            card.cardLevelExcel = new CardLevelExcelEntity { cardID = card.cardBaseExcel!.id, cardLevel = 1, manaCost = cost, param1 = damage };
            Player(0).cardControl.AddAdditionalCard_ToHands(card)!.isFromDeck = true;
        }
        var seat = new BattleInputExecutorBase();
        seat.SetData(Player(0), FakeBattleController.For(Model));
        var mind = new AIDecisionMakerBaseQuick();
        mind.Init(AIPlayerData.OfBot());

        List<PlayerInputActionBase> actions = [];
        mind.DecideActionFunction(Player(0), seat, actions.Add);
        // The clock is not stepped, so the action must have arrived before DecideActionFunction
        // returned.
        Assert.Equal(plays ? typeof(UseCardPIAction) : typeof(RollDicePIAction), Assert.Single(actions).GetType());
    }
}
