/*
 * Carries a result and a table of time tokens to the receiver as an event, so its code comes from
 * RelayEventCode and not from RelayOperationCode.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UpdatePlayerTimeTokenEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode result;
    [ProtoMember(20)] public Dictionary<string, ShopTimeTokenDBEntity>? tokens;

    public UpdatePlayerTimeTokenEvent() { }

    public UpdatePlayerTimeTokenEvent(GameOPResultCode result, Dictionary<string, ShopTimeTokenDBEntity>? tokens = null)
    {
        this.result = result;
        this.tokens = tokens;
    }

    public override int Code => (int)RelayEventCode.UpdatePlayerTimeTokenEvent;
}
