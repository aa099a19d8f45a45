using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class SelectDirectionPIAction : PlayerInputActionBase
{
    [ProtoMember(20)] public int targetIndex;
    [ProtoMember(30, IsRequired = true)] public EDirection direction = EDirection.Middle;

    public SelectDirectionPIAction() { }

    public SelectDirectionPIAction(int playerIndex, int targetIndex, EDirection direction) : base(playerIndex)
    {
        this.targetIndex = targetIndex;
        this.direction = direction;
    }

    public override EBattleModelState AllowBreakState => EBattleModelState.AcceptDirectionAction;

    public override bool requirePlayerIndex => true;

    public override GameOPResultCode CheckAction(BattleController controller) => throw new NotImplementedException();

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();

    public override BattleRecordPIADBEntity getRecord() => throw new NotImplementedException();

    public override void AbsorbRecord(BattleRecordPIADBEntity row) => throw new NotImplementedException();

    public override string ToString() => throw new NotImplementedException();
}
