using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public partial class RollDicePIAction : PlayerInputActionBase
{
    [ProtoMember(20)] public List<int> diceList = [];
    [ProtoMember(30)] public double modelRandomValue;
    public PlayerBase? player;

    public RollDicePIAction() { }

    public RollDicePIAction(int playerIndex) : base(playerIndex) { }

    public override bool requirePlayerIndex => true;

    public override void DetermineRandomValue(BattleController controller) => throw new NotImplementedException();

    public override GameOPResultCode CheckAction(BattleController controller) => throw new NotImplementedException();

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();

    public override BattleRecordPIADBEntity getRecord() => throw new NotImplementedException();

    public override void AbsorbRecord(BattleRecordPIADBEntity row) => throw new NotImplementedException();

    public override string ToString() => throw new NotImplementedException();

    public int GetPVECampaginForceStep(BattleController controller, CustomFightForceStepExcelEntity row) => throw new NotImplementedException();
}
