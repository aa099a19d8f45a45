/*
 * Shows a union member's row: who they are, their rank and how much of each ingredient they have
 * brought. SetData takes the record and the member separately, so that someone without a fight can
 * be listed with an empty record. It also keeps the member, for whom OnClick_MemberBrief opens the
 * menu.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A member of the union, with the ingredients that they have brought.</summary>
public class GuildEvent_ShopEventSubPanelItem : LeaderBoardPopupItemBase
{
    [Part] public Image portrait = null!;
    [Part] public Image rankBG = null!;
    [Part] public Text txtRank = null!;
    [Part] public Text txtName = null!;
    [Part] public Text txtTitle = null!;
    [Part] public SceneObject myBackground = null!;
    [Part] public SceneObject otherBackground = null!;
    [Part] public List<GuildEvent_ItemScoreItem> all_items = [];

    [NotCopied] private UnionMemberData? memberData;

    /// <param name="row">The empty record for a member who hasn't fought.</param>
    public void SetData(ShoppingActMemberLeaderboardItem row, UnionMemberData member)
    {
        memberData = member;
        txtName.Content = ActivityViews.NameOf(member);
        txtTitle.Content = ActivityViews.TitleOf(member);
        portrait.Sprite = UnionUIHelper.Instance.GetPlayerIcon(member);
        myBackground.Active = ActivityViews.IsMe(member);
        otherBackground.Active = !ActivityViews.IsMe(member);
        // A negative score means no rank, while a score of 0 still shows its number.
        txtRank.Content = row.score < 0 ? ActivityViews.NoRank : $"{row.rank}";
        rankBG.Sprite = BoardStyles.RankIconOf(ActivityViews.ShoppingRangeOf(row.unionActivityExcelId, row.rank));

        var ingredients = ShoppingActComponentExcelManager.Instance.GetComponentList(row.shoppingActivityTargetId);
        // The three quantities belong to the ingredients by their order in the target's list. Zip
        // stops at the shortest sequence, so widgets without an ingredient are left as they are.
        foreach (var (item, ingredient, count) in all_items.Zip(ingredients, [row.firstItemQuantity, row.secondItemQuantity, row.thirdItemQuantity]))
            item.SetData(ingredient.itemImage, count);
    }

    public void OnClick_MemberBrief() => ActivityViews.OpenMenu(memberData);
}
