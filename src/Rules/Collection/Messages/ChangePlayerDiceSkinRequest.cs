/*
 * Asks to change a dice skin or a wonder skin; the request type says which kind is meant, and is
 * Dice when the caller leaves it out.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChangePlayerDiceSkinRequest : RequestBase
{
    [ProtoMember(10)] public string? diceIDToChange;
    [ProtoMember(20)] public ChangeDiceSkinRequestType requestType;

    public ChangePlayerDiceSkinRequest() { }

    public ChangePlayerDiceSkinRequest(string? diceIDToChange, ChangeDiceSkinRequestType requestType = default)
    {
        this.diceIDToChange = diceIDToChange;
        this.requestType = requestType;
    }

    public override int Code => (int)RelayOperationCode.ChangePlayerDiceSkinOperation;
}
