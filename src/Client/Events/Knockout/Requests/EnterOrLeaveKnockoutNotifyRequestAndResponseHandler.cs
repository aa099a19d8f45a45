namespace ZarnGame.Client;

/// <summary>Starts or stops the events about other players' matches.</summary>
public sealed class EnterOrLeaveKnockoutNotifyRequestAndResponseHandler(bool isEnter, Action<EnterOrLeaveKnockoutNotifyResponse>? callback = null)
    : TemplateRequestAndResponseHandler<EnterOrLeaveKnockoutNotifyResponse>(callback)
{
    public override void Send() => Send(new EnterOrLeaveKnockoutNotifyRequest(isEnter));
}
