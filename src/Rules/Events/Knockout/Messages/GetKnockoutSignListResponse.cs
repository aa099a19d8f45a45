/*
 * Returns who has an entry for a run and who holds which place, along with display data of other
 * players and the id of a linked fair battle. The result code is the only part that has to be
 * given.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetKnockoutSignListResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode resultCode;
    [ProtoMember(20)] public int seasonKey;
    /// <summary>
    /// The three tables have no initial value, and protobuf-net writes nothing for an empty one, so
    /// an empty table arrives as null and readers must treat both alike.
    /// </summary>
    [ProtoMember(30)] public Dictionary<string, KnockoutSignDBEntity>? signTable;
    [ProtoMember(40)] public SortedDictionary<string, KnockoutParticipateDBEntity>? participateTable;
    [ProtoMember(50)] public Dictionary<string, SmallPlayerData>? otherPlayerData;
    [ProtoMember(60)] public int linkFairBattleID;

    public GetKnockoutSignListResponse() { }

    public GetKnockoutSignListResponse(
        GameOPResultCode resultCode,
        int seasonKey = 0,
        Dictionary<string, KnockoutSignDBEntity>? signTable = null,
        SortedDictionary<string, KnockoutParticipateDBEntity>? participateTable = null,
        Dictionary<string, SmallPlayerData>? otherPlayerData = null,
        int linkFairBattleID = 0)
    {
        this.resultCode = resultCode;
        this.seasonKey = seasonKey;
        this.signTable = signTable;
        this.participateTable = participateTable;
        this.otherPlayerData = otherPlayerData;
        this.linkFairBattleID = linkFairBattleID;
    }

    public override int Code => (int)RelayOperationCode.GetKnockoutSignListOperation;
}
