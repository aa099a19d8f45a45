/*
 * Pins down the text format of the links that UrlBuildAndParse writes and reads for decks,
 * replays, union invitations and invitation codes. Most tests build a link, compare it or read it
 * back, then damage one part of it and check the refusal. The shared prefix is kept as a literal,
 * so a changed address or parameter order shows up here as a failing comparison.
 */
namespace ZarnGame;

public class ShareLinkTests
{
    private const string Web = "https://play.tolvane.invalid/deeplink/";

    [Fact]
    public void DeckLinkKeepsItsFormatAndReadsBack()
    {
        // The message travels as Base64 of its UTF-8 bytes, so 牌組 becomes 54mM57WE, and each card
        // is written as id-level with an underscore after it.
        var link = UrlBuildAndParse.GenerateShareDeckURL([new() { cardID = 1011, cardLevel = 3 }, new() { cardID = 8, cardLevel = 12 }], "牌組");

        Assert.Equal(Web + "?func=deck&card=1011-3_8-12_m=54mM57WE", link);
        // The custom scheme counts as a deck link just like the web address, while the same query
        // under a different host is refused.
        Assert.True(UrlBuildAndParse.IsDeckURL(link.Replace(Web, "tolvanefight://")));
        Assert.False(UrlBuildAndParse.IsDeckURL(link.Replace("tolvane", "other")));
        Assert.True(UrlBuildAndParse.ResolveDeckURL(link, out var cards, out string message));
        Assert.Equal([(1011, 3), (8, 12)], cards.Select(card => (card.cardID, card.cardLevel)));
        Assert.Equal("牌組", message);
    }

    /// <summary>
    /// Covers two overloads that judge damage differently. The list overload returns false for the
    /// level x or an id too large for an int. The DeckDBEntity overload still fills the deck: 8-x
    /// keeps card 8, while x-1, 777777-1, -8-1 and a 6 without a level are dropped. An undecodable
    /// message doesn't spoil the cards.
    /// </summary>
    [Theory]
    [InlineData("1011-1_8-x_6-1_m=", false, new[] { 8, 6 })]
    [InlineData("1011-1_x-1_99999999999-1_6-1_m=", false, new[] { 6 })]
    [InlineData("1021-1_1011-1_777777-1_-8-1_6_9-2_m=???", true, new[] { 9 })]
    public void DamagedDeckLinkStillGivesItsReadableCards(string body, bool readsAsList, int[] cards)
    {
        var link = Web + "?func=deck&card=" + body;

        Assert.Equal(readsAsList, UrlBuildAndParse.ResolveDeckURL(link, out _, out _));
        // The result is ignored on purpose, because what counts here is the deck that was filled
        // from the readable parts.
        UrlBuildAndParse.ResolveDeckURL(link, out DeckDBEntity deck);
        Assert.Equal(1011, deck.CharacterCardId);
        Assert.Equal(cards, deck.GetCardsList().Select(card => card.CardId));
    }

    [Fact]
    public void ReplayLinkNeedsAllItsNumbers()
    {
        var record = new BattleRecordDBEntity { key = 77, arenaLv = 4, gameMode = (EGameMode)3 };
        var link = UrlBuildAndParse.GenerateShareReplayURL(record, EReplayListType.Top, "a");

        // Enums are written as their numbers, so renumbering EReplayListType or EGameMode would
        // change the meaning of links already shared.
        Assert.Equal(Web + "?func=replay&battleKey=77&replayType=2&arenaLv=4&gameMode=3&m=YQ==", link);
        Assert.True(UrlBuildAndParse.ResolveReplayURL(link, out int key, out var type, out int arena, out var mode, out string message));
        Assert.Equal((77, EReplayListType.Top, 4, (EGameMode)3, "a"), (key, type, arena, mode, message));
        Assert.False(UrlBuildAndParse.IsReplayURL(link.Replace("gameMode=3&", "")));
        // 99999999999 doesn't fit an int, and the link must then be refused instead of throwing.
        Assert.False(UrlBuildAndParse.IsReplayURL(link.Replace("77", "99999999999")));
    }

    [Fact]
    public void UnionInvitationReadsBack()
    {
        var link = UrlBuildAndParse.GenerateInviteToUnionURL(12, "345", "Join us");

        Assert.True(UrlBuildAndParse.ResolveInviteToUnionURL(link, out int union, out string inviter, out string message));
        Assert.Equal((12, "345", "Join us"), (union, inviter, message));
        Assert.False(UrlBuildAndParse.IsInviteURL(link.Replace("key=12", "key=99999999999")));
    }

    [Fact]
    public void TheCodeIsTakenOutOfAWholeInvitation()
    {
        var link = UrlBuildAndParse.GenerateInvitationCodeURL("345", "K7QX2M", "Join us");

        // The code is found inside the whole pasted text, and a bare code is returned as it is. A
        // link that has lost its parameter name yields an empty string.
        Assert.Equal("K7QX2M", UrlBuildAndParse.InvitationCodeIn($"Ann invites you! Enter the code K7QX2M. {link}\n"));
        Assert.Equal("K7QX2M", UrlBuildAndParse.InvitationCodeIn("K7QX2M"));
        Assert.Equal("", UrlBuildAndParse.InvitationCodeIn(link.Replace("invitationCode=", "")));
    }

    /// <summary>
    /// Spaces around the text are tolerated, whereas wrong padding such as YQ= gives the fallback
    /// text UnknownMessage.
    /// </summary>
    [Theory]
    [InlineData("", "")]
    [InlineData(" YQ== ", "a")]
    [InlineData("YQ=", "UnknownMessage")]
    [InlineData("Y===", "UnknownMessage")]
    public void BadMessageDoesNotThrow(string encoded, string message) => Assert.Equal(message, UrlBuildAndParse.Base64Decode(encoded));
}
