using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class StartGame_ChooseBless_PIAction : PlayerInputActionBase
{
    [ProtoMember(5)] public new int playerIndex;
    [ProtoMember(10)] public string targetBless = "";
    public string inputBless = "";

    public StartGame_ChooseBless_PIAction() { }

    public StartGame_ChooseBless_PIAction(int playerIndex, string targetBless)
    {
        this.playerIndex = playerIndex;
        this.targetBless = targetBless;
    }

    public override bool getNextWhenReplay => true;

    public override EBattleModelState AllowBreakState => EBattleModelState.ChooseBless;

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();

    public override BattleRecordPIADBEntity getRecord() => throw new NotImplementedException();

    public override void AbsorbRecord(BattleRecordPIADBEntity row) => throw new NotImplementedException();

    public override string GetPIALog() => base.GetPIALog() + "====================== Choose BUFF =====================";
}
