using ProtoBuf;

namespace ZarnGame;

/// <summary>Lets testers apply any actions; scripted battles only.</summary>
[ProtoContract]
public class TestPIAction : PlayerInputActionBase
{
    public List<DisplayActionBase> testDAs = [];
    public bool foolDirectDamageSecret;

    public TestPIAction() { }

    public TestPIAction(int playerIndex, List<DisplayActionBase> testDAs, bool foolDirectDamageSecret) : base(playerIndex)
    {
        this.testDAs = testDAs;
        this.foolDirectDamageSecret = foolDirectDamageSecret;
    }

    public override bool requirePlayerIndex => true;

    public override void DetermineRandomValue(BattleController controller) => throw new NotImplementedException();

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();

    public override BattleRecordPIADBEntity getRecord() => throw new NotImplementedException();

    public override void AbsorbRecord(BattleRecordPIADBEntity row) => throw new NotImplementedException();

    public override string GetPIALog() => base.GetPIALog() + $"{string.Join(",", testDAs)}";
}
