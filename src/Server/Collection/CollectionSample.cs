/*
 * Fills a prepared account's collection through the same kind of operations that handlers run for
 * players. Both stages get cards, and only the veteran goes on to the hints and the extra deck.
 */
namespace ZarnGame.Server;

/// <summary>The prepared accounts own the cards of the arenas they have reached; the veteran has a second deck.</summary>
internal sealed class CollectionSample : ServerService, IAccountStageHook
{
    public override int Order => -10;

    public void Advance(Account account, AccountStage stage)
    {
        var pieces = stage == AccountStage.WeekOld ? 12 : 150;
        // Grants each fitting card in one reward: at arena level 3, normal cards that require
        // level 3 or less.
        new ApplyFinalRewardGOP(
        [
            .. BaseCardExcelManager.Instance.GetList()
                .Where(card => card.functionalType == ECardFunctionalType.Normal && card.requiredArenaLevel <= account.Player.ArenaLV)
                .Select(card => new SingleFinalRewardData { rewardType = FinalRewardType.SpecificCard, intParam = card.id, quantity = pieces }),
        ]).execute(account.Data);
        if (stage != AccountStage.Veteran) return;

        // Runs after the grant, so the keys include the new cards.
        new UpdateCardsHintGOP([.. account.Data.playerCard!.Keys]).execute(account.Data);
        var definitions = GameDefinitions.Instance;
        // Hero and cards are both fetched with number 2, which keeps them a matching pair.
        var deck = new DeckDBEntity { Key = 1, PlayerKey = account.Key, DeckName = "Traps", CharacterCardId = definitions.GetFirstCharacter_New(2) };
        deck.StoreCardList(definitions.GetFirstDeck_New(2));
        new ModifyDeckGOP(deck).execute(account.Data);
    }
}
