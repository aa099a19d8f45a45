/*
 * Asks to change a deck by sending a whole deck record rather than the single changes made to it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ModifyDeckRequest : RequestBase
{
    [ProtoMember(10)] public DeckDBEntity? modifyDeck;

    public ModifyDeckRequest() { }

    public ModifyDeckRequest(DeckDBEntity? modifyDeck) => this.modifyDeck = modifyDeck;

    public override int Code => (int)RelayOperationCode.ModifyDeckOperation;
}
