using ProtoBuf;

namespace ZarnGame;

/// <summary>Opens one player's turn.</summary>
[ProtoContract]
public class PlayerStartTurnPIAction : PlayerInputActionBase
{
    [ProtoMember(10)] public List<double> randomValues = [];
    [ProtoMember(20)] public float turnTime;

    public PlayerStartTurnPIAction() { }

    public PlayerStartTurnPIAction(int playerIndex) : base(playerIndex) { }

    public override bool IsServerSendOnly => true;

    public override void DetermineRandomValue(BattleController controller) => throw new NotImplementedException();

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();

    public override BattleRecordPIADBEntity getRecord() => throw new NotImplementedException();

    public override void AbsorbRecord(BattleRecordPIADBEntity row) => throw new NotImplementedException();

    public override string GetPIALog() => base.GetPIALog() + $"------------------ Player {playerIndex} ------------------";

    public static int GetManaGain(int round) => ManaExcelManager.Instance.GetManaGained(round);
}
