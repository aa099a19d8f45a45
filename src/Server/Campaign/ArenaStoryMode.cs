namespace ZarnGame.Server;

/// <summary>A campaign that the battle button starts in place of an arena battle. It is rated and gives a chest like one.</summary>
public sealed class ArenaStoryMode() : ScriptedFightMode(EGameMode.BattleCampaignAsPVP)
{
    public override EBattleConclusionParam? RatingFlag => EBattleConclusionParam.ELO_Normal;

    protected override bool IsUnlocked(CampaignExcelEntity campaign, PlayerData player) =>
        (player.TryGetCurrentFourCardFreeBattleCustomFightID(out string due) || player.TryGetMainStoryBattle(out due)) && due == campaign.id;
}
