/*
 * Opens the feedback popup directly, with no login or further steps.
 */
namespace ZarnGame.Unseen;

public sealed class CommentReminderScene : InterfaceScene
{
    protected override void BuildScreens() => Manager.PopupDirectly<CommentReminderPopup>();
}
