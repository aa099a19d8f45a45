/*
 * Sends a battle event request without parameters and, on success, replaces Player.battleEventData
 * with the response's eventData, so nothing held before is merged in.
 */
namespace ZarnGame.Client;

public sealed class GetBattleEventDataRequestAndResponseHandler(Action<GetBattleEventDataResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetBattleEventDataResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new GetBattleEventDataRequest());

    protected override void OnSuccess(GetBattleEventDataResponse response) => Player.battleEventData = response.eventData;
}
