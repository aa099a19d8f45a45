namespace ZarnGame;

public partial class CardDataParser
{
    /// <summary>Creates a card with its row; the caller sets the level. An id without row or class is a table error.</summary>
    public AbstractZarnCardBase MakeCard(int id)
    {
        var row = BaseCardExcelManager.Instance.GetDataByID(id) ?? throw new InvalidOperationException($"There is no card {id}");
        var card = GetCardClassByName(row.cardFunctionID)
            ?? throw new InvalidOperationException($"Card {id} names the class {row.cardFunctionID}, which is no card");
        card.cardBaseExcel = row;
        return card;
    }
}
