/*
 * Connects the tutorial system to uncollected lottery results. The conditions report whether the
 * waiting round is the current or an earlier one, and both actions show the result and note the
 * round as offered, so that it doesn't come up again.
 */
using static ZarnGame.ETutorialActionType;
using static ZarnGame.ETutorialConditionType;

namespace ZarnGame.Client;

/// <summary>Lets the lobby show the results of draws that the player has missed.</summary>
internal sealed class LotteryVocabulary : TutorialVocabulary
{
    /// <summary>
    /// A condition holds by giving true and fails by giving null. Comparing with a missing key is
    /// false, so no waiting round means null.
    /// </summary>
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [HasCurrentUngetLotteryReward] = _ => Pending is { } key && key == Player.currentLottery!.key ? true : null,
        [HasLastUngetLotteryReward] = _ => Pending < Player.currentLottery?.key ? true : null,
    };

    protected override Dictionary<ETutorialActionType, Action<TutorialActionData>> OwnActions => new()
    {
        [CheckCurrentLotteryTicket] = static _ => ShowResult(),
        [CheckLastLotteryTicket] = static _ => ShowResult(),
    };

    private static int? Pending => LotteryTickets.RoundToCollect(Player) is { } key && !WasOffered(NameOf(key)) ? key : null;

    private static void ShowResult()
    {
        // Noted before the result is shown, after which Pending gives null for this round.
        if (LotteryTickets.RoundToCollect(Player) is { } key) MarkOffered(NameOf(key));
        GetLotteryRequestAndResponseHandler.ShowUncollectedResult();
    }

    private static string NameOf(int round) => $"LotteryResult/{round}";
}
