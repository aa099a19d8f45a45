/*
 * Supplies the tutorial system with the tournament's conditions and actions, so that its rules can
 * decide when the lobby opens a notice or the reward. The conditions read the held season data and
 * the lobby's timer at the moment they are asked. The actions open the matching popup, and check
 * again that the lobby is shown, since that may have changed in between. DueNotice serves both the
 * condition and the action, so the two agree on which notice is meant.
 */
using static ZarnGame.ETutorialActionType;
using static ZarnGame.ETutorialConditionType;
using static Morvia.Game.Relay.Operations.KnockoutSetNotifyFlagRequest;

namespace ZarnGame.Client;

/// <summary>Lets the lobby show the tournament's notices and offer its reward.</summary>
internal sealed class KnockoutVocabulary : TutorialVocabulary
{
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [Permanent_Knockout_Timer] = _ =>
            MainPanel.Loaded is { } lobby ? SecondsSince(ref lobby.KnockoutTimer, Interval, GameDefinitions.Instance.KNOCKOUT_UPDATE_OFFSET_IN_MAIN) : 0,
        [Permanent_Knockout_RewardUpdateTime] = _ => Interval,
        // After the season's end the reward is in the mail.
        [Permanent_Knockout_ShouldGainReward] = _ => KnockoutUI.Held is { } held && Now <= held.seasonData!.finishTime
            && held.GetSelfParticipateData() is { isRewardGain: false, finalRank: >= 1 } ? true : null,
        // Who has got a place learns it from the notice of their first match.
        [Permanent_Knockout_SignNotify] = _ =>
            KnockoutUI.Held is { playerSignUpData: { isSignUp: false, isShowSignUpNotify: EShowNotifyType.AllowToShow } } data
            && data.GetTimeRule(data.seasonData!.currentTimeStatus) is not null,
        [Permanent_Knockout_BattleNotify] = _ => DueNotice is not null,
    };

    protected override Dictionary<ETutorialActionType, Action<TutorialActionData>> OwnActions => new()
    {
        [Knockout_ShowRewardPopup] = With(static () => ShownLobby, static lobby =>
        {
            // The timer restarts before the popup is tried, so a reward that can't be shown waits
            // a full interval instead of being tried again at once.
            lobby.KnockoutTimer = Now;
            if (Screens.GetPopup<SingleBattle_LeaderboardRewardPopup>().SetData_BeforePopup(Player.knockoutData))
                Screens.PopupDirectly<SingleBattle_LeaderboardRewardPopup>();
        }),
        [Knockout_ShowNotifyPopup] = static _ => ShowNotice(EKONotifyFlagType.Sign, null),
        [Knockout_ShowFightNotifyPopup] = With(static () => DueNotice, static notice => ShowNotice(EKONotifyFlagType.NearFight, notice)),
    };

    private static int Interval => GameDefinitions.Instance.KNOCKOUT_UPDATE_TIME_IN_MAIN;

    private static MainPanel? ShownLobby => MainPanel.Loaded is { IsShow: true } lobby ? lobby : null;

    /// <summary>
    /// Finds the notice that belongs to the player's next match, is still allowed to show and is in
    /// its time span. A next match exists only with held data, which is why Held can't be null in
    /// the search.
    /// </summary>
    private static KnockoutFightNotifyDBEntity? DueNotice => KnockoutUI.NextMatch is not { Fight.key: var own } ? null
        : KnockoutUI.Held!.fightNotifyList.Find(notice =>
            notice.fightKey == own && notice.isShowSignUpNotify == EShowNotifyType.AllowToShow && notice.isInTime(Now));

    private static void ShowNotice(EKONotifyFlagType type, KnockoutFightNotifyDBEntity? notice)
    {
        // The popup is opened last, after the checks, so it never appears without data. It reports
        // the notice itself when it hides; a notice that was not opened is not reported.
        if (ShownLobby is not null && KnockoutUI.Held is { } data && Screens.PopupDirectly<KnockoutAnimLoginPopUp>() is { } popup)
            popup.SetData(data.seasonData!.key, data, type, notice);
    }
}
