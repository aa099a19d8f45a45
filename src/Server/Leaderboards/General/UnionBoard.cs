using System.Globalization;

namespace ZarnGame.Server;

/// <summary>Ranks unions by the sum of their members' ratings. A union's row is the own row of all its members.</summary>
internal sealed class UnionBoard : BoardKind
{
    public override bool Serves(GeneralLeaderBoardExcelEntity board) => board is { leaderboardType: EGeneralLeaderBoardType.Basic, param1: "UnionScore" };

    public override IEnumerable<LeaderBoardGeneral_ItemDBEntity> Scores(GeneralLeaderBoardExcelEntity board)
    {
        Get<Contestants>().GrowComputers();
        return Get<Unions>().All().Select(RowOf).OfType<LeaderBoardGeneral_ItemDBEntity>();
    }

    public override LeaderBoardGeneral_ItemDBEntity? RowOf(GeneralLeaderBoardExcelEntity board, Account account) =>
        Get<Unions>().PeekOf(account.Key) is { } union ? RowOf(union) : null;

    /// <summary>Accounts aren't sorted for it.</summary>
    public override long? StandingOf(GeneralLeaderBoardExcelEntity board, Account account) => null;

    public override IEnumerable<string> PlayersOf(string key) => Get<Unions>().Peek(int.Parse(key, CultureInfo.InvariantCulture))?.MemberKeys ?? [];

    public override string? KeyOf(Account account) => Get<Unions>().PeekOf(account.Key) is { } union ? $"{union.Key}" : null;

    /// <summary>A union that was dissolved after its board froze has a row without a name.</summary>
    public override GeneralLeaderboardItem Describe(BoardPlace place) => new()
    {
        rank = place.Rank,
        score = place.Score,
        unionData = Get<Unions>().Peek(int.Parse(place.Key, CultureInfo.InvariantCulture)) is { } union ? new(union.Settings) : null,
    };

    private LeaderBoardGeneral_ItemDBEntity? RowOf(UnionRecord union) => Counted($"{union.Key}", union.MemberKeys.Sum(key => Accounts.Peek(key)!.Player.ELO));
}
