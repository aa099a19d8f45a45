/*
 * Pays out the rewards of a single mail: the GOP has to accept the mail before its rewards are
 * read and granted, and its result is the answer.
 */
namespace ZarnGame.Server;

public sealed class ObtainMailAllRewardHandler : RequestHandler<ObtainMailAllRewardRequest, ObtainMailAllRewardResponse>
{
    protected override GameOPResultCode Handle(ObtainMailAllRewardRequest request, ObtainMailAllRewardResponse response, Account sender)
    {
        var result = new GetAllRewardFromSingleMailGOP(request.MailKey).execute(sender.Data);
        if (!result.IsGeneralSuccsess()) return result;
        // Must stay behind the check above, because this lookup relies on the mail being in the
        // sender's playerMail.
        MissionRewardFunction.GetFromMail(sender.Data, sender.Data.playerMail![request.MailKey], out var rewards, out var chests);
        var granted = Get<Rewards>().Grant(sender, rewards, chests);
        response.directRewards = [granted.Rewards];
        response.chestRewards = granted.Chests;
        return result;
    }
}
