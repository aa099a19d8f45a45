using Engine;

namespace ZarnGame.Client;

/// <summary>The services of the platform that this client runs on. An absent one is <c>null</c>, and its buttons are hidden; a desktop has none.</summary>
public sealed class PlatformKits
{
    public static PlatformKits Current => GameContext.Current.Get<PlatformKits>();

    public ISocialNetKit? SocialNet { get; set; }
    public IAppleSignInKit? Apple { get; set; }
    public IPushKit? Push { get; set; }
    public ILocalNotificationKit? Notifications { get; set; }
    public IAttributionKit? Attribution { get; set; }
    public IRecordingKit? Recording { get; set; }
    public IAnalyticsKit? Analytics { get; set; }
    public IPermissionKit? Permissions { get; set; }
    public IExpansionFileKit? Expansion { get; set; }
    public IAdsService? AdsService { get; set; }
    public IRewardedAdKit? AdKit { get; set; }
    public IVideoPlayer? Video { get; set; }

    /// <summary>Calls a kit whose failure must not disturb the game.</summary>
    /// <returns>False if it failed.</returns>
    public static bool Try(Action call)
    {
        try
        {
            call();
            return true;
        }
        catch (Exception fault)
        {
            Log.Warning($"A platform kit failed: {fault.Message}");
            return false;
        }
    }
}
