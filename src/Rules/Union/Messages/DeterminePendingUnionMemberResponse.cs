/*
 * Answers DeterminePendingUnionMemberRequest with a result code; the player and the decision are
 * not repeated, so the sender must remember them.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class DeterminePendingUnionMemberResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public DeterminePendingUnionMemberResponse() { }

    public DeterminePendingUnionMemberResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.DeterminePendingUnionMemberOperation;
}
