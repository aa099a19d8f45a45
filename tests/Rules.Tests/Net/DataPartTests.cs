/*
 * Checks how long texts are cut into parts of at most 32000 characters and joined again in a
 * table. The table tests mostly feed parts through Insert, which asserts that the part was
 * accepted and returns the joined text, or null while parts are missing; refusals are checked on
 * TryInsert directly. xUnit builds a new instance for each test case, so every case starts with an
 * empty table.
 */
namespace ZarnGame;

public class DataPartTests
{
    private readonly DataPartTable table = new();

    [Theory]
    [InlineData(0, new[] { 0 })]
    [InlineData(32000, new[] { 32000 })]
    [InlineData(32001, new[] { 32000, 1 })]
    public void ATextIsCutIntoParts(int length, int[] expected)
    {
        var parts = OperationBase.Split(new string('a', length)).ToList();
        // For 32001 characters this compares (32000, 0, False) and (1, 1, True). An empty text
        // still yields one last part of length 0.
        Assert.Equal(
            expected.Select((size, index) => (size, index, index == expected.Length - 1)),
            parts.Select(part => (part.Data.Length, part.Index, part.IsLast)));
    }

    [Fact]
    public void PartsJoinInIndexOrderWhateverArrivesBetweenThem()
    {
        Assert.Null(Insert(1, "c", 2, isLast: true));
        Assert.Null(Insert(1, "replaced", 0));
        Assert.Equal("other", Insert(2, "other", 0, isLast: true));
        Assert.Null(Insert(1, "wrong code", 1, code: 17));
        Assert.Null(Insert(1, "a", 0));
        // The joined text holds neither "replaced" nor "wrong code": a later part at the same
        // index wins, and a part with code 17 does not complete a message begun with code 16.
        Assert.Equal("abc", Insert(1, "b", 1));
        // Completion frees the id, so this last part opens a new message.
        Assert.Null(Insert(1, "c", 2, isLast: true));
    }

    [Fact]
    public void APartBeyondTheLastDoesNotStandInForAMissingOne()
    {
        // Two parts arrive and a last index of 1 asks for two, but index 0 is missing, so merely
        // counting parts would give a false result.
        Insert(1, "x", 3);
        Assert.Null(Insert(1, "b", 1, isLast: true));
    }

    [Theory]
    [InlineData(-1, 1)]
    [InlineData(4096, 1)]
    [InlineData(2_000_000_000, 1)]
    [InlineData(0, 32001)]
    public void ImpossiblePartsAreRefused(int index, int length) => Assert.False(table.TryInsert(1, 16, new string('a', length), index, true, out _));

    [Fact]
    public void UnfinishedMessagesAreLimitedInNumberAndSize()
    {
        for (var id = 0; id < DataPartTable.MaxUnfinished; id++) Insert(id, "a", 0);
        Assert.False(table.TryInsert(100, 16, "a", 0, false, out _));
        Assert.Equal("ab", Insert(0, "b", 1, isLast: true));

        // The limit covers the unfinished messages together: 3 held plus 3 is refused, 3 plus 1
        // fits, and finishing message 1 makes room for message 2.
        var small = new DataPartTable(maxLength: 5);
        Assert.True(small.TryInsert(1, 16, "abc", 0, false, out _));
        Assert.False(small.TryInsert(2, 16, "abc", 0, false, out _));
        Assert.True(small.TryInsert(1, 16, "d", 1, true, out _));
        Assert.True(small.TryInsert(2, 16, "abc", 0, false, out _));
    }

    private string? Insert(int id, string data, int index, bool isLast = false, int code = 16)
    {
        Assert.True(table.TryInsert(id, code, data, index, isLast, out string? text));
        return text;
    }
}
