/*
 * Controls the recording kit under a switch kept in the device's preferences. Init sets the kit up
 * before it starts recording, and does neither once the switch is off. DisablePlayRecorderForever
 * stops a running recording and stores the switch, after which custom events are dropped too.
 * Without a kit the calls do nothing, and kit failures are only logged.
 */
using System.Text.Json;
using Engine;

namespace ZarnGame.Client;

/// <summary>Records a new player's first hours through the recording kit, until the lobby switches it off for good on this device.</summary>
public sealed class PlayRecorderManager
{
    public const string DisablePlayRecorderStr = "DisablePlayRecorder";

    private const int FramesPerSecond = 2;

    public static PlayRecorderManager Instance => GameContext.Current.Get<PlayRecorderManager>();

    /// <summary>
    /// A device that has never stored the value reads 0 and counts as on; 1 means off.
    /// </summary>
    public bool isPlayRecorderOn => World.Current.Device.Preferences.GetInt(DisablePlayRecorderStr, 0) != 1;

    public void Init()
    {
        if (!isPlayRecorderOn) return;
        SetUpPlayRecorder();
        StartRecording();
    }

    public void SetUpPlayRecorder()
    {
        if (isPlayRecorderOn) Use(static kit => kit.SetUp(FramesPerSecond));
    }

    public void DisablePlayRecorderForever()
    {
        if (!isPlayRecorderOn) return;
        // Stops the recording in progress, since storing the switch alone would not end it.
        StopRecording();
        var preferences = World.Current.Device.Preferences;
        preferences.SetInt(DisablePlayRecorderStr, 1);
        // Writes the switch out, so that it still holds when the game is next started.
        preferences.Save();
    }

    public void UpdateUserIdentifier() => Use(static kit =>
    {
        if (Player.playerDBEntity is not { } player) return;
        // Compares calendar dates, not hours. A player who registered at 23:50 counts as retained
        // at 00:10, while one who registered at 00:10 does not at 23:50 that day.
        var hasRetain = TimeControl.GetNowTime().Date > player.registerTime.Date;
        var summary = new PlayRecorderPlayer(
            player.AccountName, player.registerTime, hasRetain, player.AccountLevel, player.ELO, player.HighestELO, $"{player.LoginMethod}");
        kit.SetUserIdentifier(player.PlayerKey, JsonSerializer.Serialize(summary));
    });

    /// <summary>
    /// Does not look at the switch itself; Init checks it before calling.
    /// </summary>
    public void StartRecording() => Use(static kit => kit.StartRecording());

    public void StopRecording()
    {
        // The kit is asked to stop only while it reports a recording, so repeated calls do no
        // more.
        if (IsRecording()) Use(static kit => kit.StopRecording());
    }

    public bool IsRecording() => PlatformKits.Current.Recording is { IsRecording: true };

    public void SendCustomEvent(string eventName)
    {
        if (isPlayRecorderOn) Use(kit => kit.SendCustomEvent(eventName));
    }

    private static void Use(Action<IRecordingKit> call)
    {
        if (PlatformKits.Current.Recording is { } kit) PlatformKits.Try(() => call(kit));
    }

    /// <summary>
    /// Serialised with the parameter names as JSON keys, so renaming one changes the data that the
    /// kit receives.
    /// </summary>
    public sealed record PlayRecorderPlayer(
        string playerName, DateTime registerTime, bool hasRetain, int playerLevel, int playerElo, int playerHElo, string loginMethod);
}
