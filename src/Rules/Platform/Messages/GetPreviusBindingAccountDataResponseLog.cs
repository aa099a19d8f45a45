/*
 * Holds the result and, out of the whole PlayerData, only its playerDBEntity, which keeps the rest
 * of the player's data out of the log.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>The part of a <see cref="GetPreviusBindingAccountDataResponse"/> that is worth logging.</summary>
[ProtoContract]
public sealed class GetPreviusBindingAccountDataResponseLog
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(30)] public PlayerDBEntity? playerDBEntity;

    public GetPreviusBindingAccountDataResponseLog() { }

    /// <summary>
    /// Null player data gives a null record.
    /// </summary>
    public GetPreviusBindingAccountDataResponseLog(GameOPResultCode result, PlayerData? playerData) =>
        (Result, playerDBEntity) = (result, playerData?.playerDBEntity);
}
