/*
 * Answers the announcement request with a result code and an optional list, under the same
 * operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetAnnouncementListResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public List<AnnouncementExcelEntity>? annList;

    /// <summary>
    /// The serializer creates the message through this constructor before it fills the members.
    /// </summary>
    public GetAnnouncementListResponse() { }

    public GetAnnouncementListResponse(GameOPResultCode result, List<AnnouncementExcelEntity>? annList = null)
    {
        Result = result;
        this.annList = annList;
    }

    public override int Code => (int)RelayOperationCode.GetAnnouncementListOperation;
}
