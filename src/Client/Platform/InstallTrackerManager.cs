/*
 * Translates game milestones into named events with text values for the attribution kit. The
 * public methods build the name and values, Send turns the values into a dictionary, and Use
 * passes the call to the kit. Without a kit nothing happens, and a failure in the kit is only
 * logged, so callers need no checks of their own.
 */
namespace ZarnGame.Client;

/// <summary>Reports the milestones of a player's first days to the attribution kit.</summary>
public sealed class InstallTrackerManager
{
    public static InstallTrackerManager Instance => GameContext.Current.Get<InstallTrackerManager>();

    /// <summary>
    /// Passes this object as the receiver, so that the kit can report to the conversion and
    /// attribution callbacks below.
    /// </summary>
    public void Init() => Use(kit => kit.Start(this));

    public void SetPlayerKey(string playerKey) => Use(kit => kit.SetCustomerUserId(playerKey));

    public void SendLoginEvent() => Send("ev_login");

    public void SendCampleteRegistrationEvent(LoginType loginType) => Send("ev_complete_registration", ("ev_registration_method", $"{loginType}"));

    /// <summary>
    /// Tutorial "3" sends ev_tutorial_completion and ev_tutorial_completion_3, both with the same
    /// values.
    /// </summary>
    public void SendTutorialCompletionEvent(string tutorialId, bool success, string extraText = "") =>
        SendPair("ev_tutorial_completion", tutorialId, ("ev_success", $"{success}"), ("ev_content_id", tutorialId));

    /// <summary>
    /// Level 4 sends ev_arena_level_achieved and ev_arena_level_achieved_4, so a level can be
    /// counted by event name alone.
    /// </summary>
    public void SendArenaLevelAchievedEvent(int level) => SendPair("ev_arena_level_achieved", $"{level}", ("ev_level", $"{level}"));

    public void SendFirstOnlineBattleEvent() => Send("ev_first_battle");

    public void SendJoinUnionEvent() => Send("ev_join_union");

    public void SendSelectPVPORPVEEvent(bool isPvp) => Send(isPvp ? "ev_select_pvp" : "ev_select_pve");

    public void SendSelectSkipTutorial(bool isSkip) => Send(isSkip ? "ev_select_skip_tuto" : "ev_select_not_skip_tuto");

    public void SendSelectSkipDeckTutorial(bool isSkip) => Send(isSkip ? "ev_select_skip_deck_tuto" : "ev_select_done_deck_tuto");

    public void SendAdClickEvent(string adType) => Send("ev_ad_click" + adType, ("ev_adrev_ad_type", adType));

    public void SendAdViewEvent(string adType) => Send("ev_ad_view", ("ev_adrev_ad_type", adType));

    /// <summary>
    /// Like the three callbacks after it, this only writes the kit's text to the kit's own debug
    /// log; no game state changes.
    /// </summary>
    public void onConversionDataSuccess(string text) => Use(kit => kit.DebugLog("didReceiveConversionData", text));

    public void onConversionDataFail(string text) => Use(kit => kit.DebugLog("didReceiveConversionDataWithError", text));

    public void onAppOpenAttribution(string text) => Use(kit => kit.DebugLog(nameof(onAppOpenAttribution), text));

    public void onAppOpenAttributionFailure(string text) => Use(kit => kit.DebugLog(nameof(onAppOpenAttributionFailure), text));

    /// <summary>
    /// Sends the general event first, then one whose name ends in the suffix, with identical
    /// values.
    /// </summary>
    private static void SendPair(string name, string suffix, params (string Key, string Value)[] values)
    {
        Send(name, values);
        Send($"{name}_{suffix}", values);
    }

    /// <summary>
    /// The dictionary is built inside the guarded call. A repeated key would make ToDictionary
    /// throw, which loses the event and logs a warning but does not reach the caller.
    /// </summary>
    private static void Send(string name, params (string Key, string Value)[] values) => Use(kit => kit.SendEvent(name, values.ToDictionary()));

    private static void Use(Action<IAttributionKit> call)
    {
        if (PlatformKits.Current.Attribution is { } kit) PlatformKits.Try(() => call(kit));
    }
}
