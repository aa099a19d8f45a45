/*
 * Takes a fair fight from matchmaking to the battle's setup. Admit checks the deck and replaces
 * the request's extra parameters with two strings, the occurrence key and the promoted card's
 * place, which EventOf and Equalise later parse without checking. MakeOpponent writes the same two
 * strings for a computer opponent, so Arrange can treat both kinds of participant alike. Arrange
 * then copies the occurrence into the setting and puts the participants on the event's levels.
 */
using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>A duel at the event's levels. Of what the request says about the promoted card, only its place in the deck is the player's choice.</summary>
public sealed class FairFightMode() : BattleMode(EGameMode.PvPFairFight)
{
    /// <summary>
    /// Index of the wished place in the parameters as the client sends them; after Admit the place
    /// is at index 1.
    /// </summary>
    private const int OrderParam = 3;

    public override GameOPResultCode Admit(StartMatchmakingRequest request, StartMatchmakingResponse response, Account sender)
    {
        var input = request.mmInputData!;
        var occurrence = Get<FairFightEvents>().Refresh(sender);
        var order = int.TryParse(input.otherParams?.ElementAtOrDefault(OrderParam), out int wished) ? wished : 0;
        // A missing or unreadable wish has become 0, and the clamp keeps the place between 0 and
        // the deck's card count. For a deck of 8 cards a wish of 12 becomes 8; an unknown deck
        // gives 0.
        order = Math.Clamp(order, 0, sender.Data.playerDeck?.GetValueOrDefault(input.usingDeckKey)?.CardsInDeck.Count ?? 0);

        // The check reads the account's data, so Refresh has to come first. The lines below use
        // the occurrence without a test and rely on this check to refuse when there is none.
        var result = new StartPvPFairBattleGOP(input.usingDeckKey, fullyCheck: true, occurrence?.GetDetailExcel()?.PromotedCard(order)).check(sender.Data);
        if (!result.IsGeneralSuccsess()) return result;

        input.otherParams = [$"{occurrence!.key}", $"{order}"];
        occurrence.GetState(Now, out var closing);
        var playerKey = sender.Key;
        // The extra millisecond puts the call after the closing time. With 20 seconds left it is
        // scheduled, with five minutes left it is not.
        if (closing - Now < TimeSpan.FromMinutes(1)) Server.After(closing - Now + TimeSpan.FromMilliseconds(1), () => SendAway(playerKey));
        return base.Admit(request, response, sender);
    }

    /// <summary>Levels are equal, so ratings keep nobody apart.</summary>
    public override bool Accepts(ZezMM_MatchingData searcher, ZezMM_MatchingData other) => true;

    public override Participant MakeOpponent(IReadOnlyList<Participant> seated)
    {
        var (opponent, occurrence) = (base.MakeOpponent(seated), EventOf(seated));
        var (deck, rules) = (opponent.Entry.playerInfo.playerDeck, occurrence.GetDetailExcel()!);
        if (!rules.AllowsHero(deck.CharacterCardId))
            deck.CharacterCardId = occurrence.HasSpecialCharacter ? occurrence.thisRoundSpecificCharID : GameDefinitions.Instance.GetFirstCharacter_New(1);
        // The hero may just have been replaced, so the skin is looked up again for the one now in
        // the deck.
        opponent.Entry.playerInfo.charModelID = Accounts.Peek(opponent.Key)!.Data.GetNowActiveCharSkinID(deck.CharacterCardId);
        opponent.Entry.playerInfo.winCount = RandomGenerator.nextInt(0, WinsOf(seated[0], occurrence) + 2);
        opponent.Entry.otherParams = [$"{occurrence.key}", $"{RandomGenerator.nextInt(0, deck.CardsInDeck.Count + 1)}"];
        return opponent;
    }

    public override void Arrange(BattleSetting setting, List<Participant> participants)
    {
        // The battle gets its own copy, so changes to it do not reach the occurrence in the table.
        var occurrence = setting.fairBattleMain = Serializer.DeepClone(EventOf(participants));
        var rules = occurrence.GetDetailExcel()!;
        DrawBoardAndSeats(setting, participants, rules.randomMapIDList);
        setting.startRule.AbsorbWithStartFightData(
            participants.Index().ToDictionary(static seat => seat.Index, seat => seat.Item.Entry.intervalManager?.ValidAt(Now)), rules.battleStartId);

        foreach (var participant in participants)
        {
            Equalise(participant, rules);
            // A computer opponent keeps the win count that MakeOpponent drew.
            if (participant.IsPerson) participant.Entry.playerInfo.winCount = WinsOf(participant, occurrence);
        }
    }

    /// <summary>
    /// Works on a new deck and then swaps it in. Promoting a card can change the hero, in which
    /// case the skin has to follow.
    /// </summary>
    private void Equalise(Participant participant, PvPFairFightDetailExcelEntity rules)
    {
        var info = participant.Entry.playerInfo;
        var deck = new DeckDBEntity(info.playerDeck);
        deck.UpdateDeckDataByOneAdditionalData(rules.PromotedCard(int.Parse(participant.Entry.otherParams![1])));
        if (deck.CharacterCardId != info.playerDeck.CharacterCardId)
            info.charModelID = Accounts.Peek(participant.Key)!.Data.GetNowActiveCharSkinID(deck.CharacterCardId);

        info.playerDeck = deck;
        // The promoted card may be absent from the player's own level table, so the ids of the
        // deck are joined in. Union drops duplicates, on which ToDictionary would throw: a table
        // of 1 and 2 with a deck of 2 and 9 gives 1, 2 and 9.
        info.playerCardsLevelTable = info.playerCardsLevelTable.Keys
            .Union([deck.CharacterCardId, .. deck.CardsInDeck.Values.Select(static card => card.CardId)])
            .ToDictionary(static id => id, rules.LevelOf);
        info.playerAccountLevel = rules.playerLevel;
        info.wrapperForGrowthLv = new WrapperForOverrideGrowthLv();
    }

    /// <summary>The opening hours have ended. A search takes seconds, so only those that begin just before the end need this.</summary>
    private void SendAway(string playerKey)
    {
        // The event is sent only if the player was really taken out of the queue, so somebody
        // already matched is not told that it closed.
        if (Get<MatchQueue>().Remove(playerKey, this)) Server.Send(playerKey, new PvPFairFightCloseEvent(GameOPResultCode.PvPFairFight_EventClose));
    }

    private int WinsOf(Participant person, PvPFairFightEventMainDBEntity occurrence) =>
        Accounts.Peek(person.Key)!.Data.GetCurrentPvPFairFightRoundData(occurrence.key)?.thisRoundWinTime ?? 0;

    private PvPFairFightEventMainDBEntity EventOf(IReadOnlyList<Participant> seated) =>
        Get<FairFightEvents>().Peek(int.Parse(seated[0].Entry.otherParams![0]))!;
}
