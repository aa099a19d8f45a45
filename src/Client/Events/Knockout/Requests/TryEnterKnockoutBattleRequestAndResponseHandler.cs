namespace ZarnGame.Client;

/// <summary>The response has two verdicts, for fighting and for watching; the callback judges them.</summary>
public sealed class TryEnterKnockoutBattleRequestAndResponseHandler(int seasonKey, int tier, int gameIndex, Action<TryEnterKnockoutBattleResponse>? callback)
    : TemplateRequestAndResponseHandler<TryEnterKnockoutBattleResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new TryEnterKnockoutBattleRequest(seasonKey, tier, gameIndex));
}
