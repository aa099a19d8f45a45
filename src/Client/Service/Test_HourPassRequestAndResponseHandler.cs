/*
 * Sends the number of hours, together with a Test_HourPassGOP for the same number, and after
 * success reports chests and missions as changed so that listeners refresh.
 */
namespace ZarnGame.Client;

/// <summary>For testers: moves the account's timers on by some hours.</summary>
public sealed class Test_HourPassRequestAndResponseHandler(int hour, Action<Test_HourPassResponse>? callback = null)
    : TemplateRequestAndResponseHandler<Test_HourPassResponse>(callback)
{
    public override void Send() => Send(new Test_HourPassRequest(hour), new Test_HourPassGOP(hour));

    protected override void OnSuccess(Test_HourPassResponse response) =>
        ClientDataController.Instance.NotifyChanged(PlayerChange.Chests | PlayerChange.Missions);
}
