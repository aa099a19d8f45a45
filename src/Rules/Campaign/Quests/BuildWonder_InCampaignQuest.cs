namespace ZarnGame;

/// <summary>Bring a wonder to the required level. The second parameter is a wonder type, or "None" for any.</summary>
public class BuildWonder_InCampaignQuest : InCampaignQuestBase
{
    public override void HandleDisplayAction(DisplayActionBase da)
    {
        if (da is BuildWonderDA build && build.controllerPlayerRace == targetPlayerIndex) Reach(build.buildWonderType, build.targetLevel);
        else if (da is ReconstructWonderDA change && change.casterIndex == targetPlayerIndex) Reach(change.buildWonderType, change.targetWonderLevel);
    }

    private void Reach(EWonderType type, int level)
    {
        if (QuestParameters.NamesWonder(mission.secondParam, type)) mProgress = Math.Max(mProgress, level);
    }
}
