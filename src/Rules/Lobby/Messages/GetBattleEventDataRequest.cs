/*
 * Asks for the battle event data and needs no parameters.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetBattleEventDataRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.GetBattleEventDataOperation;
}
