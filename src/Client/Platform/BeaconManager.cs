/*
 * Turns network messages into events for the analytics kit. Init hooks into the connection's
 * trace, and each passing message goes by its base type to RecordRequest, RecordResponse or
 * RecordEvent, which hand it on to RecordFields. Unless recordAll is set, only the connect event
 * and RecordGetAllData reach the kit. Kit calls go through Use, which does nothing without a kit
 * and lets PlatformKits.Try log a failure.
 */
using ZarnGame;
using ZarnGame.Client;

namespace Morvia.Game.Utilities;

/// <summary>Writes events to the analytics kit.</summary>
public sealed class BeaconManager
{
    /// <summary>Logs all traffic with its fields, except battle inputs and messages that carry a login.</summary>
    public bool recordAll;

    public static BeaconManager Instance => GameContext.Current.Get<BeaconManager>();

    public void Init()
    {
        Use(static kit => kit.LogEvent("Connect Beacon", []));
        // Messages also pass on the connection's own thread.
        var context = GameContext.Current;
        // PlatformKits.Current is looked up through the current GameContext, so the handler enters
        // the context captured here before it records anything.
        ConnectionController.Instance.Trace.MessagePassed += message =>
        {
            if (!recordAll) return;
            using var scope = context.Enter();
            if (message is RequestBase request) RecordRequest(request);
            else if (message is ResponseBase response) RecordResponse(response);
            else if (message is EventBase serverEvent) RecordEvent(serverEvent);
        };
    }

    /// <summary>
    /// Does not depend on recordAll. A response without a player key logs nothing and leaves the
    /// kit's user id as it was.
    /// </summary>
    public void RecordGetAllData(GetAllPlayerDataResponse response) => Use(kit =>
    {
        if (response.retData?.playerDBEntity?.PlayerKey is not { } playerKey) return;
        kit.LogEvent("GetAll", [("PlayerKey", playerKey)]);
        kit.SetUserId(playerKey);
    });

    public void RecordRequest(RequestBase request)
    {
        // A request that holds a login is dropped whole, so not even its type name is logged.
        if (!recordAll || request.GetType() == typeof(BattlePlayerInputRequest) || HoldsLogin(request)) return;
        Use(kit => kit.LogEvent("Request", [("RequestType", request.GetType().Name)]));
        RecordFields(request);
    }

    public void RecordResponse(ResponseBase response)
    {
        if (recordAll) RecordFields(response);
    }

    public void RecordEvent(EventBase serverEvent)
    {
        if (recordAll) RecordFields(serverEvent);
    }

    /// <summary>
    /// Responses and events arrive here without a login check of their own, so this one covers
    /// them. A message that yields no fields logs no event.
    /// </summary>
    private static void RecordFields(OperationBase message) => Use(kit =>
    {
        if (!HoldsLogin(message) && MorViaFunctions.ObjectToParamArray(message) is { Length: > 0 } fields) kit.LogEvent(message.GetType().Name, fields);
    });

    /// <summary>The player's records count too, since they hold the login and its long token.</summary>
    private static bool HoldsLogin(OperationBase message)
    {
        // Compares the declared types of public fields and properties. ConnectSNToAccountResponse
        // is named separately because its LongToken is a plain string, which no type comparison
        // would reveal.
        var type = message.GetType();
        return type.GetFields().Select(static field => field.FieldType).Concat(type.GetProperties().Select(static property => property.PropertyType))
            .Any(static member => member == typeof(LoginData) || member == typeof(PlayerData) || member == typeof(PlayerDBEntity))
            || message is ConnectSNToAccountResponse;
    }

    private static void Use(Action<IAnalyticsKit> call)
    {
        if (PlatformKits.Current.Analytics is { } kit) PlatformKits.Try(() => call(kit));
    }
}
