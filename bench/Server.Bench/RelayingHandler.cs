namespace ZarnGame;

/// <summary>The server's share of passing on a battle input, without the battle: it stores a record, then sends an event to everybody else.</summary>
internal sealed class RelayingHandler : RequestHandler<SendNotifyStateChangeRequest, SendNotifyStateChangeResponse>
{
    protected override GameOPResultCode Handle(SendNotifyStateChangeRequest request, SendNotifyStateChangeResponse response, Account sender)
    {
        Get<CounterTable>().Next("relayed");
        Server.Send(Server.Presence.OnlineKeys.Where(key => key != sender.Key), new BattlePlayerInputEvent());
        return GameOPResultCode.Success;
    }
}
