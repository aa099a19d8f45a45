/*
 * Tells the client how a tutorial step ended. TutorialCheatGOPBase.GenerateResponse builds it from
 * the executed step, and ExecuteFromResponse repeats the step on the client only if the result is
 * a success.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class TutorialCheatResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;
    [ProtoMember(20)] public string? cheatCode;
    /// <summary>
    /// GenerateResponse leaves this null, because a step only names a ChestType; whoever rolls the
    /// chest has to fill it in.
    /// </summary>
    [ProtoMember(30)] public ChestDBEntity? chest;
    [ProtoMember(40)] public bool addSkipFlag;
    [ProtoMember(50)] public FinalRewardData? finalReward;

    public TutorialCheatResponse() { }

    public TutorialCheatResponse(
        GameOPResultCode result,
        string? cheatCode = null,
        ChestDBEntity? chest = null,
        bool addSkipFlag = false,
        FinalRewardData? finalReward = null)
    {
        this.result = result;
        this.cheatCode = cheatCode;
        this.chest = chest;
        this.addSkipFlag = addSkipFlag;
        this.finalReward = finalReward;
    }

    public override int Code => (int)RelayOperationCode.TutorialCheatOperation;
}
