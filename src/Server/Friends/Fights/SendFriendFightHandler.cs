/*
 * Invites a friend to a friendly battle if both sides are free. The sender's earlier room is given
 * up only after the checks, so a refused request doesn't cost it.
 */
namespace ZarnGame.Server;

public sealed class SendFriendFightHandler : RequestHandler<SendFriendFightRequest, SendFriendFightResponse>
{
    protected override GameOPResultCode Handle(SendFriendFightRequest request, SendFriendFightResponse response, Account sender)
    {
        var (rooms, guestKey) = (Get<FriendFightRooms>(), request.player2ID ?? "");
        if (!Get<Friendships>().AreFriends(sender.Key, guestKey)) return GameOPResultCode.NotFriendError;
        if (Get<BattleRooms>().RoomOf(sender.Key) != null || Get<MatchQueue>().Contains(sender.Key)) return GameOPResultCode.AlreadyInRoomError;
        if (rooms.RoomOf(guestKey) != null) return GameOPResultCode.InviteeInWaitingRoom;
        // Any status other than Online stops here; whatever isn't Offline, such as InBattle, is
        // answered with InviteeInFight.
        if (Server.Presence.StatusOf(guestKey) is not PeerCurrentStatus.Online and var status)
            return status == PeerCurrentStatus.Offline ? GameOPResultCode.InviteeNotLogin : GameOPResultCode.InviteeInFight;
        if (request.fightFair && GameDefinitions.Instance.FAIR_FRIEND_BATTLE_NEED_AD
            && Get<AdRecordTable>().Admit(sender, AdPlacementType.fairFirendBattle, request.adKey) is var paid && !paid.IsGeneralSuccsess()) return paid;
        // Otherwise the sender would be in two rooms, and RoomOf would find only the one with the
        // lower id.
        rooms.Leave(sender);
        rooms.Invite(sender, Accounts.Peek(guestKey)!, request.fightFair);
        return GameOPResultCode.Success;
    }
}
