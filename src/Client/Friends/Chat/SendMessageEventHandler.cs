/*
 * Puts an incoming private message into the cached conversation, marks its sender, and shows the
 * message in the open chat with that sender or else in the message bar.
 */
namespace ZarnGame.Client;

public sealed class SendMessageEventHandler : TemplateEventHandler<SendMessageEvent>
{
    protected override void Handle(SendMessageEvent incomeEvent)
    {
        if (incomeEvent.gottenMessage is not { Channel: MessageChannel.Private, SendPlayer_Key: var sender } message) return;
        var data = ClientDataController.Instance;
        // Added once by key, and only to a fetched conversation. Otherwise the cache stays null,
        // so that the chat fetches the history when it opens.
        if (data.fromServerData.privateMessageDic.GetValueOrDefault(sender) is { } talk && !talk.Exists(known => known.Key == message.Key)) talk.Add(message);
        var friend = Player.friendStatus?.GetValueOrDefault(sender)?.tinyData;
        friend?.SetHaveNewMessage(true);
        // Comes after the mark is set, so that whoever refreshes on this change sees it.
        data.NotifyChanged(PlayerChange.Friends);
        if (PrivateChatPanel.OpenWith(sender) is { } chat)
        {
            chat.UpdateNewMessage();
            return;
        }
        var name = friend?.playerName ?? Localizer.GetLocalization(SingleMessageInMessageBar.Category, "Stranger");
        Screens.GetPanel<MessageBar>(EUIPanelType.Bar).AddNewItem(name, message.SendMessage, sender);
    }
}
