namespace ZarnGame;

/// <summary>What selling and discarding a card share. It is no base class, because that would change the actions' wire format.</summary>
internal static class GivenUpCard
{
    public static GameOPResultCode CheckToGiveUp(
        this BattleModel model, int playerIndex, int cardIndex, bool isFromSlotDeck, out PlayerBase? player, ref AbstractZarnCardBase? card)
    {
        var result = model.CheckToAct(playerIndex, out player);
        return result.IsGeneralSuccsess() ? player!.FindOwnCard(cardIndex, isFromSlotDeck, out card) : result;
    }

    public static BattleRecordPIADBEntity WithGivenUpCard(
        this BattleRecordPIADBEntity row, int playerIndex, int cardIndex, bool isFromSlotDeck, AbstractZarnCardBase? card)
    {
        row.intParam1 = playerIndex;
        row.intParam2 = cardIndex;
        row.intParam3 = card?.GetSellValue() ?? 0;
        row.intParam4 = RecordedPile.Write(isFromSlotDeck);
        return row;
    }

    /// <param name="isFromSlotDeck">The answer for rows that don't record the pile.</param>
    public static (int PlayerIndex, int CardIndex, bool IsFromSlotDeck) ReadGivenUpCard(this BattleRecordPIADBEntity row, bool isFromSlotDeck) =>
        (row.intParam1, row.intParam2, RecordedPile.Read(row.intParam4, isFromSlotDeck));
}
