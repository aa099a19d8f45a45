/*
 * Clears the new-card flags of the requested ids through CancelNewCardFlagGOP and echoes the list
 * whatever the result.
 */
namespace ZarnGame.Server;

public sealed class CancelNewCardFlagHandler : RequestHandler<CancelNewCardFlagRequest, CancelNewCardFlagResponse>
{
    protected override GameOPResultCode Handle(CancelNewCardFlagRequest request, CancelNewCardFlagResponse response, Account sender)
    {
        response.missionIDList = request.missionIDList;
        return new CancelNewCardFlagGOP(request.missionIDList).execute(sender.Data);
    }
}
