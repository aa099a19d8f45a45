/*
 * Returns the battle event data with a result code; the data stays null unless the sender passes
 * it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetBattleEventDataResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public BattleEventData? eventData;

    /// <summary>
    /// Needed by the serializer, which creates the object before filling it.
    /// </summary>
    public GetBattleEventDataResponse() { }

    public GetBattleEventDataResponse(GameOPResultCode result, BattleEventData? eventData = null)
    {
        Result = result;
        this.eventData = eventData;
    }

    public override int Code => (int)RelayOperationCode.GetBattleEventDataOperation;
}
