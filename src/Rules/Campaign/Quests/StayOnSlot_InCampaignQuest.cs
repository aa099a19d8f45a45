namespace ZarnGame;

/// <summary>Stop on slots. The second parameter is the class name of the slot's effect.</summary>
public class StayOnSlot_InCampaignQuest : InCampaignQuestBase
{
    protected virtual bool CountsEnemies => false;

    public override void HandleDisplayAction(DisplayActionBase da)
    {
        if (da is StayAtSlotDA { StaySlot.SlotEffect: { } effect } stay && (stay.playerIndex != targetPlayerIndex) == CountsEnemies
            && effect.GetType().Name == mission.secondParam) mProgress++;
    }
}
