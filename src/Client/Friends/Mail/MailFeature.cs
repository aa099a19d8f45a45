namespace ZarnGame.Client;

/// <summary>The lobby's mail button. Its hint counts the mails that are unread or still hold rewards.</summary>
internal sealed class MailFeature : LobbyFeature
{
    public override string ButtonId => "mail";

    public override int HintCount => Player.playerMail?.Values.Count(static mail => !mail.isMailRead || mail.HasUnclaimedRewards) ?? 0;

    public override IEnumerable<TesterButton> TesterButtons => [new("SendSomeMail", static _ => new Test_SendSomeMailRequestAndResponseHandler().Send())];

    public override void OnClick() => Screens.PopupDirectly<MailBoxPanel>();
}
