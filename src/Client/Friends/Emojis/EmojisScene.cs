/*
 * Walks through the emoji screens in steps: the collection's first page, its next page, the
 * picker, and two gained emojis.
 */
namespace ZarnGame.Client;

/// <summary>The emojis outside a battle: the collection's page, the chats' picker, and a gain.</summary>
public sealed class EmojisScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        Manager.ShowBar<NewPlayerDataBarPanel>().UpdatePlayerInfo();
        var panel = Manager.ShowPanel<NewCardDeckPanel>();
        panel.ShowEmojiPage(0);
        Step("missing", () => panel.GetComponentInChildren<ChangeEmojiPopup>()!.OnClick_NextPage());
        Step("picker", () =>
        {
            // Without callbacks, a click on an emoji only closes the picker.
            Manager.GetPopup<SelectEmojiPopup>().Init(null, null, null);
            Manager.PopupDirectly<SelectEmojiPopup>();
        });
        // The gain is presented from the closing callback, after the picker.
        Step("gained", () => Manager.ClosePopupDirectly<SelectEmojiPopup>(static () => EmojiAnimPopup.Present(["Party", "Sorrel_Happy"])));
    }
}
