/*
 * Runs the item operation on the sender's data and returns its result; a null item ID becomes an
 * empty string.
 */
namespace ZarnGame.Server;

public sealed class UsePlayerItemHandler : RequestHandler<UsePlayerItemRequest, UsePlayerItemResponse>
{
    protected override GameOPResultCode Handle(UsePlayerItemRequest request, UsePlayerItemResponse response, Account sender) =>
        new UsePlayerItemGOP(request.itemID ?? "", request.useNum).execute(sender.Data);
}
