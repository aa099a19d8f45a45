namespace ZarnGame.Server;

/// <summary>What computer accounts write to their friends.</summary>
internal sealed class ComputerFriends : ServerService
{
    private const string Category = "ComputerFriendLines";

    /// <summary>Conversations in which an answer is being typed; further messages meanwhile get none of their own.</summary>
    private readonly HashSet<(string Computer, string Person)> typing = [];

    /// <summary>How long a computer takes to answer an invitation.</summary>
    public static TimeSpan AnswerDelay() => TimeSpan.FromSeconds(RandomGenerator.nextDouble(2, 6));

    /// <summary>The keys of the computer accounts, nearest rating first. Each account is made when its key is read.</summary>
    public IEnumerable<string> NearestTo(Account person) => ProfilesNearestTo(person).Select(profile => Get<ComputerPlayers>().PeekAt(profile).Key);

    public IEnumerable<ComputerProfile> ProfilesNearestTo(Account person) =>
        Get<ComputerPlayers>().Profiles.OrderBy(profile => Math.Abs(profile.HomeRating - person.Player.ELO));

    /// <summary>A new friend says hello, and offers its invitation code to a player who can still use one.</summary>
    public void Greet(string computerKey, string personKey) =>
        Write(computerKey, personKey, () => Line(Accounts.Peek(personKey)!.Player.hasUsedInvitation ? "Hello" : "Code", computerKey, personKey));

    public void Thank(string computerKey, string personKey) => Write(computerKey, personKey, () => Line("Gift", computerKey, personKey));

    public void Answer(string computerKey, string personKey, string text) => Write(computerKey, personKey, () => UrlBuildAndParse.IsEmoji(text)
        ? UrlBuildAndParse.ParseEmojiString(EchoOf(UrlBuildAndParse.ResolveEmojiId(text)))
        : Line(TopicOf(text, personKey), computerKey, personKey));

    /// <summary>One of the lines "Topic1", "Topic2" … in the person's language. {0} is their name, {1} the computer's invitation code.</summary>
    public string Line(string topic, string computerKey, string personKey)
    {
        var lines = Enumerable.Range(1, int.MaxValue).Select(number => TextFor(personKey, $"{topic}{number}")).TakeWhile(static line => line != "").ToList();
        var line = RandomGenerator.GetRandomOneElementFromList(lines) ?? "…";
        return string.Format(line, Accounts.Peek(personKey)!.Player.AccountName, Accounts.Peek(computerKey)!.Player.invitationCode);
    }

    private static string EchoOf(string emojiId)
    {
        var emojis = MotionEmojiExcelManager.Instance;
        var mood = emojis.GetDataByID(emojiId)!.emojiType;
        return RandomGenerator.GetRandomOneElementFromList(emojis.GetList().FindAll(row => row.emojiType == mood && row.getPath != EEmojiGetPath.Event))?.ID
            ?? emojiId;
    }

    private string TopicOf(string text, string personKey)
    {
        if (UrlBuildAndParse.IsDeckURL(text)) return "Deck";
        if (UrlBuildAndParse.IsReplayURL(text)) return "Replay";
        if (UrlBuildAndParse.IsInviteURL(text)) return "Union";
        return ((string[])["Battle", "Hello", "Thanks"]).FirstOrDefault(Mentions) ?? (text.TrimEnd() is [.., '?' or '？'] ? "Question" : "Talk");

        // Latin cues count as whole words only.
        bool Mentions(string topic) => TextFor(personKey, $"{topic}Cues").Split(' ', StringSplitOptions.RemoveEmptyEntries).Any(cue =>
            char.IsAscii(cue[0]) ? text.Split([' ', ',', '.', '!', '?']).Contains(cue, StringComparer.OrdinalIgnoreCase) : text.Contains(cue));
    }

    private string TextFor(string personKey, string id) =>
        LocalizationConverter.GetLanguage(Accounts.Peek(personKey)!.Data.playerSetting?.language ?? "")?.GetValueOrDefault(Category) is { } lines
            ? lines.GetValueOrDefault(id, "")
            : Localizer.GetLocalization(Category, id);

    private void Write(string computerKey, string personKey, Func<string> compose)
    {
        var talk = (computerKey, personKey);
        if (!typing.Add(talk)) return;
        Server.OnRollback(() => typing.Remove(talk));
        Server.After(TimeSpan.FromSeconds(RandomGenerator.nextDouble(3, 10)), () =>
        {
            typing.Remove(talk);
            if (Get<Friendships>().AreFriends(computerKey, personKey)) Get<PrivateMessages>().Deliver(computerKey, personKey, compose());
        });
    }
}
