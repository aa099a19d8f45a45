/*
 * Asks to leave the union, then redraws the panel from the union data held at that time, as the
 * handler doesn't clear it itself.
 */
namespace ZarnGame.Client;

public sealed class LeaveUnionRequestAndResponseHandler(string playerKey, Action<LeaveUnionResponse>? callback = null)
    : UnionRequestHandler<LeaveUnionResponse>(callback)
{
    public override void Send() => Send(new LeaveUnionRequest(playerKey), new LeaveUnionGOP());

    protected override void Show(UnionPanel panel)
    {
        panel.UpdateData();
        panel.ShowUI(UnionPanel.unionData.hasUnionData, showDefault: true);
    }
}
