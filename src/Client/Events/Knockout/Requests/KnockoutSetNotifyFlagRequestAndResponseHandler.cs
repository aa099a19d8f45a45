using static Morvia.Game.Relay.Operations.KnockoutSetNotifyFlagRequest;

namespace ZarnGame.Client;

/// <summary>Marks a notice as shown at once, whatever the server will answer.</summary>
public sealed class KnockoutSetNotifyFlagRequestAndResponseHandler(
    int seasonKey, EKONotifyFlagType notifyFlag, KnockoutFightNotifyDBEntity? fightNotify, Action<KnockoutSetNotifyFlagResponse>? callback = null)
    : TemplateRequestAndResponseHandler<KnockoutSetNotifyFlagResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send()
    {
        Send(new KnockoutSetNotifyFlagRequest(seasonKey, notifyFlag, fightNotify));
        MarkShown();
    }

    /// <summary>An earlier request may have brought the record back unmarked meanwhile.</summary>
    protected override void OnSuccess(KnockoutSetNotifyFlagResponse response) => MarkShown();

    private void MarkShown()
    {
        // A reload may have replaced the record since the notice was opened.
        var held = Player.knockoutData;
        if (notifyFlag == EKONotifyFlagType.NearFight)
            held?.fightNotifyList.Find(notice => notice.key == fightNotify?.key)?.isShowSignUpNotify = EShowNotifyType.HasShowed;
        else held?.playerSignUpData?.isShowSignUpNotify = EShowNotifyType.HasShowed;
    }
}
