using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>What people have spent in the rounds of the payment event's boards that are not paid out yet.</summary>
public sealed class PayRankScoreTable() : RecordTable<string, PayRankScoreTable.Round>("payment_board_rounds")
{
    protected override bool KeepsDates => true;

    /// <summary>For reading only.</summary>
    public IEnumerable<PayRankLeaderBoardScoreDBEntity> Of(PayRankLeaderBoardSubDBEntity board) => Peek(KeyOf(board))?.Scores.Values.AsEnumerable() ?? [];

    /// <summary>For reading only; <c>null</c> if the player has spent nothing.</summary>
    public PayRankLeaderBoardScoreDBEntity? Of(PayRankLeaderBoardSubDBEntity board, string playerKey) =>
        Peek(KeyOf(board))?.Scores.GetValueOrDefault(playerKey);

    public void Add(PayRankLeaderBoardSubDBEntity board, string playerKey, long amount)
    {
        var scores = (Find(KeyOf(board)) ?? Put(KeyOf(board), new Round { Board = board })).Scores;
        scores.TryAdd(playerKey, new() { playerKey = playerKey, twdLeaderBoardSubKey = board.key });
        scores[playerKey].score += amount;
        scores[playerKey].refreshTime = Now;
    }

    public void Remove(PayRankLeaderBoardSubDBEntity board) => Remove(KeyOf(board));

    private static string KeyOf(PayRankLeaderBoardSubDBEntity board) => $"{board.subLeaderBoardID}/{board.key}";

    [ProtoContract]
    public sealed class Round
    {
        [ProtoMember(1, IsRequired = true)] public PayRankLeaderBoardSubDBEntity Board { get; set; } = new();

        /// <summary>By player.</summary>
        [ProtoMember(2)] public Dictionary<string, PayRankLeaderBoardScoreDBEntity> Scores { get; set; } = [];
    }
}
