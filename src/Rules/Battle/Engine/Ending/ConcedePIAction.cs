using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class ConcedePIAction : PlayerInputActionBase
{
    [ProtoMember(10)] public int concederIndex;
    [ProtoMember(20)] public EConcedeAction concedeAction;

    public ConcedePIAction() { }

    public ConcedePIAction(int concederIndex, EConcedeAction concedeAction)
    {
        this.concederIndex = concederIndex;
        this.concedeAction = concedeAction;
        playerIndex = -1;
    }

    public override EBattleModelState AllowBreakState => EBattleModelState.PIACanBreakAnyState;

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();

    public override BattleRecordPIADBEntity getRecord() => throw new NotImplementedException();

    public override void AbsorbRecord(BattleRecordPIADBEntity row) => throw new NotImplementedException();

    public override string GetPIALog() => base.GetPIALog() + $"[playerIndex = {playerIndex}]";
}
