/*
 * Gives tutorials the lobby's condition values and actions, each keyed by its enum member. The
 * entries look up the panel, account and clock when they run, so they follow a lobby that is
 * loaded later.
 */
using static ZarnGame.ETutorialActionType;
using static ZarnGame.ETutorialConditionType;

namespace ZarnGame.Client;

internal sealed class LobbyVocabulary : TutorialVocabulary
{
    /// <summary>
    /// Without a loaded lobby the state counts as Busy and the recheck timer as 0 seconds.
    /// </summary>
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [Lobby_State] = _ => MainPanel.Loaded is { } lobby ? lobby.State : LobbyState.Busy,
        [Permanent_ReconncectRoomId] = _ => Account?.RoomID,
        [Permanent_RecheckExcelTimer] = _ => MainPanel.Loaded is { } lobby ? Math.Round((Now - lobby.RecheckExcelTimer).Duration().TotalSeconds) : 0,
        [DeepLinkType] = _ => OskraDeeplinks.Instance.deepLinkType,
        [LatestAnnocementTime] = _ =>
            AnnouncementExcelManager.Instance.GetList().Select(row => row.startTime).Where(start => start < Now).DefaultIfEmpty().Max(),
    };

    protected override Dictionary<ETutorialActionType, Action<TutorialActionData>> OwnActions => new()
    {
        [ResumeBattle] = With(
            () => Account is { RoomID: > 0 } ? ConnectionController.Instance : null, AfterLoginAction.LoadMainPanelAction),
        [RunDeepLink] = _ => OskraDeeplinks.Instance.ExecuteDeepLinkFunction(),
        [RecheckOldExcel] = With(() => MainPanel.Loaded, lobby =>
        {
            // Restarts the seconds that Permanent_RecheckExcelTimer reports, whatever the check
            // finds.
            lobby.RecheckExcelTimer = Now;
            lobby.CheckMetaFile();
        }),
        [ShakeMainPanel] = action =>
        {
            // Nothing shakes unless strParam1 reads as a number and the lobby is showing.
            if (TutorialActions.Decimal(action.strParam1) is not { } seconds || MainPanel.Loaded is not { IsShow: true } lobby) return;
            lobby.shakeScipt.StartShake(seconds, TutorialActions.Decimal(action.strParam2) ?? -1);
        },
    };
}
