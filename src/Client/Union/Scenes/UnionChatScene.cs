/*
 * Logs in as a veteran, opens the union panel and feeds its chat with sample entries, step by
 * step. The steps share the locals prepared up front: the union, a mate's key, the deck's cards
 * and two replays. New entries pass through Add, which completes them and puts them both into the
 * union's data and into the chat.
 */
namespace ZarnGame.Client;

/// <summary>Every kind of chat line, added as the server's events would.</summary>
public sealed class UnionChatScene : InterfaceScene
{
    /// <summary>
    /// Raised before use, so the first entry gets 100001 and each later one a higher key that
    /// overwrites no earlier sample.
    /// </summary>
    private int lastKey = 100_000;

    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var chat = Manager.ShowPanel<UnionPanel>().ChatSubPanel;
        var (union, ownKey) = (Player.playerUnion!, Player.playerDBEntity!.PlayerKey);
        var mateKey = union.unionMembers.Keys.First();
        var deck = Player.playerDeck!.Values.First();
        // The character's card comes first, ahead of the deck's own list.
        List<DeckCard> cards = [.. deck.GetCardsList().Select(static card => card.CardId).Prepend(deck.CharacterCardId).Select(CardOf)];
        List<SimpleBattleReplay> replays = [SampleReplays.Entry(seed: 2), SampleReplays.Entry(seed: 3, players: 4)];
        // The shared entries carry a replay's header key, and the whole replay is stored here
        // under that same key.
        foreach (var replay in replays) ClientDataController.Instance.fromServerData.replayList[replay.recordBase.key] = replay;

        Step("talk", () =>
        {
            Add(new UnionSystemLogData { TextId = nameof(UnionNotice.Promote), RelatedMemberName = "Oswin", Title = UnionTitle.Elder }, mateKey);
            Add(new UnionChatLogData("Tags like <b>this</b> are shown as they were typed, and a long line wraps inside its bubble."), mateKey);
            Add(new UnionEmojiLogData("Laugh"), ownKey);
            // The applicant becomes pending before the entry is added, under the key that the
            // entry names as its sender.
            union.pendingMember.Add("stranger");
            Add(new UnionPendingLogData("May I join?"), "stranger");
        });
        Step("deck", () =>
        {
            Add(new UnionShareDeckLogData { Message = UrlBuildAndParse.GenerateShareDeckURL(cards, "Try this") }, ownKey);
            Add(new UnionCardRequestLogData(union.askingCards.Keys.First()), mateKey);
        });
        Step("replay", () =>
        {
            foreach (var header in replays.Select(static replay => replay.recordBase))
                Add(new UnionShareReplayLogData(UrlBuildAndParse.GenerateShareReplayURL(header, default, "So close"), header.key), mateKey);
            Add(new UnionInviteUnionLogData { Message = UrlBuildAndParse.GenerateInviteToUnionURL(Player.UnionKey, mateKey, "") }, mateKey);
        });
        Step("gift", chat.Onclick_GoToLastestNotReceiveGift);
        Step("news below", () => Add(new UnionChatLogData("Anyone for a fight?"), mateKey));
        Step("emojis", chat.OnClick_SelectEmoji);
        Step("offer", () =>
        {
            Manager.ClearPopUp();
            chat.Onclick_ShowGuildGiftInfo();
        });
        Step("share", () =>
        {
            Manager.ClearPopUp();
            Manager.GetPopup<ShareToUnionPopup>().SetData(cards);
            Manager.PopupDirectly<ShareToUnionPopup>();
        });
        Step("shop", () =>
        {
            Manager.ClearPopUp();
            Manager.ShowPanel<ShopPanel>().SetLastAction(EShopType.GuildShare);
        });

        // Every entry gets the same sender name, so only the sender's key tells the player's own
        // lines from a mate's.
        void Add(UnionLogData log, string senderKey)
        {
            log.LogKey = ++lastKey;
            log.SenderKey = senderKey;
            log.SenderName = "Juniper";
            log.LogTime = TimeControl.GetNowTime();
            union.unionLogData[log.LogKey] = log;
            chat.AddLog(log);
        }
    }

    /// <summary>
    /// The level is read from the player's collection, so the id has to be a card that the player
    /// owns.
    /// </summary>
    private static DeckCard CardOf(int id) => new() { cardID = id, cardLevel = Player.playerCard![id].CardLevel };
}
