namespace ZarnGame.Server;

/// <summary>
/// The invitations to friendly battles, and the waiting rooms that accepted ones become. A room outlasts its battle, so that the two can play
/// again. A player whose link breaks can come back to it: for a short time, or as long as the battle runs. Nothing is stored, because a running
/// battle tells what its room was.
/// </summary>
public sealed class FriendFightRooms : ServerService, IWaitingRooms, ILogoutHook, IStatusSource
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    /// <summary>How long a friend waits for a player whose link has broken outside a battle. Most links are back sooner.</summary>
    private static readonly TimeSpan PatienceInRoom = TimeSpan.FromSeconds(20);

    private readonly SortedDictionary<int, FriendFightRoom> rooms = [];

    /// <summary>The players who have lost their link and haven't come back to their room yet, and when it ends without them.</summary>
    private readonly Dictionary<string, ServerTimer> awaited = [];
    private int lastId;

    /// <summary>The room of a person, as inviter or as guest.</summary>
    public FriendFightRoom? RoomOf(string personKey) => rooms.Values.FirstOrDefault(room => room.People.Contains(personKey));

    public void Invite(Account inviter, Account guest, bool isFair)
    {
        var id = ++lastId;
        Set(id, new FriendFightRoom(id, inviter.Key, guest.Key, guest.IsComputer, isFair));
        Server.Send(guest.Key, new SendFriendFightEvent(GameOPResultCode.Success, Accounts.SmallDataOf(inviter.Key), id, isFair));
        Server.After(guest.IsComputer ? ComputerFriends.AnswerDelay() : Patience, () =>
        {
            if (rooms.GetValueOrDefault(id) is not { IsAccepted: false } room) return;
            if (room.IsGuestComputer) Accept(room);
            else Close(room, GameOPResultCode.InviteeReject, GameOPResultCode.InviterCancel);
        });
    }

    public void Accept(FriendFightRoom room)
    {
        Set(room.Id, room with { IsAccepted = true });
        foreach (var key in room.People) Open(room, key);
    }

    /// <summary>Tells a player who enters a friendly battle, perhaps not for the first time, which waiting room it leads back to.</summary>
    public void Return(BattleRoom battle, string playerKey)
    {
        // While two people fight each other, only a restart of the server can have lost their room.
        if (RoomOf(playerKey) == null && !battle.IsFinished && battle.Seats.All(static seat => !seat.HasLeft)) Restore(battle);
        if (RoomOf(playerKey) is { IsAccepted: true } room)
        {
            StopAwaiting(playerKey);
            Open(room, playerKey);
        }
        else Server.Send(playerKey, new FriendFightWaitingRoomEvent(GameOPResultCode.WaitingRoomNotExist));
    }

    /// <summary>The player has come back to the room, or it has ended.</summary>
    public void StopAwaiting(string playerKey)
    {
        if (awaited.Remove(playerKey, out var end)) end.Cancel();
    }

    /// <summary>Ends the player's room or invitation, and tells the other side why.</summary>
    public bool Leave(Account player)
    {
        if (RoomOf(player.Key) is not { } room) return false;
        if (player.Key == room.Inviter) Close(room, null, room.IsAccepted ? GameOPResultCode.WaitingRoomPeerLeaveRoom : GameOPResultCode.InviterCancel);
        else Close(room, room.IsAccepted ? GameOPResultCode.WaitingRoomPeerLeaveRoom : GameOPResultCode.InviteeReject, null);
        return true;
    }

    /// <summary>A battle lasts longer than an invitation, so the inviter of a player who goes elsewhere needn't wait for an answer.</summary>
    public void GoElsewhere(Account player)
    {
        if (RoomOf(player.Key) is { IsAccepted: false } room && room.Guest == player.Key)
            Close(room, GameOPResultCode.InviteeInFight, GameOPResultCode.WaitingRoomNotExist);
        else Leave(player);
    }

    public void OnLoggedOut(Account account)
    {
        if (RoomOf(account.Key) is { IsAccepted: true }) ExpectBack(account.Key, IsFighting(account.Key) ? Patience : PatienceInRoom);
        else Leave(account);
    }

    /// <summary>
    /// A guest who hasn't answered yet is free to do something else. Whoever has asked for the battle counts as searching, so that the other sees it.
    /// </summary>
    public PeerCurrentStatus? StatusOf(string playerKey) =>
        RoomOf(playerKey) is { } room && (room.IsAccepted || room.Inviter == playerKey)
        && Server.Presence.IsOnline(playerKey) && !Get<MatchQueue>().Contains(playerKey)
            ? PeerCurrentStatus.InWaitingRoom
            : null;

    private void Open(FriendFightRoom room, string playerKey)
    {
        var opponent = Accounts.Peek(room.OpponentOf(playerKey))!.Player.AccountName;
        Server.Send(playerKey, new FriendFightWaitingRoomEvent(GameOPResultCode.Success, [opponent], room.IsFair, room.Id));
    }

    private void Restore(BattleRoom battle)
    {
        var inviter = battle.Seats.First(static seat => seat.IsPerson);
        var guest = battle.Seats.First(seat => seat != inviter);
        var id = FriendFightModeBase.WaitingRoomOf(inviter);
        lastId = Math.Max(lastId, id);
        var isFair = battle.Setting.battleSetting.gameMode == EGameMode.PvPFreindFairFight;
        Set(id, new FriendFightRoom(id, inviter.PlayerKey, guest.PlayerKey, !guest.IsPerson, isFair, IsAccepted: true));
        foreach (var key in RoomOf(inviter.PlayerKey)!.People) ExpectBack(key, Patience);
    }

    private bool IsFighting(string playerKey) => Get<BattleRooms>().RunningBattleOf(playerKey) != null;

    /// <summary>
    /// Ends the player's room if they haven't come back by then and no battle of theirs is running. To be online isn't enough: a program that was
    /// started anew doesn't know the room.
    /// </summary>
    private void ExpectBack(string playerKey, TimeSpan patience)
    {
        StopAwaiting(playerKey);
        awaited[playerKey] = Server.After(patience, () =>
        {
            awaited.Remove(playerKey);
            if (IsFighting(playerKey)) ExpectBack(playerKey, Patience);
            else Leave(Accounts[playerKey]);
        });
    }

    private void Close(FriendFightRoom room, GameOPResultCode? toInviter, GameOPResultCode? toGuest)
    {
        foreach (var key in room.People.Where(_ => room.IsAccepted))
        {
            Get<MatchQueue>().Remove(key);
            StopAwaiting(key);
        }
        Set(room.Id, null);
        if (toInviter is { } inviterCode) Server.Send(room.Inviter, new FriendFightWaitingRoomEvent(inviterCode));
        if (toGuest is { } guestCode) Server.Send(room.Guest, new FriendFightWaitingRoomEvent(guestCode));
    }

    private void Set(int id, FriendFightRoom? room)
    {
        var before = rooms.GetValueOrDefault(id);
        Store(room);
        Server.OnRollback(() => Store(before));
        foreach (var key in (room ?? before)!.People) Server.Presence.AnnounceStatus(key);

        void Store(FriendFightRoom? state)
        {
            if (state == null) rooms.Remove(id);
            else rooms[id] = state;
        }
    }
}

public sealed record FriendFightRoom(int Id, string Inviter, string Guest, bool IsGuestComputer, bool IsFair, bool IsAccepted = false)
{
    /// <summary>A computer account can be the guest of many rooms, so it counts in none.</summary>
    public IReadOnlyList<string> People => IsGuestComputer ? [Inviter] : [Inviter, Guest];

    public string OpponentOf(string playerKey) => playerKey == Inviter ? Guest : Inviter;
}
