/*
 * Changes the skin of a card that the sender owns. An account without a card table owns none, and
 * a null skin becomes an empty string.
 */
namespace ZarnGame.Server;

public sealed class ChangePlayerCharSkinHandler : RequestHandler<ChangePlayerCharSkinRequest, ChangePlayerCharSkinResponse>
{
    protected override GameOPResultCode Handle(ChangePlayerCharSkinRequest request, ChangePlayerCharSkinResponse response, Account sender) =>
        sender.Data.playerCard?.ContainsKey(request.charID) == true
            ? new ChangePlayerCharSkinGOP(request.charID, request.charSkinID ?? "").execute(sender.Data)
            : GameOPResultCode.IDontHaveThatCardError;
}
