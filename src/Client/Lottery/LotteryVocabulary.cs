using Engine;
using static ZarnGame.ETutorialActionType;
using static ZarnGame.ETutorialConditionType;

namespace ZarnGame.Client;

/// <summary>Lets the lobby show the results of draws that the player has missed.</summary>
internal sealed class LotteryVocabulary : TutorialVocabulary
{
    /// <summary>Each round is asked for once per login, so that a refusal doesn't repeat for ever.</summary>
    private static readonly WorldLocal<(PlayerData? Player, int? Round)> LastAsked = new();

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

    private static int? Pending => LotteryTickets.RoundToCollect(Player) is var key && LastAsked.Value != (Player, key) ? key : null;

    private static void ShowResult()
    {
        LastAsked.Value = (Player, LotteryTickets.RoundToCollect(Player));
        GetLotteryRequestAndResponseHandler.ShowUncollectedResult();
    }
}
