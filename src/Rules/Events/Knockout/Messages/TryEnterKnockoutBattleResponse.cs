/*
 * Tells a client what it can do with a match. Playing and watching are judged separately, so one
 * check may fail while the other succeeds, and the match, room settings, finished game and replay
 * come along where they exist.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class TryEnterKnockoutBattleResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode selfQueueCheck;
    [ProtoMember(20)] public GameOPResultCode watchCheck;
    [ProtoMember(25)] public bool hasPlayer;
    [ProtoMember(30)] public KnockoutFightDBEntity? fight;
    [ProtoMember(35)] public EKnockoutFightStatus fightStatus;
    [ProtoMember(40)] public ZezBattleRoomSetting? roomSetting;
    [ProtoMember(50)] public KnockoutFightDetailDBEntity? fightDetail;
    [ProtoMember(60)] public SimpleBattleReplay? simpleReplay;

    public TryEnterKnockoutBattleResponse() { }

    public TryEnterKnockoutBattleResponse(
        GameOPResultCode selfQueueCheck, GameOPResultCode watchCheck, bool hasPlayer, KnockoutFightDBEntity? fight, ZezBattleRoomSetting? roomSetting)
    {
        this.selfQueueCheck = selfQueueCheck;
        this.watchCheck = watchCheck;
        this.hasPlayer = hasPlayer;
        this.fight = fight;
        this.roomSetting = roomSetting;
        // Only a starting value: whoever builds the reply must set the real status afterwards, and
        // likewise fightDetail and simpleReplay, which stay null here.
        fightStatus = EKnockoutFightStatus.BeforeThePeriod;
    }

    public override int Code => (int)RelayOperationCode.TryEnterKnockoutBattleOperation;
}
