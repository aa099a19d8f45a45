/*
 * Reads the finished outcome and adds the mode and card items unconditionally, the result and
 * replay items only under their conditions.
 */
namespace ZarnGame.Server;

/// <summary>The items that every battle has: mode, result, cards used, and the replay's key.</summary>
public sealed class ResultStep : ConclusionStep
{
    public override void AddTo(Conclusion conclusion)
    {
        var (items, battle) = (conclusion.Items, conclusion.Outcome.Battle);
        items.AddItem(new BattleConclusion_Basic { result = GameOPResultCode.Success, gameMode = conclusion.GameMode });
        // Both the battle's setting and its mode must count the result, or the item is left out.
        if (battle.battleSetting.CountsForAccount && conclusion.Outcome.Mode.CountsResult)
            items.AddItem(new BattleConclusion_NormalWinLose { normalWinLose = conclusion.Result });
        items.AddItem(new BattleConclusion_UpdateCard([EBattleConclusionParam.UpdateCard_ExpertPoint])
        {
            cardExpertPointTable = battle.dataModel.logger.GetLogTableFromSecondLogger(ELogType.ExpertPointGet, conclusion.SeatIndex),
        });
        // BattleRoom.Finish sets the key before it concludes the seats. ConcludeLeavers sets none,
        // so this check covers players who are concluded early.
        if (conclusion.Outcome.ReplayKey is { } key)
            items.AddItem(new BattleConclusion_Replay { replayRecordKey = key, startTime = battle.startTime, finishTime = battle.finishTime });
    }
}
