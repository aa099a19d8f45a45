/*
 * Redeems an invitation code. EnterInvitationCodeGOP must accept it for the sender's data first;
 * then InvitationCodes.Enter looks up the owner and records who entered whose code.
 */
namespace ZarnGame.Server;

public sealed class EnterInvitationCodeHandler : RequestHandler<EnterInvitationCodeRequest, EnterInvitationCodeResponse>
{
    protected override GameOPResultCode Handle(EnterInvitationCodeRequest request, EnterInvitationCodeResponse response, Account sender)
    {
        var result = new EnterInvitationCodeGOP(request.invitationCode).execute(sender.Data);
        if (!result.IsGeneralSuccsess()) return result;
        if (Get<InvitationCodes>().Enter(request.invitationCode!, sender) is not { } owner) return GameOPResultCode.NoSuchInvitationCodeError;
        response.codeOwnerID = owner.Key;
        // Enter leaves the newcomer's own reward to its caller. Here it is a template mail that
        // carries the owner's name as its argument.
        Get<PostOffice>().Send(sender.Key, GameDefinitions.Instance.DEFAULT_INVITATION_REWARD, null, owner.Player.AccountName);
        return GameOPResultCode.SuccessEnterInvitationCode;
    }
}
