/*
 * Finds the use rewards of a card, all together or for one exact use count.
 */
namespace Morvia.Game.Entity;

public sealed class CardExpertPointExcelManager : ExcelManager<CardExpertPointExcelManager, CardExpertPointExcelEntity, string>
{
    private readonly RowGroups<int, CardExpertPointExcelEntity> byCard;

    public CardExpertPointExcelManager() => byCard = GroupBy(row => row.cardID);

    public List<CardExpertPointExcelEntity>? GetExcelListBySingleCardId(int cardID) => byCard.Find(cardID);

    /// <summary>
    /// The key must match the entity's ID format: card 12 at 50 uses is "12_50".
    /// </summary>
    public CardExpertPointExcelEntity? GetSingleDataByIdAndUseTime(int cardID, int useTime) =>
        GetDataByID($"{cardID}_{useTime}");
}
