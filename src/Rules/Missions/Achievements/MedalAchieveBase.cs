using System.Globalization;

namespace ZarnGame;

/// <summary>An achievement's rule. It is created by the name of the mission's rule type, so each class is named like its enumeration value.</summary>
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

    public PlayerMissionDBEntity Record => progressDB;

    protected bool IsReached => progressDB.progress >= requireProgress;

    /// <param name="record">null for an achievement that the player hasn't begun.</param>
    public void SetData(MissionExcelEntity row, PlayerMissionDBEntity? record)
    {
        questId = row.id;
        excel = row;
        progressDB = record ?? new PlayerMissionDBEntity { mission_id = row.id };
    }

    /// <summary>Handles an account event.</summary>
    /// <returns>The player's record, or <c>null</c> if the rule ignores the event.</returns>
    public virtual PlayerMissionDBEntity? HandleAchieve(int value, string strParam1) => null;

    /// <summary>Handles a finished battle.</summary>
    /// <param name="storedAchieveProgress">The battle's counts, by rule and parameter.</param>
    /// <returns>The player's record, or <c>null</c> if the battle doesn't concern the rule.</returns>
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

    /// <summary>Like <see cref="Step"/>, for streaks: a battle that doesn't count resets the progress.</summary>
    protected PlayerMissionDBEntity StepOrStartAgain(bool advances)
    {
        if (!advances && !IsReached) progressDB.progress = 0;
        return Step(advances);
    }
}
