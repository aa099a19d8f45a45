/*
 * Redeems a code through InvitationCodes.Enter as EnterInvitationCodeHandler does, but the
 * newcomer's reward is a chest returned in the response, not a mail.
 */
namespace ZarnGame.Server;

public sealed class InputInvitationCodeHandler : RequestHandler<InputInvitationCodeRequest, InputInvitationCodeResponse>
{
    protected override GameOPResultCode Handle(InputInvitationCodeRequest request, InputInvitationCodeResponse response, Account sender)
    {
        var result = new InputInvitationCodeGOP(request.invitationCode).execute(sender.Data);
        if (!result.IsGeneralSuccsess()) return result;
        if (Get<InvitationCodes>().Enter(request.invitationCode!, sender) is not { } owner) return GameOPResultCode.NoSuchInvitationCodeError;
        response.codeOwnerID = owner.Key;
        // The chest follows the newcomer's arena level, with 1 as the lowest: level 0 rolls as 1,
        // level 4 as 4.
        var roll = ChestRewardFunction.CreateNewChest_FromPreset(
            GameDefinitions.Instance.INVITAION_REWARD_CHESTTYPE, Math.Max(1, sender.Player.ArenaLV), sender.Data);
        response.chest = Get<ChestTable>().Give(sender, roll);
        return result;
    }
}
