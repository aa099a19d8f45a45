namespace ZarnGame.Server;

/// <summary>The prepared accounts have played their first deck, so that some expert rewards wait for them.</summary>
internal sealed class CardUseSample : ServerService, IAccountStageHook
{
    public void Advance(Account account, AccountStage stage)
    {
        var deck = account.Data.GetFirstDeckByType(EDeckType.Normal);
        foreach (var id in deck.CardsInDeck.Values.Select(slot => slot.CardId).Append(deck.CharacterCardId))
        {
            if (account.Data.playerCard!.TryGetValue(id, out var card)) card.TotalUseTime = stage == AccountStage.WeekOld ? 30 : 128;
        }
    }
}
