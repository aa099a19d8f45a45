/*
 * Shows who invites the player and to which kind of battle, and passes the answer to
 * ConnectionController.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// A friend's invitation to a battle, as a popup. Only its scene opens it: <see cref="BattleInviteBar"/> shows invitations and interrupts nobody.
/// </summary>
public class BattleInvitePanel : UIPopupBase
{
    [Part] private Image portrait = null!;
    [Part] private Text nameText = null!;
    [Part] private Text unionText = null!;
    [Part] private Text eloText = null!;
    [Part] private Text inviteText = null!;

    /// <summary>
    /// A press beside the popup doesn't close it, because the invitation needs an answer.
    /// </summary>
    public override bool AutoHideByBlackBackground => false;

    public void Init(SendFriendFightEvent invitation)
    {
        // Without the inviter's data, an empty profile fills the texts.
        var inviter = invitation.inviterSmallData?.tinyData ?? new();
        portrait.ShowPortrait(inviter.portraitID);
        nameText.Content = inviter.playerName;
        eloText.Content = $"{inviter.ELO}";
        unionText.Content = UnionTexts.Read(invitation.inviterSmallData?.unionDBEntity?.Name);
        inviteText.Content = FriendTexts.Get(FriendTexts.Panel, invitation.fightFair ? "InvitesFair" : "Invites");
    }

    public void OnClick_Reply(bool accept)
    {
        // This answers the invitation stored in ConnectionController, not the one shown here. If
        // none is stored, the popup just closes.
        ConnectionController.Instance.ReplyFriendFightRequest(accept);
        Screens.ClosePopupDirectly<BattleInvitePanel>();
    }

    /// <summary>
    /// Going back counts as declining.
    /// </summary>
    public override void OnPress_SmartphonePrev() => OnClick_Reply(accept: false);
}
