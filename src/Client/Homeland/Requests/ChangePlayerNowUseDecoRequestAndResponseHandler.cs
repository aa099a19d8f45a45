using Engine;

namespace ZarnGame.Client;

public sealed class ChangePlayerNowUseDecoRequestAndResponseHandler(
    List<Homeland_EditDataItem> editData, Action<ChangePlayerNowUseDecoResponse>? callback = null)
    : TemplateRequestAndResponseHandler<ChangePlayerNowUseDecoResponse>(callback)
{
    /// <summary>The player for whom a request is on its way. A reconnect replaces the player, and so ends the wait.</summary>
    private static readonly WorldLocal<PlayerData?> Waiting = new();

    /// <summary>The response renumbers the layout's placements, so the editor must not be entered before it.</summary>
    public static bool IsPending => Waiting.Value == Player;

    public override void Send()
    {
        if (Send(new ChangePlayerNowUseDecoRequest(editData), new ChangePlayerNowUseDecoGOP(editData))) Waiting.Value = Player;
    }

    public override void ErrorHandle(GameOPResultCode errorCode) => OverlapUIManager.Instance.ShowErrorMessage(errorCode);

    protected override void Handle(ChangePlayerNowUseDecoResponse response)
    {
        Waiting.Value = null;
        base.Handle(response);
    }
}
