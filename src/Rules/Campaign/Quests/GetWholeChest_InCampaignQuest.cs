namespace ZarnGame;

/// <summary>Join the halves of the treasure chest, which takes their buff away.</summary>
public class GetWholeChest_InCampaignQuest : InCampaignQuestBase
{
    public override void HandleDisplayAction(DisplayActionBase da)
    {
        if (da is RemoveBuffDA { buff.BuffType: EBuffType.Chest } removed && removed.playerIndex == targetPlayerIndex) mProgress++;
    }
}
