/*
 * Takes a guest's answer to a friendly battle invitation; once the room is accepted, a yes only
 * confirms that it still stands. The id must match the sender's current room, so a late answer
 * can't touch a newer invitation.
 */
namespace ZarnGame.Server;

public sealed class ReplyFriendFightInviteHandler : RequestHandler<ReplyFriendFightInviteRequest, ReplyFriendFightInviteResponse>
{
    protected override GameOPResultCode Handle(ReplyFriendFightInviteRequest request, ReplyFriendFightInviteResponse response, Account sender)
    {
        var rooms = Get<FriendFightRooms>();
        if (rooms.RoomOf(sender.Key) is not { } room || room.Id != request.waitingRoomID) return GameOPResultCode.WaitingRoomNotExist;
        if (room.IsAccepted && request.AccectOrRefuse)
        {
            // After a lost link, either side asks in this way whether the room is still there.
            rooms.StopAwaiting(sender.Key);
            return GameOPResultCode.Success;
        }
        if (room.IsAccepted || room.Guest != sender.Key) return GameOPResultCode.WaitingRoomNotExist;
        // A refusal goes through even during a battle or a search; only accepting needs the guest
        // to be free.
        if (!request.AccectOrRefuse) rooms.Leave(sender);
        else if (Get<BattleRooms>().RoomOf(sender.Key) != null || Get<MatchQueue>().Contains(sender.Key)) return GameOPResultCode.AlreadyInRoomError;
        else rooms.Accept(room);
        return GameOPResultCode.Success;
    }
}
