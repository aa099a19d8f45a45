/*
 * Changes a dice or wonder skin of the sender, echoing the request type even on a refusal.
 */
namespace ZarnGame.Server;

public sealed class ChangePlayerDiceSkinHandler : RequestHandler<ChangePlayerDiceSkinRequest, ChangePlayerDiceSkinResponse>
{
    protected override GameOPResultCode Handle(ChangePlayerDiceSkinRequest request, ChangePlayerDiceSkinResponse response, Account sender)
    {
        response.requestType = request.requestType;
        var skin = request.diceIDToChange ?? "";
        // Any type other than WonderSkin is handled as a dice skin, and a null id becomes an empty
        // string.
        GameOPBase change = request.requestType == ChangeDiceSkinRequestType.WonderSkin
            ? new ChangePlayerWonderSkinGOP(skin)
            : new ChangePlayerDiceSkinGOP(skin);
        return change.execute(sender.Data);
    }
}
