/*
 * Returns one game of a match with its replay; it has no result code, so a null fightDetail or
 * simpleReplay is the only sign that something is absent.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class KnockoutGetDetailAndReplayResponse : ResponseBase
{
    [ProtoMember(10)] public KnockoutFightDetailDBEntity? fightDetail;
    [ProtoMember(20)] public SimpleBattleReplay? simpleReplay;

    public KnockoutGetDetailAndReplayResponse() { }

    public KnockoutGetDetailAndReplayResponse(KnockoutFightDetailDBEntity? fightDetail, SimpleBattleReplay? simpleReplay = null)
    {
        this.fightDetail = fightDetail;
        this.simpleReplay = simpleReplay;
    }

    public override int Code => (int)RelayOperationCode.KnockoutGetDetailAndReplayOperation;
}
