/*
 * Carries a battle's outcome as the sender states it, with a deck index, under the code that
 * Test_BattleResponse shares.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class Test_BattleRequest : RequestBase
{
    [ProtoMember(10)] public bool isWin;
    [ProtoMember(20)] public int deckIndex;

    public Test_BattleRequest() { }

    public Test_BattleRequest(bool isWin, int deckIndex = 0)
    {
        this.isWin = isWin;
        this.deckIndex = deckIndex;
    }

    public override int Code => (int)RelayOperationCode.Test_BattleOperation;
}
