/*
 * Sends one gift to each receiver. The checks run from the item owned, through the receivers, to
 * the limits on sender and receivers; only then are the items taken and the mail sent.
 */
namespace ZarnGame.Server;

/// <summary>Takes one gift item for each receiver, and mails each the item that the gift's row names.</summary>
public sealed class UserSendShareGiftHandler : RequestHandler<UserSendShareGiftRequest, UserSendShareGiftResponse>
{
    protected override GameOPResultCode Handle(UserSendShareGiftRequest request, UserSendShareGiftResponse response, Account sender)
    {
        var (receivers, content) = (request.receiverKeys ?? [], request.content ?? "");
        if (sender.Data.playerItems.GetValueOrDefault(request.playerItemID ?? "") is not { } owned) return GameOPResultCode.ShareGift_CantFindThePlayerItem;
        if (owned.excel is not { ItemEffectType: EItemEffectType.SendShareGift } gift) return GameOPResultCode.ShareGift_CantFindTheShareGift;
        if (receivers.Count == 0) return GameOPResultCode.ShareGift_SendToNobody;
        // Gifts may go to friends and to members of the sender's union. The sender is taken out,
        // being among the members.
        var allowed = Get<Friendships>().Of(sender.Key).Union(Get<Unions>().PeekOf(sender.Key)?.MemberKeys ?? []).Except([sender.Key]);
        // Intersect drops repeated keys as well as strangers, so either makes the count fall
        // short: a friend named twice gives 1 against 2.
        if (receivers.Intersect(allowed).Count() != receivers.Count) return GameOPResultCode.ShareGift_ReceiversCountNotMatch;
        if (owned.itemNum < receivers.Count) return GameOPResultCode.ShareGift_SendToOutOfOwnerGift;
        if (content.Length > MailDBEntity.MaxContentLength) return GameOPResultCode.MessageNotValidError;
        // Every new account owns gifts, so without these two anybody could supply themselves from accounts made for it.
        if (sender.Player.TotalPlayCount < GameDefinitions.Instance.BATTLES_BEFORE_GIFTS) return GameOPResultCode.ShareGift_SenderTooNew;
        // TryCount raises the receiver's count for today while it checks, so it comes after the
        // checks that change nothing.
        if (!receivers.TrueForAll(Get<ReceivedGifts>().TryCount)) return GameOPResultCode.ShareGift_ReceiverHasEnough;

        // Can't fall below zero, since the amount was compared with the receivers above: 5 owned
        // and 3 receivers leave 2.
        owned.itemNum -= receivers.Count;
        Get<PostOffice>().Send(new SendMailData
        {
            sender = sender.Key, senderName = sender.Player.AccountName, receivers = receivers, content = content,
            title = LocalizeTagConverter.CreateTagFromCategoryAndID(MailTemplateExcelEntity.TitleCategory, "Gift"), titleNeedLocalize = true,
            rewardToSend = [new() { rewardType = RewardType.playerItem, strParam = gift.strParam == "" ? gift.itemID : gift.strParam, rewardAmount = 1 }],
        });
        // The PostOffice skips computer accounts, though an item was taken for them too; they
        // respond through ComputerFriends instead.
        foreach (var key in receivers.Where(key => Accounts.Peek(key)!.IsComputer)) Get<ComputerFriends>().Thank(key, sender.Key);
        return GameOPResultCode.Success;
    }
}
