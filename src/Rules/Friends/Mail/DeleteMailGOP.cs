/*
 * Removes a mail by key after check has ruled out a missing mail and unclaimed rewards. Apply
 * relies on that, as it uses playerMail without a null test.
 */
namespace ZarnGame;

/// <summary>Deletes a mail, unless rewards would go with it.</summary>
public sealed class DeleteMailGOP(int MailKey) : GameOPBase
{
    public override GameOPResultCode check(PlayerData playerData) => playerData.playerMail?.GetValueOrDefault(MailKey) switch
    {
        null => GameOPResultCode.NoSuchMailError,
        { HasUnclaimedRewards: true } => GameOPResultCode.MailRewardError,
        _ => GameOPResultCode.Success,
    };

    protected override void Apply(PlayerData playerData) => playerData.playerMail!.Remove(MailKey);
}
