namespace ZarnGame.Client;

/// <summary>Asks for the hero and deck of a recorded fight. A refusal has no cards.</summary>
public sealed class GetSingleBattleRecordDeckRequestAndResponseHandler(int recordPlayerKey, Action<GetSingleBattleRecordDeckResponse>? callback)
    : TemplateRequestAndResponseHandler<GetSingleBattleRecordDeckResponse>(callback)
{
    public override bool BlocksInput => true;

    public override void Send() => Send(new GetSingleBattleRecordDeckRequest(recordPlayerKey));

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode);
}
