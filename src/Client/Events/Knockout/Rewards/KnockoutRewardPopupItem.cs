/*
 * Fills one row of a reward list, either for a range of ranks or for a player within one.
 * SetAsPlayer builds on SetAsRank and then overrides what differs. The remembered player decides
 * what a click opens.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The rewards of a range of ranks, beside the range's name or beside a player who has reached it.</summary>
public class KnockoutRewardPopupItem : LeaderBoardPopupItemBase
{
    [Part] private SceneObject objFlash = null!;
    [Part] private SceneObject areaPlayer = null!;
    [Part] private Text txtPlayerName = null!;
    [Part] private Text txtUnionName = null!;
    [Part] private Image imgPlayerIcon = null!;
    [Part] private SceneObject areaRank = null!;
    [Part] private Image imgRank = null!;
    [Part] private Text txtRank = null!;
    [Part] private Text txtRankDesc = null!;
    [Part] private RankRewardsView items = null!;

    /// <summary>
    /// Null while the row stands for a range; OnClick then passes null on instead of a player's
    /// data.
    /// </summary>
    [NotCopied] private KnockoutParticipateDBEntity? player;

    public void SetHighlight(bool isOn) => objFlash.Active = isOn;

    public void SetAsRank(LeaderboardRangeExcelEntity range)
    {
        // Cleared so that a row which showed a player before doesn't keep opening that player's
        // menu.
        player = null;
        areaPlayer.Active = false;
        areaRank.Active = true;
        imgRank.Sprite = BoardStyles.RankIconOf(range);
        // The range is labelled by its upper end, so ranks 5 to 8 read "8".
        txtRank.Content = $"{range.toValue}";
        txtRankDesc.Content = range.GetName();
        items.Show(range);
        SetHighlight(false);
    }

    public void SetAsPlayer(KnockoutParticipateDBEntity participant, LeaderboardRangeExcelEntity range)
    {
        // This has to come first, as it clears the player, switches the areas and turns the
        // highlight off; the lines below would otherwise be undone.
        SetAsRank(range);
        player = participant;
        areaPlayer.Active = true;
        areaRank.Active = false;
        txtRank.Content = $"{participant.finalRank}";
        // A participant without player data is drawn from an empty record.
        KnockoutUI.ShowPlayer(participant.smallData ?? new(), imgPlayerIcon, txtPlayerName, txtUnionName);
        SetHighlight(participant.playerKey == KnockoutUI.OwnKey);
    }

    public void OnClick() => KnockoutUI.OpenPlayerMenu(player?.smallData);
}
