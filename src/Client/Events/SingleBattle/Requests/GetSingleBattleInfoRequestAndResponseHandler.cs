namespace ZarnGame.Client;

/// <summary>Asks for an event's current run, and for a finished one whose rank reward is waiting.</summary>
public sealed class GetSingleBattleInfoRequestAndResponseHandler(string mainId, Action<GetSingleBattleInfoResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetSingleBattleInfoResponse>(callback)
{
    /// <summary>For the game's one single-battle event.</summary>
    public GetSingleBattleInfoRequestAndResponseHandler(Action<GetSingleBattleInfoResponse> callback)
        : this(GameDefinitions.Instance.SINGLE_BATTLE_V1_ID, callback) { }

    /// <summary>The screens that a callback opens read the stored run.</summary>
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new GetSingleBattleInfoRequest(mainId));

    protected override void OnSuccess(GetSingleBattleInfoResponse response)
    {
        if (response.SingleBattle_Current is { } run) (Player.SingleBattle_Current ??= [])[mainId] = run;
        if (response.newLeaderBoardData is { } record) Player.singleBattleLeaderboardData[mainId] = record;
    }
}
