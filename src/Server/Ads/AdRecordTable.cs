namespace ZarnGame.Server;

/// <summary>The ads that players were about to watch. A record's key pays for one use of its placement.</summary>
public sealed class AdRecordTable : RecordTable<int, RewardedAdRecordDBEntity>
{
    public AdRecordTable() : base("ad_records") => Index("player", static record => record.PlayerKey);

    /// <summary>Replaces the player's earlier record of the placement, so that asking again and again can't fill the table.</summary>
    public RewardedAdRecordDBEntity Create(Account account, string placement)
    {
        foreach (var earlier in FindAll($"WHERE player = {account.Key}").Where(record => record.RewardItem == placement)) Remove(earlier.key);
        var key = NextKey();
        return Put(key, new() { key = key, PlayerKey = account.Key, RewardItem = placement, ClientCallbackTime = Now });
    }

    public GameOPResultCode Admit(Account account, AdPlacementType placement, int adKey) => Admit(account, placement.ToString(), adKey);

    /// <summary>Checks the ad claim of a request, and consumes the record that it names. The token's daily limit is the caller's to check.</summary>
    /// <param name="adKey">A record's key, or <see cref="AdRules.NoAdKey"/>.</param>
    public GameOPResultCode Admit(Account account, string placement, int adKey)
    {
        if (AdTokenExcelManager.Instance.GetDataByID(placement) is not { } token) return GameOPResultCode.ADToken_AdNotEnable;
        if (adKey == AdRules.NoAdKey)
            return token.canUseWhenNoAd || AdRules.FindExemption(token, account.Data) != null ? GameOPResultCode.Success : GameOPResultCode.ADToken_NotFound;
        if (Find(adKey) is not { Consumed: false } record || record.PlayerKey != account.Key || record.RewardItem != placement)
            return GameOPResultCode.ADToken_NotFound;
        record.Consumed = true;
        record.ConsumedTime = Now;
        return GameOPResultCode.Success;
    }
}
