/*
 * Applies a claimed win or loss to the sender's ladder record. It puts the result and the rating
 * change into a conclusion, which ApplyBattleConclusionGOP carries out on the player's data.
 */
namespace ZarnGame;

/// <summary>Settles a ladder battle that was never played: the counts and the rating.</summary>
public sealed class Test_BattleHandler : RequestHandler<Test_BattleRequest, Test_BattleResponse>
{
    /// <summary>
    /// Added for a win and taken off for a loss, then held between 0 and the ladder's maximum: a
    /// loss at 20 gives 0, not -10.
    /// </summary>
    private const int RatingChange = 30;

    protected override GameOPResultCode Handle(Test_BattleRequest request, Test_BattleResponse response, Account sender)
    {
        // The deck only has to exist; nothing below reads it. A player without a deck table is
        // refused too.
        if (sender.Data.playerDeck?.ContainsKey(request.deckIndex) != true)
            return GameOPResultCode.PlayerDontHaveDeckError;
        var player = sender.Player;
        int highest = GameDefinitions.Instance.GetMaxEloPointByArenaType(EArenaType.Standard);
        (response.isWin, response.afterElo) = (request.isWin, Math.Clamp(player.ELO + (request.isWin ? RatingChange : -RatingChange), 0, highest));

        var conclusion = new BattleConclusionContainer();
        conclusion.AddItem(new BattleConclusion_NormalWinLose { normalWinLose = request.isWin ? EBattleResult.Win : EBattleResult.Lose });
        conclusion.AddItem(new BattleConclusion_ELO([EBattleConclusionParam.ELO_Normal])
        {
            eloTable = { [sender.Key] = new() { originElo = player.ELO, afterElo = response.afterElo, originHighestElo = player.HighestELO } },
        });
        return new ApplyBattleConclusionGOP(conclusion).execute(sender.Data);
    }
}
