/*
 * Fills one union's row, both in the list and at the top of the board for the own union. SetData
 * looks up the reward range of the rank, which decides the rank's background as well as the
 * rewards. It also stores an action that holds the row, so a later click can open the shared
 * detail bubble at the height of this row's info button.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A union on the board of the shopping event, with the rewards of its rank.</summary>
public class GuildEvent_LeaderBoardPopupItem : LeaderBoardPopupItemBase
{
    [Part] public Image portrait = null!;
    [Part] public Image rankBG = null!;
    [Part] public Text txtRank = null!;
    [Part] public Text txtName = null!;
    [Part] public Text txtScore = null!;
    [Part] public SceneObject myBackground = null!;
    [Part] public SceneObject otherBackground = null!;
    [Part] public RankRewardsView rewardIconOB = null!;
    [Part] public Transform btn_info = null!;

    [NotCopied] private Action? showDetail;

    public void SetData(ShoppingActUnionLeaderboardItem row, bool isMe, GuildEvent_LeaderBoardDetail detail)
    {
        // A row without union data gets a new, empty one, so the name and the icon need no case of
        // their own.
        var (union, range) = (row.tinyUnionData ?? new(), ActivityViews.ShoppingRangeOf(row.unionActivityExcelId, row.rank));
        txtName.Content = UnionTexts.Read(union.Name);
        portrait.Sprite = UnionUIHelper.Instance.GetUnionIcon(union);
        txtRank.Content = ActivityViews.RankText(row.rank);
        rankBG.Sprite = BoardStyles.RankIconOf(range);
        txtScore.Content = ActivityViews.ScoreText(row.score);
        myBackground.Active = isMe;
        otherBackground.Active = !isMe;
        rewardIconOB.Show(range);
        showDetail = () => detail.Show(row, btn_info);
    }

    public void Onclick_Info() => showDetail?.Invoke();
}
