/*
 * Holds the queries for the war, its members, its unions and its boards, all of one shape. The
 * constructor captures the arguments, Send wraps them in the matching request, and the base class
 * gets the optional callback for the typed answer. No handler checks or changes its arguments, so
 * they must be right when it is created.
 */
namespace ZarnGame.Client;

// The war's queries. TerritoryController sends them and stores their answers.

public sealed class GetTerritoryActivityRequestAndResponseHandler(
    int activityKey, bool createStageLeaderboardDB, Action<GetTerritoryActivityResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetTerritoryActivityResponse>(callback)
{
    public override void Send() => Send(new GetTerritoryActivityRequest(activityKey, createStageLeaderboardDB));
}

/// <summary>
/// playerKey may be null and goes out together with onlyRequestSelf just as given.
/// </summary>
public sealed class GetTerritoryMemberRecordRequestAndResponseHandler(
    int activityKey, int unionKey, string? playerKey, bool onlyRequestSelf, Action<GetTerritoryMemberRecordResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetTerritoryMemberRecordResponse>(callback)
{
    public override void Send() => Send(new GetTerritoryMemberRecordRequest(activityKey, unionKey, playerKey, onlyRequestSelf));
}

public sealed class GetTerritoryUnionRecordRequestAndResponseHandler(int activityKey, int unionKey, Action<GetTerritoryUnionRecordResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetTerritoryUnionRecordResponse>(callback)
{
    public override void Send() => Send(new GetTerritoryUnionRecordRequest(activityKey, unionKey));
}

/// <summary>
/// Carries no activity key: the stage key alone names the board, and page and perPageCount choose
/// the part of it.
/// </summary>
public sealed class GetTerritoryStageUnionRecordRequestAndResponseHandler(
    int stageKey, int page, int perPageCount, Action<GetTerritoryStageUnionRecordResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetTerritoryStageUnionRecordResponse>(callback)
{
    public override void Send() => Send(new GetTerritoryStageUnionRecordRequest(stageKey, page, perPageCount));
}

/// <summary>
/// Takes lists, so one request can cover several ranks on several stages.
/// </summary>
public sealed class GetTerritoryStageRankRecordRequestAndResponseHandler(
    List<int> stageKeys, List<int> ranks, Action<GetTerritoryStageRankRecordResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetTerritoryStageRankRecordResponse>(callback)
{
    public override void Send() => Send(new GetTerritoryStageRankRecordRequest(stageKeys, ranks));
}
