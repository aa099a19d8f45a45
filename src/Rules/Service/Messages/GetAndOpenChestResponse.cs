/*
 * Returns the outcome of obtaining and opening a chest in one step: the new chest's id and its
 * contents.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetAndOpenChestResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(15)] public int NewChestID;
    [ProtoMember(20)] public ChestRewardData? Reward;

    public GetAndOpenChestResponse() { }

    /// <summary>
    /// A failure needs only its code, leaving the id 0 and the reward null.
    /// </summary>
    public GetAndOpenChestResponse(GameOPResultCode result, int newChestID = 0, ChestRewardData? reward = null)
    {
        Result = result;
        NewChestID = newChestID;
        Reward = reward;
    }

    public override int Code => (int)RelayOperationCode.GetAndOpenChestOperation;
}
