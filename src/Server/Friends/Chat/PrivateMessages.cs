namespace ZarnGame.Server;

/// <summary>The conversations between friends.</summary>
public sealed class PrivateMessages : RecordTable<int, UserMessageDBEntity>
{
    /// <summary>The most messages in one answer.</summary>
    public const int PageSize = 100;

    private const int KeptPerTalk = 1000;

    public PrivateMessages() : base("private_messages") => Index("talk", static message => TalkOf(message.SendPlayer_Key, message.Recieve_Key));

    /// <summary>Stores a message between two friends, marks it as unread and sends it on.</summary>
    public void Deliver(string senderKey, string receiverKey, string text, DateTime? time = null)
    {
        var key = NextKey();
        var message = Put(key, new()
        {
            Key = key, SendPlayer_Key = senderKey, Recieve_Key = receiverKey, Channel = MessageChannel.Private, SendMessage = text, SendTime = time ?? Now,
        });
        Keys($"WHERE talk = {TalkOf(senderKey, receiverKey)} ORDER BY key DESC LIMIT -1 OFFSET {KeptPerTalk}").ForEach(Remove);
        Get<Friendships>().Between(senderKey, receiverKey)!.SetNewMessageFor(receiverKey, isNew: true);
        Server.Send(receiverKey, new SendMessageEvent(GameOPResultCode.Success, message));
    }

    /// <summary>The newest messages whose keys are below <paramref name="before"/>, oldest first.</summary>
    public List<UserMessageDBEntity> Page(string one, string other, int before = int.MaxValue, int count = PageSize) =>
        [.. Enumerable.Reverse(PeekAll($"WHERE talk = {TalkOf(one, other)} AND key < {before} ORDER BY key DESC LIMIT {count}"))];

    /// <summary>Whether the inviter has really sent the player an invitation to that union after this time; anybody can write such a link.</summary>
    public bool CarriedInvitation(string inviterKey, string playerKey, int unionKey, DateTime after) =>
        Page(inviterKey, playerKey, count: KeptPerTalk).Exists(message =>
            message.SendPlayer_Key == inviterKey && message.SendTime > after && UrlBuildAndParse.IsSimpleUnionInviteURL(message.SendMessage)
            && UrlBuildAndParse.ResolveInviteToUnionURL(message.SendMessage, out int invitedTo) && invitedTo == unionKey);

    private static string TalkOf(string one, string other) => string.CompareOrdinal(one, other) < 0 ? $"{one} {other}" : $"{other} {one}";
}
