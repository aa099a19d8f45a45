/*
 * Finds the sign-up or fight notice that the request means and sets its shown mark directly on the
 * run's own data, so no separate write follows.
 */
namespace ZarnGame.Server;

/// <summary>Marks one of the sender's notices as shown. Of the notice in the request only the key counts.</summary>
public sealed class KnockoutSetNotifyFlagHandler : RequestHandler<KnockoutSetNotifyFlagRequest, KnockoutSetNotifyFlagResponse>
{
    protected override GameOPResultCode Handle(KnockoutSetNotifyFlagRequest request, KnockoutSetNotifyFlagResponse response, Account sender)
    {
        response.seasonKey = request.seasonKey;
        response.notifyType = request.notifyType;
        if (Get<KnockoutSeasons>().Current(request.seasonKey) is not { } season) return GameOPResultCode.KnockOut_NotExist;

        // A sign request from a player who has not signed up falls through to the fight notices.
        // There the player key must match as well, so one player cannot mark another's notice.
        if (request.notifyType == KnockoutSetNotifyFlagRequest.EKONotifyFlagType.Sign && season.Signs.TryGetValue(sender.Key, out var sign))
            sign.isShowSignUpNotify = EShowNotifyType.HasShowed;
        else if (season.Notices.Find(notice => notice.key == request.fightNotify?.key && notice.playerKey == sender.Key) is { } own)
            own.isShowSignUpNotify = EShowNotifyType.HasShowed;
        else return GameOPResultCode.KnockOut_YouAreNotParticipate;
        return GameOPResultCode.Success;
    }
}
