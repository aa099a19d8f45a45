/*
 * Sends inputs through UseCardPIAction.CheckAction that name a die's face, a target player or a
 * kind of wonder, and compares the answers. Check first puts the card on the first player's slot
 * deck, because the control index that it gets there is how the input points to it. Nothing is
 * executed, so the model keeps the state that the test gave it.
 */
namespace ZarnGame;

/// <summary>A player's input names more than the card. What the screen didn't offer is refused, because it may come from a changed client.</summary>
public class CardChoiceTests : CardFixture
{
    /// <summary>
    /// The key under which the wonder is stored and which the input passes as otherParam1.
    /// </summary>
    private const int Wonder = 4;

    /// <summary>
    /// Cards from the fixture have no target type or distance, so these tests replace their row.
    /// The id stays 1, as in the fixture.
    /// </summary>
    private static BaseCardExcelEntity Row(EBattleTargetType target, EDistanceRule distance, int range = 0) =>
        new() { id = 1, targetType = target, distanceRule = distance, distance = range };

    /// <summary>
    /// Builds a new controller at each call, all over the same model.
    /// </summary>
    private BattleController Authority => new() { dataModel = Model, battleSetting = new() { shouldDetermineRandomValue = true } };

    /// <summary>The first player plays it from their slot deck.</summary>
    private GameOPResultCode Check(AbstractZarnCardBase card, UsingCardInput input)
    {
        input.controlIndex = Player(0).slotDeck.AddAdditionalCard_ToDeckTop(card).controlIndex;
        return new UseCardPIAction(0, input).CheckAction(Authority);
    }

    [Theory]
    [InlineData(false, 0, false)]
    [InlineData(false, 1, true)]
    [InlineData(false, 6, true)]
    [InlineData(false, 100, false)]
    [InlineData(true, 4, true)]
    [InlineData(true, 5, false)]
    public void ADieShowsOnlyFacesThatTheCardOffers(bool isLimited, int face, bool isAccepted)
    {
        // The free die takes 1 to 6 and refuses 0 and 100. The limited one, with the numbers 2 and
        // 4, takes 4 but refuses 5, though a die has that face.
        StepCardBase card = isLimited ? Card<RemoteDiceAndAttackCard>(2, 4) : Card<RemoteDiceCard>(10);
        card.cardBaseExcel = Row(EBattleTargetType.AnyPlayer, EDistanceRule.FullMap);
        Assert.Equal(isAccepted, Check(card, new() { targetPlayerIndex = 1, otherParam1 = face }).IsGeneralSuccsess());
    }

    [Fact]
    public void AScriptedComputerPlayerPicksAnOfferedFace()
    {
        var card = Card<RemoteDiceAndAttackCard>(2, 4);
        card.cardBaseExcel = Row(EBattleTargetType.AnyPlayer, EDistanceRule.FullMap);
        card.isFromDeck = true;
        Player(0).cardControl.AddAdditionalCard_ToHands(card);
        var use = new RuleBaseAI_NewbieUseCardActionChecker().CheckAndGetUseCardPIA(
            default, cardId: 1, EPuzzleAIUseCardType.OnEnemy, Player(0), Authority, "");
        // A missing use gives null here and fails as well.
        Assert.Equal(2, use?.useCardInput.otherParam1);
    }

    [Theory]
    [InlineData(1, GameOPResultCode.Success)]
    [InlineData(3, GameOPResultCode.BattleCard_DistanceNotViable)]
    public void ACardReachesThePlayerWhomItHits(int x, GameOPResultCode expected)
    {
        // The input names slot (1, 0) in both rows, which is within reach. The card is refused
        // when its target really stands at x = 3, so the player's own slot counts and not the one
        // in the input.
        Put(1, x, 0, EDirection.Right);
        var card = Card<LaserCard>(10);
        card.cardBaseExcel = Row(EBattleTargetType.EnemyPlayer, EDistanceRule.Diamond, range: 1);
        Assert.Equal(expected, Check(card, new() { targetPlayerIndex = 1, targetSlot = new(1, 0) }));
    }

    [Theory]
    [InlineData(EWonderType.FinancialCenter, GameOPResultCode.Success)]
    [InlineData(EWonderType.MissileBase, GameOPResultCode.BattleWonder_CannotReconstructToSameWonder)]
    [InlineData(EWonderType.ResearchCenter, GameOPResultCode.BattleWonder_WonderNotSuitable)]
    [InlineData(EWonderType.Empty, GameOPResultCode.BattleWonder_WonderNotSuitable)]
    public void AWonderIsRebuiltAsAnotherKindOfTheArena(EWonderType type, GameOPResultCode expected)
    {
        // The wonder is a missile base already, so that kind is refused as the same one.
        // ResearchCenter and Empty aren't on the arena's list.
        Model.arenaData = new() { allowWonderType = [(int)EWonderType.MissileBase, (int)EWonderType.FinancialCenter] };
        var wonder = new WonderSundry { index = Wonder, ownRace = 1, level = 1 };
        wonder.SetWonder(EWonderType.MissileBase, null);
        // The wonder is entered in both lookups as one and the same object.
        Model.mapData.runtimeSundryObjects[Wonder] = Model.mapData.runtimeWonderObjects[Wonder] = wonder;
        var card = Card<ReconstructionCard>();
        card.cardBaseExcel = Row(EBattleTargetType.Wonders, EDistanceRule.Wonders);
        Assert.Equal(expected, Check(card, new() { otherParam1 = Wonder, otherParam2 = (int)type }));
    }
}
