namespace ZarnGame.Client;

public partial class ConnectionController
{
    /// <summary>The figures of the last fair fight, until its panel has shown them.</summary>
    public StoreDataForFairFightMatchData? storeDataForFairFightMatchData;

    /// <summary>Asks for the setting of the player's room and enters it again. The lobby's screens are saved unless a battle runs.</summary>
    public void ResumeBattle(int roomId, Action<EnterBattleRoomResponse>? callback = null) =>
        new GetResumeBattleRoomRequestAndResonseHandler(roomId, ClientBattleControllerBase.OwnKey, callback).Send();

    /// <summary>Asks whether the player's room is still open, without entering it. If it isn't, the player is told why.</summary>
    public void FindBattle(int roomId, Action onFound) =>
        new GetResumeBattleRoomRequestAndResonseHandler(roomId, ClientBattleControllerBase.OwnKey) { OnFound = onFound }.Send();

    public void SendLeaveBattleRoomRequest() => new PlayerLeaveBattleRoomRequestAndResponseHandler().Send();
}
