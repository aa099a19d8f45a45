/*
 * Asks to start a battle quickly, with a flag that chooses whether a lite room is used.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class QuickStartBattleRequest : RequestBase
{
    [ProtoMember(10)] public bool useLiteRoom;

    public QuickStartBattleRequest() { }

    public QuickStartBattleRequest(bool useLiteRoom) => this.useLiteRoom = useLiteRoom;

    public override int Code => (int)RelayOperationCode.QuickStartBattleOperation;
}
