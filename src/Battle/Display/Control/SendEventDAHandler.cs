namespace ZarnGame.Battle;

/// <summary>A text over the board, when its turn in a preview comes.</summary>
public class SendEventDAHandler : ClientDAHandlerBase<SendEventDA>
{
    protected override Task<Task> ExecuteSimulationDAInternalAsync(CancellationToken ct, SendEventDA cmd, ClientBattleControllerBase controller)
    {
        if (!ct.IsCancellationRequested && cmd.Event is UITapShowTextInfo text) EventSystem<UITapShowTextInfo>.Instance.SendEvent(text);
        return Task.FromResult(Task.CompletedTask);
    }
}
