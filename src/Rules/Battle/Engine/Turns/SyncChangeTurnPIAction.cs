using ProtoBuf;

namespace ZarnGame;

/// <summary>The server changes the turn.</summary>
[ProtoContract]
public class SyncChangeTurnPIAction : PlayerInputActionBase
{
    public override bool IsServerSendOnly => true;

    public override bool ShouldRecordInReplay => false;

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();
}
