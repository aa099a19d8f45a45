namespace ZarnGame;

/// <summary>Counts the hits after the player's throw has removed an NPC (third parameter) and they have stopped on a kind of slot (second).</summary>
public class TutorialStayOnGloveSlot3_InCampaignQuest : InCampaignQuestBase
{
    private int count;
    private bool startCheck;
    private bool hasPassRoadBlock;

    public override void HandleDisplayAction(DisplayActionBase da)
    {
        if (da is SomeoneTurnStartDA) startCheck = hasPassRoadBlock = false;
        startCheck |= da is RollDiceDA roll && roll.playerIndex == targetPlayerIndex;
        hasPassRoadBlock |= startCheck && da is NPCRemoveDA { removeNPC: { } npc } && npc.npcType.ToString() == mission.thirdParam;
        if (!hasPassRoadBlock) return;
        if (da is StayAtSlotDA { StaySlot.SlotEffect: { } effect } stay && stay.playerIndex == targetPlayerIndex
            && effect.GetType().Name == mission.secondParam) count++;
        if (count > 0 && da is ReceiveDamageDA) mProgress++;
    }
}
