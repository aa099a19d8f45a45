namespace ZarnGame;

/// <summary>A veteran has spent something in the running rounds of the payment event.</summary>
internal sealed class PayRankSample : ServerService, IAccountStageHook
{
    private const int Spent = 35;

    public void Advance(Account account, AccountStage stage)
    {
        if (stage == AccountStage.Veteran)
            Get<PayRankEvent>().Count(account, Spent);
    }
}
