namespace ZarnGame.Client;

/// <summary>Sends nothing for a mail that is read already.</summary>
public sealed class ReadNewMailRequestResponseHandler(int mailKey) : TemplateRequestAndResponseHandler<ReadNewMailResponse>(null)
{
    public override void Send() => Send(new ReadNewMailRequest(mailKey), new ReadNewMailGOP(mailKey));

    protected override void OnSuccess(ReadNewMailResponse response) => ClientDataController.Instance.NotifyChanged(PlayerChange.Mail);
}
