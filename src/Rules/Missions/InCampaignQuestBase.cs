namespace ZarnGame;

/// <summary>A quest of a campaign battle: it watches the battle's display actions.</summary>
public abstract class InCampaignQuestBase
{
    public int targetPlayerIndex = -1;
    public string questId = "";
    protected int mProgress;

    public int progress => mProgress;

    public virtual void HandleDisplayAction(DisplayActionBase da) { }

    public virtual EBattleCampaignState IsPassCampaignQuest() => throw new NotImplementedException();

    public InCampaignQuestBase Clone() => (InCampaignQuestBase)MemberwiseClone();

    public override string ToString() => $"targetPlayerIndex={targetPlayerIndex}, questId={questId}";
}

public enum EBattleCampaignState
{
    /// <summary>Not decided yet.</summary>
    None = 0,
    Success = 1,
    Fail = 2,
}
