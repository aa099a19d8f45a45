/*
 * Sets or clears one flag of the sender, if ClientFlags allows its name and value.
 */
namespace ZarnGame.Server;

public sealed class SetPlayerFlagHandler : RequestHandler<SetPlayerFlagRequest, SetPlayerFlagResponse>
{
    protected override GameOPResultCode Handle(SetPlayerFlagRequest request, SetPlayerFlagResponse response, Account sender)
    {
        if (!ClientFlags.Allow(request.flagKeyName, request.flagValue)) return GameOPResultCode.UnknowError;
        if (request.isClearFlag) sender.Data.ClearFlag(request.flagKeyName!);
        else sender.Data.SetFlag(request.flagKeyName!, request.flagValue ?? "");
        // Counted after the change, so exactly MaxPerPlayer flags still succeed and one more is
        // answered with an error.
        return sender.Data.playerFlag?.Count > ClientFlags.MaxPerPlayer ? GameOPResultCode.UnknowError : GameOPResultCode.Success;
    }
}
