/*
 * Answers PrivilegeGetDailyDiamondRequest, whose Code it shares, with a result code alone; the
 * granted amount isn't part of it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class PrivilegeGetDailyDiamondResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;

    public PrivilegeGetDailyDiamondResponse() { }

    public PrivilegeGetDailyDiamondResponse(GameOPResultCode resultCode) => this.resultCode = resultCode;

    public override int Code => (int)RelayOperationCode.PrivilegeGetDailyDiamondOperation;
}
