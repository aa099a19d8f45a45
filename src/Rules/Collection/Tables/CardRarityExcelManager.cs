/*
 * Finds a rarity's row by casting the enum to the integer that the row uses as its ID.
 */
namespace Morvia.Game.Entity;

public sealed class CardRarityExcelManager : ExcelManager<CardRarityExcelManager, CardRarityExcelEntity, int>
{
    public CardRarityExcelEntity? GetDataByRarity(CardRarityType rarity) => GetDataByID((int)rarity);

    public Dictionary<CardRarityType, CardRarityExcelEntity> GetAllDic() => GetTable().Values.ToDictionary(row => row.rarity);
}
