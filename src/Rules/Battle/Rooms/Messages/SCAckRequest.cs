using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>Tells the room that this client has shown the battle up to the given step.</summary>
[ProtoContract]
public sealed class SCAckRequest : RequestBase
{
    [ProtoMember(10)] public int roomId;
    [ProtoMember(20)] public string? playerKey;
    [ProtoMember(30)] public EAckType ackType;

    public SCAckRequest() { }

    public SCAckRequest(int roomId, string? playerKey = null, EAckType ackType = default)
    {
        this.roomId = roomId;
        this.playerKey = playerKey;
        this.ackType = ackType;
    }

    public override int Code => (int)RelayOperationCode.SCAckOperation;
    public override bool HandleRequestInServant => true;
}
