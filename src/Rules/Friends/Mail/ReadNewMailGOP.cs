/*
 * Marks a mail as read after check has ruled out a missing or already read one; Apply indexes
 * playerMail without testing again.
 */
namespace ZarnGame;

public sealed class ReadNewMailGOP(int MailKey) : GameOPBase
{
    public override GameOPResultCode check(PlayerData playerData) => playerData.playerMail?.GetValueOrDefault(MailKey) switch
    {
        null => GameOPResultCode.NoSuchMailError,
        { isMailRead: true } => GameOPResultCode.AlreadyReadError,
        _ => GameOPResultCode.Success,
    };

    protected override void Apply(PlayerData playerData) => playerData.playerMail![MailKey].isMailRead = true;
}
