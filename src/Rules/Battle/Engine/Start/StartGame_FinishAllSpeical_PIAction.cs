using ProtoBuf;

namespace ZarnGame;

/// <summary>Ends the choices before the first turn.</summary>
[ProtoContract]
public class StartGame_FinishAllSpeical_PIAction : PlayerInputActionBase
{
    public override bool IsServerSendOnly => true;

    public override bool getNextWhenReplay => true;

    public override EBattleModelState AllowBreakState => EBattleModelState.ReStartAgain;

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();

    public override string GetPIALog() => base.GetPIALog() + "====================== Choose BUFF =====================";
}
