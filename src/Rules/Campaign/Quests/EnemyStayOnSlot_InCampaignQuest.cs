namespace ZarnGame;

/// <summary>Make an enemy stop on slots.</summary>
public class EnemyStayOnSlot_InCampaignQuest : StayOnSlot_InCampaignQuest
{
    protected override bool CountsEnemies => true;
}
