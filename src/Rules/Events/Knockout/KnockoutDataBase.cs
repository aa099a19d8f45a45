using ProtoBuf;

namespace ZarnGame;

/// <summary>
/// One run of the knockout tournament. Slots 2g and 2g + 1 meet in match g of tier 1; the winners of two neighbours
/// meet in the tier above.
/// </summary>
[ProtoContract]
[ProtoInclude(1001, typeof(KnockoutForClientData))]
public class KnockoutDataBase
{
    [ProtoMember(10)] public KnockoutSeasonDBEntity? seasonData;
    /// <summary>The phases in their order.</summary>
    [ProtoMember(20)] public SortedDictionary<int, KnockoutTimeDBEntity> timeRuleList = [];
    [ProtoMember(30)] public SortedDictionary<int, KnockoutParticipateDBEntity> participateTable = [];
    /// <summary>By tier, then by place in it.</summary>
    [ProtoMember(40)] public SortedDictionary<int, SortedDictionary<int, KnockoutFightDBEntity>> fightTable = [];
    [ProtoMember(50)] public KnockoutFightDBEntity? lastChampionFight;
    [ProtoMember(55)] public BattleRecordCardDBEntity? championCharacterCard;
    [ProtoMember(60)] public List<BattleRecordCardDBEntity> championCards = [];
}
