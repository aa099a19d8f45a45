/*
 * Runs the cooldown reset directly on the sender's data and returns its result code, filling in no
 * response fields itself.
 */
namespace ZarnGame.Server;

public sealed class ResetCardRequestCooldownHandler : RequestHandler<ResetCardRequestCooldownRequest, ResetCardRequestCooldownResponse>
{
    protected override GameOPResultCode Handle(ResetCardRequestCooldownRequest request, ResetCardRequestCooldownResponse response, Account sender) =>
        new ResetCardRequestCooldownGOP().execute(sender.Data);
}
