/*
 * Takes the sender off the watchers; it succeeds even if they weren't watching, because Remove
 * then does nothing.
 */
namespace ZarnGame.Server;

public sealed class StopInspectGameHandler : RequestHandler<StopInspectGameRequest, StopInspectGameResponse>
{
    protected override GameOPResultCode Handle(StopInspectGameRequest request, StopInspectGameResponse response, Account sender)
    {
        Get<Watchers>().Remove(sender.Key);
        return GameOPResultCode.Success;
    }
}
