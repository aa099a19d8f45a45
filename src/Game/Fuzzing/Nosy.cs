/*
 * Plants striking values in one player's account, then throws a TestFault as soon as Read meets
 * one of them in a message for somebody else.
 */
namespace ZarnGame.Game;

/// <summary>Gives a player things that are nobody else's business, and looks for them in what others are sent.</summary>
internal sealed class Nosy
{
    private const string Letter = "A letter that only its receiver may read";

    private readonly HashSet<object> secrets;

    public Nosy(TestServer server, TestClient owner)
    {
        owner.Change(static data =>
        {
            var player = data.playerDBEntity!;
            player.AccountMoney = 73_141_592;
            player.AccountDiamond = 72_718_281;
            player.AccountSoul = 71_414_213;
            player.totalPaymentValue = 71_618_033;
            player.lastIP = "198.51.100.77";
            player.invitationCode = "Only mine";
        });
        // The letter's text is a secret too, so a mailbox shown to the wrong player is noticed.
        server.Run(() => server.Get<PostOffice>().Send(new SendMailData { sender = MailDBEntity.AdminSender, receivers = [owner.Key], content = Letter }));
        var own = owner.Player;
        // Read back from the player, so that each number is boxed as the type of its own property:
        // Equals tells an int from a long of the same amount.
        secrets = [own.AccountMoney, own.AccountDiamond, own.AccountSoul, own.totalPaymentValue, own.lastIP, own.invitationCode, Letter];
    }

    public void Read(OperationBase message)
    {
        foreach (var (value, name) in FuzzValues.ContentsOf(message))
        {
            if (secrets.Contains(value)) throw new TestFault($"{message.GetType().Name} shows another player's {name}: {value}");
        }
    }
}
