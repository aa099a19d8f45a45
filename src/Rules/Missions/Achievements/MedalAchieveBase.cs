using System.Globalization;

namespace ZarnGame;

/// <summary>
/// An achievement's rule. It is made by the name of the mission's rule type, so each class is called like its value there.
/// </summary>
public abstract class MedalAchieveBase
{
    private const string NoParameter = "None";

    protected PlayerMissionDBEntity progressDB = new();
    protected string questId = "";
    protected MissionExcelEntity excel = new();

    public int requireProgress => excel.baseRequireProgress;

    public virtual EMedalRuleType mRuleType => EMedalRuleType.AlwaysFail;

    /// <summary>What one step adds.</summary>
    public virtual int progressValue => 1;

    public bool IsUniqueAndFinished => excel.IsUniqueAchieve && progressDB.isFinish;

    protected bool IsReached => progressDB.progress >= requireProgress;

    /// <param name="record">None for an achievement that the player hasn't begun.</param>
    public void SetData(MissionExcelEntity row, PlayerMissionDBEntity? record)
    {
        questId = row.id;
        excel = row;
        progressDB = record ?? new PlayerMissionDBEntity { mission_id = row.id };
    }

    /// <summary>Something has happened to the account.</summary>
    /// <returns>The player's record, when the rule listens to that.</returns>
    public virtual PlayerMissionDBEntity? HandleAchieve(int value, string strParam1) => null;

    /// <summary>A battle is over.</summary>
    /// <param name="storedAchieveProgress">What it has counted, by rule and parameter.</param>
    /// <returns>The player's record, when the battle has to do with the rule.</returns>
    public virtual PlayerMissionDBEntity? HandleAchieveWithBattle(Dictionary<EMissionRuleType, Dictionary<string, int>> storedAchieveProgress) => null;

    protected static int? Number(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : null;

    protected static int? CountOf(Dictionary<EMissionRuleType, Dictionary<string, int>> progress, EMissionRuleType rule, string parameter = NoParameter) =>
        progress.GetValueOrDefault(rule)?.TryGetValue(parameter, out int count) == true ? count : null;

    /// <summary>One step further, unless it is reached already.</summary>
    protected PlayerMissionDBEntity Step(bool advances)
    {
        if (advances && !IsReached) progressDB.progress += progressValue;
        return progressDB;
    }

    /// <summary>The same for a row of battles: one that doesn't count begins it anew.</summary>
    protected PlayerMissionDBEntity StepOrStartAgain(bool advances)
    {
        if (!advances && !IsReached) progressDB.progress = 0;
        return Step(advances);
    }
}
