/*
 * Opens a chest through OpenChestByDiamondGOP and answers with its stored content; openedAt is set
 * even when that refuses.
 */
namespace ZarnGame.Server;

public sealed class OpenChestByDiamondHandler : RequestHandler<OpenChestByDiamondRequest, OpenChestByDiamondResponse>
{
    protected override GameOPResultCode Handle(OpenChestByDiamondRequest request, OpenChestByDiamondResponse response, Account sender)
    {
        response.openedAt = Now;
        return Get<ChestTable>().Open(sender, new OpenChestByDiamondGOP(request.chestKey), out response.rewardData);
    }
}
