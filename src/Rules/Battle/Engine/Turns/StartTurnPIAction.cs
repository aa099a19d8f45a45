using ProtoBuf;

namespace ZarnGame;

/// <summary>Opens a round.</summary>
[ProtoContract]
public class StartTurnPIAction : PlayerInputActionBase
{
    [ProtoMember(10)] public List<double> randomValues = [];
    public int turnCount;

    public override bool IsServerSendOnly => true;

    public override void DetermineRandomValue(BattleController controller) => throw new NotImplementedException();

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();

    public override BattleRecordPIADBEntity getRecord() => throw new NotImplementedException();

    public override void AbsorbRecord(BattleRecordPIADBEntity row) => throw new NotImplementedException();

    public override string GetPIALog() =>
        base.GetPIALog() + $"======================Turn {turnCount} Start=====================";
}
