/*
 * Describes a gift shop and decides from the player's account level or highest arena whether it is
 * open to them.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A gift shop and whom it is for.</summary>
[ProtoContract]
public class GiftExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string giftId { get; init; } = "";
    [ProtoMember(30)] public EShopSlotConstrainType constrainType { get; init; }
    [ProtoMember(40)] public int startLevel { get; init; }
    [ProtoMember(50)] public int endLevel { get; init; }

    public override string ID => giftId;

    /// <summary>
    /// The level bounds count for these two types alone; with another type they are ignored and the
    /// shop is open. ByPlayerLevel needs playerDBEntity to be loaded, as a null there throws.
    /// </summary>
    public bool IsShopAvailableForPlayer(PlayerData playerData) => constrainType switch
    {
        EShopSlotConstrainType.ByPlayerLevel => IsInRange(playerData.playerDBEntity!.AccountLevel),
        EShopSlotConstrainType.ByPlayerArena => IsInRange(SlotConstarin.GetPlayerHighestArena(playerData)),
        _ => true,
    };

    /// <summary>
    /// Both ends belong to the range: 5 to 10 admits 5 and 10. If startLevel is above endLevel, no
    /// level fits.
    /// </summary>
    private bool IsInRange(int level) => startLevel <= level && level <= endLevel;
}

public sealed class GiftExcelManager : ExcelManager<GiftExcelManager, GiftExcelEntity, string>;

public enum EShopSlotConstrainType
{
    NoConstrain,
    ByPlayerArena,
    ByPlayerLevel,
    AdItem_Ad,
    AdItem_Diamond,
    ShopMainBuyCount,
    TotalPaymentBetween,
}
