namespace ZarnGame;

// What battles pay up to a limit for each day.
public partial class PlayerData
{
    /// <param name="group">The main id of rows in the table of battle gains.</param>
    public int GetBattleGainOfToday(string group, FinalRewardType type) =>
        playerBattleGainResource?.GetValueOrDefault(TimeControl.GetNowTime().Date)?.GetValueOrDefault((group, (type, "")))?.intParam ?? 0;

    /// <summary>Notes the day's sum that the reward carries. Earlier days are forgotten.</summary>
    internal void NoteBattleGain(SingleFinalRewardData reward)
    {
        var today = TimeControl.GetNowTime().Date;
        var gains = playerBattleGainResource?.GetValueOrDefault(today) ?? [];
        gains[(reward.fromBattleGainResourceID, (reward.rewardType, ""))] = new()
        {
            battleGainResourceId = reward.fromBattleGainResourceID,
            rewardType = reward.rewardType,
            playerKey = playerDBEntity!.PlayerKey,
            culDate = today,
            intParam = reward.intParam,
        };
        playerBattleGainResource = new() { [today] = gains };
    }
}
