using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A card given to a member who asked for it.</summary>
[ProtoContract]
public class UnionPlayerDonateCardDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public int AskRecordKey { get; set; }
    [ProtoMember(30)] public string DonatePlayerID { get; set; } = "";
    [ProtoMember(60)] public DateTime GiveTime { get; set; }
    [ProtoMember(100)] public bool isAskerReceiveNotification { get; set; }

    /// <summary>The request; it doesn't travel.</summary>
    public UnionAskingCardDBEntity? askrecord { get; set; }

    /// <summary><see cref="CardRarityType.None"/> without <see cref="askrecord"/>.</summary>
    public CardRarityType DonatedCardRarity => askrecord is null ? CardRarityType.None : CardRequestRules.RarityOf(askrecord.CardID);
}
