/*
 * Lets a member take a shared gift from the chat. The operation checks the claim and yields the
 * gift's record, whose table row holds the rewards; the taking is then noted, the rewards granted
 * and the union told.
 */
namespace ZarnGame.Server;

public sealed class UnionGift_ReceiveGiftHandler : RequestHandler<UnionGift_ReceiveGiftRequest, UnionGift_ReceiveGiftResponse>
{
    protected override GameOPResultCode Handle(UnionGift_ReceiveGiftRequest request, UnionGift_ReceiveGiftResponse response, Account sender)
    {
        var receipt = new UnionGift_ReceiveGiftGOP(request.sharedGiftRecordKey);
        if (Get<Unions>().Execute(sender, receipt) is var allowed and not GameOPResultCode.Success) return allowed;
        // Looked up before anything is noted or granted here, so an unknown row ends the request
        // without either.
        if (UnionSharedGiftExcelManager.Instance.GetDataByID(receipt.sharedGiftDB!.SharedGiftID) is not { } gift)
            return GameOPResultCode.UnionNotSuchGiftRecordError;

        var union = Get<Unions>().Of(sender)!;
        union.Data.NoteGiftTaken(request.sharedGiftRecordKey, sender.Key);
        (response.finalRewards, response.outChests) = Get<Rewards>().Grant(sender, gift.rewardList);
        Get<Unions>().Announce(union, UnionEventType.SharedGiftData);
        return GameOPResultCode.Success;
    }
}
