using Engine;

namespace ZarnGame.Client;

/// <summary>A union on a stage's board with the rewards of its rank, or a member of the own union with their points on each stage.</summary>
public class TerritoryUnionRankItemUI : LeaderBoardRankItemUI
{
    public TerritoryLeaderboardRewardRowUI? RewardPrefab;
    public TerritoryMemberScoreUI? stageScorePattern;

    /// <summary>Replaces the test for the own union.</summary>
    [NotCopied] public Func<bool>? IsSelfDelegate;

    [NotCopied] private readonly List<TerritoryMemberScoreUI> stageScores = [];
    [NotCopied] private UnionMemberData? memberData;

    public void SetRankData(string leaderBoardId, TerritoryActivity_RankData rankData)
    {
        var union = rankData.unionData ?? new();
        var isSelf = IsSelfDelegate?.Invoke() ?? union.UnionKey == Player.UnionKey;
        SetPortrait(StaticDataGetter.LoadUnionBadge(union.IconName));
        SetData(leaderBoardId, rankData.rank, rankData.score, UnionTexts.Read(union.Name), "", isSelf);
        if (RewardPrefab == null) return;

        RewardPrefab.SetRow(rankData.rank, leaderBoardId);
        RewardPrefab.ActivateAnimator(isSelf);
    }

    public void UpdateScoreData(UnionMemberData member, TerritoryPlayerRecord? playerRecord, Dictionary<int, TerritoryStageExcelEntity> stages)
    {
        memberData = member;
        SetPortrait(UnionUIHelper.Instance.GetPlayerIcon(member));
        if (stageScorePattern != null)
            stageScores.Fill(stageScorePattern, [.. stages], (cell, stage) => cell.SetData(stage.Value, playerRecord?.GetScoreSum(stage.Key) ?? 0));
    }

    public void OnClick_MemberBrief() => ActivityViews.OpenMenu(memberData);
}
