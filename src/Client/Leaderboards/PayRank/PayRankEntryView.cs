/*
 * Shows one entry of a sub-board and can later switch its rank from global to local. Show stores
 * the entry and board id first, because ShowRank and RangeOf read them, and fills the rest from
 * the global rank; SwitchToLocalRank then redraws only the rank and its icon. A negative score
 * marks an entry that has not joined, and it gets the normal icon instead of a range's.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>What the rows and the own area of the payment boards show of an entry: rank, player, amount and rewards.</summary>
[NeedsRect]
public class PayRankEntryView : Component
{
    private const string BoardTexts = "UISingleBattleLeaderBoard";

    public Sprite? normalRankIcon;
    [Part] private SceneObject ownBackground = null!;
    [Part] private SceneObject otherBackground = null!;
    [Part] private Image rankBG = null!;
    [Part] private Text rankText = null!;
    [Part] private Image portrait = null!;
    [Part] private Text nameText = null!;
    [Part] private Text unionText = null!;
    [Part] private Text scoreText = null!;
    [Part] private SceneObject rewardIconOB = null!;
    [Part] private Text rewardLabel = null!;
    [Part] private RankRewardsView rewards = null!;
    [NotCopied] private LeaderBoard_ToClient_SingleData? entry;
    [NotCopied] private string boardId = "";

    public void Show(LeaderBoard_ToClient_SingleData data, string subBoardId)
    {
        entry = data;
        boardId = subBoardId;
        var player = data.smallPlayerData;
        ownBackground.Active = player?.playerKey == Player.playerDBEntity?.PlayerKey;
        otherBackground.Active = !ownBackground.Active;
        portrait.ShowPortrait(player?.tinyData?.portraitID ?? 0);
        nameText.Content = player?.tinyData?.playerName ?? "";
        unionText.Object.Active = player?.unionDBEntity is not null;
        unionText.Content = UnionTexts.Read(player?.unionDBEntity?.Name);
        scoreText.Content = data.score < 0 ? Localizer.GetLocalization(BoardTexts, "NotJoin") : $"{data.score}";
        ShowRank(data.globalRank);

        var range = RangeOf(data.globalRank);
        rewardIconOB.Active = range is { rewardPool.Count: > 0 };
        // Without a range the ranking label is chosen too, since null is not "1".
        rewardLabel.Content = PayRankTexts.Of(range?.strParam == "1" ? "ChanceReward" : "RankingReward");
        rewards.Show(range);
    }

    /// <summary>The rewards stay those of the global rank.</summary>
    public void SwitchToLocalRank()
    {
        // With global rank 30 and local rank 1, the row now shows 1 and the icon for rank 1. A
        // negative score gives -1, which ShowRank words as no rank.
        if (entry is not null) ShowRank(entry.score < 0 ? -1 : entry.localRank);
    }

    private void ShowRank(int rank)
    {
        rankText.Content = rank < 0 ? Localizer.GetLocalization(BoardTexts, "NoGlobalRank") : $"{rank}";
        // Needs entry to be set, which Show does and SwitchToLocalRank checks.
        rankBG.Sprite = entry!.score >= 0 && RangeOf(rank) is { } range ? BoardStyles.RankIconOf(range) : normalRankIcon;
    }

    private LeaderboardRangeExcelEntity? RangeOf(int rank) => LeaderBoardRewardManager.Instance.GetReward(boardId, rank, totalPlayers: -1);
}
