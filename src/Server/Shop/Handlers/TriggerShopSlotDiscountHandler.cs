/*
 * Runs the discount operation for the named package. The answer repeats the name as it came, while
 * the operation gets an empty text for null.
 */
namespace ZarnGame.Server;

public sealed class TriggerShopSlotDiscountHandler : RequestHandler<TriggerShopSlotDiscountRequest, TriggerShopSlotDiscountResponse>
{
    protected override GameOPResultCode Handle(TriggerShopSlotDiscountRequest request, TriggerShopSlotDiscountResponse response, Account sender)
    {
        response.packageName = request.packageName;
        return new TriggerShopSlotDiscountGOP(request.packageName ?? "").execute(sender.Data);
    }
}
