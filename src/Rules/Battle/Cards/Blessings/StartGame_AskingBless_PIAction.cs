using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class StartGame_AskingBless_PIAction : PlayerInputActionBase
{
    public override bool IsServerSendOnly => true;

    public override bool getNextWhenReplay => true;

    public override GameOPResultCode ExecuteAction(BattleController controller) => throw new NotImplementedException();

    public override string GetPIALog() => base.GetPIALog() + "======================Choose BUFF =====================";
}
