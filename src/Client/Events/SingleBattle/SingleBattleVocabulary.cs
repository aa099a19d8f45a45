/*
 * Gives the tutorial system the conditions and actions with which the lobby asks for news in the
 * background. Two flows run alike, one for a finished run's reward and one for the friends' board:
 * a timer value tells when to ask, a check action restarts the timer and asks, the answer is
 * stored on the lobby panel, and a show action takes it out and may open a popup. The state lives
 * on the loaded MainPanel, so an answer that arrives without a lobby is dropped.
 */
using static ZarnGame.ETutorialActionType;
using static ZarnGame.ETutorialConditionType;

namespace ZarnGame.Client;

/// <summary>Lets the lobby ask now and then for a run's final rank and for the board of friends, and show what it learns.</summary>
internal sealed class SingleBattleVocabulary : TutorialVocabulary
{
    /// <summary>
    /// Without a loaded lobby the timers read 0 and no response counts as held. The last two
    /// conditions give true or null, not false.
    /// </summary>
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [Permanent_SingleBattleTimer] = _ => MainPanel.Loaded is { } lobby ? SecondsSince(ref lobby.SingleBattleTimer) : 0,
        [Permanent_SingleBattle_RewardUpdateTime] = _ => Interval,
        [Permanent_SingleBattle_HasResponseData] = _ => MainPanel.Loaded is { storeGetSingleBattleInfoResponse: not null },
        [Permanent_SNLeaderBoardChangeRankTimer] = _ => MainPanel.Loaded is { } lobby ? SecondsSince(ref lobby.SNLeaderBoardTimer) : 0,
        [Permanent_SNLeaderBoardChangeRank_UpdateTime] = _ => Interval,
        [Permanent_SNLeaderBoardChangeRank_HasResponseData] = _ => MainPanel.Loaded is { storeSNLeaderBoardDataResponse: not null },
        [SingleBattleActivated] = _ => Player.SingleBattle_Current?.Values.LastOrDefault()?.GetState(Now) == ESingleBattleState.OpeningTime ? true : null,
        [LeaderBoardSocialNetActivetd] = _ => GameDefinitions.Instance.SN_LEADERBOARD_ACTIVATED ? true : null,
    };

    protected override Dictionary<ETutorialActionType, Action<TutorialActionData>> OwnActions => new()
    {
        [CheckSingleBattle] = WithLobby(static lobby =>
        {
            // Restarted before the request goes out, so that the timer doesn't call for another
            // one while the answer is on its way.
            lobby.SingleBattleTimer = Now;
            new GetSingleBattleInfoRequestAndResponseHandler(static response => Keep(lobby => lobby.storeGetSingleBattleInfoResponse = response)).Send();
        }),
        [ShowSingleBattleRewardPopup] = WithLobby(static lobby =>
        {
            var response = lobby.storeGetSingleBattleInfoResponse;
            // Taken out before the checks, so an answer that can't be shown now is dropped and not
            // tried again.
            lobby.storeGetSingleBattleInfoResponse = null;
            // SetData_BeforePopup comes last because it fills the popup: it runs only for a
            // finished run with a rank in the data, and its result decides whether the popup
            // opens.
            if (lobby.IsShow && response is { SingleBattle_WithReward: not null } && response.rank != GameDefinitions.Instance.LEADERBOARD_NOT_IN_DATA_RANK
                && Screens.GetPopup<SingleBattle_LeaderboardRewardPopup>().SetData_BeforePopup(response))
                Screens.PopupDirectly<SingleBattle_LeaderboardRewardPopup>();
        }),
        [CheckSNLeaderBoard] = WithLobby(static lobby =>
        {
            lobby.SNLeaderBoardTimer = Now;
            FriendsBoardCache.AskForBoard(static response => Keep(lobby => lobby.storeSNLeaderBoardDataResponse = response));
        }),
        [ShowSNLeaderBoardChangeRankPopup] = WithLobby(static lobby =>
        {
            var response = lobby.storeSNLeaderBoardDataResponse;
            lobby.storeSNLeaderBoardDataResponse = null;
            if (lobby.IsShow && response is not null) SNLeaderBoardChangeRankPopup.ShowOrRemember(response);
        }),
    };

    private static int Interval => GameDefinitions.Instance.SINGLE_REWARD_UPDATE_TIME_IN_MAIN;

    /// <summary>
    /// Passed by reference, since the shared helper works on the lobby's own field and not on a
    /// copy.
    /// </summary>
    private static int SecondsSince(ref DateTime timer) => SecondsSince(ref timer, Interval, GameDefinitions.Instance.SINGLE_REWARD_UPDATE_OFFSET_IN_MAIN);

    private static Action<TutorialActionData> WithLobby(Action<MainPanel> act) => With(static () => MainPanel.Loaded, act);

    /// <summary>
    /// Looks the lobby up again when the answer arrives, since it may have been unloaded after the
    /// request. The recheck follows the storing, because the conditions on held responses have just
    /// changed.
    /// </summary>
    private static void Keep(Action<MainPanel> store)
    {
        if (MainPanel.Loaded is not { } lobby) return;
        store(lobby);
        TutorialRuntimeManager.StaticRecheckTutorial();
    }
}
