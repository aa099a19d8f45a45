namespace ZarnGame;

/// <summary>Serves a request that changes nothing by itself with whatever the test gives it.</summary>
internal sealed class ScriptedHandler : ConnectionRequestHandler<SendNotifyStateChangeRequest, SendNotifyStateChangeResponse>
{
    public static RequestBase Request => new SendNotifyStateChangeRequest();

    public Func<Reply, GameOPResultCode?> Script { get; set; } = static _ => GameOPResultCode.Success;

    public static TestServer StartServer(params Type[] moreServices) =>
        new(options => options with { ExtraServices = [typeof(ScriptedHandler), .. moreServices] });

    protected override GameOPResultCode? Handle(SendNotifyStateChangeRequest request, Reply<SendNotifyStateChangeResponse> reply) => Script(reply);
}
