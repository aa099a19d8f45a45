/*
 * Ties a player, or nobody, to a position in one season's bracket and follows them to their final
 * rank and reward. New places start with finalRank -1, and AbsorbData later overwrites a place
 * with newer data.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A place in the bracket.</summary>
[ProtoContract]
public class KnockoutParticipateDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public int seasonKey { get; set; }
    [ProtoMember(25)] public bool isSlotEmpty { get; set; }
    [ProtoMember(30)] public string playerKey { get; set; } = "";
    [ProtoMember(40)] public int position { get; set; }
    /// <summary>-1 while the player is still in.</summary>
    [ProtoMember(50)] public int finalRank { get; set; }
    [ProtoMember(60)] public bool isRewardGain { get; set; }
    [ProtoMember(1010)] public SmallPlayerData? smallData { get; set; }

    /// <summary>
    /// Leaves finalRank at 0, not -1; protobuf-net then sets it from the data.
    /// </summary>
    public KnockoutParticipateDBEntity() { }

    /// <summary>A free place, or one for that player.</summary>
    public KnockoutParticipateDBEntity(KnockoutSeasonDBEntity season, string? player = null) =>
        (seasonKey, isSlotEmpty, playerKey, finalRank) = (season.key, player == null, player ?? KnockoutFightDBEntity.Nobody, -1);

    /// <summary>
    /// Updates this object in place, so references to it stay valid. A null changes nothing, and
    /// key and smallData keep their present values.
    /// </summary>
    public void AbsorbData(KnockoutParticipateDBEntity? other)
    {
        if (other == null) return;
        seasonKey = other.seasonKey;
        isSlotEmpty = other.isSlotEmpty;
        playerKey = other.playerKey;
        position = other.position;
        finalRank = other.finalRank;
        isRewardGain = other.isRewardGain;
    }
}
