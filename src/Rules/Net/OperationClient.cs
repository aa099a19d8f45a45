using System.Collections.Frozen;
using ProtoBuf.Meta;

namespace Morvia.Core.Relay.Operations;

/// <summary>The code tables: the message class of each code, found by type on first use.</summary>
public static class OperationClient
{
    private static readonly Lazy<FrozenDictionary<int, Type>> Requests = new(Find<RequestBase>);
    private static readonly Lazy<FrozenDictionary<int, Type>> Responses = new(Find<ResponseBase>);
    private static readonly Lazy<FrozenDictionary<int, Type>> Events = new(Find<EventBase>);

    /// <summary>Building a serialiser takes long for large records, so these are prepared before the first login needs them.</summary>
    private static readonly Lazy<Task> Preparation = new(static () => Task.Run(static () =>
    {
        Initialize();
        Type[] large = [typeof(LogInResponse), typeof(GetAllPlayerDataResponse), typeof(EnterBattleRoomResponse), typeof(BattlePlayerInputEvent)];
        foreach (var type in large) RuntimeTypeModel.Default.Prepare(type);
    }));

    public static IReadOnlyDictionary<int, Type> RequestTypes => Requests.Value;

    public static IReadOnlyDictionary<int, Type> ResponseTypes => Responses.Value;

    public static IReadOnlyDictionary<int, Type> EventTypes => Events.Value;

    public static void Initialize() => _ = (Requests.Value, Responses.Value, Events.Value);

    /// <summary>Builds the tables and the largest serialisers in the background, once per process. <paramref name="onFinish"/> runs on any thread.</summary>
    public static void InitializeAsync(Action<bool>? onFinish = null) =>
        Preparation.Value.ContinueWith(task => onFinish?.Invoke(task.IsCompletedSuccessfully), TaskContinuationOptions.ExecuteSynchronously);

    /// <summary><c>null</c> if the code is unknown or the text malformed.</summary>
    public static RequestBase? DecodeRequest(int code, int id, string text) => (RequestBase?)Decode(RequestTypes, code, id, text);

    /// <inheritdoc cref="DecodeRequest"/>
    public static ResponseBase? DecodeResponse(int code, int id, string text) => (ResponseBase?)Decode(ResponseTypes, code, id, text);

    /// <inheritdoc cref="DecodeRequest"/>
    public static EventBase? DecodeEvent(int code, int id, string text) => (EventBase?)Decode(EventTypes, code, id, text);

    /// <summary>The response to a request with nothing in it but a result and the request's id.</summary>
    public static ResponseBase CreateResponse(RequestBase request, GameOPResultCode result)
    {
        var response = (ResponseBase)Activator.CreateInstance(ResponseTypes[request.Code])!;
        response.operationId = request.operationId;
        response.ResultCode = result;
        return response;
    }

    private static OperationBase? Decode(IReadOnlyDictionary<int, Type> types, int code, int id, string text)
    {
        var message = types.TryGetValue(code, out var type) ? OperationBase.Deserialize(type, text) : null;
        message?.operationId = id;
        return message;
    }

    private static FrozenDictionary<int, Type> Find<TKind>() where TKind : OperationBase
    {
        var found = new Dictionary<int, Type>();
        foreach (var type in typeof(TKind).Assembly.GetTypes())
        {
            if (type.IsAbstract || !type.IsSubclassOf(typeof(TKind))) continue;
            var code = ((TKind)Activator.CreateInstance(type)!).Code;
            if (!found.TryAdd(code, type)) throw new InvalidOperationException($"{found[code].Name} and {type.Name} have the same code, {code}");
        }
        return found.ToFrozenDictionary();
    }
}
