using System.Runtime.CompilerServices;
using Engine;

namespace ZarnGame.Client;

public partial class ConnectionController
{
    /// <summary>A handler lives as long as its request is queued, held or unanswered.</summary>
    private readonly ConditionalWeakTable<RequestBase, BaseResponseHandler> handlerOfRequest = [];

    /// <summary>The newest unanswered handler of each code, for responses whose id is unknown.</summary>
    private readonly Dictionary<RelayOperationCode, BaseResponseHandler> OpToResponseHandler = [];
    private readonly Dictionary<RelayEventCode, BaseEventHandler> OpToEventHandler = [];
    private readonly MessageQueue<(long Order, ResponseBase Response, RequestBase? Request, MorviaRelayClient Client)> MainThreadResponseQueue = new();
    private readonly MessageQueue<(long Order, EventBase Event, MorviaRelayClient Client)> MainThreadEventQueue = new();
    private long arrivals;
    private bool areEventHandlersCreated;

    /// <summary>When the last response or event was dispatched.</summary>
    public DateTime lastResponseTime { get; private set; }

    public bool HasQueuedMessages => !MainThreadResponseQueue.IsEmpty || !MainThreadEventQueue.IsEmpty;

    /// <summary>Sends a request; its response goes to the handler, or nowhere if there is none.</summary>
    public void Send(RequestBase request, BaseResponseHandler? handler = null, EServerType server = EServerType.Master)
    {
        if (handler != null)
        {
            handlerOfRequest.AddOrUpdate(request, handler);
            RegisterHandler((RelayOperationCode)request.Code, handler);
        }
        Clients.GetClient(server)?.SendRequest(request);
    }

    /// <summary>
    /// The player has been loaded without the changes that unanswered requests ask for. Repeating them only with the answers could undo later ones.
    /// </summary>
    internal void RepeatUnansweredChanges()
    {
        foreach (var request in UnansweredRequests.All)
        {
            if (handlerOfRequest.TryGetValue(request, out var handler)) handler.RepeatChange();
        }
    }

    public void RegisterHandler(RelayOperationCode code, BaseResponseHandler handler) => OpToResponseHandler[code] = handler;

    /// <summary>Replaces the handler of its event code.</summary>
    public void RegisterEventHandler(BaseEventHandler handler) => OpToEventHandler[handler.Code] = handler;

    /// <summary>Treats the master connection as lost, for example because an answer is overdue. One that has ended already stays as it is.</summary>
    public void Disconnect(GameOPResultCode reason)
    {
        if (Clients.GetMasterClient is { State: not RelayClientState.NotConnected } master) CreateDisconnectEvent(master, reason, reason.ToString());
    }

    /// <summary>The disconnect handler of every client. May be called from any thread.</summary>
    public void CreateDisconnectEvent(MorviaRelayClient client, GameOPResultCode reason, string text) =>
        EventCallBack(new ClientDisconnectEvent(reason), client);

    /// <summary>Queues a response for the main thread. May be called from any thread.</summary>
    /// <param name="request">The request it answers; <c>null</c> if its id is unknown.</param>
    public void ResponseCallBack(ResponseBase response, RequestBase? request, MorviaRelayClient client) =>
        MainThreadResponseQueue.Enqueue((Interlocked.Increment(ref arrivals), response, request, client));

    /// <summary>Queues an event for the main thread. May be called from any thread.</summary>
    public void EventCallBack(EventBase incomeEvent, MorviaRelayClient client) =>
        MainThreadEventQueue.Enqueue((Interlocked.Increment(ref arrivals), incomeEvent, client));

    /// <summary>Whether a request of this class is on its way or waits for a reconnect. Its answer will come, whatever happens to the link.</summary>
    public bool IsAnswerDue<T>() where T : RequestBase => UnansweredRequests.Contains<T>() || HeldRequests.Contains<T>();

    /// <summary>Tells the request's handler that no answer will come.</summary>
    internal void Refuse(RequestBase request) => Dispatch(OperationClient.CreateResponse(request, GameOPResultCode.Disconnect_Disconnect), request);

    internal bool IsWantedAfterReconnect(RequestBase request) => !handlerOfRequest.TryGetValue(request, out var handler) || handler.IsWantedAfterReconnect;

    /// <summary>
    /// Dispatches at most one response and one event, which bounds the work of a frame, and both in the order in which they arrived: either may
    /// replace a list that the other has brought. Messages of replaced clients are dropped.
    /// </summary>
    private void FetchOPFromQ()
    {
        if (IsEventNext())
        {
            DispatchEvent();
            if (!IsEventNext()) DispatchResponse();
        }
        else
        {
            DispatchResponse();
            if (IsEventNext()) DispatchEvent();
        }
    }

    private bool IsEventNext() =>
        MainThreadEventQueue.TryPeek(out var next) && !(MainThreadResponseQueue.TryPeek(out var answer) && answer.Order < next.Order);

    private void DispatchResponse()
    {
        if (!MainThreadResponseQueue.TryDequeue(out var answer) || !Clients.IsCurrent(answer.Client)) return;
        if (answer.Request != null) answer.Client.Complete(answer.Request);
        Dispatch(answer.Response, answer.Request);
    }

    private void DispatchEvent()
    {
        if (MainThreadEventQueue.TryDequeue(out var next) && Clients.IsCurrent(next.Client)) Dispatch(next.Event);
    }

    private void Dispatch(ResponseBase response, RequestBase? request)
    {
        lastResponseTime = Clock.Now;
        var code = (RelayOperationCode)response.Code;
        var newest = OpToResponseHandler.GetValueOrDefault(code);
        var handler = newest;
        if (request != null) handlerOfRequest.Remove(request, out handler);
        if (handler == newest) OpToResponseHandler.Remove(code);
        handler?.Handle(response);
        if (response.ResultCode == GameOPResultCode.Disconnect_OutcomeUnknown) Screens.ShowErrorMessage(response.ResultCode);
    }

    private void Dispatch(EventBase incomeEvent)
    {
        if (incomeEvent is not ClientDisconnectEvent) lastResponseTime = Clock.Now;
        if (!areEventHandlersCreated) RegisterEvent();
        var code = (RelayEventCode)incomeEvent.Code;
        if (OpToEventHandler.TryGetValue(code, out var handler)) handler.Handle(incomeEvent);
        else Log.Error($"OpToEventHandler not contains event : {code}");
    }

    private void RegisterEvent()
    {
        areEventHandlersCreated = true;
        foreach (var handler in typeof(BaseEventHandler).Assembly.Instances<BaseEventHandler>()) OpToEventHandler.TryAdd(handler.Code, handler);
    }
}
