/*
 * Moves the ads of one ad unit through two queues. A requested ad waits in nonloadedAdQueue until
 * a poll in SyncUpdate finds it loaded, then passes to loadedAdQueue, from which Show takes it.
 * Reload has to come first, since SyncUpdate does nothing while no player key is set; after that
 * SyncUpdate needs the time of each frame to drive its two timers.
 */
namespace ZarnGame.Client;

/// <summary>Keeps up to two ads of one placement loaded.</summary>
public sealed class AdKitUnit(IRewardedAdKit kit, string adUnitId)
{
    private const int PRELOAD_AD_COUNT = 2;
    private const float PRELOAD_WAITING_SECONDS = 10;
    private const float PER_LOAD_AD_TIME = 5;
    private const float PER_QUEUE_UPDATETIME = 0.5f;

    private readonly Queue<IRewardedAd> loadedAdQueue = [];
    private readonly Queue<(IRewardedAd Ad, DateTime StartedAt)> nonloadedAdQueue = [];

    /// <summary><c>null</c> until the first <see cref="Reload"/>; nothing is loaded before.</summary>
    private string? customUserKey;
    private float loadAdTime;
    private float queueUpdateTime;

    public bool canShow => loadedAdQueue.Count > 0;

    /// <summary>The viewer has earned the reward of the last ad.</summary>
    public bool isRewarded { get; private set; }

    /// <summary>Drops the ads that were loaded for another player.</summary>
    public void Reload(string playerKey)
    {
        if (playerKey == customUserKey) return;
        customUserKey = playerKey;
        // A full timer makes the next SyncUpdate request a second ad at once: 5 + 0.02 exceeds 5,
        // while only one ad is loading.
        loadAdTime = PER_LOAD_AD_TIME;
        loadedAdQueue.Clear();
        nonloadedAdQueue.Clear();
        CreateAndLoadRewardedAd();
    }

    public void SyncUpdate(float frameTime)
    {
        if (customUserKey is null) return;
        if ((queueUpdateTime += frameTime) > PER_QUEUE_UPDATETIME)
        {
            queueUpdateTime = 0;
            // One ad is examined per poll, and an unfinished one goes to the back so that two take
            // turns. With two ready ads nothing is dequeued, so the loading ones just wait.
            // IsLoaded is tested before the age, so only an ad still unfinished after 10 seconds
            // is dropped.
            if (loadedAdQueue.Count < PRELOAD_AD_COUNT && nonloadedAdQueue.TryDequeue(out var loading))
            {
                if (loading.Ad.IsLoaded) loadedAdQueue.Enqueue(loading.Ad);
                else if ((TimeControl.GetNowTime() - loading.StartedAt).TotalSeconds <= PRELOAD_WAITING_SECONDS) nonloadedAdQueue.Enqueue(loading);
            }
        }
        if ((loadAdTime += frameTime) <= PER_LOAD_AD_TIME) return;
        loadAdTime = 0;
        if (loadedAdQueue.Count < PRELOAD_AD_COUNT && nonloadedAdQueue.Count < PRELOAD_AD_COUNT) CreateAndLoadRewardedAd();
    }

    public void Show()
    {
        if (!loadedAdQueue.TryDequeue(out var ad)) return;
        // Cleared before the ad starts, so that the reward of an earlier ad isn't taken for this
        // one's.
        isRewarded = false;
        ad.Show(() => isRewarded = true, static () => Screens.ShowErrorMessage(GameOPResultCode.ADToken_VideoShowFail));
    }

    /// <summary>The numbers of ready and of loading ads.</summary>
    public override string ToString() => $"{loadedAdQueue.Count}/{nonloadedAdQueue.Count}";

    private void CreateAndLoadRewardedAd()
    {
        var ad = kit.Load(adUnitId);
        ad.SetUserId(customUserKey!);
        nonloadedAdQueue.Enqueue((ad, TimeControl.GetNowTime()));
    }
}
