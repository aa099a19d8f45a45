namespace ZarnGame.Client;

/// <summary>Asks for a sample mail, which arrives like any other.</summary>
public sealed class Test_SendSomeMailRequestAndResponseHandler(Action<Test_SendSomeMailResponse>? callback = null)
    : TemplateRequestAndResponseHandler<Test_SendSomeMailResponse>(callback)
{
    public override void Send() => Send(new Test_SendSomeMailRequest(revertType: 1));
}
