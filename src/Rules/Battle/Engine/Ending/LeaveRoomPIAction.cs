/*
 * Lets a player who is already dead drop out while the battle goes on. CheckAction insists on the
 * status Death, ExecuteAction then queues a PlayerLeaveDA, and getRecord and AbsorbRecord carry
 * the player index through a database row.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A dead player leaves before the battle is over.</summary>
[ProtoContract]
public class LeaveRoomPIAction : PlayerInputActionBase
{
    public LeaveRoomPIAction() { }

    public LeaveRoomPIAction(int playerIndex) : base(playerIndex) { }

    public override bool ShouldRecordInReplay => false;

    public override EBattleModelState AllowBreakState => EBattleModelState.PIACanBreakAnyState;

    /// <summary>
    /// A missing player gets its own code in the first arm, so the property pattern below it only
    /// has to judge the status of an existing one.
    /// </summary>
    public override GameOPResultCode CheckAction(BattleController controller) => controller.dataModel.getPlayer(playerIndex) switch
    {
        null => GameOPResultCode.Battle_PlayerNotExist,
        { status: not EPlayerStatus.Death } => GameOPResultCode.BattleCard_PlayerIsNotDeath,
        _ => GameOPResultCode.Success,
    };

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        // The display action is keyed by account id, not by the battle index, so the id has to be
        // looked up here.
        if (result.IsGeneralSuccsess()) controller.EnqueueDisplayAction(new PlayerLeaveDA(controller.dataModel.players[playerIndex].info.playerAccountId));
        return result;
    }

    public override BattleRecordPIADBEntity getRecord()
    {
        var row = base.getRecord();
        row.intParam1 = playerIndex;
        return row;
    }

    public override void AbsorbRecord(BattleRecordPIADBEntity row)
    {
        base.AbsorbRecord(row);
        // Must read the same column that getRecord fills.
        playerIndex = row.intParam1;
    }

    public override string GetPIALog() => base.GetPIALog() + $"[playerIndex = {playerIndex}]";
}
