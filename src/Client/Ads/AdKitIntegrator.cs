using Engine;

namespace ZarnGame.Client;

/// <param name="adRecord">The ad that was shown; <c>null</c> if there was none. A feature sends its key, or <see cref="AdRules.NoAdKey"/>.</param>
public delegate void AdCallback(EAdHandleResultType result, RewardedAdRecordDBEntity? adRecord, bool isRewarded);

/// <summary>Every feature that an ad can pay for goes through here. A desktop has no ad platform, so the tables let all of them go ahead without one.</summary>
public sealed class AdKitIntegrator : MonoSingleton<AdKitIntegrator>
{
    private const string ServicePlacement = "itemstore";
    private const string WatchedToTheEnd = "Finished";

    private readonly Dictionary<string, AdKitUnit> unitTable = [];

    /// <summary>The ad that is on the screen.</summary>
    private (RewardedAdRecordDBEntity Record, AdKitUnit? Unit, AdCallback? Callback)? watching;
    private bool isServiceReady;

    public static bool IsAdKitEnable => AdRules.IsAdKitEnable;

    public bool isWatchingAd => watching is not null;

    /// <summary>A line for each placement, with its ready and loading ads.</summary>
    public string AdCounts => string.Concat(unitTable.Select(static unit => $"{unit.Key} {unit.Value}\n"));

    private static bool UsesKit => GameDefinitions.Instance.AD_PLATFORM_TYPE == AdPlatformType.AdKit;

    /// <summary>Starts the platform that the settings choose, if this client has it.</summary>
    public void InitAtStart()
    {
        if (UsesKit) PlatformKits.Current.AdKit?.Initialize();
        if (UsesKit || PlatformKits.Current.AdsService is not { } service) return;
        service.PlacementReady += () => isServiceReady = true;
        service.ShowFinished += result => FinishWatching(result == WatchedToTheEnd);
        service.Initialize(testMode: false);
    }

    /// <summary>Gives a placement its ad unit of the mobile kit; does nothing without that kit.</summary>
    public void AddUnit(AdPlacementType placement, string adUnitId)
    {
        if (PlatformKits.Current.AdKit is { } kit) unitTable[$"{placement}"] = new AdKitUnit(kit, adUnitId);
    }

    /// <summary>Gives every placement a unit that has its name, unless there are units already.</summary>
    public void InitAdUnits()
    {
        if (unitTable.Count > 0) return;
        foreach (var placement in Enum.GetValues<AdPlacementType>()) AddUnit(placement, $"{placement}");
    }

    public void ReloadAds(string playerKey)
    {
        foreach (var unit in unitTable.Values) unit.Reload(playerKey);
    }

    public AdKitUnit? GetUnit(string placement) => unitTable.GetValueOrDefault(placement);

    public bool CanShowAd(AdPlacementType placement) => CanShowAd($"{placement}");

    public bool CanShowAd(string placement) => UsesKit ? GetUnit(placement) is { canShow: true } : isServiceReady;

    /// <summary>Whether <see cref="ExecuteADFunction(AdPlacementType, PlayerData, AdCallback, Action{GameOPResultCode})"/> would play an ad now.</summary>
    public bool WillShowAd(AdPlacementType placement, PlayerData playerData) =>
        AdTokenExcelManager.Instance.GetDataByID($"{placement}") is { } token && AdRules.FindExemption(token, playerData) is null && CanShowAd(placement);

    /// <param name="errorDisplay"><c>null</c> shows the code's text.</param>
    public void ExecuteADFunction(
        AdPlacementType placement, PlayerData playerData, AdCallback? successCallback, Action<GameOPResultCode>? errorDisplay = null) =>
        ExecuteADFunction($"{placement}", playerData, successCallback, errorDisplay);

    public void ExecuteADFunction(string placement, PlayerData playerData, AdCallback? successCallback, Action<GameOPResultCode>? errorDisplay = null)
    {
        errorDisplay ??= static code => Screens.ShowErrorMessage(code, 1.5f);
        if (AdTokenExcelManager.Instance.GetDataByID(placement) is not { } token)
        {
            Log.Error($"ADToken_AdNotEnable excelId = [{placement}]");
            errorDisplay(GameOPResultCode.ADToken_AdNotEnable);
        }
        else if (AdRules.FindExemption(token, playerData) is { } exemption) successCallback?.Invoke(exemption, null, true);
        else if (CanShowAd(placement)) ShowRewardedVideo(placement, successCallback);
        else if (token.canUseWhenNoAd) successCallback?.Invoke(EAdHandleResultType.Success_NoAdButStillSuccess, null, true);
        else errorDisplay(GameOPResultCode.ADToken_NotFound);
    }

    /// <summary>Shows an ad whatever the tables say of the placement.</summary>
    public void ShowRewardedVideo(AdPlacementType placement) => ShowRewardedVideo($"{placement}", null);

    protected override void OnFrame()
    {
        foreach (var unit in unitTable.Values) unit.SyncUpdate(Clock.FrameTime);
    }

    protected override void OnPauseChanged(bool paused)
    {
        if (!paused && watching?.Unit is { } unit) FinishWatching(unit.isRewarded);
    }

    private void ShowRewardedVideo(string placement, AdCallback? callback) =>
        ConnectionController.Instance.SendGetAdSerialNumberRequest(placement, response => Show(placement, response, callback));

    private void Show(string placement, GetAdSerialNumberResponse response, AdCallback? callback)
    {
        if (!response.ResultCode.IsGeneralSuccsess() || response.adRecord is null || !CanShowAd(placement)) return;
        AutoDisconnectWhenPause.Instance.SetDontDisconnect();
        InstallTrackerManager.Instance.SendAdClickEvent(placement);
        var unit = UsesKit ? GetUnit(placement) : null;
        watching = (response.adRecord, unit, callback);
        if (unit is not null) unit.Show();
        else ShowServiceAd();
    }

    private void ShowServiceAd()
    {
        isServiceReady = false;
        PlatformKits.Current.AdsService!.Show(ServicePlacement);
    }

    private void FinishWatching(bool isRewarded)
    {
        if (watching is not { } ad) return;
        watching = null;
        ad.Callback?.Invoke(EAdHandleResultType.AdIsSuccessWatched, ad.Record, isRewarded);
    }
}
