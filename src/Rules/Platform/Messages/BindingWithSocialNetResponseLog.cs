/*
 * Holds the result and, out of the whole PlayerData, only its playerDBEntity; it is no
 * OperationBase, so it has no code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>The part of a <see cref="BindingWithSocialNetResponse"/> that is worth logging.</summary>
[ProtoContract]
public sealed class BindingWithSocialNetResponseLog
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(30)] public PlayerDBEntity? playerDBEntity;

    public BindingWithSocialNetResponseLog() { }

    /// <summary>
    /// Null player data gives a null record instead of throwing.
    /// </summary>
    public BindingWithSocialNetResponseLog(GameOPResultCode result, PlayerData? playerData) => (Result, playerDBEntity) = (result, playerData?.playerDBEntity);
}
