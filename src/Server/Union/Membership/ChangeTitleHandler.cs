/*
 * Changes a member's title after ChangeTitleGOP has allowed it, logs the change as a promotion or
 * demotion, and announces the union.
 */
namespace ZarnGame.Server;

/// <summary>A leader who names a successor becomes a co-leader.</summary>
public sealed class ChangeTitleHandler : RequestHandler<ChangeTitleRequest, ChangeTitleResponse>
{
    protected override GameOPResultCode Handle(ChangeTitleRequest request, ChangeTitleResponse response, Account sender)
    {
        var (targetKey, title) = (request.targetPlayerKey ?? "", request.targetTitle);
        if (Get<Unions>().Execute(sender, new ChangeTitleGOP(targetKey, title)) is var allowed and not GameOPResultCode.Success) return allowed;

        var union = Get<Unions>().Of(sender)!;
        // Compares with the old title, so it must come before the assignment below. A smaller enum
        // value is the higher rank; an equal one would be logged as a demotion.
        var notice = title < union.Member(targetKey)!.Title ? UnionNotice.Promote : UnionNotice.Demote;
        union.Member(targetKey)!.Title = title;
        if (title == UnionTitle.Leader) union.Member(sender.Key)!.Title = UnionTitle.Co_leader;
        Get<UnionLogs>().AddNotice(union, notice, sender.Player, Accounts.Peek(targetKey)!.Player.AccountName, title);
        Get<Unions>().Announce(union);
        return GameOPResultCode.Success;
    }
}
