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
        for (var set = 1; set <= 3; set++)
        {
            var missing = settings.GetFirstDeck_New(set).Except(settings.GetStartCardList_New(set)).ToList();
            check.Each<ParamExcelEntity>(row => check.Require(
                row.id != $"FirstDeck_{set}" || missing.Count == 0,
                $"new players need the cards of their deck: StartCardList_{set} lacks {string.Join(", ", missing)}"));
        }
    }
}
