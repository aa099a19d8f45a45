using Engine;

namespace ZarnGame.Client;

/// <summary>The tab with the player's own union and its members.</summary>
public class UnionInfoSubPanel : UnionSubPanel
{
    [Part] public UnionOverview overview = null!;

    public override void Show()
    {
        if (!isShow) overview.StartFromTop();
        base.Show();
    }

    public override void RefreshData()
    {
        if (isShow && UnionPanel.unionData.hasUnionData) overview.SetData(UnionPanel.unionData, showsMemberButtons: true);
    }

    /// <summary>For a change of status: the rows keep their order.</summary>
    public void JustRefreshMembersData(UnionData union)
    {
        if (isShow) overview.RefreshRows(union);
    }
}
