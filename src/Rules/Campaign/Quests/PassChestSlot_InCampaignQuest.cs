namespace ZarnGame;

/// <summary>Pass a half of the treasure chest. The second parameter names the half.</summary>
public class PassChestSlot_InCampaignQuest : InCampaignQuestBase
{
    public override void HandleDisplayAction(DisplayActionBase da)
    {
        if (da is PassChestSlotDA pass && pass.playerIndex == targetPlayerIndex && pass.chestType.ToString() == mission.secondParam) mProgress++;
    }
}
