namespace ZarnGame.Server;

/// <summary>The prepared accounts have made a purchase, so the first one's gift isn't offered in other tests. Veterans have rewards to claim.</summary>
internal sealed class PaymentSample : ServerService, IAccountStageHook
{
    /// <summary>After <see cref="MissionSample"/>, which deals the missions again.</summary>
    public override int Order => 60;

    public void Advance(Account account, AccountStage stage)
    {
        var (data, (amount, times)) = (account.Data, stage == AccountStage.Veteran ? (420, 3) : (40, 1));
        Get<MissionDealer>().OnLoggedIn(account);
        data.FirstPaymentMission!.isFinish = true;
        data.missionChain![EMissionChainType.CumulatedPayAmount].NowProgress = account.Player.totalPaymentValue = amount;
        data.missionChain[EMissionChainType.CumulatedPayTime].NowProgress = times;
    }
}
