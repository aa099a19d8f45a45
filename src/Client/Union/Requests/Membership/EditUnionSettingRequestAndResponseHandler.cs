/*
 * Saves changed union settings, either the name alone or the others, as isEditName tells. Success
 * confirms with a toast and updates the stats.
 */
namespace ZarnGame.Client;

public sealed class EditUnionSettingRequestAndResponseHandler(UnionDBEntity dbEntity, bool isEditName) : UnionRequestHandler<EditUnionSettingResponse>(null)
{
    public override void Send() => Send(new EditUnionSettingRequest(dbEntity, isEditName), new EditUnionSettingGOP(dbEntity, isEditName));

    protected override void OnSuccess(EditUnionSettingResponse response)
    {
        UnionTexts.Toast(UnionTexts.Of("UnionLog", "EditDone"));
        connectionController.UpdatePlayerStat();
        // A change of name leaves the popup open and shows the name that was sent, as the answer
        // isn't read for it.
        if (isEditName) Screens.GetPopup<EditUnionSettingPopup>().unionName.Content = UnionTexts.Read(dbEntity.Name);
        else Screens.ClosePopupDirectly<EditUnionSettingPopup>();
    }
}
