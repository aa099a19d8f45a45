/*
 * Asks to update the hints of several cards at once, named by a list of ids that may be null.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UpdateCardsHintRequest : RequestBase
{
    [ProtoMember(10)] public List<int>? cardIDList;

    public UpdateCardsHintRequest() { }

    public UpdateCardsHintRequest(List<int>? cardIDList) => this.cardIDList = cardIDList;

    public override int Code => (int)RelayOperationCode.UpdateCardsHintOperation;
}
