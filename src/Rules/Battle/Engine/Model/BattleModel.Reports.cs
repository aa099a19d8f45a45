namespace ZarnGame;

// Statistics, mission progress, points and training states.
public partial class BattleModel
{
    public void AddMissionProgress(int playerIndex, EMissionRuleType ruleType, int progress, string secondParam) =>
        throw new NotImplementedException();

    public void AddMissionProgress(string playerKey, EMissionRuleType ruleType, int progress, string secondParam) =>
        OnAddMissionProgress?.Invoke(playerKey, ruleType, progress, secondParam);

    public void Log(ELogType type, int playerIdx, int value)
    {
        if (!ISAIUSE) logger.Log(type, playerIdx, value);
    }

    public void Log(ELogType type, int intKey, int playerIdx, int value)
    {
        if (!ISAIUSE) logger.LogWithTypeAndIntKey(type, intKey, playerIdx, value);
    }

    public void RecalculatePoint() => throw new NotImplementedException();

    public List<(SingleBattle_PointExcelEntity row, long points)>? GetScorePoints(int playerIndex) => throw new NotImplementedException();

    public ML_State GetMLState(int urIndex) => throw new NotImplementedException();
}
