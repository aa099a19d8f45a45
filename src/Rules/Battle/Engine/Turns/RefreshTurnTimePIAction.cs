/*
 * Carries a player's index and a turn time to the controller, whose RefreshTurnTime applies the
 * time when the action executes; it is marked as sent by the server only and kept out of replays.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class RefreshTurnTimePIAction : PlayerInputActionBase
{
    [ProtoMember(10)] public float turnTime;

    public RefreshTurnTimePIAction() { }

    public RefreshTurnTimePIAction(int playerIndex, float turnTime) : base(playerIndex) => this.turnTime = turnTime;

    public override bool IsServerSendOnly => true;

    public override bool ShouldRecordInReplay => false;

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        base.ExecuteAction(controller);
        controller.RefreshTurnTime(turnTime);
        return GameOPResultCode.Success;
    }
}
