namespace ZarnGame.Client;

/// <summary>Stores the tokens that have changed; the others stay.</summary>
public sealed class UpdatePlayerTimeTokenEventHandler : TemplateEventHandler<UpdatePlayerTimeTokenEvent>
{
    protected override void Handle(UpdatePlayerTimeTokenEvent incomeEvent)
    {
        if (!incomeEvent.result.IsGeneralSuccsess()) return;
        foreach (var (name, token) in incomeEvent.tokens ?? []) (Player.timeTokens ??= [])[name] = token;
    }
}
