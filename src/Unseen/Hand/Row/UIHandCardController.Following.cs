namespace ZarnGame.Unseen;

// Keeps the row in step with a battle player's hand.
public sealed partial class UIHandCardController
{
    private readonly SortedDictionary<int, Guid> _controlIndexToCardSerialId = [];
    private Task _currentHandCardRefreshTask = Task.CompletedTask;

    /// <summary>Refreshes run one after another. A card that stays in the hand keeps its view.</summary>
    public Task RefreshHand(PlayerBase player) => _currentHandCardRefreshTask = RefreshHandCardTask(player, _currentHandCardRefreshTask);

    /// <summary>Waits for a click on a card.</summary>
    /// <returns><c>null</c> if the choice was cancelled.</returns>
    public async Task<AbstractZarnCardBase?> GetAbstractZarnCardBase() =>
        await (await Hand()).GetCard() is { } serialId ? (_cardSerialIdDict.GetValueOrDefault(serialId) as CardInfoBattle)?.Card : null;

    private async Task RefreshHandCardTask(PlayerBase player, Task before)
    {
        await Task.WhenAny(before);
        var cards = player.cardControl.hands.Values.ToDictionary(static card => card.controlIndex);
        var gone = _controlIndexToCardSerialId.Keys.Except(cards.Keys).ToList();
        var added = cards.Keys.Except(_controlIndexToCardSerialId.Keys).ToList();
        foreach (var index in gone)
        {
            _controlIndexToCardSerialId.Remove(index, out var serialId);
            await RemoveCard(serialId);
        }
        foreach (var index in added) _controlIndexToCardSerialId[index] = await AddCardInfo(NextGenerationBattleCard.InfoOf(cards[index], player));
        if (gone.Count + added.Count > 0) await (await Hand()).PlayLineUp();
    }
}
