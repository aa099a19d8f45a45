/*
 * Announces a gained chest under an event code rather than an operation code. Chest is null when
 * only a result is passed.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetChestEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public ChestDBEntity? Chest;

    public GetChestEvent() { }

    public GetChestEvent(GameOPResultCode result, ChestDBEntity? chest = null)
    {
        Result = result;
        Chest = chest;
    }

    public override int Code => (int)RelayEventCode.GetChestEvent;
}
