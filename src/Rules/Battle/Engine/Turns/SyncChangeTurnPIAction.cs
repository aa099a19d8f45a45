using ProtoBuf;

namespace ZarnGame;

/// <summary>The server changes the turn.</summary>
[ProtoContract]
public class SyncChangeTurnPIAction : PlayerInputActionBase
{
    public override bool IsServerSendOnly => true;

    public override bool ShouldRecordInReplay => false;

    // It also ends the turn of a player who owes an answer.
    public override EBattleModelState AllowBreakState => EBattleModelState.PIACanBreakAnyState;

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        if (result.IsGeneralSuccsess()) controller.MainSequence_GeneralChangeTurn();
        return result;
    }
}
