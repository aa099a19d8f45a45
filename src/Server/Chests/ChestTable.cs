namespace ZarnGame.Server;

/// <summary>The content of every unfinished chest, by the chest's key. It is rolled once, so that opening a chest again shows the same.</summary>
public sealed class ChestTable() : RecordTable<int, ChestEssentialRewardData>("chests")
{
    /// <summary>Stores a rolled chest and adds it to the account. The caller tells the client, in its response or by <see cref="GiveWithEvent"/>.</summary>
    public ChestDBEntity Give(Account account, IntermediateChestDBGroup roll)
    {
        var chest = Store(roll);
        return (account.Data.playerChest ??= [])[chest.Key] = chest;
    }

    /// <summary>For a chest that no response carries.</summary>
    public void GiveWithEvent(Account account, IntermediateChestDBGroup roll) =>
        Server.Send(account.Key, new GetChestEvent(GameOPResultCode.Success, Give(account, roll)));

    /// <summary>Gives a rolled chest its key and stores its content, without adding it to an account.</summary>
    public ChestDBEntity Store(IntermediateChestDBGroup roll)
    {
        var chest = roll.chestBaseData;
        chest.Key = NextKey();
        // The chest's record lives in the account alone.
        Put(chest.Key, new() { chestRewardDBTable = roll.GetEssentialData().chestRewardDBTable });
        return chest;
    }

    /// <summary>Runs an operation that opens one of the account's chests, and reads that chest's content.</summary>
    public GameOPResultCode Open(Account account, ChestGOP opening, out ChestEssentialRewardData? content)
    {
        content = null;
        if (!opening.execute(account.Data).IsGeneralSuccsess()) return opening.result;
        if (Peek(opening.chestKey) is not { } stored) return GameOPResultCode.ImpossibleChestRewardError;
        content = new() { chestBaseData = opening.chestToOpen, chestRewardDBTable = stored.chestRewardDBTable };
        return opening.result;
    }
}
