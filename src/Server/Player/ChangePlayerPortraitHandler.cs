/*
 * Sets the sender's portrait if it is enabled and either a default one or owned, then announces
 * it.
 */
namespace ZarnGame.Server;

public sealed class ChangePlayerPortraitHandler : RequestHandler<ChangePlayerPortraitRequest, ChangePlayerPortraitResponse>
{
    protected override GameOPResultCode Handle(ChangePlayerPortraitRequest request, ChangePlayerPortraitResponse response, Account sender)
    {
        if (ProfilePhotoExcelManager.Instance.GetDataByID(request.portraitToChange) is not { Enable: true } portrait) return GameOPResultCode.NoItemDataError;
        // The comparison with true makes a missing photo collection count as owning nothing, which
        // leaves only the default portraits.
        if (!portrait.IsDefaultPhoto && sender.Data.playerProfilePhoto?.ContainsKey(portrait.Id) != true) return GameOPResultCode.PlayerHaveNoItemError;
        sender.Player.PortraitID = portrait.Id;
        Server.Presence.AnnounceStatus(sender.Key);
        return GameOPResultCode.Success;
    }
}
