namespace ZarnGame.Client;

public partial class ConnectionController
{
    /// <summary>The figures of the last fair fight, until its panel has shown them.</summary>
    public StoreDataForFairFightMatchData? storeDataForFairFightMatchData;

    /// <summary>Asks for the setting of the player's room and enters it again. The lobby's screens are saved unless a battle runs.</summary>
    public void ResumeBattle(int roomId, Action<EnterBattleRoomResponse>? callback = null) =>
        new GetResumeBattleRoomRequestAndResonseHandler(roomId, ClientBattleControllerBase.OwnKey, callback).Send();

    /// <summary>
    /// Leads a player who still has a seat in a battle back into it, after a short countdown. If the room has closed, they are told why. What the
    /// lobby shows by itself waits until then.
    /// </summary>
    public void ReturnToBattle()
    {
        if (Player.playerDBEntity is not { RoomID: > 0 and var roomId }) return;
        BattleFlow.Instance.Enter();
        // Until the countdown ends; the requests that follow it block input themselves. If the room has closed, MatchSearch hides it.
        Screens.ShowBar<TransparentBar>();
        TransparentBar.LastCallShowClassType = typeof(ResumingGamePanel);
        new GetResumeBattleRoomRequestAndResonseHandler(roomId, ClientBattleControllerBase.OwnKey)
        {
            OnFound = () => Screens.GetPopup<ResumingGamePanel>().SetRoomID(roomId),
        }.Send();
    }

    public void SendLeaveBattleRoomRequest() => new PlayerLeaveBattleRoomRequestAndResponseHandler().Send();
}
