using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>
/// Keeps the card requests. The union holds a request while members can give to it; a person's own copy in their account lives on until they
/// have collected it and asked again.
/// </summary>
internal sealed class CardRequests : ServerService, ILoadHook
{
    private const int MostNotifications = 50;

    /// <summary>A client announces the donations that come with its player data, so those of the load before are done.</summary>
    public void OnLoading(Account account)
    {
        var notifications = account.Data.notReceivedDonateCardNotifications;
        notifications?.RemoveAll(static notification => notification.donateCardRecord!.isAskerReceiveNotification);
        notifications?.ForEach(static notification => notification.donateCardRecord!.isAskerReceiveNotification = true);
    }

    /// <summary>Gives the request its key and shows it to the union.</summary>
    public void Open(UnionRecord union, Account asker, UnionAskingCardDBEntity request)
    {
        request.Key = checked((int)Get<CounterTable>().Next("union card requests"));
        asker.Data.notReceivedDonateCardNotifications?.Clear();
        union.Data.askingCards[request.Key] = Serializer.DeepClone(request);
        union.Data.donateRecord[request.Key] = [];
        // The chat draws the entry from the request, so the request goes first.
        Get<Unions>().Announce(union, UnionEventType.DonateCard);
        Get<UnionLogs>().Add(union, asker.Player, ChatLogType.CardRequest, request.Key, request.AskTime);
    }

    /// <summary>Runs a person's donate operation and books their copy.</summary>
    /// <param name="raised">The request after the donation.</param>
    public GameOPResultCode Donate(Account donor, int requestKey, GameOPBase operation, out UnionAskingCardDBEntity? raised)
    {
        raised = null;
        var union = Get<Unions>().Of(donor);
        var request = union?.Data.askingCards.GetValueOrDefault(requestKey);
        if (request != null && request.CanBeTimeRecieve()) return GameOPResultCode.RecordExpireError;
        if (Get<Unions>().Execute(donor, operation) is var allowed and not GameOPResultCode.Success) return allowed;

        Book(union!, raised = request!, donor.Key, Now);
        Get<Unions>().Announce(union!, UnionEventType.DonateCard);
        return GameOPResultCode.Success;
    }

    /// <summary>Adds one copy to the request and tells the asker. The caller announces the union.</summary>
    /// <param name="isMissed">It happened while the asker was away, although they may be logging in just now.</param>
    public void Book(UnionRecord union, UnionAskingCardDBEntity request, string donorKey, DateTime time, bool isMissed = false)
    {
        request.ReceiveNumber++;
        union.Data.donateRecord[request.Key][donorKey] = union.Data.DonatedCount(request.Key, donorKey) + 1;
        if (request.IsFull) Close(union, request.Key);
        if (Accounts.Peek(request.AskingPlayerKey)!.IsComputer) return;

        var (asker, donor) = (Accounts[request.AskingPlayerKey], Accounts.SmallDataOf(donorKey)!);
        asker.Data.unionAskingCard = Serializer.DeepClone(request);
        if (!isMissed && Server.Presence.IsOnline(asker.Key))
        {
            Server.Send(asker.Key, new UnionCard_UpdatePlayerAskingCardEvent(request));
            Server.Send(asker.Key, new UnionCard_DonateCardEvent(donor, request));
        }
        else if ((asker.Data.notReceivedDonateCardNotifications ??= []).Count < MostNotifications)
        {
            var donation = new UnionPlayerDonateCardDBEntity { AskRecordKey = request.Key, DonatePlayerID = donorKey, GiveTime = time };
            asker.Data.notReceivedDonateCardNotifications.Add(new(donation, Serializer.DeepClone(donor)));
        }
    }

    /// <summary>Takes the request and its entry out of the union.</summary>
    /// <returns>False if it had ended before.</returns>
    public bool Close(UnionRecord union, int requestKey)
    {
        union.Data.donateRecord.Remove(requestKey);
        if (union.Data.unionLogData.Values.OfType<UnionCardRequestLogData>().FirstOrDefault(log => log.askingRecordKey == requestKey) is { } entry)
            Get<UnionLogs>().Remove(union, entry.LogKey);
        return union.Data.askingCards.Remove(requestKey);
    }

    /// <summary>Closes the player's own request, and tells the union if it was still open.</summary>
    public void CloseOwn(Account asker)
    {
        var union = Get<Unions>().Of(asker)!;
        if (asker.Data.unionAskingCard is { } request && Close(union, request.Key)) Get<Unions>().Announce(union, UnionEventType.DonateCard);
    }

    public void SettleOnLeaving(UnionRecord union, Account leaver)
    {
        foreach (var open in union.Data.askingCards.Values.Where(request => request.AskingPlayerKey == leaver.Key).ToList()) Close(union, open.Key);
        if (leaver.Data.unionAskingCard is { isAlreadyRecieve: false, ReceiveNumber: > 0 } own)
        {
            new ApplyFinalRewardGOP(own.Collect()).execute(leaver.Data);
            Server.Send(leaver.Key, new ReceiveDonationEvent(GameOPResultCode.Success, leaver.Data.playerCard![own.CardID]));
        }
        leaver.Data.unionAskingCard = null;
    }
}
