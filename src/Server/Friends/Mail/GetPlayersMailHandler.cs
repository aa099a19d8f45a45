/*
 * Collects the stored mails of the requested players, taking a repeated key once, and keeps those
 * whose send time is in the requested range.
 */
namespace ZarnGame.Server;

/// <summary>For the back office. The key "Admin" reads the <see cref="OperatorInbox"/>.</summary>
public sealed class GetPlayersMailHandler : RequestHandler<GetPlayersMailRequest, GetPlayersMailResponse>
{
    protected override GameOPResultCode Handle(GetPlayersMailRequest request, GetPlayersMailResponse response, Account sender)
    {
        var mails = (request.playerKeys ?? []).Distinct().SelectMany(MailOf);
        response.mails = [.. mails.Where(mail => mail.SendTime.IsInRange(request.startTime, request.endTime))];
        return GameOPResultCode.Success;
    }

    /// <summary>
    /// A key without an account, or an account without mail, adds nothing, so the other keys are
    /// still answered.
    /// </summary>
    private IEnumerable<MailDBEntity> MailOf(string key) =>
        key == MailDBEntity.AdminSender ? Get<OperatorInbox>().PeekAll($"ORDER BY key") : (Accounts.Peek(key)?.Data.playerMail ?? []).Values;
}
