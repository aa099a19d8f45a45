/*
 * Exercises the ranking containers: shared ranks, the cap, removal and the stored form of scores.
 * Board fills a container one record at a time, and Window turns a stretch of it into text such as
 * "a1 c2", the key followed by the rank. A rank of -2 marks an item that is held but lies past the
 * cap.
 */
namespace ZarnGame;

public sealed class LeaderBoardContainerTests
{
    private static Achievement_LeaderboardItem Item(string key, int score) => new() { key = key, score = score };

    /// <summary>The keys are "a", "b" … in the order of the scores.</summary>
    private static Achievement_LeaderboardContainer Board(int cap, params int[] scores)
    {
        var board = new Achievement_LeaderboardContainer(cap);
        foreach (var (index, score) in scores.Index()) board.AddOrModify_SingleRecord(Item($"{(char)('a' + index)}", score));
        return board;
    }

    private static string Window(Achievement_LeaderboardContainer board, int start = 0, int count = 20) =>
        string.Join(' ', board.GetContentStartFrom(start, count).Select(static item => $"{item.key}{item.rank}"));

    /// <summary>
    /// Tied items share a rank and the next one skips ahead, so 10, 7, 7, 3 gives 1, 2, 2, 4. The
    /// cap doesn't split a tie: with a cap of 3, all three eights stay ranked behind the nine.
    /// </summary>
    [Theory]
    [InlineData(9, new[] { 10, 7, 7, 3 }, "a1 c2 b2 d4")]
    [InlineData(2, new[] { 6, 9, 7, 8 }, "b1 d2 c-2 a-2")]
    [InlineData(3, new[] { 9, 8, 8, 8, 7 }, "a1 d2 c2 b2 e-2")]
    [InlineData(9, new[] { 0, -5 }, "a1 b2")]
    [InlineData(9, new int[0], "")]
    public void EqualScoresShareARankAndTheCapKeepsThemTogether(int cap, int[] scores, string expected) => Assert.Equal(expected, Window(Board(cap, scores)));

    [Fact]
    public void AnItemPastTheCapComesBackOnlyWhenItIsStoredAgainAndThenOnlyOnce()
    {
        var board = Board(2, 9, 8, 7, 6);
        Assert.Equal("b2 c-2", Window(board, 1, 2));
        // Removal goes by key, since the score 0 passed here differs from the stored 8. Item c is
        // past the cap, so removing it reports false and it stays in the window.
        Assert.True(board.Remove_SingleRecord(Item("b", 0)));
        Assert.False(board.Remove_SingleRecord(Item("c", 7)));
        // GetRank counts from zero, unlike the rank on an item; -1 means unknown and -2 past the
        // cap. The place that b left isn't handed to c.
        Assert.Equal((0, -1, -2), (board.GetRank("a"), board.GetRank("b"), board.GetRank("c")));

        // Storing d again with 20 brings it back in, above a.
        board.AddOrModify_SingleRecord(Item("d", 20));

        Assert.Equal(1, board.GetContentAndFillRank("d")!.rank);
        Assert.Equal("d1 a2 c-2", Window(board));
        Assert.Equal(["a:9", "c:7", "d:20"], board.GetItemDBEntities().Select(static row => $"{row.itemKey}:{row.scoreString}").Order());
        Assert.Equal("[Leaderboard] Max=2, kvTable=2, tree=2, out=2", board.DisplayStatus());
        Assert.Contains("node=c => ", board.GetStatus_All("test"));
    }

    /// <summary>
    /// The second key contains a soft hyphen, which culture-aware comparison ignores. With equal
    /// scores as well, such a comparison would take the two rows for one.
    /// </summary>
    [Fact]
    public void KeysThatACultureCallsEqualKeepTheirOwnRows()
    {
        var board = Board(9);
        board.AddOrModify_SingleRecord(Item("ann", 5));
        board.AddOrModify_SingleRecord(Item("an\u00ADn", 5));

        Assert.Equal(2, board.GetContentInRank_All().Count);
    }

    [Fact]
    public void CardAndPaymentScoresSurviveTheirStoredForm()
    {
        var cards = new CardLevelAndFragment_LeaderboardContainer(9);
        // Each item goes through its database form and back before it is added. Level is compared
        // before the number in brackets, and both as numbers: as text, 9 would beat 10 and 900
        // would beat 1000.
        foreach (var item in (CardLevelAndFragment_LeaderboardItem[])[new("a", 9, 900), new("b", 10, 5), new("c", 9, 1000)])
            cards.AddOrModify_SingleRecord(new(item.GetItemDBEntity()));
        var paid = new PayRank_LeaderBoardItem(new() { itemKey = "a", scoreString = "$1500" }, add: 200);

        Assert.Equal(["Lv.10 (5)", "Lv.9 (1000)", "Lv.9 (900)"], cards.GetContentStartFrom(0, 3).Select(static item => $"{item.score}"));
        Assert.Equal("$1700", paid.GetItemDBEntity().scoreString);
    }
}
