/*
 * Asks to enter or watch a match, named by the season, tier and index that
 * KnockoutFightDBEntity.GetSearchParams lists, not by the match's own key.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class TryEnterKnockoutBattleRequest : RequestBase
{
    [ProtoMember(10)] public int seasonKey;
    [ProtoMember(20)] public int tier;
    [ProtoMember(30)] public int gameIndex;

    public TryEnterKnockoutBattleRequest() { }

    public TryEnterKnockoutBattleRequest(int seasonKey, int tier = 0, int gameIndex = 0)
    {
        this.seasonKey = seasonKey;
        this.tier = tier;
        this.gameIndex = gameIndex;
    }

    public override int Code => (int)RelayOperationCode.TryEnterKnockoutBattleOperation;
}
