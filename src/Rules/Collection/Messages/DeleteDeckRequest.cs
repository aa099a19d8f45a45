/*
 * Asks to delete one deck, named only by its key, which stays 0 unless set.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class DeleteDeckRequest : RequestBase
{
    [ProtoMember(10)] public int deckKey;

    public DeleteDeckRequest() { }

    public DeleteDeckRequest(int deckKey) => this.deckKey = deckKey;

    public override int Code => (int)RelayOperationCode.DeleteDeckOperation;
}
