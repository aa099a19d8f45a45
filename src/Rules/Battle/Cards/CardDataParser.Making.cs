namespace ZarnGame;

public partial class CardDataParser
{
    /// <summary>A new card with its row; its level is still to be set. An id without row or class is an error of the tables.</summary>
    public AbstractZarnCardBase MakeCard(int id)
    {
        var row = BaseCardExcelManager.Instance.GetDataByID(id) ?? throw new InvalidOperationException($"There is no card {id}");
        var card = GetCardClassByName(row.cardFunctionID)
            ?? throw new InvalidOperationException($"Card {id} names the class {row.cardFunctionID}, which is no card");
        card.cardBaseExcel = row;
        return card;
    }
}
