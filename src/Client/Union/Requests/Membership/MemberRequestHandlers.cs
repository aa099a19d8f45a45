/*
 * Sends an officer's decisions: a new title, a kick, or the answer to an application. Each handler
 * checks its operation with the same target that it sends, and has no success step of its own.
 */
namespace ZarnGame.Client;

// Their answers change nothing: the server's events carry the change.

public sealed class ChangeTitleRequestAndResponseHandler(string targetPlayerKey, UnionTitle targetTitle) : UnionRequestHandler<ChangeTitleResponse>(null)
{
    public override void Send() => SendChecked(new ChangeTitleRequest(targetPlayerKey, targetTitle), new ChangeTitleGOP(targetPlayerKey, targetTitle));
}

public sealed class KickMemberRequestAndResponseHandler(string targetPlayerKey) : UnionRequestHandler<KickMemberResponse>(null)
{
    public override void Send() => SendChecked(new KickMemberRequest(targetPlayerKey), new KickMemberGOP(targetPlayerKey));
}

/// <summary>
/// The log key identifies the entry for the server alone; the local operation works without it.
/// </summary>
public sealed class DeterminePendingUnionMemberRequestAndResponseHandler(string playerKey, int logKey, bool accept)
    : UnionRequestHandler<DeterminePendingUnionMemberResponse>(null)
{
    public override void Send() =>
        SendChecked(new DeterminePendingUnionMemberRequest(playerKey, logKey, accept), new DeterminePendingMemberGOP(playerKey, accept));
}
