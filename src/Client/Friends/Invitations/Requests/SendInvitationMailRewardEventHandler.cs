namespace ZarnGame.Client;

/// <summary>Names the newcomer who has entered the player's code, so that the friend list can mark them.</summary>
public sealed class SendInvitationMailRewardEventHandler : TemplateEventHandler<SendInvitationMailRewardEvent>
{
    protected override void Handle(SendInvitationMailRewardEvent incomeEvent) => (Player.invitationCodeList ??= []).Add(incomeEvent.PlayerKey ?? "");
}
