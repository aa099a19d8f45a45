using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class GameOverPIAction : PlayerInputActionBase
{
    [ProtoMember(10)] public int winningRace;
    [ProtoMember(20)] public bool isTimeUp;

    public GameOverPIAction() { }

    public GameOverPIAction(int winningRace, bool isTimeUp)
    {
        this.winningRace = winningRace;
        this.isTimeUp = isTimeUp;
        playerIndex = -1;
    }

    public override bool IsServerSendOnly => true;

    public override EBattleModelState AllowBreakState => EBattleModelState.PIACanBreakAnyState;

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();

    public override BattleRecordPIADBEntity getRecord() => throw new NotImplementedException();

    public override void AbsorbRecord(BattleRecordPIADBEntity row) => throw new NotImplementedException();

    public override string GetPIALog() => base.GetPIALog() + $"[Winning race = {winningRace}]";
}
