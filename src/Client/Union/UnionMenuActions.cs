/*
 * Carries out the union's commands from a player's context menu. Each action names its button in
 * Type, and Run takes what it needs from the pressed button: the player's data, or the deck or
 * replay that a special button carries. Changes of title and kicks go to the ConnectionController,
 * while sharing ends in a link or in ShareToUnionPopup.
 */
using Engine;

namespace ZarnGame.Client;

// The union's entries of the player context menu.

internal sealed class UnionInfoAction : SubMenuAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.Guild;

    public override void Run(SubMenuButton button)
    {
        // For a player without a unionDBEntity the click does nothing.
        if (button.smallPlayerData!.unionDBEntity is { } union) ConnectionController.Instance.SendGetOtherUnionData([union.UnionKey], isForceOpen: true);
    }
}

internal sealed class PromoteAction : SubMenuAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.Promote;

    public override void Run(SubMenuButton button)
    {
        var member = button.smallPlayerData!;
        // Worked out once, at the click, so that the title the question is about is also the one
        // that is sent. The button must belong to a union member, as memberDBEntity is needed.
        var title = member.memberDBEntity!.Title.NextLevel();
        // Only the new leader could undo it.
        if (title == UnionTitle.Leader) Screens.Ask(UnionTexts.Get("HandOverCheck", Text.Escape(member.tinyData!.playerName)), Promote);
        else Promote();

        void Promote() => ConnectionController.Instance.SendChangeTitleRequest(member.playerKey, title);
    }
}

internal sealed class DemoteAction : SubMenuAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.Demote;

    /// <summary>
    /// Goes out without a question, unlike a promotion to leader.
    /// </summary>
    public override void Run(SubMenuButton button) =>
        ConnectionController.Instance.SendChangeTitleRequest(button.smallPlayerData!.playerKey, button.smallPlayerData.memberDBEntity!.Title.PrevLevel());
}

internal sealed class KickAction : SubMenuAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.Kick;

    public override void Run(SubMenuButton button) => ConnectionController.Instance.SendKickMemberRequest(button.smallPlayerData!.playerKey);
}

internal sealed class LeaveUnionAction : SubMenuAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.LeaveUnion;

    public override void Run(SubMenuButton button) => UnionLeaving.Leave();
}

internal sealed class EditUnionSettingAction : SubMenuAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.EditUnionSetting;

    public override void Run(SubMenuButton button) => EditUnionSettingPopup.Open();
}

internal sealed class InviteUnionByLinkAction : ShareLinkAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.InviteUnionByNativeShare;

    public override void Run(SubMenuButton button)
    {
        // Without the player's data or their union there is nothing to link to, as the link needs
        // both keys.
        if (button.smallPlayerData is not { unionDBEntity: { } union } own) return;
        Share(UnionTexts.Of("UIUnionInfo", "InviteToUnionTitle"), UrlBuildAndParse.GenerateInviteToUnionURL(union.UnionKey, own.playerKey, message: ""));
    }
}

internal sealed class ShareDeckToUnionAction : SubMenuAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.ShareDeckToGuild;

    public override void Run(SubMenuButton button)
    {
        // The cards are set before the popup is shown. The cast throws if this type is put on a
        // button other than a SubMenuDeckButton.
        Screens.GetPopup<ShareToUnionPopup>().SetData(((SubMenuDeckButton)button).deckCards);
        Screens.PopupDirectly<ShareToUnionPopup>();
    }
}

internal sealed class ShareReplayToUnionAction : SubMenuAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.ShareReplayToGuild;

    public override void Run(SubMenuButton button)
    {
        // Uses the same popup as a deck, with the replay as its content. The button must already
        // hold a replay.
        Screens.GetPopup<ShareToUnionPopup>().SetData(((SubMenuReplayButton)button).replay!);
        Screens.PopupDirectly<ShareToUnionPopup>();
    }
}
