using ProtoBuf;

namespace ZarnGame;

/// <summary>The server changes the turn.</summary>
[ProtoContract]
public class SyncChangeTurnPIAction : PlayerInputActionBase
{
    public override bool IsServerSendOnly => true;

    public override bool ShouldRecordInReplay => false;

    // Allowed in any state, because it also ends the turn of a player with an open prompt.
    public override EBattleModelState AllowBreakState => EBattleModelState.PIACanBreakAnyState;

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        if (result.IsGeneralSuccsess()) controller.MainSequence_GeneralChangeTurn();
        return result;
    }
}
