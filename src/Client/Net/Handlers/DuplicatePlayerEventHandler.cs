namespace ZarnGame.Client;

/// <summary>The account has logged in elsewhere.</summary>
public sealed class DuplicatePlayerEventHandler : TemplateEventHandler<ForceLogOutEvent>
{
    protected override void Handle(ForceLogOutEvent incomeEvent) =>
        connectionController.EndWithMessage(ConnectionController.Text("LoginDuplicate"), connectionController.BackToLogin);
}
