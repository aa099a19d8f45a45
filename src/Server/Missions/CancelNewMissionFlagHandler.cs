/*
 * Runs CancelNewMissionFlagGOP on the requested ids and repeats them in the answer; a missing list
 * counts as empty.
 */
namespace ZarnGame.Server;

public sealed class CancelNewMissionFlagHandler : RequestHandler<CancelNewMissionFlagRequest, CancelNewMissionFlagResponse>
{
    protected override GameOPResultCode Handle(CancelNewMissionFlagRequest request, CancelNewMissionFlagResponse response, Account sender) =>
        new CancelNewMissionFlagGOP(response.missionIDList = request.missionIDList ?? []).execute(sender.Data);
}
