/*
 * Gives the mates their voice in the union chat. Welcome and AnswerLater react to people through
 * SayLater, which waits a few seconds, while Chat is a deed that CatchUp runs when its time has
 * come. All of them choose their words with Line, and a mate takes the open gifts before speaking.
 */
namespace ZarnGame.Server;

// Mates make small talk, share their decks, greet newcomers and answer.
internal sealed partial class UnionMates
{
    private const string LineCategory = "UnionMateLine";
    private const int FewestSecondsToAnswer = 3;
    private const int MostSecondsToAnswer = 10;

    /// <summary>The unions in which an answer is on its way; a burst of messages gets one.</summary>
    private readonly HashSet<int> answering = [];

    public void Welcome(UnionRecord union, Account newcomer)
    {
        if (!newcomer.IsComputer) SayLater(union, "Welcome", newcomer);
    }

    /// <summary>People who have each other to talk to are not interrupted.</summary>
    public void AnswerLater(UnionRecord union, Account sender, ChatLogType kind)
    {
        // Exactly one member must be online; with two or more nobody is answered.
        if (union.MemberKeys.Count(Server.Presence.IsOnline) == 1) SayLater(union, $"Answer{kind}", sender);
    }

    private void SayLater(UnionRecord union, string topic, Account person)
    {
        // Only the keys are kept for the delayed call, which looks up union and person afresh, as
        // the union may be gone by then.
        var (key, personKey) = (union.Key, person.Key);
        if (!answering.Add(key)) return;
        // A key left behind after a rollback would block all later answers in this union.
        Server.OnRollback(() => answering.Remove(key));
        Server.After(TimeSpan.FromSeconds(RandomGenerator.nextInt(FewestSecondsToAnswer, MostSecondsToAnswer + 1)), () =>
        {
            // Released first, so that the return below can't leave the union blocked.
            answering.Remove(key);
            if (Get<UnionTable>().Find(key) is not { } present || AnyMate(present) is not { } mate) return;
            TakeGifts(present, mate);
            Get<UnionLogs>().Add(present, mate.Player, ChatLogType.Chat, [Line(present, topic, Accounts.Peek(personKey)!.Player.AccountName)]);
        });
    }

    private void Chat(UnionRecord union, DateTime time)
    {
        const int OneDeckIn = 9;
        // Set before the return, so that a union without mates doesn't keep this deed due forever.
        union.NextChatTime = time + Minutes(40, 180);
        if (AnyMate(union) is not { } mate) return;
        TakeGifts(union, mate);
        if (RandomGenerator.nextInt(0, OneDeckIn) == 0) ShareDeck(union, mate, time);
        else Get<UnionLogs>().Add(union, mate.Player, ChatLogType.Chat, [Line(union, "Talk")], time);
    }

    private void ShareDeck(UnionRecord union, Account mate, DateTime time)
    {
        var deck = mate.Data.playerDeck!.Values.First();
        // The character card goes first. Levels come from the mate's own collection, so each card
        // of the deck must be in it.
        List<DeckCard> cards =
        [
            .. deck.GetCardsList().Select(static card => card.CardId).Prepend(deck.CharacterCardId)
                .Select(id => new DeckCard { cardID = id, cardLevel = mate.Data.playerCard![id].CardLevel }),
        ];
        Get<UnionLogs>().Add(union, mate.Player, ChatLogType.ShareDeck, [UrlBuildAndParse.GenerateShareDeckURL(cards, Line(union, "Deck"))], time);
    }

    /// <summary>One of the topic's lines, if possible one that isn't in the chat yet. Each reader sees it in their own language.</summary>
    private static string Line(UnionRecord union, string topic, params string[] values)
    {
        // The underscore ends the topic: "Talk" finds "Talk_1" but not "Talker_1".
        var lines = Localizer.getLocalizationInCategory(LineCategory)!.Keys.Where(id => id.StartsWith(topic + "_", StringComparison.Ordinal))
            .Select(id => LocalizeTagConverter.CreateTagFromCategoryAndID(LineCategory, id, values)).ToList();
        // One entry fewer than there are lines: of five lines, the last four entries can rule out
        // four at most. Whole tags are compared, values included, so a greeting with another name
        // counts as fresh.
        var latest = union.Data.unionLogData.Values.OfType<UnionChatLogData>().OrderBy(static log => log.LogKey).TakeLast(lines.Count - 1);
        var fresh = lines.Except(latest.Select(static log => log.Message)).ToList();
        return RandomGenerator.GetRandomOneElementFromList(fresh.Count > 0 ? fresh : lines)!;
    }
}
