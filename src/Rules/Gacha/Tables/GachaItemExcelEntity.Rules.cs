namespace Morvia.Game.Entity;

// A row names one thing, or a pool of all things of a rarity. Machines spread a pool into copies; they never change a row.
public partial class GachaItemExcelEntity
{
    public string GachaItemID => ID;

    public string itemLocalizedName => Localizer.GetTextOrName("GachaItemNameCategory", GachaItemID);

    public bool IsDecoration => GachaRewardType is FinalRewardType.Decoration or FinalRewardType.DecorationPieces;

    /// <summary><c>null</c> unless the item names a decoration.</summary>
    public HomeLandFacilityExcelEntity? DecoRow => HomeLandFacilityExcelManager.Instance.GetDataByID(itemName);

    /// <summary><c>null</c> unless the item names a card.</summary>
    public BaseCardExcelEntity? CardRow =>
        GachaRewardType == FinalRewardType.SpecificCard && int.TryParse(itemName, out int id) ? BaseCardExcelManager.Instance.GetDataByID(id) : null;

    public static bool IsSameGachaItem(GachaItemExcelEntity x, GachaItemExcelEntity y) =>
        (x.GachaID, x.GachaRewardType, x.itemName, x.quantity) == (y.GachaID, y.GachaRewardType, y.itemName, y.quantity);

    /// <summary>Named decorations before pools, and the higher rarity first.</summary>
    public static int SortByDecoRarity(GachaItemExcelEntity x, GachaItemExcelEntity y)
    {
        return Rank(y).CompareTo(Rank(x));

        static (int Kind, EDecoRarity Rarity) Rank(GachaItemExcelEntity item) =>
            item.DecoRow is { } deco ? (2, deco.decoRarity) : item.PoolOf<EDecoRarity>() is { } pool ? (1, pool) : default;
    }

    /// <summary>The higher rarity first. It orders cards only, so filter a mixed list before sorting it.</summary>
    public static int SortForCardRewardType(GachaItemExcelEntity x, GachaItemExcelEntity y) =>
        x.GachaRewardType == FinalRewardType.SpecificCard && y.GachaRewardType == FinalRewardType.SpecificCard
            ? GetCardRarityTypeForCardRewardType(y).CompareTo(GetCardRarityTypeForCardRewardType(x))
            : 0;

    public static CardRarityType GetCardRarityTypeForCardRewardType(GachaItemExcelEntity item) =>
        (item.GachaRewardType == FinalRewardType.SpecificCard ? item.PoolOf<CardRarityType>() ?? item.CardRow?.rarityType : null) ?? CardRarityType.None;

    /// <summary>The rarity that the item names; <c>null</c> if it is no pool. A number is an id, never a rarity's value.</summary>
    public TRarity? PoolOf<TRarity>() where TRarity : struct, Enum => Enum.IsDefined(typeof(TRarity), itemName) ? Enum.Parse<TRarity>(itemName) : null;

    /// <summary>A copy with the given members replaced.</summary>
    public GachaItemExcelEntity Clone(string? name = null, float? weight = null, bool? isFeatured = null) => new()
    {
        GachaID = GachaID,
        GachaItemIDFormat = GachaItemIDFormat,
        GachaItemPrefabName = GachaItemPrefabName,
        GachaEggRarity = GachaEggRarity,
        GachaRewardType = GachaRewardType,
        itemName = name ?? itemName,
        quantity = quantity,
        probability = weight ?? probability,
        isPickUpItem = isFeatured ?? isPickUpItem,
    };

    public SingleFinalRewardData ToReward() => new()
    {
        rewardType = GachaRewardType,
        stringParam = itemName,
        intParam = GachaRewardType == FinalRewardType.SpecificCard && int.TryParse(itemName, out int cardId) ? cardId : 0,
        quantity = quantity,
        fromGachaItemID = GachaItemID,
    };
}
