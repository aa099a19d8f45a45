/*
 * Sends the listed mission ids with an operation for the same ids. Success only redraws the quest
 * list, as nothing in the answer is read here.
 */
namespace ZarnGame.Client;

/// <summary>Marks missions as seen.</summary>
public sealed class CancelNewMissionFlagRequestAndResponseHandler(List<int> missionIDList, Action<CancelNewMissionFlagResponse>? callback = null)
    : TemplateRequestAndResponseHandler<CancelNewMissionFlagResponse>(callback)
{
    public override void Send() => Send(new CancelNewMissionFlagRequest(missionIDList), new CancelNewMissionFlagGOP(missionIDList));

    protected override void OnSuccess(CancelNewMissionFlagResponse response) => connectionController.UpdateQuestList(EMissionType.NotAssign);
}
