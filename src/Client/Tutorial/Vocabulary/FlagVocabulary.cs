/*
 * Supplies constants, the time and three stores of flags as condition values, together with the
 * actions that write flags and settings. A server flag is only requested here, and its reader
 * looks at the player's own table, which these actions don't touch. Client and temporary flags are
 * written straight into the local tables, and the client ones are then saved.
 */
using static ZarnGame.ETutorialActionType;
using static ZarnGame.ETutorialConditionType;

namespace ZarnGame.Client;

/// <summary>Constants, the clock, and the flags that are kept on the server, on the device, or until the logout.</summary>
internal sealed class FlagVocabulary : TutorialVocabulary
{
    /// <summary>
    /// FlagDuration_Second gives null for a flag that doesn't exist, because the subtraction passes
    /// the null on. An empty client flag also counts as missing, while a temporary flag is returned
    /// as stored, even when empty.
    /// </summary>
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [TrueValue] = _ => true,
        [FalseValue] = _ => false,
        [FixedValue] = value => value == "" ? null : value,
        [CurrentDateNoTime] = _ => Now.Date,
        [CurrentDateAndTime] = _ => Now,
        [ServerFlag] = name => Player.playerFlag?.GetValueOrDefault(name)?.flagValue,
        [FlagDuration_Second] = name => (Now - Player.playerFlag?.GetValueOrDefault(name)?.lastUpdateTime)?.TotalSeconds,
        [ClientFlag] = name => LocalData.clientFlagTable.GetValueOrDefault(name) is { Length: > 0 } value ? value : null,
        [TempFlag] = name => LocalData.tempFlagTable.GetValueOrDefault(name),
    };

    protected override Dictionary<ETutorialActionType, Action<TutorialActionData>> OwnActions => new()
    {
        [SetServerFlag] = action => SendFlag(action.strParam1, action.strParam2),
        [SetServerMultiFlag] = action => new SetPlayerMultiFlagRequestAndResponseHandler(OrNull(action.strParam1), OrNull(action.strParam2)).Send(),
        [SetClientFlag] = action =>
        {
            // Empty text is stored as the word NULL, so a flag set to an empty value is later read
            // as that word and not as missing.
            LocalData.clientFlagTable[OrNull(action.strParam1)] = OrNull(action.strParam2);
            LocalData.ClientFlagsSetToPlayerPref();
        },
        [SetClientFlag_WithDateValue] = _ => { },
        [SetTempFlag] = action => LocalData.tempFlagTable[action.strParam1] = action.strParam2,
        [SetLastPVEStorySeriesID] = action =>
        {
            // Text that isn't a whole number leaves the stored series as it was, and nothing is
            // saved.
            if (TutorialActions.Integer(action.strParam1) is not { } series) return;
            LocalData.lastPVEStorySeriesID = series;
            LocalData.ClientFlagsSetToPlayerPref();
        },
        [Reset_Tutorial_Spec_State] = _ => LocalData.Tutorial_Spec_State = -1,
        [InitPlayerPref] = _ => ResetSettings(LocalData),
    };

    private static string OrNull(string text) => text == "" ? "NULL" : text;

    /// <summary>
    /// After the request, three flag names also report a choice to the install tracker. For PVP_PVE
    /// the value decides, and anything but "PVP" counts as PVE; for the other two the name alone
    /// decides.
    /// </summary>
    private static void SendFlag(string name, string value)
    {
        new SetPlayerFlagRequestAndResponseHandler(name, value).Send();
        if (name == "PVP_PVE") InstallTrackerManager.Instance.SendSelectPVPORPVEEvent(isPvp: value == "PVP");
        else if (name is "MentionsEco" or "MentionsEco_Skip") InstallTrackerManager.Instance.SendSelectSkipDeckTutorial(isSkip: name != "MentionsEco");
    }

    private static void ResetSettings(ClientLocalData settings)
    {
        settings.autoUpgradeWonder = settings.useFatFinger = settings.voice_on = false;
        settings.castCardDirectly = settings.showDestination = settings.music_on = settings.soundFx_on = settings.SFX_on = settings.notification_on = true;
        // Comes after all the assignments, so that the whole reset is saved at once.
        settings.SetToPlayerPref();
    }
}
