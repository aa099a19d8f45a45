namespace ZarnGame.Server;

/// <summary>The opponents that got an account by being invited.</summary>
internal sealed class AIFriendTable : RecordTable<int, PendingAIFriendDBEntity>
{
    public const int LongestId = 100;

    public AIFriendTable() : base("ai_friends") => Index("account", static invitation => invitation.AccountKey);

    public string PersonalityOf(string accountKey) => PeekAll($"WHERE account = {accountKey}")[0].ReceiverAIID;
}
