/*
 * Reports what happens in a battle to the logger, the mission callback, the point table and the
 * learner. Statistics and the index-based mission report are silenced on an AI's copy. Points are
 * counted by the battle's rules, either stored per player by RecalculatePoint or listed rule by
 * rule by GetScorePoints.
 */
namespace ZarnGame;

// Statistics, mission progress, points and training states.
public partial class BattleModel
{
    public void AddMissionProgress(int playerIndex, EMissionRuleType ruleType, int progress, string secondParam)
    {
        if (!ISAIUSE && getPlayer(playerIndex) is { } player) AddMissionProgress(player.info.playerAccountId, ruleType, progress, secondParam);
    }

    /// <summary>
    /// Takes the account key directly and doesn't look at ISAIUSE; that test is in the overload
    /// with the player index, which ends up here.
    /// </summary>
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

    /// <summary>
    /// Created on first use with entries for players 0 and 1; RecalculatePoint adds further indexes
    /// by assignment.
    /// </summary>
    private Dictionary<int, long> Points => playerIndexPointDic ??= new() { [0] = 0, [1] = 0 };

    public void RecalculatePoint()
    {
        // Leaving before Points is touched keeps the dictionary null in a battle without rules.
        if (allPointRules.Count == 0) return;
        for (var i = 0; i < players.Count; i++) Points[i] = CountPoints(i);
    }

    // Apart, because its lambda would cost every call an allocation, and only scored battles have rules.
    private long CountPoints(int playerIndex) => allPointRules.Sum(rule => rule.count(rule.row, this, playerIndex));

    /// <returns>null if the battle has no point rules or the player is unknown.</returns>
    public List<(SingleBattle_PointExcelEntity row, long points)>? GetScorePoints(int playerIndex)
    {
        if (allPointRules.Count == 0 || getPlayer(playerIndex) == null) return null;
        // Read just to create the dictionary; the list below is counted afresh and doesn't use the
        // stored totals.
        _ = Points;
        return allPointRules.ConvertAll(rule => (rule.row, rule.count(rule.row, this, playerIndex)));
    }

    /// <param name="urIndex">The learner's player.</param>
    public ML_State GetMLState(int urIndex)
    {
        var state = new ML_State { currentTurn = turnCount, currentPlayerIndex = currentPlayerIndex, mapData = mapData.GetMLState() };
        if (players.Count == 2)
        {
            state.aiPlayerData = players[urIndex].GetMLState();
            // 1 - urIndex is the other of two players: 0 gives 1, and 1 gives 0. With any other
            // number of players both player states stay as ML_State made them.
            state.enemyPlayerData = players[1 - urIndex].GetMLState();
        }
        return state;
    }
}
