/*
 * Looks the item up among the homeland's facilities and loads its icon asynchronously into the
 * inherited picture. Whether a backing was found decides both the two backing images and which of
 * the facility's names is returned.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A decoration of the homeland; a piece of one lies on its rarity's backing.</summary>
public class ShopItemContent_Decoration : ShopItemContent_Picture
{
    [Part] public Image decoPiece1 = null!;
    [Part] public Image decoPiece2 = null!;

    protected override string? Show(ShopSlotItemDBEntity item)
    {
        if (HomeLandFacilityExcelManager.Instance.GetDataByID(item.itemName) is not { } facility) return null;
        // Null for a whole decoration, and also for a piece whose rarity has no row, which is then
        // drawn and named like a whole one.
        var backing = item.rewardType == EShopItemType.DecorationPieces ? HomeLandDecoRarityExcelManager.Instance.GetDataByID($"{facility.decoRarity}") : null;
        decoPiece1.Object.Active = decoPiece2.Object.Active = backing is not null;
        if (backing is not null)
        {
            decoPiece1.Sprite = StaticDataGetter.Load_Homeland_Facility_Icon_Piece_Back(backing.pieceBackImg1);
            decoPiece2.Sprite = StaticDataGetter.Load_Homeland_Facility_Icon_Piece_Back(backing.pieceBackImg2);
        }
        AsyncDataGetter.Load_Homeland_Facility_IconWithAsync(facility.UIImage, RewardWidgets.Into(picture));
        return backing is null ? facility.itemName : facility.itemNameInPieceFormat;
    }
}
