using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>The part of a <see cref="GetAllPlayerDataResponse"/> that is worth logging.</summary>
[ProtoContract]
public sealed class GetAllPlayerDataResponseLog
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(30)] public PlayerDBEntity? playerDBEntity;

    public GetAllPlayerDataResponseLog() { }

    public GetAllPlayerDataResponseLog(GameOPResultCode result, PlayerData? playerData) => (Result, playerDBEntity) = (result, playerData?.playerDBEntity);
}
