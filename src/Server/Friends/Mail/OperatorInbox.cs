namespace ZarnGame.Server;

/// <summary>What players have written to the server's operator, who reads it on the console.</summary>
public sealed class OperatorInbox : RecordTable<int, MailDBEntity>
{
    /// <summary>How many messages one player can send in a day, and how many of theirs are kept.</summary>
    private const int MostPerPlayer = 20;

    public OperatorInbox() : base("operator_inbox") => Index("sender", static mail => mail.SendPlayer);

    /// <returns>False if the player has written enough today.</returns>
    public bool TryAdd(PlayerDBEntity sender, string content)
    {
        if (PeekAll($"WHERE sender = {sender.PlayerKey}").Count(mail => mail.SendTime.Date == Now.Date) >= MostPerPlayer) return false;
        var key = NextKey();
        Put(key, new MailDBEntity
        {
            Key = key, SendPlayer = sender.PlayerKey, SendPlayerName = sender.AccountName, ReceivePlayer = MailDBEntity.AdminSender, SendTime = Now,
            Content = content,
        });
        Keys($"WHERE sender = {sender.PlayerKey} ORDER BY key DESC LIMIT -1 OFFSET {MostPerPlayer}").ForEach(Remove);
        // Control characters could move the cursor and write over other lines.
        var line = string.Concat(content.Select(static letter => char.IsControl(letter) ? ' ' : letter));
        Server.Options.Log.Info($"{sender.AccountName} ({sender.PlayerKey}) writes: {line}");
        return true;
    }
}
