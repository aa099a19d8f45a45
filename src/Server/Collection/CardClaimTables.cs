namespace ZarnGame.Server;

/// <summary>Who claimed which level reward, and when. The account's own set decides what can still be claimed.</summary>
public sealed class UnlockClaimTable() : RecordTable<int, ReceiveUnlockCardRewardDBEntity>("card_unlock_claims")
{
    public void Record(Account account, int cardId, int level)
    {
        var key = NextKey();
        Put(key, new() { Key = key, PlayerKey = account.Key, cardId = cardId, cardLevel = level, receiveRewardTime = Now });
    }
}

/// <summary>The same for expert rewards.</summary>
public sealed class ExpertClaimTable() : RecordTable<int, ReceiveCardExpertValueRewardDBEntity>("card_expert_claims")
{
    public void Record(Account account, int cardId, int uses)
    {
        var key = NextKey();
        Put(key, new() { Key = key, PlayerKey = account.Key, cardId = cardId, cardUseTime = uses, receiveRewardTime = Now });
    }
}
