/*
 * Buys a union activity ticket through an operation of the sender's union, which needs the current
 * runs in the sender's data while it executes.
 */
namespace ZarnGame.Server;

public sealed class BuyUnionActivityTicketHandler : RequestHandler<BuyUnionActivityTicketRequest, BuyUnionActivityTicketResponse>
{
    protected override GameOPResultCode Handle(BuyUnionActivityTicketRequest request, BuyUnionActivityTicketResponse response, Account sender)
    {
        // The operation looks at the current runs, which a stored account doesn't hold.
        sender.Data.currentUnionActivity = Get<UnionActivities>().Current;
        var result = Get<Unions>().Execute(sender, new BuyUnionActivityTicketGOP(request.shopActivityKey));
        // Emptied before the result is examined, so that a refused purchase doesn't leave the runs
        // in the account either.
        sender.Data.currentUnionActivity = [];
        if (!result.IsGeneralSuccsess()) return result;
        if (request.shopActivityKey != Get<ShoppingEvent>().Current!.Key) return GameOPResultCode.UnionActivityDataNotMatch;

        // With this setting on, the ad record's answer replaces the operation's result.
        return GameDefinitions.Instance.UNION_ACTIVITY_BOSS_FIGHT_USE_AD_REPLACE_BUY
            ? Get<AdRecordTable>().Admit(sender, AdPlacementType.buyUnionShoppingTicket, request.adKey)
            : result;
    }
}
