/*
 * Orders heroes' owners by card level, then by pieces: StandingOf packs both into one number for
 * sorting accounts, while RowOf and Rank carry them through the card's own item and container
 * types.
 */
namespace ZarnGame.Server;

/// <summary>Ranks the owners of the card whose id is the board's first parameter.</summary>
internal sealed class CardBoard : BoardKind
{
    public override bool Serves(GeneralLeaderBoardExcelEntity board) => board.leaderboardType == EGeneralLeaderBoardType.CardLevelAndFragment;

    public override LeaderBoardGeneral_ItemDBEntity? RowOf(GeneralLeaderBoardExcelEntity board, Account account) =>
        account.Data.playerCard?.GetValueOrDefault(int.Parse(board.param1)) is { } card
            ? new CardLevelAndFragment_LeaderboardItem(account.Key, card.CardLevel, card.CardPiece).GetItemDBEntity()
            : null;

    /// <summary>
    /// The level fills the bits above the low 32, so pieces only break ties: level 3 with 40 pieces
    /// gives 3 * 2^32 + 40, below level 4 with none.
    /// </summary>
    public override long? StandingOf(GeneralLeaderBoardExcelEntity board, Account account) =>
        account.Data.playerCard?.GetValueOrDefault(int.Parse(board.param1)) is { } card ? card.CardLevel * (1L << 32) + card.CardPiece : null;

    public override List<BoardPlace> Rank(IEnumerable<LeaderBoardGeneral_ItemDBEntity> rows, int cap) =>
        Rank(new CardLevelAndFragment_LeaderboardContainer(cap), rows.Select(static row => new CardLevelAndFragment_LeaderboardItem(row)));
}
