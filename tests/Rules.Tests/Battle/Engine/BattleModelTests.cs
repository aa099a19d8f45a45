/*
 * Tests BattleModel on a small board: turn order, placing NPCs, copying the whole model, and the
 * limits on mana and ingredients. The constructor builds four slots in a row with one player on
 * each, and the tests then take players off the board or add NPCs. A player whose currentSlot is
 * null counts as off the board.
 */
namespace ZarnGame;

public class BattleModelTests
{
    private readonly BattleModel model = new();

    public BattleModelTests()
    {
        model.mapData = new FullMapData { originListData = [.. Enumerable.Range(0, 4).Select(i => new MapGridSlot(i, 0, null, i))] };
        model.mapData.init();
        for (var i = 0; i < 4; i++)
        {
            var player = new PlayerBase(i) { currentSlot = model.mapData.getSlot(i, 0) };
            // The races alternate 0, 1, 0, 1, so players 1 and 3 are the enemies of player 0.
            player.info.belongRace = i % 2;
            model.players.Add(player);
        }
    }

    [Fact]
    public void TurnsGoToTheNextPlayerOnTheBoardAndWrapIntoANewRound()
    {
        model.players[0].currentSlot = null;
        Assert.Equal(1, model.GetNextPlayer(3).playerIndex);
        Assert.Equal((true, 1), (model.nextPlayer(out int first), first));
        model.currentPlayerIndex = 1;
        Assert.Equal((false, 2), (model.nextPlayer(out int second), second));
        model.players[3].currentSlot = null;
        model.currentPlayerIndex = 2;
        // From player 2 the search passes 3 and 0, both off the board, and reaches 1. Going past
        // the end is what makes the result true, for a new round.
        Assert.Equal((true, 1), (model.nextPlayer(out int wrapped), wrapped));

        // Player 3 is an enemy too but has left the board, so only 1 remains. An index without a
        // player gives an empty result.
        Assert.Equal([1], model.getEnemyPlayer(0).Select(player => player.playerIndex));
        Assert.Empty(model.getEnemyPlayer(7));
        foreach (var player in model.players) player.currentSlot = null;
        Assert.Throws<InvalidOperationException>(() => model.nextPlayer(out _));
    }

    [Fact]
    public void OnlyAPlacedNPCUsesUpAnId()
    {
        Assert.Equal(GameOPResultCode.Success, model.AddNewNPC(1, 0, new Stone()));
        Assert.Equal(GameOPResultCode.Battle_SlotHasNPC, model.AddNewNPC(1, 0, new Stone()));
        Assert.Equal(GameOPResultCode.Battle_NoSlot, model.AddNewNPC(9, 9, new Stone()));
        Assert.Equal(GameOPResultCode.Success, model.AddNewNPC(2, 0, new Stone()));
        // Ids start at 0. The two refused placements in between used none, so the second stone
        // placed gets 1.
        Assert.Equal(1, model.mapData.getSlot(2, 0)!.slotNPC!.npcID);
    }

    [Fact]
    public void AFullCopyIsAWorldOfItsOwn()
    {
        model.AddNewNPC(1, 0, new Stone { ownerPlayer = model.players[1] });
        var copy = new BattleModel(model, EBattleModelType.Runtime);

        // References inside the copy must lead to the copy: the player's slot, the NPC on it and
        // that NPC's owner. Only info is shared with the source model.
        var player = copy.players[1];
        Assert.Same(copy.mapData.getSlot(1, 0), player.currentSlot);
        Assert.NotSame(model.mapData.getSlot(1, 0), player.currentSlot);
        Assert.Same(player, player.currentSlot!.slotNPC!.ownerPlayer);
        Assert.Same(model.players[1].info, player.info);
        Assert.Equal((EBattleModelType.Runtime, EBattleModelType.Runtime), (player.modelType, player.currentSlot.slotNPC.modelType));
        player.ModifyMana(5);
        Assert.Equal(0, model.players[1].currentMana);
        // The id counter is copied along; the stone took 0, so the copy goes on with 1.
        Assert.Equal(1, copy.getNextNPCID());
    }

    [Fact]
    public void ManaAndIngredientsStopAtZeroAndTellTheRealChange()
    {
        var player = model.players[0];
        // Taking 30 from 20 stops at zero and returns -20, the amount really taken.
        Assert.Equal((20, -20), (player.ModifyMana(20), player.ModifyMana(-30)));
        var kind = Enum.GetValues<EGuildBossFightIngredientType>()[0];
        // The tuple is evaluated from left to right, so its last value is read after both changes.
        Assert.Equal((3, -3, 0), (player.ModifyPlayerOwnedIngredient(kind, 3), player.ModifyPlayerOwnedIngredient(kind, -9), player.ownedIngredients[kind]));
    }

    private sealed class Stone : NPCBase;
}
