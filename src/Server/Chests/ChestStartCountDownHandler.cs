/*
 * Starts the countdown of one of the sender's chests through StartCountDownGOP; the key is echoed
 * even when that refuses.
 */
namespace ZarnGame.Server;

public sealed class ChestStartCountDownHandler : RequestHandler<ChestStartCountDownRequest, ChestStartCountDownResponse>
{
    protected override GameOPResultCode Handle(ChestStartCountDownRequest request, ChestStartCountDownResponse response, Account sender)
    {
        response.chestKey = request.chestKey;
        return new StartCountDownGOP(request.chestKey).execute(sender.Data);
    }
}
