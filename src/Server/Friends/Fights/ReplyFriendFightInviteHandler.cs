namespace ZarnGame.Server;

public sealed class ReplyFriendFightInviteHandler : RequestHandler<ReplyFriendFightInviteRequest, ReplyFriendFightInviteResponse>
{
    protected override GameOPResultCode Handle(ReplyFriendFightInviteRequest request, ReplyFriendFightInviteResponse response, Account sender)
    {
        var rooms = Get<FriendFightRooms>();
        if (rooms.RoomOf(sender.Key) is not { IsAccepted: false } room || room.Id != request.waitingRoomID || room.Guest != sender.Key)
            return GameOPResultCode.WaitingRoomNotExist;
        if (!request.AccectOrRefuse)
            rooms.Leave(sender);
        else if (Get<BattleRooms>().RoomOf(sender.Key) != null || Get<MatchQueue>().Contains(sender.Key))
            return GameOPResultCode.AlreadyInRoomError;
        else
            rooms.Accept(room);
        return GameOPResultCode.Success;
    }
}
