/*
 * Walks through the mail popups in a fixed order, where each step builds on the popup that the one
 * before left open. The first step needs at least one mail in the box.
 */
namespace ZarnGame.Client;

/// <summary>The veteran's mail, and the two popups in which players write.</summary>
public sealed class MailScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var box = Manager.PopupDirectly<MailBoxPanel>()!;
        Step("mail", () => box.rows[0].OnClick_ShowMail());
        Step("empty", () =>
        {
            Manager.ClosePopupDirectly<MailInfoPanel>();
            // Replacing the records here announces nothing, so the list is rebuilt by hand.
            Player.playerMail = [];
            box.UpdateMailList();
        });
        Step("to the union", () => Manager.ClosePopupDirectly<MailBoxPanel>(() => Manager.PopupDirectly<SendUnionMailPopup>()));
        Step("to the operator", () => Manager.ClosePopupDirectly<SendUnionMailPopup>(() => Manager.PopupDirectly<SendMailToServerPanel>()));
    }
}
