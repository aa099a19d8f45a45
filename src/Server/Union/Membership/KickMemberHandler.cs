/*
 * Removes another member from the sender's union, tells them by a KickMember event, and logs and
 * announces it.
 */
namespace ZarnGame.Server;

public sealed class KickMemberHandler : RequestHandler<KickMemberRequest, KickMemberResponse>
{
    protected override GameOPResultCode Handle(KickMemberRequest request, KickMemberResponse response, Account sender)
    {
        // Only the client's view holds the running activities.
        if (new KickMemberGOP(request.targetPlayerKey ?? "").check(Accounts.PlayerDataOf(sender)) is var allowed and not GameOPResultCode.Success)
            return allowed;

        // Relies on the check above having vouched for both the union and the target.
        var (union, target) = (Get<Unions>().Of(sender)!, Accounts[request.targetPlayerKey!]);
        Get<UnionMembership>().Remove(union, target, UnionEventType.KickMember);
        // JoinUnionHandler reads this time, so invitations delivered before the kick no longer let
        // the player in.
        union.RemovalTimes[target.Key] = Now;
        Get<UnionLogs>().AddNotice(union, UnionNotice.KickMember, sender.Player, target.Player.AccountName);
        Get<Unions>().Announce(union);
        return GameOPResultCode.Success;
    }
}
