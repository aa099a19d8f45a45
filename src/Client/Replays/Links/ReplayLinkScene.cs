/*
 * Previews the replay offer and the chat message with a sample entry, which is handed to SetData
 * directly in place of a server's answer.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A replay link as an offer and as a chat message.</summary>
public sealed class ReplayLinkScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        var entry = SampleReplays.Entry(seed: 2);
        var offer = Manager.PopupDirectly<CheckToWatchReplayPopup>()!;
        offer.SetData(entry, EReplayListType.Top);
        offer.messageText.Content = ReplayTexts.Get("ShareReplaySubject", "Mirabel");
        // Only the prefix, with no replay named after it, to bring up the error state.
        Step("Broken link", () => offer.Init(UrlBuildAndParse.replayPrefix));
        Step("In a chat", () =>
        {
            Manager.ClearPopUp();
            var message = StaticDataGetter.Templates.Instantiate(nameof(SingleSimpleReplayPanelForChat), Canvas.Transform)!
                .GetComponent<SingleSimpleReplayPanelForChat>()!;
            var link = UrlBuildAndParse.GenerateShareReplayURL(entry.recordBase, EReplayListType.Top, "What a finish!");
            // InitMessage goes before SetData: it reads the list type from the link and clears the
            // loaded content.
            message.InitMessage(new() { SendMessage = link }, "Mirabel");
            message.SetData(entry);
        });
    }
}
