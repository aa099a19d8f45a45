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

    public override GameOPResultCode CheckAction(BattleController controller) => throw new NotImplementedException();

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();

    public override BattleRecordPIADBEntity getRecord() => throw new NotImplementedException();

    public override void AbsorbRecord(BattleRecordPIADBEntity row) => throw new NotImplementedException();

    public override string GetPIALog() => base.GetPIALog() + $"[playerIndex = {playerIndex}]";
}
