/*
 * Opens a chest through OpenChestGOP and answers with its stored content, or null content on a
 * refusal.
 */
namespace ZarnGame.Server;

public sealed class OpenChestHandler : RequestHandler<OpenChestRequest, OpenChestResponse>
{
    protected override GameOPResultCode Handle(OpenChestRequest request, OpenChestResponse response, Account sender) =>
        Get<ChestTable>().Open(sender, new OpenChestGOP(request.chestKey), out response.rewardData);
}
