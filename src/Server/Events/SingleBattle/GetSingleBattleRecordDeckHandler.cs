/*
 * Finds a hero and deck by row key, first among the stored best fights and then in the replays.
 */
namespace ZarnGame.Server;

/// <summary>The hero and deck behind a row of a board, or of any seat of a replay.</summary>
public sealed class GetSingleBattleRecordDeckHandler : RequestHandler<GetSingleBattleRecordDeckRequest, GetSingleBattleRecordDeckResponse>
{
    protected override GameOPResultCode Handle(GetSingleBattleRecordDeckRequest request, GetSingleBattleRecordDeckResponse response, Account sender)
    {
        var key = request.recordPlayerKey;
        // Only a missing score leads on to the replays; a stored one answers with its own cards.
        response.cards = Get<SingleBattleScores>().PeekAll($"WHERE deck_key = {key}").FirstOrDefault()?.Cards ?? CardsOfReplaySeat(key);
        return response.cards.Count > 0 ? GameOPResultCode.Success : GameOPResultCode.ReplayNotFound;
    }

    /// <summary>
    /// Picks the replay with the smallest last seat key that isn't below the key: with last seat
    /// keys 4 and 8, key 6 leads to the second. A key that no card there carries gives an empty
    /// list.
    /// </summary>
    private List<BattleRecordCardDBEntity> CardsOfReplaySeat(int key) =>
    [
        .. Get<ReplayTable>().PeekAll($"WHERE last_seat_key >= {key} ORDER BY last_seat_key LIMIT 1").SelectMany(static replay => replay.cards)
            .Where(card => card.recordPlayerKey == key && card.recordType != EBattleRecordCardType.Backup),
    ];
}
