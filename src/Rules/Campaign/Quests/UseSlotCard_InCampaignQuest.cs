namespace ZarnGame;

/// <summary>Play cards that were picked up on the board.</summary>
public class UseSlotCard_InCampaignQuest : UseHandCard_InCampaignQuest
{
    protected override bool IsFromHand => false;
}
