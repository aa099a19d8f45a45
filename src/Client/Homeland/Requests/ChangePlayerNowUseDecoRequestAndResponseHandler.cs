namespace ZarnGame.Client;

public sealed class ChangePlayerNowUseDecoRequestAndResponseHandler(
    List<Homeland_EditDataItem> editData, Action<ChangePlayerNowUseDecoResponse>? callback = null)
    : TemplateRequestAndResponseHandler<ChangePlayerNowUseDecoResponse>(callback)
{
    /// <summary>The response renumbers the layout's placements, so nobody may take one up before it.</summary>
    public static bool IsPending => ConnectionController.Instance.IsAnswerDue<ChangePlayerNowUseDecoRequest>();

    public override void Send() => Send(new ChangePlayerNowUseDecoRequest(editData), new ChangePlayerNowUseDecoGOP(editData));

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode);
}
