/*
 * Asks for one of the starting choices of card and deck, sent only as an index and not as card
 * ids.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SelectStartCardAndDeckRequest : RequestBase
{
    [ProtoMember(10)] public int selectedIndex;

    public SelectStartCardAndDeckRequest() { }

    public SelectStartCardAndDeckRequest(int selectedIndex) => this.selectedIndex = selectedIndex;

    public override int Code => (int)RelayOperationCode.SelectFirstCardAndDeck;
}
