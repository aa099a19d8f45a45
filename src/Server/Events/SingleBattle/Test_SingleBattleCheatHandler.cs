/*
 * Sets or clears a player's score in a run by way of the same Add that real battles use.
 * SingleBattleAccountStages calls AddScore directly, without the phase check and the lower limit
 * of 0 that Handle applies.
 */
namespace ZarnGame.Server;

/// <summary>Gives the sender a score without a battle, or takes their score away. Reward steps are marked as reached, but not paid.</summary>
public sealed class Test_SingleBattleCheatHandler : RequestHandler<Test_SingleBattleCheatRequest, Test_SingleBattleCheatResponse>
{
    protected override GameOPResultCode Handle(Test_SingleBattleCheatRequest request, Test_SingleBattleCheatResponse response, Account sender)
    {
        if (Get<SingleBattleRuns>().Peek(request.intParam) is not { } run) return GameOPResultCode.StartSingleMode_NoCorrespondingEvent;
        if (request.cheatType == ESingleBattleCheatType.ClearScore)
        {
            // The account's records have to go along with the table's, since Add measures the next
            // fight against them.
            Get<SingleBattleScores>().Remove(SingleBattleScores.KeyOf(run.key, sender.Key));
            sender.Data.ClearSingleBattleScore(run.key);
            return GameOPResultCode.Success;
        }
        if (run.GetState(Now) is not (ESingleBattleState.OpeningTime or ESingleBattleState.ClosingTime) and var phase)
            return phase.RefusalOf(ESingleBattleState.ALLOW_Score);

        response.newSingleEventData = AddScore(sender, run, Math.Max(0, request.longParam));
        return GameOPResultCode.Success;
    }

    public UpdateSingleBattleData AddScore(Account account, SingleBattleMainDBEntity run, long score)
    {
        // No replay belongs to this fight, hence the -1. The new row key still lets
        // GetSingleBattleRecordDeckHandler find the cards.
        var fight = new SingleBattleFightDBEntity
        {
            mainKey = run.key, playerKey = account.Key, fightTime = Now, score = score, recordKey = -1, recordPlayerKey = Get<ReplayStore>().NextRowKey(),
        };
        var cards = SingleBattleScores.CardsOf(account.Data.GetFirstDeckByType(EDeckType.Normal), id => account.Data.playerCard![id].CardLevel);
        var update = Get<SingleBattleScores>().Add(account, run, fight, cards);
        // Add leaves the account unchanged, so without this the next fight would be compared with
        // outdated records.
        ApplyBattleConclusionGOP.ApplySingleBattle(account.Data, update);
        return update;
    }
}
