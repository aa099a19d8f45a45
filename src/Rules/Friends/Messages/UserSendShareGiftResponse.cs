/*
 * Answers UserSendShareGiftRequest with one result code for the whole request, not one per
 * receiver.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UserSendShareGiftResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public UserSendShareGiftResponse() { }

    public UserSendShareGiftResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.UserSendShareGiftOperation;
}
