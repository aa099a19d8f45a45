/*
 * Creates the players, seats them on the board and evens out the disadvantage of moving late.
 * Execute needs a model that has its board, from InitMapDA, and no players yet, since a player's
 * index is taken from the setting's list. The first hands are sub-actions, one card each.
 */
namespace ZarnGame;

public class InitPlayerDA : DisplayActionBase
{
    public List<BattlePlayerInfo> playerInfoList;
    public int seed;

    public InitPlayerDA(List<BattlePlayerInfo> playerInfoList, int seed)
    {
        this.playerInfoList = playerInfoList;
        this.seed = seed;
    }

    /// <summary>The first hands, dealt once the players exist.</summary>
    public override void PrepareSubActions(BattleModel model)
    {
        // With two players and three starting cards this adds six actions, the first player's
        // three before the second's.
        base.PrepareSubActions(model);
        for (var player = 0; player < playerInfoList.Count; player++)
            for (var card = 0; card < GameDefinitions.Instance.STARTING_DRAW_CARDS_COUNT; card++) subActions.Add(new BuyCardDA(player, hasCost: true));
    }

    public override void Execute(BattleModel model)
    {
        if (playerInfoList.Count == 0) throw new DAExecuteExcetion(this, "No PlayerInfo input");
        foreach (var (index, info) in playerInfoList.Index())
        {
            var player = new PlayerBase(info) { playerIndex = index, modelType = model.modelType };
            // Every player receives the same seed.
            player.init(seed);
            model.players.Add(player);
        }
        model.InitLogger();
        // A second loop, because the mana depends on the final number of players, and logging
        // needs the logger set up above.
        foreach (var player in model.players)
        {
            Seat(player, model.mapData);
            // With four players and a last-player gain of 7, the integer division 7 / 3 gives 2
            // per place: 0, 2, 4 and 6 mana. The last player gets the full gain only if it divides
            // evenly.
            player.currentMana += ManaForWaiting(player.playerIndex, model.players.Count);
            model.Log(ELogType.ExpertPointGet, player.info.playerDeck.CharacterCardId, player.playerIndex, 1);
        }
    }

    private void Seat(PlayerBase player, FullMapData map)
    {
        // Start points are matched to players by index, so a map needs at least as many as there
        // are players.
        var start = map.startPoints.ElementAtOrDefault(player.playerIndex);
        if (start == null || map.getSlot(start.x, start.y) is not { } slot) throw new DAExecuteExcetion(this, "Position Not exist");
        player.currentSlot = slot;
        player.currentDirection = start.startDirection;
        player.SetCircularDirection(map);
    }

    /// <summary>Players who move later start with more mana.</summary>
    private static int ManaForWaiting(int place, int players) => players switch
    {
        1 => 0,
        2 => place * GameDefinitions.Instance.BATTLE_SECOND_PLAYER_GAIN_MANA,
        _ => place * (GameDefinitions.Instance.BATTLE_MULTIPLAYER_LAST_PLAYER_GAIN_MANA / (players - 1)),
    };

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override List<BattleHistory> GetDAHistorys() => [new BattleHistory { isClear = true, DAname = GetType().Name }];
}
