/*
 * Plain protobuf record of one mail reward. MailKey names the mail it belongs to, and the
 * ProtoMember numbers must stay fixed for serialized data to remain readable.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A reward that lies in a mail.</summary>
[ProtoContract]
public class MailRewardDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public int MailKey { get; set; }
    [ProtoMember(35)] public RewardType rewardType { get; set; }
    [ProtoMember(40)] public string chestTypeID { get; set; } = "";
    [ProtoMember(50)] public CardRarityType cardType { get; set; }
    [ProtoMember(60)] public int specificCardId { get; set; }
    [ProtoMember(70)] public int rewardAmount { get; set; }
    [ProtoMember(80)] public int rewardArenaLv { get; set; }
    [ProtoMember(85)] public string strParam { get; set; } = "";
    [ProtoMember(90)] public RewardContentExcelEntity? RewardContent { get; set; }

    /// <summary>
    /// Leaves out Key, MailKey, strParam and RewardContent, so two different rewards can print
    /// alike.
    /// </summary>
    public override string ToString() =>
        $"Reward={rewardType}, chest={chestTypeID}, card={cardType}, cardID={specificCardId}, quantity={rewardAmount}, rewardArenalv={rewardArenaLv}";
}
