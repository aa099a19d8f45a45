namespace ZarnGame.Server;

/// <summary>The invitations that wait for an answer. Computer accounts accept after a few seconds.</summary>
public sealed class FriendInvitations : RecordTable<int, PendingFriendDBEntity>, IPlayerDataHook, IStartHook
{
    /// <summary>For each sender and for each receiver. Newer invitations replace the oldest.</summary>
    private const int MostWaiting = 50;

    public FriendInvitations() : base("pending_friends")
    {
        Index("sender", static invitation => invitation.SendPlayer);
        Index("receiver", static invitation => invitation.ReceivePlayer);
    }

    private Friendships Friendships => Get<Friendships>();

    /// <summary>
    /// Records an invitation if the sender's operation allows it, and tells the receiver. While the receiver's list is full, new invitations send no event:
    /// strangers whose invitations replace each other could send them without end.
    /// </summary>
    public GameOPResultCode Invite(Account sender, Account receiver)
    {
        var result = new SendFriendInviteGOP(receiver.Key).check(StandingOf(sender));
        if (!result.IsGeneralSuccsess()) return result;
        var isListFull = Count($"WHERE receiver = {receiver.Key}") >= MostWaiting;
        var key = NextKey();
        ScheduleAnswer(Put(key, new PendingFriendDBEntity { Key = key, SendPlayer = sender.Key, ReceivePlayer = receiver.Key }));
        Keys($"WHERE sender = {sender.Key} ORDER BY key DESC LIMIT -1 OFFSET {MostWaiting}").ForEach(Remove);
        Keys($"WHERE receiver = {receiver.Key} ORDER BY key DESC LIMIT -1 OFFSET {MostWaiting}").ForEach(Remove);
        if (!isListFull) Server.Send(receiver.Key, new SendAddFriendEvent(GameOPResultCode.Success, Accounts.SmallDataOf(sender.Key)));
        return result;
    }

    /// <summary>Answers an invitation, and tells the inviter.</summary>
    public GameOPResultCode Reply(Account receiver, string inviterKey, bool accepts)
    {
        var result = new ReplyFriendInviteGOP(inviterKey, accepts).check(StandingOf(receiver));
        if (!result.IsGeneralSuccsess()) return result;
        if (accepts && IsFull(Accounts.Peek(inviterKey)!)) return GameOPResultCode.OtherFriendNumMaxError;
        Keys($"WHERE sender = {inviterKey} AND receiver = {receiver.Key}").ForEach(Remove);
        if (accepts) Friendships.Add(inviterKey, receiver.Key);
        Server.Send(inviterKey, accepts
            ? new ReplyFriendInviteEvent(GameOPResultCode.Success, receiver.Key, Friendships.ListOf(inviterKey))
            : new RejectFriendInviteEvent(GameOPResultCode.Success, receiver.Key));
        return result;
    }

    public bool IsFull(Account account) => Friendships.Of(account.Key).Count >= account.Data.MaxFriendNum;

    public void AddToPlayerData(Account account, PlayerData view)
    {
        view.waitingFriend = [.. PeekAll($"WHERE sender = {account.Key}").Select(static invitation => invitation.ReceivePlayer)];
        view.pendingFriend = PeekAll($"WHERE receiver = {account.Key} ORDER BY key").ToDictionary(
            static invitation => invitation.SendPlayer, invitation => new PendingFriendDBEntity(Accounts.SmallDataOf(invitation.SendPlayer)!, account.Key));
    }

    public void OnStart() => PeekAll($"ORDER BY key").ForEach(ScheduleAnswer);

    /// <summary>What the shared operations need to know of a player's friends; the account itself holds none of it.</summary>
    private PlayerData StandingOf(Account account)
    {
        var view = new PlayerData
        {
            playerDBEntity = account.Player,
            friendStatus = Friendships.Of(account.Key).ToDictionary(static key => key, static _ => new SmallPlayerData()),
        };
        AddToPlayerData(account, view);
        return view;
    }

    private void ScheduleAnswer(PendingFriendDBEntity invitation)
    {
        var (inviterKey, computerKey) = (invitation.SendPlayer, invitation.ReceivePlayer);
        if (!Accounts.Peek(computerKey)!.IsComputer) return;
        Server.After(ComputerFriends.AnswerDelay(), () =>
        {
            var computer = Accounts.Peek(computerKey)!;
            if (Reply(computer, inviterKey, accepts: true).IsGeneralSuccsess()) Get<ComputerFriends>().Greet(computerKey, inviterKey);
            else Reply(computer, inviterKey, accepts: false);
        });
    }
}
