namespace ZarnGame;

/// <summary>Win the battle. No screen lists it. In a campaign a player's race is their index.</summary>
public class WinBattle_InCampaignQuest : InCampaignQuestBase
{
    public override void HandleDisplayAction(DisplayActionBase da)
    {
        if (da is GameOverDA end && end.winnerRace == targetPlayerIndex) mProgress = requireProgress;
    }
}
