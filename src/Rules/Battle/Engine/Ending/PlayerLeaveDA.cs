/*
 * Announces a player's departure by account id; it overrides neither Execute nor Undo and supplies
 * one history entry marked isClear.
 */
namespace ZarnGame;

public class PlayerLeaveDA : DisplayActionBase
{
    public string playerKey;

    public PlayerLeaveDA(string playerKey) => this.playerKey = playerKey;

    public override string GetDALog() => base.GetDALog() + "PLAYER LEAVE ----------";

    public override List<BattleHistory> GetDAHistorys() => [new BattleHistory { isClear = true, DAname = GetType().Name }];
}
