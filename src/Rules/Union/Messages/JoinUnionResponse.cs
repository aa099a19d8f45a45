/*
 * Answers JoinUnionRequest with a result, the union and the member's data. Both objects default to
 * null, so a reply built from a result code alone carries neither.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class JoinUnionResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public UnionData? unionData;
    [ProtoMember(30)] public UnionMemberData? memberData;

    public JoinUnionResponse() { }

    public JoinUnionResponse(GameOPResultCode result, UnionData? unionData = null, UnionMemberData? memberData = null)
    {
        Result = result;
        this.unionData = unionData;
        this.memberData = memberData;
    }

    public override int Code => (int)RelayOperationCode.JoinUnionOperation;
}
