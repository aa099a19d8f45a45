/*
 * Fills one row from an entry that belongs either to a player or to a union. Init finds the reward
 * range for the entry's rank, which supplies both the rewards and the rank icon, then passes the
 * score through ScoreOf and leaves the owner's part to ShowOwner. SetSelfRecord takes the same
 * path, with a made-up entry if the player has none. The player field decides what a click does.
 */
using System.Text.RegularExpressions;
using Engine;

namespace ZarnGame.Client;

/// <summary>A player's or a union's row of a general board. A click on a player opens their context menu.</summary>
[NeedsRect]
public partial class GeneralLeaderboardRowUI : Component
{
    private const string Unknown = "-";

    [Part] private SceneObject ownBackground = null!;
    [Part] private SceneObject otherBackground = null!;
    [Part] private Image rankImage = null!;
    [Part] private Text rankText = null!;
    [Part] private SceneObject portraitFrame = null!;
    [Part] private Image portrait = null!;
    [Part] private Image unionBadge = null!;
    [Part] private Text nameText = null!;
    [Part] private SceneObject scoreArea = null!;
    [Part] private Image scorePointIcon = null!;
    [Part] private Text scoreText = null!;
    [Part] private RankRewardsView rewards = null!;
    [NotCopied] private SmallPlayerData? player;

    /// <param name="boardId">The general board, whose connected board has the rewards.</param>
    public void Init(string boardId, GeneralLeaderboardItem item)
    {
        var board = GeneralLeaderBoardExcelManager.Instance.GetDataByID(boardId);
        var range = board?.GetLeaderboardExcel()?.GetLeaderboardRangeExcel(item.rank, totalPlayers: -1);
        rewards.Show(range);
        rankImage.Sprite = BoardStyles.RankIconOf(range);
        // Rank -1, as SetSelfRecord gives it, and 0 both show as a dash. The score of that made-up
        // entry is a dash too, so its area stays visible.
        rankText.Content = item.rank < 1 ? Unknown : $"{item.rank}";
        scoreArea.Active = item.score != "";
        scoreText.Content = ScoreOf(board, item.score);
        ShowScoreIcon(board?.GetUIExcel());
        ShowOwner(item);
    }

    /// <param name="item"><c>null</c> shows the player without rank and score.</param>
    public void SetSelfRecord(string boardId, GeneralLeaderboardItem? item) =>
        Init(boardId, item ?? new() { rank = -1, score = Unknown, playerData = new(Player.playerDBEntity, PeerCurrentStatus.Online, null, null) });

    /// <summary>Heroes' boards send a level and pieces as "Lv.11 (56)", in whatever language the player reads.</summary>
    private static string ScoreOf(GeneralLeaderBoardExcelEntity? board, string sent) =>
        board?.leaderboardType == EGeneralLeaderBoardType.CardLevelAndFragment && Numbers().Matches(sent) is [var level, var pieces]
            ? Localizer.GetTextOrName("LeaderboardTag", "HeroScore", level.Value, pieces.Value)
            : sent;

    /// <summary>
    /// Finds each run of digits. ScoreOf needs exactly two: "Lv.11 (56)" gives 11 and 56, while a
    /// dash gives none and is shown as sent.
    /// </summary>
    [GeneratedRegex(@"\d+")]
    private static partial Regex Numbers();

    public void OnClick()
    {
        // A union's row has no player, so a click on it does nothing.
        if (player is null) return;
        var menu = new ClickPlayerSubPanelComponent();
        menu.Init(player);
        menu.Click();
    }

    private void ShowScoreIcon(GeneralLeaderboardUIExcelEntity? style)
    {
        scorePointIcon.Sprite = BoardStyles.SpriteAt(style?.scorePointImage);
        scorePointIcon.Enabled = scorePointIcon.Sprite != null;
        BoardStyles.Pad(scorePointIcon.Object.Rect, style?.scorePointImagePadding ?? []);
    }

    private void ShowOwner(GeneralLeaderboardItem item)
    {
        // Assigned even when null, so that a reused row forgets its former player and a click
        // cannot open the wrong menu.
        player = item.playerData;
        ownBackground.Active = player is null ? item.unionData?.UnionKey == Player.UnionKey : player.playerKey == Player.playerDBEntity?.PlayerKey;
        otherBackground.Active = !ownBackground.Active;
        nameText.Content = player?.tinyData?.playerName ?? UnionTexts.Read(item.unionData?.Name);
        // The assignment is the condition: the frame shows, and the portrait is set, only for a
        // player.
        if (portraitFrame.Active = player is not null) portrait.ShowPortrait(player!.tinyData?.portraitID ?? 0);
        unionBadge.Sprite = player is null ? BoardStyles.SpriteAt($"Sprite/Badges/{item.unionData?.IconName}") : null;
        unionBadge.Object.Active = unionBadge.Sprite != null;
    }
}
