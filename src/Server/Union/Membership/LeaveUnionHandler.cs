/*
 * Takes the sender out of their union, then logs and announces it to those who remain.
 */
namespace ZarnGame.Server;

/// <summary>The sender leaves, whoever the request names.</summary>
public sealed class LeaveUnionHandler : RequestHandler<LeaveUnionRequest, LeaveUnionResponse>
{
    protected override GameOPResultCode Handle(LeaveUnionRequest request, LeaveUnionResponse response, Account sender)
    {
        // Only the client's view holds the running activities.
        if (new LeaveUnionGOP().check(Accounts.PlayerDataOf(sender)) is var allowed and not GameOPResultCode.Success) return allowed;

        // Fetched before Remove, which clears the account's link to the union. Unlike a kick,
        // leaving records no removal time, so older invitations stay usable.
        var union = Get<Unions>().Of(sender)!;
        Get<UnionMembership>().Remove(union, sender);
        sender.Player.LastReadUnionMsgTime = DateTime.MinValue;
        Get<UnionLogs>().AddNotice(union, UnionNotice.LeaveUnion, sender.Player);
        Get<Unions>().Announce(union);
        return GameOPResultCode.Success;
    }
}
