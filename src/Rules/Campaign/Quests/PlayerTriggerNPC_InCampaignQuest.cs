/*
 * Adds to the progress for each NPC that is run into, weighted by how often its type is listed.
 */
namespace ZarnGame;

/// <summary>Run into NPCs. The second parameter lists their types.</summary>
public class PlayerTriggerNPC_InCampaignQuest : InCampaignQuestBase
{
    private List<ENPCType> mNPCNameList => field ??= QuestParameters.ListOf<ENPCType>(mission.secondParam);

    protected virtual bool CountsEnemies => false;

    public override void HandleDisplayAction(DisplayActionBase da)
    {
        // With target player 0 and CountsEnemies false, index 0 counts and index 1 does not; true
        // reverses this.
        if (da is TriggerNPCDA trigger && (trigger.playerIndex != targetPlayerIndex) == CountsEnemies)
            mProgress += mNPCNameList.Matches(trigger.triggerNPC?.npcType);
    }
}
