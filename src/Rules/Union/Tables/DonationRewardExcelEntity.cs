/*
 * Holds the experience, money and donation points that a donated card earns, one row for a card
 * rarity. The manager finds a row by rarity or lists those marked as available.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What a donated card earns.</summary>
[ProtoContract]
public class DonationRewardExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(10)] public CardRarityType donateCardRarityType { get; init; }
    [ProtoMember(20)] public int gainExp { get; init; }
    [ProtoMember(30)] public int gainMoney { get; init; }
    [ProtoMember(40)] public int gainDonationPoint { get; init; }
    /// <summary>
    /// Only GetAvailableDonation looks at this flag; GetEntityByRarity also returns rows where it
    /// is false.
    /// </summary>
    [ProtoMember(50)] public bool isAvailable { get; init; }

    public override int ID => id;
}

public sealed class DonationRewardExcelManager : ExcelManager<DonationRewardExcelManager, DonationRewardExcelEntity, int>
{
    /// <summary>
    /// The first matching row in table order wins, and a rarity without a row gives null.
    /// </summary>
    public DonationRewardExcelEntity? GetEntityByRarity(CardRarityType rarity) => GetList().Find(row => row.donateCardRarityType == rarity);

    /// <summary>The rows that the explanation of donation points lists.</summary>
    public List<DonationRewardExcelEntity> GetAvailableDonation() => GetList().FindAll(static row => row.isAvailable);
}
