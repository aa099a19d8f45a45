namespace ZarnGame;

/// <summary>The waiting time and the daily counts of card requests, as operations and screens share them.</summary>
public static class CardRequestRules
{
    /// <summary>How long a request runs, and how long the player waits for the next one.</summary>
    public static TimeSpan Span => TimeSpan.FromHours(GameDefinitions.Instance.UNION_ASKTIME_SPAN_IN_HOUR);

    /// <summary>The rarities that may be asked for today, with their number of requests.</summary>
    public static Dictionary<CardRarityType, int> TodaysRarities =>
        DonationEventExcelManager.Instance.GetRequestableRarityAndTimes(TimeControl.GetNowTime().DayOfWeek) ?? [];

    /// <summary>The wait after a request that was made at this time.</summary>
    public static WaitingTime WaitAfter(DateTime askTime) => new(askTime, Span);

    public static CardRarityType RarityOf(int cardId) => BaseCardExcelManager.Instance.GetDataByID(cardId)?.rarityType ?? CardRarityType.None;

    /// <summary>Whether the player has requests of this rarity left today.</summary>
    public static bool HasRequestsLeft(PlayerData playerData, CardRarityType rarity)
    {
        var record = playerData.cardRarityRequestedList?.GetValueOrDefault(rarity);
        var asked = record?.lastAskedTime.Date == TimeControl.GetNowTime().Date ? record.askedCount : 0;
        return asked < TodaysRarities.GetValueOrDefault(rarity);
    }

    /// <summary>Whether the player owns a card that they may still ask for today. If not, there is nothing to wait for until midnight.</summary>
    public static bool CanAskToday(PlayerData playerData) =>
        TodaysRarities.Keys.Any(rarity => HasRequestsLeft(playerData, rarity) && playerData.playerCard?.Keys.Any(card => RarityOf(card) == rarity) == true);

    /// <summary>Counts one more request of this rarity today.</summary>
    public static UnionCardRarityRequestedDBEntity CountRequest(PlayerData playerData, CardRarityType rarity)
    {
        var (records, now) = (playerData.cardRarityRequestedList ??= [], TimeControl.GetNowTime());
        if (!records.TryGetValue(rarity, out var record))
            records[rarity] = record = new() { UnionKey = playerData.UnionKey, AskingPlayerKey = playerData.playerDBEntity!.PlayerKey, rarity = rarity };
        if (record.lastAskedTime.Date != now.Date)
        {
            record.askedCount = 0;
            record.lastAskedTime = now;
        }
        record.askedCount++;
        return record;
    }

    /// <summary>Whether the player's current request lets them make another.</summary>
    public static GameOPResultCode CheckOwnRequestIsOver(PlayerData playerData) => playerData.unionAskingCard switch
    {
        null or { HasSpeedUp: true } => GameOPResultCode.Success,
        { isAlreadyRecieve: false } => GameOPResultCode.AlreadyAskingError,
        var request => request.CanBeTimeRecieve() ? GameOPResultCode.Success : GameOPResultCode.UnionCard_CDIsNotArrive,
    };

    /// <summary>Whether the player may ask now. A request that has gone with its union leaves its wait behind.</summary>
    public static GameOPResultCode CheckMayAsk(PlayerData playerData)
    {
        if (CheckOwnRequestIsOver(playerData) is var own and not GameOPResultCode.Success) return own;
        return WaitAfter(playerData.playerDBEntity!.LastAskCardTime).IsOver ? GameOPResultCode.Success : GameOPResultCode.UnionCard_CDIsNotArrive;
    }

    /// <summary>A request made now. The server gives it its key.</summary>
    public static UnionAskingCardDBEntity NewRequest(PlayerData playerData, int cardId) => new()
    {
        CardID = cardId,
        AskingPlayerKey = playerData.playerDBEntity!.PlayerKey,
        UnionKey = playerData.UnionKey,
        TargetNumber = RarityOf(cardId).RequestLimit(playerData.playerDBEntity.ArenaLV),
        AskTime = TimeControl.GetNowTime(),
    };
}
