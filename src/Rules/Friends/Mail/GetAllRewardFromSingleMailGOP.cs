namespace ZarnGame;

/// <summary>Marks a mail's rewards as claimed. The server rolls and grants them.</summary>
public sealed class GetAllRewardFromSingleMailGOP(int MailKey) : GameOPBase
{
    public override GameOPResultCode check(PlayerData playerData) => playerData.playerMail?.GetValueOrDefault(MailKey) switch
    {
        null => GameOPResultCode.NoSuchMailError,
        { isRewardReceived: true } => GameOPResultCode.AlreadyReceivedError,
        _ => GameOPResultCode.Success,
    };

    protected override void Apply(PlayerData playerData) => playerData.playerMail![MailKey].isRewardReceived = true;
}
