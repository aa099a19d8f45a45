/*
 * Fixes four seats and the FFA ladder for its subclasses, which add their own admission, opponents
 * or teams.
 */
namespace ZarnGame.Server;

/// <summary>The modes on the party boards. Players are matched by their party rating.</summary>
public abstract class FourPlayerMode(EGameMode gameMode) : BattleMode(gameMode)
{
    public override int SeatCount => 4;

    public override EArenaType Ladder => EArenaType.FFA;

    /// <summary>
    /// Passes no deck type, whereas PartyMode passes Night.
    /// </summary>
    public override GameOPResultCode Admit(StartMatchmakingRequest request, StartMatchmakingResponse response, Account sender) =>
        CheckDeck(sender.Data, request.mmInputData!.usingDeckKey, type: null);

    /// <summary>
    /// A player without party data counts as rating 0.
    /// </summary>
    public override int RatingOf(PlayerData data) => data.ffaPlayerData?.nowElo ?? 0;

    public override ZezMM_MatchingData MakeEntry(Account account, int deckKey, List<string> otherParams)
    {
        var entry = base.MakeEntry(account, deckKey, otherParams);
        // Replaces whatever highest rating the base entry carried with the current one.
        entry.playerInfo.highestELO = entry.eloValue;
        return entry;
    }
}
