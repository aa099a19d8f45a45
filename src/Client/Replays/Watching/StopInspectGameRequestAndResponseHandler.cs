/*
 * Tells the server to stop sending the watched battle; a callback can take the answer.
 */
namespace ZarnGame.Client;

public sealed class StopInspectGameRequestAndResponseHandler(Action<StopInspectGameResponse>? callback = null)
    : TemplateRequestAndResponseHandler<StopInspectGameResponse>(callback)
{
    public override void Send() => Send(new StopInspectGameRequest());
}
