/*
 * Tries every parameter row on one scratch GameDefinitions, then splits the value of a row whose
 * id starts with a card prefix at its colons and looks each number up as a card, so "12:15" needs
 * cards 12 and 15.
 */
namespace ZarnGame.Content;

internal sealed class ParamReferences : IContentReferences
{
    private static readonly string[] Cards = ["StartCardList", "FirstChar_", "FirstDeck_", "CARD_ID_"];

    public void Check(ReferenceChecker check)
    {
        var settings = new GameDefinitions();
        check.Each<ParamExcelEntity>(row =>
        {
            settings.ApplyParameters([row]);
            if (Array.Exists(Cards, row.id.StartsWith)) check.Rows<BaseCardExcelEntity>(row.value.Split(':').Select(CellConverter.StringToInt));
        });
    }
}
