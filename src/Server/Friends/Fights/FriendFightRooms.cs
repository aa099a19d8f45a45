namespace ZarnGame.Server;

/// <summary>
/// The invitations to friendly battles, and the waiting rooms that accepted ones become. A room outlasts its battle, so that the two can play
/// again. Nothing is stored: a room ends with either connection.
/// </summary>
public sealed class FriendFightRooms : ServerService, IWaitingRooms, ILogoutHook, IStatusSource
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    private readonly SortedDictionary<int, FriendFightRoom> rooms = [];
    private int lastId;

    /// <summary>The room of a person, as inviter or as guest.</summary>
    public FriendFightRoom? RoomOf(string personKey) => rooms.Values.FirstOrDefault(room => room.People.Contains(personKey));

    public void Invite(Account inviter, Account guest, bool isFair)
    {
        int id = ++lastId;
        Set(id, new FriendFightRoom(id, inviter.Key, guest.Key, guest.IsComputer, isFair));
        Server.Send(guest.Key, new SendFriendFightEvent(GameOPResultCode.Success, Accounts.SmallDataOf(inviter.Key), id, isFair));
        Server.After(guest.IsComputer ? ComputerFriends.AnswerDelay() : Patience, () =>
        {
            if (rooms.GetValueOrDefault(id) is not { IsAccepted: false } room)
                return;
            if (room.IsGuestComputer)
                Accept(room);
            else
                Close(room, GameOPResultCode.InviteeReject, GameOPResultCode.InviterCancel);
        });
    }

    public void Accept(FriendFightRoom room)
    {
        Set(room.Id, room with { IsAccepted = true });
        foreach (string key in room.People)
        {
            string opponent = Accounts.Peek(room.OpponentOf(key))!.Player.AccountName;
            Server.Send(key, new FriendFightWaitingRoomEvent(GameOPResultCode.Success, [opponent], room.IsFair, room.Id));
        }
    }

    /// <summary>Ends the player's room or invitation, and tells the other side why.</summary>
    public bool Leave(Account player)
    {
        if (RoomOf(player.Key) is not { } room)
            return false;
        if (player.Key == room.Inviter)
            Close(room, null, room.IsAccepted ? GameOPResultCode.WaitingRoomPeerLeaveRoom : GameOPResultCode.InviterCancel);
        else
            Close(room, room.IsAccepted ? GameOPResultCode.WaitingRoomPeerLeaveRoom : GameOPResultCode.InviteeReject, null);
        return true;
    }

    /// <summary>An invitation that the player has only received can still be answered after their battle.</summary>
    public void GoElsewhere(Account player)
    {
        if (RoomOf(player.Key) is { } room && (room.IsAccepted || room.Inviter == player.Key))
            Leave(player);
    }

    public void OnLoggedOut(Account account) => Leave(account);

    /// <summary>A guest who hasn't answered yet is free to do something else.</summary>
    public PeerCurrentStatus? StatusOf(string playerKey) =>
        RoomOf(playerKey) is { } room && (room.IsAccepted || room.Inviter == playerKey) ? PeerCurrentStatus.InWaitingRoom : null;

    private void Close(FriendFightRoom room, GameOPResultCode? toInviter, GameOPResultCode? toGuest)
    {
        foreach (string key in room.People.Where(_ => room.IsAccepted))
            Get<MatchQueue>().Remove(key);
        Set(room.Id, null);
        if (toInviter is { } inviterCode)
            Server.Send(room.Inviter, new FriendFightWaitingRoomEvent(inviterCode));
        if (toGuest is { } guestCode)
            Server.Send(room.Guest, new FriendFightWaitingRoomEvent(guestCode));
    }

    private void Set(int id, FriendFightRoom? room)
    {
        var before = rooms.GetValueOrDefault(id);
        Store(room);
        Server.OnRollback(() => Store(before));
        foreach (string key in (room ?? before)!.People)
            Server.Presence.AnnounceStatus(key);

        void Store(FriendFightRoom? state)
        {
            if (state == null)
                rooms.Remove(id);
            else
                rooms[id] = state;
        }
    }
}

public sealed record FriendFightRoom(int Id, string Inviter, string Guest, bool IsGuestComputer, bool IsFair, bool IsAccepted = false)
{
    /// <summary>A computer account can be the guest of many rooms, so it counts in none.</summary>
    public IReadOnlyList<string> People => IsGuestComputer ? [Inviter] : [Inviter, Guest];

    public string OpponentOf(string playerKey) => playerKey == Inviter ? Guest : Inviter;
}
