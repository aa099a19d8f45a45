/*
 * Tells a battle room that a player concedes, with the details in an optional ConcedeInputData,
 * and is marked for handling in the servant like the battle inputs.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class PlayerConcedeRequest : RequestBase
{
    [ProtoMember(10)] public int roomId;
    [ProtoMember(20)] public ConcedeInputData? concedeInputData;

    public PlayerConcedeRequest() { }

    public PlayerConcedeRequest(int roomId, ConcedeInputData? concedeInputData = null)
    {
        this.roomId = roomId;
        this.concedeInputData = concedeInputData;
    }

    public override int Code => (int)RelayOperationCode.PlayerConcedeOperation;
    public override bool HandleRequestInServant => true;
}
