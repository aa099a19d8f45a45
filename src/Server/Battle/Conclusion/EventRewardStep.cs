using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>The extra reward for ladder battles while the player's battle event runs.</summary>
public sealed class EventRewardStep : ConclusionStep
{
    /// <summary>Tells the result screen to show the reward as the event's.</summary>
    private const string Mark = "EventReward";

    public override void AddTo(Conclusion conclusion)
    {
        if (conclusion.Outcome.Mode.RatingFlag != EBattleConclusionParam.ELO_Normal
            || conclusion.Account.Data.battleEventData is not { } current || Now < current.startTime || Now > current.endTime) return;
        var updated = Serializer.DeepClone(current);
        foreach (var record in updated.eventRewardRecords)
        {
            var rule = AdditionalRewardExcelManager.Instance.GetDataByID(record.rewardId);
            if (rule?.GetFinalRewards(conclusion.Rating.originElo, record, conclusion.Result == EBattleResult.Win) is not { } reward) continue;
            reward.stringParam = Mark;
            conclusion.AddReward(EBattleConclusionParam.Reward_AdditionResource_ByEvent, reward).battleEventData = updated;
        }
    }
}
