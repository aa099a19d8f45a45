namespace ZarnGame.Server;

/// <summary>Ranks the party rating of the running season.</summary>
internal sealed class PartyBoard : BoardKind
{
    public override bool Serves(GeneralLeaderBoardExcelEntity board) => board.leaderboardType == EGeneralLeaderBoardType.Party;

    public override IEnumerable<LeaderBoardGeneral_ItemDBEntity> Scores(GeneralLeaderBoardExcelEntity board)
    {
        var seasonKey = Get<PartySeasons>().Current()?.key;
        return Get<Contestants>().BestOn(board).Select(account => RowIn(seasonKey, account)).OfType<LeaderBoardGeneral_ItemDBEntity>();
    }

    /// <summary>Those of the running season come before all that have been away since an earlier one.</summary>
    public override long? StandingOf(GeneralLeaderBoardExcelEntity board, Account account) =>
        account.Data.ffaPlayerData is { nowElo: > 0 } record ? record.mainkey * (1L << 32) + record.nowElo : null;

    public override LeaderBoardGeneral_ItemDBEntity? RowOf(GeneralLeaderBoardExcelEntity board, Account account) =>
        RowIn(Get<PartySeasons>().Current()?.key, account);

    public override List<BoardPlace> Rank(IEnumerable<LeaderBoardGeneral_ItemDBEntity> rows, int cap) =>
        Rank(new Party_LeaderboardContainer(cap), rows.Select(static row => new Party_LeaderboardItem(row)));

    /// <summary>A person who has been away still holds the rating of an earlier season. Computer accounts belong to every season.</summary>
    private static LeaderBoardGeneral_ItemDBEntity? RowIn(int? seasonKey, Account account) =>
        account.Data.ffaPlayerData is { nowElo: > 0 } record && (account.IsComputer || record.mainkey == seasonKey)
            ? new Party_LeaderboardItem(account.Key, record.nowElo).GetItemDBEntity()
            : null;
}
