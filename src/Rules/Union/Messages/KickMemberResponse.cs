/*
 * Answers KickMemberRequest with a result code; the removed player's key is not sent back.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class KickMemberResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public KickMemberResponse() { }

    public KickMemberResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.KickMemberOperation;
}
