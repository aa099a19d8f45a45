/*
 * Lets the player send a deck or a replay to the union's chat with a short remark. One of the
 * SetData overloads chooses what is shared and fills in the texts. OnClick_Share then builds the
 * link with the remark inside, posts it and closes the popup without waiting for the server.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Posts a deck or a replay into the union's chat, with a remark that the player may edit.</summary>
public class ShareToUnionPopup : UIPopupBase
{
    private const string Category = "UITextCategory";

    [Part] public InputField messageInputField = null!;
    [Part] public Text title = null!;

    /// <summary>
    /// At most one of this and deckCards is set: each SetData clears the other, since the popup is
    /// reused and OnClick_Share looks at the replay first.
    /// </summary>
    [NotCopied] private SimpleBattleReplay? simpleReplay;
    [NotCopied] private List<DeckCard>? deckCards;

    public void SetData(SimpleBattleReplay replay)
    {
        simpleReplay = replay;
        deckCards = null;
        Init("ShareReplay", "WatchThisReplay");
    }

    public void SetData(List<DeckCard> cards)
    {
        simpleReplay = null;
        deckCards = cards;
        Init("ShareDeck", "TryThisDeck");
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        messageInputField.Focus();
    }

    public void OnClick_Share()
    {
        // Both the button and the Enter key lead here, so a call after the popup has closed must
        // not post again.
        if (!IsOpen) return;
        var message = messageInputField.Value;
        if (simpleReplay is { recordBase: var header })
        {
            // The key goes into the entry besides the link, and ShareReplayObject prefers it to
            // the one it reads from the link.
            var log = new UnionShareReplayLogData(UrlBuildAndParse.GenerateShareReplayURL(header, simpleReplay.replayType, message), header.key);
            // The callback uses the local header, not the field, which ForgetCaller may have
            // cleared before the answer comes.
            Post(log, "ReplaySent", () => new ShareReplayRequestAndResponseHandler(header.key).Send());
        }
        else if (deckCards is not null)
        {
            Post(new UnionShareDeckLogData { Message = UrlBuildAndParse.GenerateShareDeckURL(deckCards, message) }, "DeckSent");
        }
        OnClick_CancelButton();
    }

    public void OnClick_CancelButton() => Screens.ClosePopupDirectly<ShareToUnionPopup>();

    protected override void ForgetCaller()
    {
        simpleReplay = null;
        deckCards = null;
    }

    protected override void OnCreated() => messageInputField.EditEnded.Add(_ =>
    {
        // Editing can also end in other ways, such as by losing focus, and that must not post
        // anything.
        if (messageInputField.EndedBy == EditEnd.Enter) OnClick_Share();
    });

    /// <param name="then">Runs only if the server has taken the entry.</param>
    private static void Post(UnionLogData log, string sentTextId, Action? then = null) => ConnectionController.Instance.SendAddUnionLogRequest(log, answer =>
    {
        // A refused entry shows no toast here and skips the follow-up, so a replay's share request
        // isn't sent for it.
        if (!answer.Result.IsGeneralSuccsess()) return;
        UnionTexts.Toast(UnionTexts.Of("UIShareReplay", sentTextId));
        then?.Invoke();
    });

    private void Init(string titleId, string messageId)
    {
        title.Content = UnionTexts.Of(Category, titleId);
        messageInputField.Limit = GameDefinitions.Instance.MAX_SELF_INTRDUCTION_LETTERS;
        messageInputField.Propose(UnionTexts.Of(Category, messageId));
    }
}
