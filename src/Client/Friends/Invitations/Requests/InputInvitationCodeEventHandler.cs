/*
 * Adds one to the invitation chain's progress, announces the change, and then redraws the bar if
 * the panel is shown, since the bar reads that progress.
 */
namespace ZarnGame.Client;

/// <summary>Somebody has entered the player's code.</summary>
public sealed class InputInvitationCodeEventHandler : TemplateEventHandler<InputInvitationCodeEvent>
{
    protected override void Handle(InputInvitationCodeEvent incomeEvent)
    {
        new IncreaseMissionChainProgressGOP(EMissionChainType.InvitationCode, 1).execute(Player);
        ClientDataController.Instance.NotifyChanged(PlayerChange.Missions);
        if (InvitationCodePanel.Shown is { } panel) panel.UpdateProgressBar();
    }
}
