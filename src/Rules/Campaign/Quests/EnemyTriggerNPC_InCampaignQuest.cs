namespace ZarnGame;

/// <summary>Make an enemy run into NPCs.</summary>
public class EnemyTriggerNPC_InCampaignQuest : PlayerTriggerNPC_InCampaignQuest
{
    protected override bool CountsEnemies => true;
}
