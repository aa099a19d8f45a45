namespace ZarnGame.Server;

/// <summary>What players have written to the server's operator.</summary>
public sealed class OperatorInbox : RecordTable<int, MailDBEntity>
{
    private const int KeptPerPlayer = 20;

    public OperatorInbox() : base("operator_inbox") => Index("sender", static mail => mail.SendPlayer);

    public void Add(PlayerDBEntity sender, string content)
    {
        var key = NextKey();
        Put(key, new MailDBEntity
        {
            Key = key, SendPlayer = sender.PlayerKey, SendPlayerName = sender.AccountName, ReceivePlayer = MailDBEntity.AdminSender, SendTime = Now,
            Content = content,
        });
        Keys($"WHERE sender = {sender.PlayerKey} ORDER BY key DESC LIMIT -1 OFFSET {KeptPerPlayer}").ForEach(Remove);
    }
}
