/*
 * Answers InputInvitationCodeRequest with a result code, an optional chest and the ID of the
 * code's owner.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class InputInvitationCodeResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public ChestDBEntity? chest;
    [ProtoMember(30)] public string? codeOwnerID;

    public InputInvitationCodeResponse() { }

    /// <summary>
    /// Chest and owner default to null, so an outcome without them can be reported by its result
    /// alone.
    /// </summary>
    public InputInvitationCodeResponse(GameOPResultCode result, ChestDBEntity? chest = null, string? codeOwnerID = null)
    {
        Result = result;
        this.chest = chest;
        this.codeOwnerID = codeOwnerID;
    }

    public override int Code => (int)RelayOperationCode.InputInvitationCodeOperation;
}
