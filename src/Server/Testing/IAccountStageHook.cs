namespace ZarnGame.Server;

/// <summary>A feature's share of the prepared accounts of tests and scenes. It should use the feature's real operations.</summary>
public interface IAccountStageHook
{
    /// <summary>Called for <see cref="AccountStage.WeekOld"/> and then, for a veteran, again for <see cref="AccountStage.Veteran"/>.</summary>
    void Advance(Account account, AccountStage stage);
}
