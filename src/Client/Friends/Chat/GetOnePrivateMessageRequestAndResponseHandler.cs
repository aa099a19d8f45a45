namespace ZarnGame.Client;

/// <summary>Fetches the messages of a conversation that are older than the cached ones.</summary>
public sealed class GetOnePrivateMessageRequestAndResponseHandler(string playerKey, Action<GetOnePrivateMessageResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetOnePrivateMessageResponse>(callback)
{
    public const int PageSize = 100;

    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    private static Dictionary<string, List<UserMessageDBEntity>> Cache => ClientDataController.Instance.fromServerData.privateMessageDic;

    public override void Send() => Send(new GetOnePrivateMessageRequest(playerKey, Cache.GetValueOrDefault(playerKey)?.FirstOrDefault()?.Key ?? -1, PageSize));

    // Merged by key, since another answer may have filled the cache while this one was on its way.
    protected override void OnSuccess(GetOnePrivateMessageResponse response) => Cache[playerKey] =
    [
        .. (Cache.GetValueOrDefault(playerKey) ?? []).UnionBy(response.chatRecordToUpdate ?? [], static message => message.Key)
            .OrderBy(static message => message.Key),
    ];
}
