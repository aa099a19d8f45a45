/*
 * Withdraws or declines an invitation, or leaves an accepted waiting room, whichever Leave finds
 * for the sender.
 */
namespace ZarnGame.Server;

public sealed class CancelFriendFightHandler : RequestHandler<CancelFriendFightRequest, CancelFriendFightResponse>
{
    protected override GameOPResultCode Handle(CancelFriendFightRequest request, CancelFriendFightResponse response, Account sender) =>
        Get<FriendFightRooms>().Leave(sender) ? GameOPResultCode.Success : GameOPResultCode.WaitingRoomNotExist;
}
