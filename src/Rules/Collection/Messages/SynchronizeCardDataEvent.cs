/*
 * Carries a dictionary of card records as an event, whose code comes from RelayEventCode and not
 * from RelayOperationCode as with requests.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SynchronizeCardDataEvent : EventBase
{
    [ProtoMember(5)] public Dictionary<int, CardDBEntity>? cardDicFromServer;

    public SynchronizeCardDataEvent() { }

    public SynchronizeCardDataEvent(Dictionary<int, CardDBEntity>? cardDicFromServer) => this.cardDicFromServer = cardDicFromServer;

    public override int Code => (int)RelayEventCode.SynchronizeCardDataEvent;
}
