namespace ZarnGame;

/// <summary>A quest of a campaign battle: it watches the battle's display actions. Its class is named like its row's rule type.</summary>
public abstract class InCampaignQuestBase
{
    public int targetPlayerIndex = -1;
    public string questId = "";
    public MissionExcelEntity mission = new();
    protected int mProgress;

    public int progress => mProgress;

    public int requireProgress => mission.getRequireProgress(0);

    public bool IsPassed => IsPassCampaignQuest() == EBattleCampaignState.Success;

    /// <summary>New quests in the order of the campaign's row. Ids that name no quest are skipped.</summary>
    public static List<InCampaignQuestBase> QuestsOf(CampaignExcelEntity campaign, int playerIndex) =>
        [.. campaign.SubMissionID.Select(id => Make(MissionExcelManager.Instance.GetDataByID(id), playerIndex)).OfType<InCampaignQuestBase>()];

    /// <returns><c>null</c> unless the row is a campaign's mission whose rule has a class.</returns>
    public static InCampaignQuestBase? Make(MissionExcelEntity? row, int playerIndex)
    {
        if (row is not { missionType: EMissionType.BattleCampaign }) return null;
        var quest = ClassByName.Make<InCampaignQuestBase>($"{nameof(ZarnGame)}.{row.ruleType}");
        quest?.SetData(row.id, row, playerIndex);
        return quest;
    }

    /// <summary>False for an empty list.</summary>
    public static bool AreAllPassed(List<InCampaignQuestBase> quests) => quests.Count > 0 && quests.TrueForAll(static quest => quest.IsPassed);

    public void SetData(string questId, MissionExcelEntity mission, int playerIndex)
    {
        this.questId = questId;
        this.mission = mission;
        targetPlayerIndex = playerIndex;
        mProgress = 0;
    }

    public virtual void HandleDisplayAction(DisplayActionBase da) { }

    public virtual EBattleCampaignState IsPassCampaignQuest() => mProgress >= requireProgress ? EBattleCampaignState.Success : EBattleCampaignState.None;

    public InCampaignQuestBase Clone() => (InCampaignQuestBase)MemberwiseClone();

    public override string ToString() => $"targetPlayerIndex={targetPlayerIndex}, questId={questId}";

    /// <summary>The state of a quest to avoid something: passed from the start, and failed once the progress reaches the limit.</summary>
    protected EBattleCampaignState DodgeState => mProgress >= requireProgress ? EBattleCampaignState.Fail : EBattleCampaignState.Success;
}

public enum EBattleCampaignState
{
    /// <summary>Not decided yet.</summary>
    None = 0,
    Success = 1,
    Fail = 2,
}
