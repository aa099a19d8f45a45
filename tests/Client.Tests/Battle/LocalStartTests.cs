/*
 * Starts local battles of several kinds from a saved deck and follows them until the player may
 * move. The constructor builds the stage and fills the client's player data with an account, one
 * deck and the cards in it, because the battle bridge is given only the deck's key. Each test then
 * starts a battle and reads it through Battle, which looks up the current controller afresh on
 * each use. AssertPlayerIsReady is the common end: the right person with the right hero has a seat
 * and gets a turn.
 */
using Engine;
using Morvia.Game.Entity;
using Morvia.Game.EntityData;

namespace ZarnGame;

/// <summary>From a deck of the player's to his first turn.</summary>
public sealed class LocalStartTests : IDisposable
{
    private const int Deck = 3;
    private const int Hero = 1041;

    private readonly HeadlessHost host = new(960, 540);

    public LocalStartTests()
    {
        LocalBattleScene.MakeStage(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        var player = ClientDataController.Instance.fromServerData.playerData;
        player.playerDBEntity!.PlayerKey = "me";
        player.playerDBEntity.AccountName = "Mira";
        player.playerDBEntity.AccountLevel = 1;
        var deck = new DeckDBEntity { Key = Deck, CharacterCardId = Hero };
        deck.StoreCardList([201, 202, 203, 211, 212, 213, 223, 224]);
        player.playerDeck![Deck] = deck;
        // The player owns the hero and the same eight cards as in the deck, each at the lowest
        // level its rarity allows.
        foreach (var card in (int[])[Hero, 201, 202, 203, 211, 212, 213, 223, 224])
            player.playerCard![card] = new CardDBEntity { CardID = card, CardLevel = LowestLevelOf(card) };
    }

    /// <summary>
    /// This is a property and not a stored value, because the instance can change during a test, as
    /// it does when a new demonstration begins.
    /// </summary>
    private static ClientBattleControllerBase Battle => ClientBattleControllerBase.Instance!;

    public void Dispose() => host.Dispose();

    [Fact]
    public void ThePlayerTakesTheSeatAndTheDeckThatHeChose()
    {
        BattleBridgeController.Instance.Start1v1Battle_Local(Deck, predetermineSide: 1);
        // Side 1 is the second seat, counted from 0, so the bot comes first in the list and the
        // player after it.
        Assert.Equal([BattleInputType.WalkingBot, BattleInputType.LocalPlayer], Battle.inputTypes);
        Assert.True(Battle.IS_MIRROR_MODE);
        AssertPlayerIsReady();
    }

    [Fact]
    public void TheExplorerHoldsNoSlotBeforeThereIsABoard()
    {
        BattleBridgeController.Instance.Start1v1Battle_Local(Deck, predetermineSide: 1);
        // A slot is found while the battle has a board; this makes sure that the null below comes
        // from clearing the objects.
        Assert.NotNull(Explorer.AnySlot(new(0)));
        // As the stage is until the next battle has its board.
        Battle.ClearObjects();
        Assert.Null(Explorer.AnySlot(new(0)));
    }

    [Fact]
    public void ComputerPlayersOfTheTablesCanBeMet()
    {
        BattleBridgeController.Instance.Start1v1Battle_LocalAI(Deck, AI_PersonalityExcelManager.Instance.GetList()[0].ID, ignoreExcelLv: false);
        Assert.Contains(BattleInputType.LocalAI, Battle.inputTypes);
        AssertPlayerIsReady();
    }

    [Fact]
    public void ADemonstrationPlaysItselfAndBeginsAnew()
    {
        BattleBridgeController.Instance.StartDemoBattle();
        // A second start while the first demonstration still runs must change nothing. Only when
        // that one has ended by itself may another controller take its place, for which the wait
        // allows 72000 frames.
        var first = Battle;
        BattleBridgeController.Instance.StartDemoBattle();
        Assert.Same(first, Battle);
        host.WaitUntil(() => Battle != first, "the next demonstration", 60 * 60 * 20);
    }

    [Fact]
    public void InTheTutorialsFreeBattleThePlayerHasOnlyTheLifeOfTheirHero()
    {
        BattleBridgeController.Instance.Start1v1Battle_TutorialAI(new(), Deck, AI_PersonalityExcelManager.Instance.GetList()[0].ID, ignoreExcelLv: false);
        AssertPlayerIsReady();
        var (own, rival) = (Battle.GetSelfPlayerBase()!, Battle.dataModel.players.Single(static player => !Battle.IsSelf(player.playerIndex)));
        // The player's life is that of the hero at its level, with nothing added, while the rival
        // has a fixed 6000.
        Assert.Equal(((int)own.characterCard.charCardLevel!.Life, 6000), (own.info.maxLife, rival.info.maxLife));
    }

    [Fact]
    public void TestersAskForAMoveWhichIsShownAndNotPlayed()
    {
        // The setting is switched on before the battle starts, and AssertPlayerIsReady must have
        // passed before the key is pressed, since a move can be asked for only in the player's
        // turn.
        GameContext.Current.Tables = GameContext.Current.Tables.WithSettings((nameof(GameDefinitions.AI_TEST_IS_ON), "true"));
        BattleBridgeController.Instance.Start1v1Battle_Local(Deck, predetermineSide: 1);
        AssertPlayerIsReady();
        // The number of inputs played so far is noted before the key. It must be the same once the
        // move is on the screen, or the move was played as well.
        var inputs = Battle.pastPIAQueue.Count;

        host.PressKey(Key.F2);

        host.WaitUntil(() => host.World.AllObjects().Any(static thing => thing.GetComponent<Text>() is { } text && text.Content.Contains("想")), "the move");
        Assert.Equal(inputs, Battle.pastPIAQueue.Count);
    }

    private void AssertPlayerIsReady()
    {
        // First the player must have a seat, since the name, the hero and the index below are read
        // from it. The turn itself may take much longer, up to 7200 frames.
        host.WaitUntil(() => Battle.GetSelfPlayerBase() is not null, "the player sits", 1200);
        var player = Battle.GetSelfPlayerBase()!;
        Assert.Equal(("Mira", Hero), (player.info.playerAccountName, player.info.playerDeck.CharacterCardId));
        // Both conditions are needed: the model also accepts input in other players' turns, and
        // the index alone doesn't say that input is accepted yet.
        host.WaitUntil(() => Battle.runtimeModel.modelState == EBattleModelState.AcceptInputAction
            && Battle.runtimeModel.currentPlayerIndex == player.playerIndex, "his turn", 60 * 120);
    }

    /// <summary>
    /// A card whose rarity has no row in the table gets level 1.
    /// </summary>
    private static int LowestLevelOf(int card) =>
        CardRarityExcelManager.Instance.GetDataByRarity(BaseCardExcelManager.Instance.GetRarityById(card))?.minLevel ?? 1;
}
