namespace ZarnGame.Server;

/// <summary>Prepared accounts have seen the payment event's invitation, and a veteran has spent something.</summary>
internal sealed class PayRankSample : ServerService, IAccountStageHook
{
    private const int Spent = 35;

    public void Advance(Account account, AccountStage stage)
    {
        account.Data.SetFlag("PayRankPromoted", "true");
        if (stage == AccountStage.Veteran) Get<PayRankEvent>().Count(account, Spent);
    }
}
