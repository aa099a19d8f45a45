namespace ZarnGame.Server;

/// <summary>The prepared accounts have fought the arena's story battle and a part of the story; the veteran also the first campaign.</summary>
internal sealed class CampaignSample : ServerService, IAccountStageHook
{
    public void Advance(Account account, AccountStage stage)
    {
        account.Data.SetFlag("MentionSinglebattle", "true");
        var stages = PvEStoryModeStageExcelManager.Instance.GetList().Take(stage == AccountStage.WeekOld ? 3 : 13).Select(static row => row.BattleID);
        foreach (var id in stages.Append(stage == AccountStage.WeekOld ? GameDefinitions.Instance.ARENA2_LADY_VOSTRA_TUTORIAL_BATTLE_ID : "Campaign01"))
            account.Data.SetCampaignCleared(id, isCleared: true);
    }
}
