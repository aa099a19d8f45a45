/*
 * Asks the server for another portrait and writes PortraitID only on success, so a refused choice
 * leaves the old one. The Profile notice comes after the write, so listeners read the new value.
 */
namespace ZarnGame.Client;

public sealed class ChangePlayerPortraitRequestAndResponseHandler(int portraitToChange, Action<ChangePlayerPortraitResponse>? callback = null)
    : TemplateRequestAndResponseHandler<ChangePlayerPortraitResponse>(callback)
{
    public override void Send() => Send(new ChangePlayerPortraitRequest(portraitToChange));

    protected override void OnSuccess(ChangePlayerPortraitResponse response)
    {
        Player.playerDBEntity!.PortraitID = portraitToChange;
        ClientDataController.Instance.NotifyChanged(PlayerChange.Profile);
    }
}
