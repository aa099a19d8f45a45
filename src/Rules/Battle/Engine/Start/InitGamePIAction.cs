using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class InitGamePIAction : PlayerInputActionBase
{
    [ProtoMember(10)] public int seed;

    public override bool IsServerSendOnly => true;

    public override bool getNextWhenReplay => true;

    public override EBattleModelState AllowBreakState => EBattleModelState.Start;

    public override void DetermineRandomValue(BattleController controller) => throw new NotImplementedException();

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();
}
