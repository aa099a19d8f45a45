using Engine;

namespace ZarnGame;

/// <summary>What the connection does to a running battle.</summary>
public partial class ConnectionController
{
    /// <summary>Asks for the setting of the player's room and enters it again.</summary>
    /// <param name="saveComeback">Saves the screens that are shown, to return to them after the battle.</param>
    public void ResumeBattle(int roomId, Action<EnterBattleRoomResponse>? callback, bool saveComeback) => SendResumeRequest(roomId, callback, saveComeback);

    public void SendLeaveBattleRoomRequest() => Send(new PlayerLeaveBattleRoomRequest(dummy: 1));

    partial void SendResumeRequest(int roomId, Action<EnterBattleRoomResponse>? callback, bool saveComeback);

    private static void ClearBattle()
    {
        if (World.Current.FindComponent<BattleBridgeController>() is { battleController: not null } bridge) bridge.EndDemoBattle();
    }
}
