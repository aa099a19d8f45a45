namespace ZarnGame;

/// <summary>Have own wonders triggered, by anybody. The second parameter is a wonder type, or "None" for any.</summary>
public class TriggerWonder_InCampaignQuest : InCampaignQuestBase
{
    public override void HandleDisplayAction(DisplayActionBase da)
    {
        if (da is TriggerWonderDA { wonder: { } wonder } && wonder.ownRace == targetPlayerIndex
            && QuestParameters.NamesWonder(mission.secondParam, wonder.wonderType)) mProgress++;
    }
}
