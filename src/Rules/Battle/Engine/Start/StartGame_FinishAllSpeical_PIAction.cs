/*
 * Moves the battle on from the choices that precede the first turn. If the base class accepts the
 * action, the state changes at once, without a display action; otherwise nothing changes here.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Ends the choices before the first turn.</summary>
[ProtoContract]
public class StartGame_FinishAllSpeical_PIAction : PlayerInputActionBase
{
    public override bool IsServerSendOnly => true;

    public override bool getNextWhenReplay => true;

    public override EBattleModelState AllowBreakState => EBattleModelState.ReStartAgain;

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        // Both models are set together, so that their states stay equal.
        if (result.IsGeneralSuccsess()) controller.dataModel.modelState = controller.runtimeModel.modelState = EBattleModelState.WaitingSystemAction;
        return result;
    }

    public override string GetPIALog() => base.GetPIALog() + "====================== Choose BUFF =====================";
}
