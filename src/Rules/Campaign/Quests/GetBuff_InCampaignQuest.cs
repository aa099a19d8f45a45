namespace ZarnGame;

/// <summary>Get buffs. The second parameter is the buff's class name.</summary>
public class GetBuff_InCampaignQuest : InCampaignQuestBase
{
    public override void HandleDisplayAction(DisplayActionBase da)
    {
        if (da is AddBuffDA { buff: { } buff } added && added.playerIndex == targetPlayerIndex && buff.GetType().Name == mission.secondParam) mProgress++;
    }
}
