/*
 * Returns chat messages for GetOnePrivateMessageRequest, whose operation code it repeats.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetOnePrivateMessageResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public List<UserMessageDBEntity>? chatRecordToUpdate;

    /// <summary>
    /// protobuf-net creates the object through this constructor and then fills the tagged fields.
    /// </summary>
    public GetOnePrivateMessageResponse() { }

    public GetOnePrivateMessageResponse(GameOPResultCode result, List<UserMessageDBEntity>? chatRecordToUpdate = null)
    {
        Result = result;
        this.chatRecordToUpdate = chatRecordToUpdate;
    }

    public override int Code => (int)RelayOperationCode.GetOnePrivateMessageOperation;
}
