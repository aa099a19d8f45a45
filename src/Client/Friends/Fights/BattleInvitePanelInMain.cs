using Engine;

namespace ZarnGame.Client;

/// <summary>A strip with a friend's invitation to a battle; see <see cref="BattleInviteBar"/>.</summary>
[NeedsRect]
public class BattleInvitePanelInMain : Component
{
    [Part] private Image portrait = null!;
    [Part] private Text nameText = null!;
    [Part] private Text inviteText = null!;

    /// <param name="invitation"><c>null</c> hides the strip.</param>
    public void Init(SendFriendFightEvent? invitation)
    {
        Object.Active = invitation is not null;
        if (invitation?.inviterSmallData?.tinyData is not { } inviter) return;
        portrait.ShowPortrait(inviter.portraitID);
        nameText.Content = inviter.playerName;
        inviteText.Content = FriendTexts.Get(FriendTexts.Panel, invitation.fightFair ? "InvitesFair" : "Invites");
    }

    public void OnClick_Reply(bool accept) => ConnectionController.Instance.ReplyFriendFightRequest(accept);
}
