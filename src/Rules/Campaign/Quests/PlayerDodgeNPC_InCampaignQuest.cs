namespace ZarnGame;

/// <summary>Run into fewer NPCs than the required progress.</summary>
public class PlayerDodgeNPC_InCampaignQuest : PlayerTriggerNPC_InCampaignQuest
{
    public override EBattleCampaignState IsPassCampaignQuest() => DodgeState;
}
