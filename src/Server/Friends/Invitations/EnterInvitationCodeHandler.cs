namespace ZarnGame.Server;

public sealed class EnterInvitationCodeHandler : RequestHandler<EnterInvitationCodeRequest, EnterInvitationCodeResponse>
{
    protected override GameOPResultCode Handle(EnterInvitationCodeRequest request, EnterInvitationCodeResponse response, Account sender)
    {
        var result = new EnterInvitationCodeGOP(request.invitationCode).execute(sender.Data);
        if (!result.IsGeneralSuccsess()) return result;
        var codes = Get<InvitationCodes>();
        if (codes.OwnerOf(request.invitationCode!) is not { } owner) return GameOPResultCode.NoSuchInvitationCodeError;
        response.codeOwnerID = owner.Key;
        (sender.Data.invitationCodeList ??= []).Add(owner.Key);
        Get<PostOffice>().Send(sender.Key, GameDefinitions.Instance.DEFAULT_INVITATION_REWARD, null, owner.Player.AccountName);
        codes.Redeem(sender, owner);
        codes.Introduce(sender, owner);
        return GameOPResultCode.SuccessEnterInvitationCode;
    }
}
