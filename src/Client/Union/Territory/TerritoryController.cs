/*
 * Keeps the server's answers about the territory war for the screens that draw it. A caller sends
 * a request and reads the properties in its callback, as a handler stores a successful answer
 * before it calls back. For four kinds of request ServedFromCache decides whether to send, each
 * with its own time field; the leaderboard pages ask their own container instead.
 * RequestActivityInfo belongs first: the union, member and reward requests send the ActivityKey,
 * and an answer with a war drops the union and member records.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// What this client knows of the territory war. All of the war's screens ask it, and it stores every successful answer. Each request calls its
/// callback exactly once: at once if the same was asked within the last second, else when the answer has come, also after a refusal.
/// </summary>
public sealed partial class TerritoryController
{
    private static readonly TimeSpan requestInterval = TimeSpan.FromSeconds(1);
    private static readonly WorldLocal<TerritoryController?> OfWorld = new();

    /// <summary>
    /// One container for each stage and page asked about, made by PageOf. The container itself says
    /// whether it must be loaded.
    /// </summary>
    private readonly Dictionary<(int Stage, int Page), LeaderboardPageContainer<TerritoryActivity_RankData>> stagePageUnionRecords = [];
    /// <summary>
    /// These four hold the time of sending, not of the answer. They are separate so that a recent
    /// request of one kind doesn't hold back another.
    /// </summary>
    private DateTime lastActivityRequestTime;
    private DateTime lastUnionRecordRequestTime;
    private DateTime lastMemberRecordRequestTime;
    private DateTime lastStageRewardRequestTime;

    /// <summary>
    /// Made at the first access and then kept in OfWorld, so that the screens share one cache.
    /// </summary>
    public static TerritoryController Instance => OfWorld.Value ??= new();

    /// <summary>
    /// Null until the first answer that carries a war.
    /// </summary>
    public UnionActivity_TerritoryEventData? eventData { get; private set; }

    /// <summary>By stage key.</summary>
    public Dictionary<int, TerritoryActivity_RankData>? selfUnionStageRecords { get; set; }

    /// <summary>By stage key, then by union key.</summary>
    public Dictionary<int, Dictionary<int, TerritoryActivity_RankData>>? allUnionStageRecords { get; set; }

    public Dictionary<int, List<TerritoryActivity_RankData>> leaderStageRecords { get; private set; } = [];

    /// <summary>
    /// Null means not loaded. A successful answer without a record stores an empty one instead, so
    /// that ServedFromCache can tell "nothing there" from "never asked".
    /// </summary>
    public TerritoryPlayerRecord? playerRecord { get; private set; }

    public Dictionary<string, TerritoryPlayerRecord>? memberPlayerRecord { get; private set; }

    /// <summary>The members who have fought, the highest score first.</summary>
    public List<TerritoryActivity_MemberRankData> MemberRankData { get; private set; } = [];

    /// <summary>
    /// By stage key. Each successful reward answer replaces it as a whole, whether it was a query
    /// or a claim.
    /// </summary>
    public Dictionary<int, TerritoryStageLeaderboardRewardDBEntity>? playerStageReward { get; private set; }

    private static string? PlayerKey => Player.playerDBEntity?.PlayerKey;

    /// <summary>Refreshes the current runs in the player's data.</summary>
    public static void RequestTerritoryActivity(Action callback) => new GetUnionActivitiesRequestAndResponseHandler(false, _ => callback()).Send();

    public void RequestActivityInfo(int activityKey, Action callback)
    {
        // The key is part of the test, so a request for another run goes out even within the
        // second.
        if (ServedFromCache(eventData?.activityKey == activityKey, ref lastActivityRequestTime, callback)) return;
        new GetTerritoryActivityRequestAndResponseHandler(activityKey, eventData is null, response =>
        {
            // An answer without a war leaves the old state as it is; the callback runs all the
            // same.
            if (response.territoryEventData is { } war)
            {
                // Rewards survive a refresh of the same run and are dropped only when another run
                // takes its place.
                if (war.activityKey != ActivityKey) playerStageReward = null;
                eventData = war;
                // With these gone, the union and member requests that follow find no data and
                // fetch it anew, even if their last one was less than a second ago.
                selfUnionStageRecords = null;
                allUnionStageRecords = null;
                playerRecord = null;
                memberPlayerRecord = null;
            }

            callback();
        }).Send();
    }

    public void RequestUnionRecord(Action callback)
    {
        // Both must be there: RequestStagePageUnionRecord can create selfUnionStageRecords with a
        // single stage, which must not pass for the full answer.
        if (ServedFromCache(selfUnionStageRecords is not null && allUnionStageRecords is not null, ref lastUnionRecordRequestTime, callback)) return;
        new GetTerritoryUnionRecordRequestAndResponseHandler(ActivityKey, Player.UnionKey, response =>
        {
            if (response.result.IsGeneralSuccsess())
            {
                selfUnionStageRecords = response.selfStageUnionRankData ?? [];
                allUnionStageRecords = response.stageUnionRankData ?? [];
            }
            callback();
        }).Send();
    }

    public void RequestUnionMemberScore(bool selfOnly, Action callback)
    {
        // Only an answer for all members fills memberPlayerRecord. As long as there have been just
        // self-only answers, each call sends again.
        if (ServedFromCache(playerRecord is not null && memberPlayerRecord is not null, ref lastMemberRecordRequestTime, callback)) return;
        new GetTerritoryMemberRecordRequestAndResponseHandler(ActivityKey, Player.UnionKey, PlayerKey, selfOnly, response =>
        {
            if (response.result.IsGeneralSuccsess())
            {
                playerRecord = response.playerRecord ?? new();
                if (!selfOnly) memberPlayerRecord = response.memberPlayerRecord ?? [];
                // The sort is stable, so equal scores keep the answer's order. The union's tab
                // derives its rows and places from this order.
                if (!selfOnly) MemberRankData = [.. (response.memberData ?? []).OrderByDescending(static member => member.score)];
            }

            callback();
        }).Send();
    }

    /// <summary>Fetches the leading union of each stage.</summary>
    public void Request1stRecord(Action callback) => new GetTerritoryStageRankRecordRequestAndResponseHandler(eventData?.StageKeys ?? [], [1], response =>
    {
        // Nothing is served from a cache here: each call sends. A refusal keeps the former
        // leaders.
        if (response.resultCode.IsGeneralSuccsess()) leaderStageRecords = response.rankData ?? [];
        callback();
    }).Send();

    /// <param name="page">From 0.</param>
    public LeaderboardPageContainer<TerritoryActivity_RankData> PageOf(int stageKey, int page) => stagePageUnionRecords.GetOrAdd((stageKey, page));

    public bool ShouldRequestStagePageUnionRecord(int stageKey, int page) => PageOf(stageKey, page).ShouldRequest;

    public void RequestStagePageUnionRecord(int stageKey, int page, int perPageCount, Action callback)
    {
        if (!ShouldRequestStagePageUnionRecord(stageKey, page))
        {
            callback();
            return;
        }

        new GetTerritoryStageUnionRecordRequestAndResponseHandler(stageKey, page, perPageCount, response =>
        {
            if (response.resultCode.IsGeneralSuccsess())
            {
                // A page also brings the own union's record, which renews this one stage and
                // leaves the others alone.
                if (response.selfUnionData is { } own) (selfUnionStageRecords ??= [])[stageKey] = own;
                var cache = PageOf(stageKey, page);
                cache.SetData(response.unionData);
                cache.maxPage = response.maxPage;
                cache.currentPage = response.page;
            }

            callback();
        }).Send();
    }

    public void RequestStageReward(Action callback)
    {
        if (!ServedFromCache(playerStageReward is not null, ref lastStageRewardRequestTime, callback))
            SendRewardRequest(GetTerritoryStageLeaderboardType.GetInfo, -1, GetTerritoryStageRewardType.None, _ => callback());
    }

    public void SendRequestToGetReward(int stageKey, GetTerritoryStageRewardType rewardType, Action<GetTerritoryStageLeaderboardResponse> responseCallback) =>
        SendRewardRequest(GetTerritoryStageLeaderboardType.GetReward, stageKey, rewardType, responseCallback);

    /// <summary>
    /// Queries and claims both end here. The rewards are stored before the callback, so a caller
    /// that redraws sees the state after its claim. A refusal leaves them unchanged, and the caller
    /// can read the result from the response.
    /// </summary>
    private void SendRewardRequest(
        GetTerritoryStageLeaderboardType type, int stageKey, GetTerritoryStageRewardType rewardType, Action<GetTerritoryStageLeaderboardResponse> callback) =>
        new GetTerritoryStageLeaderboardRequestAndResponseHandler(type, ActivityKey, PlayerKey, stageKey, rewardType, response =>
        {
            if (response.result.IsGeneralSuccsess()) playerStageReward = response.rewardDBEntities ?? [];
            callback(response);
        }).Send();

    /// <summary>Calls back at once if the data is there and fresh; otherwise notes that a request goes out now.</summary>
    private static bool ServedFromCache(bool hasData, ref DateTime lastRequest, Action callback)
    {
        // Sent at 10.0 s and answered at 10.3 s, a call at 10.8 s is served from the cache and one
        // at 11.5 s sends again. Without data a call sends even within the second, so two calls
        // before the first answer make two requests.
        var isFresh = hasData && !lastRequest.CanRequestNew(requestInterval);
        if (isFresh) callback();
        else lastRequest = TimeControl.GetNowTime();
        return isFresh;
    }
}
