using Engine;
using static Morvia.Game.Relay.Operations.KnockoutSetNotifyFlagRequest;
using static ZarnGame.Client.KnockoutUI;

namespace ZarnGame.Client;

/// <summary>Tells the player whether they have got a place, or counts down to their match. Closing it marks the notice as shown.</summary>
public class KnockoutAnimLoginPopUp : UIPopupBase
{
    [Part] private SceneObject HaveMatchTodayObj = null!;
    [Part] private SceneObject QualificationObj = null!;
    [Part] private Text txtBattleUpper = null!;
    [Part] private Text TimeText = null!;
    [Part] private Text txtBattleLower = null!;
    [Part] private Text txtSimple = null!;
    [Part] private Text txtSimpleSecond = null!;

    /// <summary><c>null</c> without a countdown.</summary>
    [NotCopied] private DateTime? nextTime;

    [NotCopied] private KnockoutSetNotifyFlagRequest? request;

    public void SetData(int seasonKey, KnockoutForClientData? data, EKONotifyFlagType actionType, KnockoutFightNotifyDBEntity? notice = null)
    {
        nextTime = null;
        request = null;
        if (data is null) return;
        HaveMatchTodayObj.Active = actionType == EKONotifyFlagType.NearFight;
        QualificationObj.Active = actionType == EKONotifyFlagType.Sign;
        if (actionType == EKONotifyFlagType.Sign)
        {
            var sign = data.playerSignUpData;
            txtSimple.Content = sign is null ? "" : TextOf(sign.isSignUp ? "YouGetParticipate" : "YouDidntGetParticipate");
            txtSimpleSecond.Content = sign is { isSignUp: false } ? TextOf("NoParticipateForMoreDetail") : "";
        }
        else if (notice is not null && data.GetTimeRule(EKnockoutFunction.Fight, notice.fightTier) is { } phase)
        {
            nextTime = phase.startTime;
            txtBattleUpper.Content = TextOf("FightNotify_Upper");
            txtBattleLower.Content = TextOf("FightNotify_Lower");
        }
        else return;

        request = new(seasonKey, actionType, notice);
    }

    public override void OnHide()
    {
        base.OnHide();
        if (request is { } shown) new KnockoutSetNotifyFlagRequestAndResponseHandler(shown.seasonKey, shown.notifyType, shown.fightNotify).Send();
        request = null;
    }

    public void OnClick_Confirm() => Screens.ClosePopupDirectly<KnockoutAnimLoginPopUp>();

    protected override void OnFrameWhileShown()
    {
        if (nextTime is { } start) TimeText.Content = TimeStringConvertor.TimeSpanToFormat_HH_mm_ss(start > Now ? start - Now : TimeSpan.Zero);
    }
}
