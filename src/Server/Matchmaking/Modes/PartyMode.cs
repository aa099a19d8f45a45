/*
 * Admits players only while their party season is fightable, and equips computer accounts anew for
 * each battle. MakeOpponent lets the base pick the account, swaps its party cards for a fresh
 * draw, and rebuilds the entry from the stored deck.
 */
namespace ZarnGame.Server;

/// <summary>The rated free-for-all of the party event: party decks only, at the season's opening hours.</summary>
public sealed class PartyMode() : FourPlayerMode(EGameMode.MultiPlayer_FFA_Connect)
{
    public override EBattleConclusionParam? RatingFlag => EBattleConclusionParam.ELO_Multi_FFA;

    public override GameOPResultCode Admit(StartMatchmakingRequest request, StartMatchmakingResponse response, Account sender)
    {
        var input = request.mmInputData!;
        // The client must also name the season: for key 7, otherParams has to be exactly one
        // element, "7". A missing, extra or outdated key is answered as closed.
        var isOpen = sender.Data.ffaMainData is { } season && season.EventIsFightable(Now) && input.otherParams is [var key] && key == $"{season.key}";
        return isOpen ? CheckDeck(sender.Data, input.usingDeckKey, EDeckType.Night) : GameOPResultCode.EnterRoom_RoomIsClosed;
    }

    /// <summary>A computer account gets a new party deck for each battle, with cards as grown as the first player's.</summary>
    public override Participant MakeOpponent(IReadOnlyList<Participant> seated)
    {
        var (opponent, player) = (base.MakeOpponent(seated), seated[0].Entry);
        var (account, info) = (Accounts[opponent.Key], player.playerInfo);
        int[] heroes = [.. seated.Select(static other => other.Entry.playerInfo.playerDeck.CharacterCardId)];
        var cards = PartyDeck.Draw(ArenaOf(player.eloValue).arenaLv, info.playerDeck.CardsInDeck.Count, heroes);
        PartyCollection.TakeAll(account.Data);
        // The card level is the average over the first player's deck, cut to a whole number:
        // levels 3, 4 and 4 give 3.
        PartyCollection.Give(account, cards, Now, (int)info.playerDeck.CardsInDeck.Values.Average(card => info.playerCardsLevelTable[card.CardId]));
        var deckKey = PartyCollection.StoreDeck(account, cards);
        // The base built its entry before this deck existed, so a new one must carry it.
        return opponent with { Entry = MakeEntry(account, deckKey, []), DeckKey = deckKey };
    }

    public override void Arrange(BattleSetting setting, List<Participant> participants)
    {
        setting.multiFFAMainDBEntity = Get<PartySeasons>().Current();
        base.Arrange(setting, participants);
    }
}
