namespace ZarnGame.Server;

/// <summary>Prepared accounts have seen the payment event's invitation, and a veteran has spent something.</summary>
internal sealed class PayRankSample : ServerService, IAccountStageHook
{
    private const int Spent = 35;

    public void Advance(Account account, AccountStage stage)
    {
        if (PayRankEvent.RoundAt(Now) is { } round) account.Data.SetFlag(PayRankLeaderBoardMainDBEntity.InvitedFlag, $"{round.key}");
        if (stage == AccountStage.Veteran) Get<PayRankEvent>().Count(account, Spent);
    }
}
