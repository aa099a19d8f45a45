namespace ZarnGame.Server;

/// <summary>Counts the uses of the ad tokens. Daily counts start again at midnight for players who are online, and at the login for the others.</summary>
public sealed class TimeTokens() : DailyJob(TimeSpan.Zero), ILoginHook
{
    public void OnLoggedIn(Account account) => BeginDay(account);

    /// <summary>Checks the token's limit, its waiting time and the request's ad claim, then counts one use and tells the client.</summary>
    public GameOPResultCode Use(Account account, string tokenId, int adKey)
    {
        if (account.Data.timeTokens?.GetValueOrDefault(tokenId) is not { tokenExcel: { } row } token) return GameOPResultCode.ADToken_AdNotEnable;
        if (!token.canUse) return token.checkUsage;
        if (Now < token.lastUseTime + row.availableTime) return GameOPResultCode.ShopItemPayment_IsCountingDown;
        var admission = Get<AdRecordTable>().Admit(account, tokenId, adKey);
        if (!admission.IsGeneralSuccsess()) return admission;

        token.lastUseTime = token.server_lastUseTime = Now;
        token.usedTimes++;
        token.total_server_use_times++;
        Server.Send(account.Key, new UpdatePlayerTimeTokenEvent(GameOPResultCode.Success, new() { [tokenId] = token }));
        return GameOPResultCode.Success;
    }

    public override void Settle(DateTime due)
    {
        foreach (var key in Get<Presence>().OnlineKeys)
        {
            if (BeginDay(Accounts[key]) is { Count: > 0 } changed) Server.Send(key, new UpdatePlayerTimeTokenEvent(GameOPResultCode.Success, changed));
        }
    }

    /// <summary>Adds the missing records and clears the counts of earlier days; returns the records that changed.</summary>
    private Dictionary<string, ShopTimeTokenDBEntity> BeginDay(Account account)
    {
        var tokens = account.Data.timeTokens ??= [];
        Dictionary<string, ShopTimeTokenDBEntity> changed = [];
        foreach (var id in AdTokenExcelManager.Instance.GetTable().Keys)
        {
            if (!tokens.TryGetValue(id, out var token)) changed[id] = tokens[id] = new(account.Key, id, usedTimes: 0);
            else if (token.usedTimes > 0 && token.lastUseTime.Date < Now.Date) (changed[id] = token).usedTimes = 0;
        }
        return changed;
    }
}
