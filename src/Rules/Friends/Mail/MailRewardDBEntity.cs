/*
 * Holds one reward of a mail, built from a table row or another reward, and turns it back into a
 * RewardContentExcelEntity. Copying goes through ToContent, which carries the six descriptive
 * fields only, so keys, arena level and RewardContent have to be set separately. IsKnown singles
 * out chests whose type the chest table lacks.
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
    /// Lets protobuf-net create the object; the other constructors suppress the implicit one.
    /// </summary>
    public MailRewardDBEntity() { }

    /// <summary>
    /// Key and MailKey stay 0 and RewardContent null. The template's own arena level is dropped in
    /// favour of arenaLv.
    /// </summary>
    public MailRewardDBEntity(MailRewardDBEntity template, int arenaLv) : this(template.ToContent()) => rewardArenaLv = arenaLv;

    /// <summary>The row's arena level is not copied.</summary>
    public MailRewardDBEntity(MailRewardExcelEntity row)
    {
        rewardType = row.rewardType;
        chestTypeID = row.chestType;
        cardType = row.cardType;
        specificCardId = row.cardId;
        rewardAmount = row.rewardQuantity;
        strParam = row.stringParam;
    }

    public MailRewardDBEntity(RewardContentExcelEntity row)
    {
        rewardType = row.rewardType;
        chestTypeID = row.chestType;
        cardType = row.cardType;
        specificCardId = row.specificCardId;
        rewardAmount = row.rewardQuantity;
        strParam = row.stringParam;
    }

    /// <summary>False for a chest whose type has no table row.</summary>
    public bool IsKnown => rewardType != RewardType.chest || ChestMainExcelManager.Instance.GetDataByID(chestTypeID) != null;

    public RewardContentExcelEntity ToContent() => new()
    {
        rewardType = rewardType, chestType = chestTypeID, cardType = cardType, specificCardId = specificCardId, rewardQuantity = rewardAmount,
        stringParam = strParam,
    };

    /// <summary>
    /// Takes a snapshot of the current fields, so later changes to them don't reach RewardContent
    /// until this runs again. An unknown chest leaves it untouched.
    /// </summary>
    public void CreateRewardContentData()
    {
        if (IsKnown) RewardContent = ToContent();
    }

    public override string ToString() =>
        $"Reward={rewardType}, chest={chestTypeID}, card={cardType}, cardID={specificCardId}, quantity={rewardAmount}, rewardArenalv={rewardArenaLv}";
}
