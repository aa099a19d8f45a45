/*
 * Answers a level-up with the result and a card index; the index is 0 when none is passed, so 0
 * can also mean "not given".
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class LevelUpCardResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public int cardIndex;

    public LevelUpCardResponse() { }

    public LevelUpCardResponse(GameOPResultCode result, int cardIndex = 0)
    {
        Result = result;
        this.cardIndex = cardIndex;
    }

    public override int Code => (int)RelayOperationCode.LevelUpCardOperation;
}
