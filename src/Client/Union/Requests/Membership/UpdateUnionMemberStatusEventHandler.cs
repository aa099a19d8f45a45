/*
 * Replaces one member's entry in the own union when a new status arrives, then redraws the chat
 * and the member list.
 */
namespace ZarnGame.Client;

public sealed class UpdateUnionMemberStatusEventHandler : UnionEventHandler<UpdateUnionMemberStatusEvent>
{
    protected override bool Store(UpdateUnionMemberStatusEvent update)
    {
        // Only a member that the union already lists is replaced; an update for another key is
        // dropped and adds nobody.
        if (update.memberData is not { memberDBEntity.MemberKey: var key } member || !Union.unionMembers.ContainsKey(key)) return false;
        Union.unionMembers[key] = member;
        return true;
    }

    protected override void Show(UpdateUnionMemberStatusEvent update, UnionPanel panel)
    {
        panel.ChatSubPanel.RefreshData();
        panel.UnionInfoSubPanel.JustRefreshMembersData(Union);
    }

    protected override void ShowAnywhere(UpdateUnionMemberStatusEvent update) => UnionInfoPopup.FollowOwnUnion();
}
