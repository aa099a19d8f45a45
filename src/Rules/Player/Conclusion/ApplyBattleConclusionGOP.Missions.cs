namespace ZarnGame;

public partial class ApplyBattleConclusionGOP
{
    /// <summary>Battles count for the crown chest only once the player has this flag.</summary>
    public const string CrownExplainedFlag = "Arena2_ExplainCrown";
    private const string CrownConstraint = "crown";

    /// <summary>Receives the missions, and then the achievements, that moved, as they stood before.</summary>
    public Action<List<PlayerMissionDBEntity>>? OnMissionsProgressed { get; init; }

    /// <summary><c>null</c> if the crown chest's progress didn't grow.</summary>
    public (int Before, int After)? CrownProgress { get; private set; }

    /// <summary>The server's figures replace whatever the client counted during the battle.</summary>
    private void ApplyMissions(PlayerData playerData, BattleConclusion_Mission item)
    {
        if (playerData.missionController is not { } missions) return;
        var anyHeroCounts = Subscription_CrownChestMissionIgnoreCharGOP.IsHeldBy(playerData);
        var hasCrown = playerData.HasFlag(CrownExplainedFlag)
            && SystemConstraintExcelManager.Instance.GetDataByID(CrownConstraint)?.SystemAvalibleByPlayer(playerData.playerDBEntity) == true;

        missions.AddAllMissionProgress(null, giveUpOrigin: true);
        foreach (var (rule, progress, param) in item.attendProgress) missions.AddMissionProgress(rule, progress, param ?? "");
        if (missions.GetCrownChestBeforeAndAfterProgressFromStoredProgress(anyHeroCounts, hasCrown, out int before, out int after))
            CrownProgress = (before, after);
        missions.AbsorbAllMissionProgress(OnMissionsProgressed, anyHeroCounts, hasCrown);

        if (item.attendAchieveProgress.Count == 0) return;
        missions.AddAllAchieveProgress(null, giveUpOrigin: true);
        foreach (var (rule, progress, param) in item.attendAchieveProgress) missions.ModifyAchieveProgress(rule, progress, param ?? "");
        missions.AbosrbBattleAchieve(OnMissionsProgressed);
    }
}
