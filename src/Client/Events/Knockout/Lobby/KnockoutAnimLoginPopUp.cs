/*
 * Shows one of two notices about the tournament and reports it when the popup goes away. SetData
 * picks the layout by notice type, looks up the player's next match for the countdown and prepares
 * the report. The frame update then runs the countdown and closes the popup when it is over, and
 * OnHide sends the prepared report. SetData has to come after the popup is opened or fetched, as
 * that is what fills it.
 */
using Engine;
using static Morvia.Game.Relay.Operations.KnockoutSetNotifyFlagRequest;
using static ZarnGame.Client.KnockoutUI;

namespace ZarnGame.Client;

/// <summary>
/// Tells the player that there was no place for them, or counts down to their match and then to the last moment to start it. Closing it marks the
/// notice as shown.
/// </summary>
public class KnockoutAnimLoginPopUp : UIPopupBase
{
    [Part] private SceneObject HaveMatchTodayObj = null!;
    [Part] private SceneObject QualificationObj = null!;
    [Part] private Text txtBattleUpper = null!;
    [Part] private Text TimeText = null!;
    [Part] private Text txtConfirm = null!;

    /// <summary><c>null</c> without a countdown.</summary>
    [NotCopied] private KnockoutNextMatch? match;

    /// <summary>
    /// Stays null if SetData stops early for want of data or of a next match, and then hiding the
    /// popup reports nothing.
    /// </summary>
    [NotCopied] private KnockoutSetNotifyFlagRequest? request;

    public void SetData(int seasonKey, KnockoutForClientData? data, EKONotifyFlagType actionType, KnockoutFightNotifyDBEntity? notice = null)
    {
        match = null;
        request = null;
        if (data is null) return;
        HaveMatchTodayObj.Active = actionType == EKONotifyFlagType.NearFight;
        QualificationObj.Active = actionType == EKONotifyFlagType.Sign;
        txtConfirm.Content = Localizer.GetLocalization("UIOneButtonPopUp", "OK");
        if (actionType == EKONotifyFlagType.NearFight)
        {
            match = data.GetNextMatch(OwnKey, Now);
            if (match is null) return;
            txtBattleUpper.Content = TextOf(match.IsWaiting ? "FightNotify_Waiting" : "FightNotify_Upper", data.GetTierExcel(match.Fight.tier)!.GetTitle());
            if (match.IsWaiting) txtConfirm.Content = TextOf("MyMatch");
        }

        request = new(seasonKey, actionType, notice);
    }

    public override void OnHide()
    {
        base.OnHide();
        // The request is cleared after sending, so hiding the popup again without new data does
        // not report the notice twice.
        if (request is { } shown) new KnockoutSetNotifyFlagRequestAndResponseHandler(shown.seasonKey, shown.notifyType, shown.fightNotify).Send();
        request = null;
    }

    /// <summary>
    /// The way into the match is handed over as the close callback, and just for a match that is
    /// waiting; before that, confirming merely closes.
    /// </summary>
    public void OnClick_Confirm() =>
        Screens.ClosePopupDirectly<KnockoutAnimLoginPopUp>(match is { IsWaiting: true } own ? () => GoToMatch(own.Fight) : null);

    public void OnClick_Close() => Screens.ClosePopupDirectly<KnockoutAnimLoginPopUp>();

    protected override void OnFrameWhileShown()
    {
        if (match is null) return;
        if (match.Until > Now) TimeText.Content = TimeStringConvertor.TimeSpanToFormat_HH_mm_ss(match.Until - Now);
        else OnClick_Close();
    }
}
