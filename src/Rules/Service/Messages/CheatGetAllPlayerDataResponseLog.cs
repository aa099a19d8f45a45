/*
 * Reduces a full player data response to its result code and the player's main entity.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>The part of a <see cref="CheatGetAllPlayerDataResponse"/> that is worth logging.</summary>
[ProtoContract]
public sealed class CheatGetAllPlayerDataResponseLog
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(30)] public PlayerDBEntity? playerDBEntity;

    public CheatGetAllPlayerDataResponseLog() { }

    /// <summary>
    /// Null player data, as in a failed response, gives a null entity.
    /// </summary>
    public CheatGetAllPlayerDataResponseLog(GameOPResultCode result, PlayerData? playerData) => (Result, playerDBEntity) = (result, playerData?.playerDBEntity);
}
