namespace ZarnGame.Client;

/// <summary>The account has logged in elsewhere, or was frozen.</summary>
public sealed class DuplicatePlayerEventHandler : TemplateEventHandler<ForceLogOutEvent>
{
    protected override void Handle(ForceLogOutEvent incomeEvent) => connectionController.EndWithMessage(
        incomeEvent.Result == GameOPResultCode.AccountFrozenError ? incomeEvent.Result.getDisplayString() : ConnectionController.Text("LoginDuplicate"),
        connectionController.BackToLogin);
}
