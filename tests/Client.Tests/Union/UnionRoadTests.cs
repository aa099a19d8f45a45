/*
 * Follows members through the life of a union: joining, chatting, asking for cards and giving
 * them, gifts, shared decks and replays, invitations, titles and leaving. Each test starts its own
 * game with a server and one or more clients, acts mostly by clicking named objects, and compares
 * what the screen shows with the client's data. What other members would do, or what would take
 * long to reach, is done directly on the server through game.Server.Run. Such changes reach a
 * client only through an event or a new load, so the tests announce them or cut the link. Click,
 * Say, Write and GoAwayWhile hold the steps that the tests share, and Settle closes most of them.
 */
using Engine;
using Morvia.Game.Entity;
using Relay;

namespace ZarnGame;

public sealed class UnionRoadTests : IDisposable
{
    /// <summary>A Sunday: no activity keeps members from leaving.</summary>
    private readonly TestGame game = new(startedAt: new DateTime(2026, 1, 4, 8, 0, 0));

    public void Dispose() => game.Dispose();

    /// <summary>
    /// One long story in which each step builds on the one before: the union joined first must be
    /// left before another can be founded, and only a founded one can be renamed.
    /// </summary>
    [Fact]
    public void APlayerJoinsChatsAsksCollectsLeavesAndFoundsAUnion()
    {
        var ann = game.Launch(AccountStage.WeekOld);
        Click(ann, "UnionTab");
        ann.Host.Click("UnionName");
        ann.Host.Type("tea and");
        Click(ann, "Search");
        Click(ann, ann.Host.FindText("Tea and Dice").Object, "Join", "Tabs/Chat");
        // The unclosed tag must come out as typed; if the chat read it as markup, the text
        // wouldn't be found.
        Say(ann, "Hello <b>all");
        ann.Host.FindText("Hello <b>all");
        // A player can type the game's own localization tag, which must stay plain text and not
        // turn into a translated word.
        const string Tag = "<MorviaLocalizeTag>UICommonText,Quit</MorviaLocalizeTag>";
        Say(ann, Tag);
        ann.Host.FindText(Tag);
        // The entry with the highest key is the newest, so this waits until somebody other than
        // ann has written last.
        ann.Host.WaitUntil(() => ann.Data.playerUnion!.unionLogData.Values.MaxBy(static log => log.LogKey)!.SenderKey != ann.Key, "a mate answers", 700);

        Click(ann, "Tabs/RequireCard", "Own/p1/RequestCard");
        var tile = ann.Host.Find<CardInCardRequestPre>();
        // Card and count are noted before the click, since the tile's panel is left behind and the
        // count is needed after collecting.
        var (cardId, pieces) = (tile.cardID, tile.piece);
        Click(ann, tile.Object);
        ClickMenu(ann, SubMenuButtonType.RequestCard);
        game.MoveDate(TimeSpan.FromHours(5));
        ann.WaitFor(() => ann.Host.IsShown("Collect"), "the request is full");
        Click(ann, "Collect");
        ann.WaitFor<GetSingleCardPanel>();
        // The mates have filled the request within the five hours, and a full one pays out ten
        // pieces.
        Assert.Equal(pieces + 10, ann.Data.playerCard![cardId].CardPiece);

        game.Restart();
        ann.Launch();
        ann.WaitFor<MainPanel>();
        // The message has to outlast the restart, still with its tag as typed.
        Assert.Contains(ann.Data.playerUnion!.unionLogData.Values, static log => log is UnionChatLogData { Message: "Hello <b>all" });
        Click(ann, "UnionTab", "Tabs/Info", "Leave");
        Click(ann, ann.WaitFor<TwoButtonPopUpPanel>().btnR.Object, "Tabs/CreateUnion", "ChooseBadge", "Badge05", "NewName");
        ann.Host.Type("Dice Friends");
        Click(ann, "Found");
        Assert.Equal(("Dice Friends", "Badge05"), (ann.Data.playerUnion!.unionDB!.Name, ann.Data.playerUnion.unionDB.IconName));

        // Ann gets exactly the price of one renaming, so the balance of 0 below proves that it was
        // paid once and in full.
        ann.Change(static data => data.playerDBEntity!.AccountDiamond = GameDefinitions.Instance.UNION_EDIT_NAME_COST_DIAMOND);
        Click(ann, "Settings");
        // The description is typed but not saved, and then the name is changed in a popup on top.
        // The renaming may neither store the description nor lose it, and saving later must not
        // bring the old name back.
        ann.WaitFor<EditUnionSettingPopup>().form.description.Value = "No friends";
        Click(ann, "Rename");
        ann.WaitFor<ChangeNamePanel>().inputField.Value = "Dice Foes";
        ann.Host.PressKey(Key.Enter);
        Settle(ann);
        Assert.Equal(("Dice Foes", 0), (ann.Host.Find<UnionItemUI>().nameText!.Content, ann.Data.playerDBEntity!.AccountDiamond));
        Assert.NotEqual("No friends", ann.Data.playerUnion.unionDB.Description);
        Click(ann, "Save");
        Assert.Equal(("Dice Foes", "No friends"), (ann.Data.playerUnion.unionDB.Name, ann.Data.playerUnion.unionDB.Description));
        ann.Host.PressBack();
        ann.WaitFor<MainPanel>();
    }

    [Fact]
    public void TwoMembersSeeEachOthersDoingAtOnce()
    {
        var (ann, bo) = (game.Launch(AccountStage.Veteran), game.Launch(AccountStage.Veteran));
        game.Server.Run(() =>
        {
            // Bo is made a plain member so that ann can remove him at the end. The title is
            // changed on the server's own object, so Announce has to carry it to the clients.
            var union = game.Server.Get<Unions>().Of(game.Server.Server.Accounts[ann.Key])!;
            union.Member(bo.Key)!.Title = UnionTitle.Member;
            game.Server.Get<Unions>().Announce(union);
        });
        Click(ann, "UnionTab");
        Click(bo, "UnionTab");

        Say(ann, "Anybody there?");
        bo.Host.FindText("Anybody there?");
        Click(bo, "Emoji");
        Click(bo, bo.WaitFor<SelectEmojiPopup>().GetComponentInChildren<SingleEmojiObject>()!.Object);
        // The emoji found isn't used; finding it on ann's screen is the check.
        ann.Host.Find<EmojiObject>();

        var deck = ann.Data.playerDeck!.Values.First();
        // The character's card goes first and the deck's cards follow. The comparison below goes
        // by position, so the shared deck must keep this order.
        var ids = deck.GetCardsList().Select(static card => card.CardId).Prepend(deck.CharacterCardId).ToList();
        ann.Do(() => ClickPlayerSubPanel.Open(SubPanelManager.Instance.GetShareDeckButtons(ids.ConvertAll(static id => new DeckCard { cardID = id }))));
        ClickMenu(ann, SubMenuButtonType.ShareDeckToGuild);
        Click(ann, "Post");
        Assert.Contains(bo.Host.Find<ChatSubPanel>().Object.GetComponentsInChildren<ShareDeckObject>(),
            shown => shown.deckCards.Select(static card => card.cardID).SequenceEqual(ids));

        var cardId = ann.Read(() => ann.Data.playerCard!.Values.First(static card => card.cardExcel!.rarityType == CardRarityType.normal).CardID);
        var pieces = bo.Data.playerCard![cardId].CardPiece;
        ann.Do(() => ConnectionController.Instance.SendUnionAskCardRequestNew(cardId));
        Settle(bo);
        // Bo gives once from the chat and once from the card tab, which makes the two pieces that
        // he loses and ann's request gains.
        Click(bo, bo.Host.Find<CardRequestObject>().donateButton.Object, "Tabs/RequireCard");
        Click(bo, bo.Host.Find<UnionCardSubPanel>().Object.GetComponentsInChildren<NewCardRequestObject>()[^1].donateButton.Object);
        Assert.Equal((2, pieces - 2), (ann.Data.unionAskingCard!.ReceiveNumber, bo.Data.playerCard[cardId].CardPiece));
        ann.Host.FindText("2/10");

        // The popup is opened before Bo changes his name, so the new name must reach a list that
        // is already on the screen.
        ann.Do(static () => UnionInfoPopup.Open(UnionPanel.unionData));
        bo.Change(static data => data.playerDBEntity!.AccountName = "Bo the Bold");
        game.Server.Run(() => game.Server.Server.Presence.AnnounceStatus(bo.Key));
        Settle(ann);
        Assert.Equal("Bo the Bold", ann.WaitFor<UnionInfoPopup>().overview.Rows.Single(row => row.MemberKey == bo.Key).memberName.Content);
        ann.Host.PressBack();
        Settle(ann);
        var menu = ann.Host.FindText("Bo the Bold").Object.GetComponentInParent<ChatPrefabBase>()!.subMenu;
        // The menu of an entry already in the chat has to carry the new name too, not the one it
        // was made with.
        Assert.All(menu.controlButtons, static entry => Assert.Equal("Bo the Bold", entry.smallPlayerData!.tinyData!.playerName));

        // An emoji that is picked after the player has left the union goes nowhere.
        Click(bo, "Tabs/Chat", "Emoji");
        var sent = 0;
        // Used only to listen: it counts the log requests that Bo sends and returns false, so no
        // part is held back.
        bo.Links.CutWhen = (kind, part) =>
        {
            if (kind == PartKind.Request && part.Code == new AddUnionLogRequest().Code) sent++;
            return false;
        };
        Click(ann, "Tabs/Info");
        var members = ann.Host.Find<UnionOverview>();
        // The list is scrolled down first so that Bo's row can be clicked.
        ann.Host.TurnWheel(HeadlessHost.MiddleOf(members.scrollRect.Object), -10);
        Click(ann, members.Rows.Single(row => row.MemberKey == bo.Key).memberName.Object);
        ClickMenu(ann, SubMenuButtonType.Kick);
        Assert.Equal(EUnionSubType.FindUnion, bo.Host.Find<UnionSubPanel>().unionSubType);
        Assert.DoesNotContain(members.Rows, row => row.MemberKey == bo.Key);
        // Bo's emoji popup is still open although he is out of the union. Its button can be
        // pressed, but the count must stay at zero.
        Click(bo, bo.Host.Find<SelectEmojiPopup>().GetComponentInChildren<SingleEmojiObject>()!.button.Object);
        Assert.Equal(0, sent);
    }

    [Fact]
    public void AVeteranTakesGiftsWithAnItemAndAChestAndSharesAReplay()
    {
        var ann = game.Launch(AccountStage.Veteran);
        Click(ann, "UnionTab");
        TakeNewGift("Sparkle");
        ann.WaitFor<GetGuildSharedPlayerItemPanel>();
        ann.Host.PressBack();
        // Read after the first gift, so that only the money from the second counts in the
        // comparison below.
        var coins = ann.Data.playerDBEntity!.AccountMoney;

        TakeNewGift("Feast");
        var reveal = ann.WaitFor<GetRewardPanel>();
        var gift = game.Server.AmountOf(RewardType.money, static () => UnionSharedGiftExcelManager.Instance.GetDataByID("Feast")!.rewardList);
        Assert.Equal(coins + gift, ann.Data.playerDBEntity!.AccountMoney);
        // How many clicks the reveal takes depends on the gift, so this clicks until it closes,
        // with 60 as a limit against an endless loop.
        for (var click = 0; click < 60 && reveal.IsOpen; click++)
        {
            ann.Host.Click(ann.Host.At(960, 60));
            ann.Host.Wait(0.3);
        }
        Settle(ann);
        ann.Host.FindText("Taken");

        var store = game.Server.Get<ReplayStore>();
        var record = SampleReplays.Record(seed: 2);
        // The record starts with 6 views, so watching it once must show 7.
        record.recordBase.views = 6;
        var replay = game.Server.Run(() => store.EntryFor(ann.Key, store.Add(record, new BattleSetting()))!);
        // The counts are copied as numbers before posting, so that the one share and the one like
        // can be told from what was there.
        var (likes, shares) = (replay.recordBase.likes, replay.recordBase.shares);
        ann.Do(() => ClickPlayerSubPanel.Open(
            [SubPanelManager.Instance.GetButtonStruct(SubMenuButtonType.ShareReplayToGuild, ann.Data.GetSmallData(), replay)]));
        ClickMenu(ann, SubMenuButtonType.ShareReplayToGuild);
        Click(ann, "Post", "Like");
        var shown = ann.Host.Find<ShareReplayObject>().reactions;
        Assert.Equal(($"{likes + 1}", $"{shares + 1}"), (shown.likeCountText.Content, shown.shareCountText.Content));

        ann.Host.Click("Watch");
        ann.WaitFor<ReplayInputPanel>();
        ann.Host.PressBack();
        ann.WaitFor<ReplayResultPopup>();
        ann.Host.Wait(2);
        ann.Host.PressBack();
        ann.WaitFor<UnionPanel>();
        ann.WaitFor<NewPlayerDataBarPanel>();
        Assert.Equal("Views: 7", ann.Host.Find<ShareReplayObject>().viewsText.Content);

        // Gives the gift on the server in ann's own name, then opens the last package in the chat,
        // which is the newest.
        void TakeNewGift(string giftId)
        {
            game.Server.Run(() =>
            {
                var account = game.Server.Server.Accounts[ann.Key];
                game.Server.Get<UnionGifts>().Give(game.Server.Get<Unions>().Of(account)!, account.Player, giftId);
            });
            Settle(ann);
            Click(ann, "CollectGift");
            ann.Host.Click(ann.Host.Find<ChatSubPanel>().Object.GetComponentsInChildren<UnionGiftPackageObject>()[^1].receiveButton.Object);
        }
    }

    [Fact]
    public void TheChatOffersGiftsForTheUnionUntilAllShopsHaveSoldTheirs()
    {
        var ann = game.Launch(AccountStage.Veteran);
        Click(ann, "UnionTab");
        // All pairs of shop and slot are collected up front. The loop then sells out one after the
        // other and expects the button before each, so a single gift left is enough to show it.
        List<(string Shop, int Slot)> gifts =
            [.. from shop in ann.Data.GetAllShowedGuildRelatedShopData().Values from slot in shop.slotTable.Keys select (shop.shopId, slot)];
        foreach (var (shop, slot) in gifts)
        {
            Assert.True(ann.Host.IsShown("BuyGift"));
            ann.Change(data => data.GetShopByShopId(shop)!.slotTable[slot].buyAbleCount = 0);
            ann.Do(ann.Host.Find<ChatSubPanel>().RefreshData);
        }

        Assert.False(ann.Host.IsShown("BuyGift"));
    }

    [Fact]
    public void AFullChatLoadsPageByPageAndKeepsItsPlaceWhenItChanges()
    {
        var ann = game.Launch(AccountStage.Veteran);
        Write(ann, UnionLogs.Capacity);
        // The lines were written while ann was online. Losing the link and coming back makes her
        // client take over the full log as a whole.
        ann.CutLink();
        ann.WaitUntilOnline();
        Settle(ann);
        Click(ann, "UnionTab");
        var chat = ann.Host.Find<ChatSubPanel>();
        // Only the first page of ten is loaded, however long the log is.
        Assert.Equal(10, chat.EntryCount);

        var middle = HeadlessHost.MiddleOf(chat.scrollRect.Object);
        ann.Host.TurnWheel(middle, 5);
        // The lines are numbered from 0, so the newest is Capacity - 1 and this is the seventh
        // from the bottom.
        var line = ann.Host.FindText($"Line {UnionLogs.Capacity - 7}").Object;
        var place = HeadlessHost.MiddleOf(line);
        Write(ann, 1);
        Settle(ann);
        // A line added at the bottom must not push away what the player is reading; the hint tells
        // of it instead.
        Assert.Equal(place, HeadlessHost.MiddleOf(line));
        Assert.True(chat.newMsgObjHint.Active);

        // Turns far beyond the top, so that the older pages are loaded one after the other.
        for (var turn = 0; turn < 25; turn++) ann.Host.TurnWheel(middle, 30);
        // Requests for cards are shown elsewhere.
        var others = ann.Data.playerUnion!.unionLogData.Values.Count(log => log.SenderKey != ann.Key);
        Assert.InRange(chat.EntryCount, UnionLogs.Capacity - others, UnionLogs.Capacity);
        // Nearly the whole log is loaded by now, yet only a few message objects may exist: those
        // around the visible part.
        Assert.InRange(chat.Object.GetComponentsInChildren<MessageObjectBase>().Count, 4, 10);
        Click(ann, "ToBottom");
        Assert.True(chat.IsAtBottom);
    }

    [Fact]
    public void TheScreenComesBackFromABattleAsItWasLeftButWithWhatHasHappenedSince()
    {
        var ann = game.Launch(AccountStage.Veteran);
        Click(ann, "UnionTab");
        Write(ann, 20);
        Settle(ann);
        Click(ann, "Message");
        ann.Host.Type("Half a");
        var chat = ann.Host.Find<ChatSubPanel>();

        GoAwayWhile(ann, () => Write(ann, 21));
        ann.Host.FindText("Line 20");
        // Whoever left the chat at its end comes back to its end, below the new lines.
        Assert.True(chat.IsAtBottom);

        ann.Host.TurnWheel(HeadlessHost.MiddleOf(chat.scrollRect.Object), 12);
        var place = HeadlessHost.MiddleOf(ann.Host.FindText("Line 11").Object);
        GoAwayWhile(ann, () =>
        {
            ann.CutLink();
            Write(ann, 5);
            ann.WaitUntilOnline();
        });
        Assert.Equal(place, HeadlessHost.MiddleOf(ann.Host.FindText("Line 11").Object));
        // The half-written message has been through two absences by now and must still be in the
        // field.
        Assert.Equal("Half a", chat.messageInputField.Value);

        // Ann is removed while the screen is away, so coming back must lead to the search for a
        // union and not to the saved chat.
        GoAwayWhile(ann, () => game.Server.Run(() =>
        {
            var account = game.Server.Server.Accounts[ann.Key];
            game.Server.Get<UnionMembership>().Remove(game.Server.Get<Unions>().Of(account)!, account, UnionEventType.KickMember);
        }));
        Assert.Equal(EUnionSubType.FindUnion, ann.Host.Find<UnionSubPanel>().unionSubType);
        ann.Host.Click("UnionName");
        ann.Host.Type("tea and");
        Click(ann, "Search");
        // Nothing changes this time; the result of the search has to come back with the screen.
        GoAwayWhile(ann, static () => { });
        Assert.Single(ann.Host.Find<FindUnionSubPanel>().Object.GetComponentsInChildren<ListedUnionPrefab>());
    }

    [Fact]
    public void TheMarkOfNewMessagesOutlastsABattleUntilThereAreNewerOnes()
    {
        var ann = game.Launch(AccountStage.Veteran);
        Click(ann, "UnionTab", "Tabs/Info");
        var chat = ann.WaitFor<UnionPanel>().ChatSubPanel;
        Write(ann, 1);
        Settle(ann);
        // Opening the chat and leaving it again marks ann's own line as read, so that only the
        // mate's lines count as new from here on.
        Click(ann, "Tabs/Chat", "Tabs/Info");
        var mate = ann.Data.playerUnion!.unionMembers.Keys.First(key => key != ann.Key);
        Write(ann, 12, mate);
        Settle(ann);
        Click(ann, "Tabs/Chat");
        // At the bottom of the chat the mark isn't shown; it has to appear above the twelve lines
        // once ann scrolls up to them.
        Assert.False(chat.newMsgObjInLog.Active);

        GoAwayWhile(ann, static () => { });
        ann.Host.TurnWheel(HeadlessHost.MiddleOf(chat.scrollRect.Object), 12);
        Assert.Equal(12, NewLines());

        GoAwayWhile(ann, () =>
        {
            Write(ann, 2, mate);
            ann.CutLink();
            ann.WaitUntilOnline();
            // The two lines must be counted as unread even though they came with a new load after
            // the cut, and while the chat was away.
            Assert.Equal(2, ann.Read(ChatSubPanel.NotReadMessageAmount));
        });
        Assert.True(chat.newMsgObjHint.Active);
        GoAwayWhile(ann, static () => { });
        Assert.True(chat.newMsgObjHint.Active);
        // The mark has moved on: it stands above the two newest lines and no longer above the
        // twelve.
        Assert.Equal(2, NewLines());

        // Counts the entries below the mark by its place among its siblings: with 15 children and
        // the mark at index 2, 15 - 1 - 2 gives 12. A hidden mark counts as no new lines.
        int NewLines() => chat.newMsgObjInLog.Active ? chat.logPanel.ChildCount - 1 - chat.newMsgObjInLog.Transform.SiblingIndex : 0;
    }

    [Fact]
    public void AnOwnCardRequestIsNoNewsForThePlayerButAShareOfTheirOwnGiftIs()
    {
        var ann = game.Launch(AccountStage.Veteran);
        // Visits the card tab and ends on the information tab, so that neither the chat nor the
        // cards are open when the news arrives.
        Click(ann, "UnionTab", "Tabs/RequireCard", "Tabs/Info");
        var panel = ann.WaitFor<UnionPanel>();
        var cardId = ann.Read(() => ann.Data.playerCard!.Values.First(static card => card.cardExcel!.rarityType == CardRarityType.normal).CardID);

        ann.Do(() => ConnectionController.Instance.SendUnionAskCardRequestNew(cardId));
        Settle(ann);

        Assert.NotNull(ann.Data.unionAskingCard);
        Assert.False(ann.Read(() => panel.AnyHintHasShow(out _, out _)));

        game.Server.Run(() =>
        {
            var account = game.Server.Server.Accounts[ann.Key];
            // The gift comes from ann's own account but still has something for her to take, so
            // unlike her request it must raise a hint.
            game.Server.Get<UnionGifts>().Give(game.Server.Get<Unions>().Of(account)!, account.Player, "Feast");
        });
        Settle(ann);
        Assert.True(ann.Read(() => panel.AnyHintHasShow(out _, out _)));
    }

    [Fact]
    public void TheButtonToTheNewestMessageCoversNoOtherWhileThePlayerScrolls()
    {
        var ann = game.Launch(AccountStage.Veteran);
        Click(ann, "UnionTab");
        var mate = game.Server.LogIn(AccountStage.WeekOld).Player;
        var cards = ann.Data.playerDeck!.Values.First();
        var deck = UrlBuildAndParse.GenerateShareDeckURL(
            [.. cards.GetCardsList().Select(static card => card.CardId).Prepend(cards.CharacterCardId).Select(static id => new DeckCard { cardID = id })], "");
        game.Server.Run(() =>
        {
            var account = game.Server.Server.Accounts[ann.Key];
            // Foreign and own entries take turns, so the button is tried against both kinds.
            foreach (var sender in new[] { mate, account.Player, mate, account.Player })
                game.Server.Get<UnionLogs>().Add(game.Server.Get<Unions>().Of(account)!, sender, ChatLogType.ShareDeck, [deck]);
        });
        Settle(ann);

        var chat = ann.Host.Find<ChatSubPanel>();
        ann.Host.TurnWheel(HeadlessHost.MiddleOf(chat.scrollRect.Object), 5);
        // Moves the log in steps of 16 from 20 to 692, which makes 43 positions, and looks in each
        // for a control that is covered by another.
        for (var up = 20; up < 700; up += 16)
        {
            ann.Do(() => chat.logPanel.AnchoredPosition = new(0, -up));
            Assert.Empty(new ScreenCheck { Kinds = ScreenFaultKind.ControlCovered }.Run(ann.Host.World));
        }
        // The button must have been there all along; hidden, it could cover nothing and the loop
        // would prove nothing.
        Assert.True(chat.toBottomButton.Active);
    }

    [Fact]
    public void AnInvitationLinkLeadsToAnApplicationThatALeaderDecidesInTheChat()
    {
        var (ann, bo) = (game.Launch(AccountStage.WeekOld), game.Launch(AccountStage.WeekOld));
        // The union admits members only on approval, so the link must end in an application and
        // not in membership.
        ann.Do(static () => ConnectionController.Instance.SendCreateUnionRequest(
            new() { Name = "Dice Friends", IconName = "Badge02", JoinType = (int)UnionJoinType.NeedAdmission }));
        Click(ann, "UnionTab", "Tabs/Info", "Invite");
        ClickMenu(ann, SubMenuButtonType.InviteUnionByNativeShare);
        Click(ann, ann.WaitFor<TwoButtonPopUpPanel>().btnR.Object, "Tabs/Chat");

        // Null stands for no answer yet. Assert.False also fails on null, so the check below
        // proves that an answer came and that it said no.
        bool? hasJoined = null;
        bo.Do(() =>
        {
            UrlBuildAndParse.ResolveInviteToUnionURL(ann.Device.Clipboard, out int unionKey, out string inviterKey, out _);
            LobbyFeatures.All.OfType<IUnionInvitations>().Single().Join(unionKey, inviterKey, joined => hasJoined = joined);
        });
        Click(bo, "UnionTab");
        Assert.False(hasJoined);
        Click(ann, "Accept");
        Assert.Equal(EUnionSubType.Chat, bo.Host.Find<UnionSubPanel>().unionSubType);
        Assert.False(ann.Host.IsShown("Accept"));

        Click(ann, "Tabs/Info");
        // The third promotion would hand over the leadership, so it opens a question, which is
        // confirmed after the loop. The row is looked up anew each time because the list may have
        // changed.
        for (var step = 0; step < 3; step++)
        {
            Click(ann, ann.Host.Find<UnionOverview>().Rows.Single(row => row.MemberKey == bo.Key).memberName.Object);
            ClickMenu(ann, SubMenuButtonType.Promote);
        }
        Click(ann, ann.WaitFor<TwoButtonPopUpPanel>().btnR.Object);
        // There is one leader: with Bo's rise ann steps down to co-leader.
        Assert.Equal((UnionTitle.Co_leader, UnionTitle.Leader), (TitleOf(ann), TitleOf(bo)));

        static UnionTitle TitleOf(TestPlayer player) => player.Data.unionMemberData!.memberDBEntity!.Title;
    }

    [Fact]
    public void InvitationsInAnOpenChatFollowThePlayersMembership()
    {
        var ann = game.Launch(AccountStage.WeekOld);
        var friend = game.Server.LogIn(AccountStage.WeekOld);
        friend.Do(new JoinUnionRequest(1, "", false, ""));
        game.Server.Run(() =>
        {
            game.Server.Get<Friendships>().Add(ann.Key, friend.Key);
            // The friendship was made on the server only; the list has to be sent before ann's
            // client can open a chat with the friend.
            game.Server.Get<Friendships>().SendList(ann.Key);
            foreach (var unionKey in (int[])[1, 2])
            {
                var link = UrlBuildAndParse.GenerateInviteToUnionURL(unionKey, friend.Key, message: "");
                game.Server.Get<PrivateMessages>().Deliver(friend.Key, ann.Key, link);
            }
        });
        ann.WaitForAnswers();
        ann.Do(() => PrivateChatPanel.Open(ann.Data.friendStatus![friend.Key]));
        Settle(ann);
        var invitations = ann.WaitFor<PrivateChatPanel>().Object.GetComponentsInChildren<InviteUnionObject>();
        // The count of the first union and the button of the second are kept, because joining the
        // first must change both in the open chat.
        var (before, other) = (invitations[0].union.memberCount.Content, invitations[1].joinButton);
        Assert.False(LooksOff(other));

        Click(ann, invitations[0].joinButton.Object);
        Assert.Equal(1, ann.Data.UnionKey);
        Assert.NotEqual(before, invitations[0].union.memberCount.Content);
        // With a union of her own ann can't accept the other invitation, so its button has to look
        // switched off until she leaves.
        Assert.True(LooksOff(other));

        ann.Do(() => ConnectionController.Instance.SendLeaveUnionRequest(ann.Key));
        Settle(ann);
        Assert.Equal(before, invitations[0].union.memberCount.Content);
        Assert.False(LooksOff(other));

        static bool LooksOff(ButtonAnimationComponent button) =>
            button.Object.GetComponentsInChildren<PieceImage>().Exists(static piece => piece.State == PressState.Off);
    }

    [Fact]
    public void TheShieldOnAnArrivingInvitationLeadsIntoAClosedUnion()
    {
        var ann = game.Launch(AccountStage.WeekOld);
        var friend = game.Server.LogIn(AccountStage.WeekOld);
        // The union turns away whoever applies, so only the friend's invitation can explain that
        // ann gets in.
        friend.Do(new CreateUnionRequest(new() { Name = "Dice Friends", IconName = "Badge02", JoinType = (int)UnionJoinType.RejectAll }));
        var unionKey = friend.Data.UnionKey;
        game.Server.Run(() =>
        {
            game.Server.Get<Friendships>().Add(ann.Key, friend.Key);
            game.Server.Get<Friendships>().SendList(ann.Key);
            game.Server.Get<PrivateMessages>().Deliver(friend.Key, ann.Key, UrlBuildAndParse.GenerateInviteToUnionURL(unionKey, friend.Key, message: ""));
        });
        Settle(ann);

        Click(ann, "UnionInfo", "Join");

        Assert.Equal(unionKey, ann.Data.UnionKey);
    }

    [Fact]
    public void CopiesThatCameWhileThePlayerWasAwayAreAnnouncedAndPaidOutWhenTheWaitIsSkipped()
    {
        var ann = game.Launch(AccountStage.WeekOld);
        ann.Do(static () => ConnectionController.Instance.SendJoinUnionRequest(1, "", isInvited: false, ""));
        ann.WaitForAnswers();
        var card = ann.Read(() => ann.Data.playerCard!.Values.First(static card => card.cardExcel!.rarityType == CardRarityType.normal));
        ann.Do(() => ConnectionController.Instance.SendAskCardRequest(card.CardID));
        ann.WaitForAnswers();
        ann.Quit();
        // The server takes a step after the quit and before the hour passes, so that the copies
        // arrive for a player who is away.
        game.Server.Step();
        game.Server.MoveDate(TimeSpan.FromHours(1));
        ann.Restart();
        ann.Launch();
        ann.WaitFor<MainPanel>();
        Assert.Equal(3, ann.Stored.notReceivedDonateCardNotifications!.Count);
        ann.WaitFor<DonateCardNotificationPanel>();
        var diamonds = ann.Data.playerDBEntity!.AccountDiamond;

        Click(ann, "Thanks", "UnionTab", "Tabs/RequireCard", "SpeedUp");
        Click(ann, ann.WaitFor<TwoButtonScalablePopUpPanel>().btnR.Object);

        ann.WaitFor<GetSingleCardPanel>();
        // The card object dates from before the restart and still holds the old count. Three
        // copies had come, and skipping the rest of the wait costs 70 diamonds.
        Assert.Equal((card.CardPiece + 3, diamonds - 70), (ann.Data.playerCard![card.CardID].CardPiece, ann.Data.playerDBEntity.AccountDiamond));
        Assert.Equal(UnionCardSubPanel.AskCardState.CanRequest, ann.Host.Find<UnionCardSubPanel>().currentState);
    }

    [Fact]
    public void WhoeverGoesOnClickingAfterSkippingTheWaitDonatesNothing()
    {
        var ann = game.Launch(AccountStage.Veteran);
        var card = ann.Read(() => ann.Data.playerCard!.Values.First(static card => card.cardExcel!.rarityType == CardRarityType.normal));
        ann.Do(() => ConnectionController.Instance.SendAskCardRequest(card.CardID));
        Click(ann, "UnionTab", "Tabs/RequireCard", "SpeedUp");
        // The place is measured while the question is open, because the clicks go on there after
        // it has closed.
        var confirm = HeadlessHost.MiddleOf(ann.WaitFor<TwoButtonScalablePopUpPanel>().btnR.Object);
        var pieces = Pieces();

        ann.Host.KeepClicking(confirm, 8);
        Assert.Equal(UnionCardSubPanel.AskCardState.CanRequest, ann.Host.Find<UnionCardSubPanel>().currentState);
        // The sum over all cards is compared, so a piece given from any card would show.
        Assert.Equal(pieces, Pieces());

        // "Donate" lies where "Confirm" was.
        ann.Host.Wait(PointerSystem.TimeToPause);
        ann.Host.Click(confirm);
        Settle(ann);
        // After the pause the same place works again, and one click gives one piece. Without this
        // the check above could pass on a dead button.
        Assert.Equal(pieces - 1, Pieces());

        int Pieces() => ann.Data.playerCard!.Values.Sum(static card => card.CardPiece);
    }

    [Fact]
    public void MissedCopiesAreAnnouncedOnceHoweverOftenThePlayerIsLoaded()
    {
        var ann = game.LogIn(AccountStage.WeekOld);
        ann.Do(static () => ConnectionController.Instance.SendJoinUnionRequest(1, "", isInvited: false, ""));
        ann.WaitForAnswers();
        var card = ann.Read(() => ann.Data.playerCard!.Values.First(static card => card.cardExcel!.rarityType == CardRarityType.normal));
        ann.Do(() => ConnectionController.Instance.SendAskCardRequest(card.CardID));
        ann.WaitForAnswers();
        ann.CutLink();
        game.MoveDate(TimeSpan.FromHours(1));
        ann.WaitUntilOnline();
        // The player is loaded anew before the lobby opens, so the copies have been reported more
        // than once by the time they are announced.
        Reload();

        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        ann.WaitFor<DonateCardNotificationPanel>();
        Click(ann, "Thanks");
        Reload();
        // Once it has been closed, the announcement must not return with the next load.
        Assert.Null(ann.Read(static () => OverlapUIManager.Instance.currentPopup));

        void Reload()
        {
            ann.Do(static () => GetAllDataRequestAndResponseHandler.Reload());
            ann.WaitForAnswers();
            ann.Host.Wait(1);
        }
    }

    [Fact]
    public void AForcedUpdateClosesTheUnionsPopupsAndAWholeLogReplacesTheChat()
    {
        var ann = game.Launch(AccountStage.Veteran);
        Click(ann, "UnionTab");
        ann.Do(() => ConnectionController.Instance.SendGetOtherUnionData([1], isForceOpen: true));
        var info = ann.WaitFor<UnionInfoPopup>();
        Assert.Equal(1, info.CurrentUnionKey);

        game.Server.Run(() =>
        {
            var union = game.Server.Get<Unions>().Of(game.Server.Server.Accounts[ann.Key])!;
            // The whole log is replaced by one entry whose sender isn't among the members, so the
            // name on the screen has to come from the entry itself.
            union.Data.unionLogData = new() { [1] = new UnionChatLogData("All that is left") { LogKey = 1, SenderKey = "gone", SenderName = "Bo" } };
            var view = game.Server.Get<Unions>().ViewOf(union);
            game.Server.Server.Send(ann.Key, new UpdateUnionLogEvent(GameOPResultCode.Success, view.unionLogData));
            // The forced update has to close the popup, although that one shows union 1 and was
            // opened on its own.
            game.Server.Server.Send(ann.Key, new UpdateUnionDataEvent(GameOPResultCode.Success, view, view.unionMembers[ann.Key], forceUpdateUI: true));
        });
        Settle(ann);

        Assert.False(info.IsOpen);
        Assert.Equal("Bo", ann.Host.Find<ChatPrefabBase>().playerName.Content);
        Assert.Equal(1, ann.Host.Find<ChatSubPanel>().EntryCount);
    }

    [Fact]
    public void AFilledRequestKeepsItsPlaceSoThatTheNextClickGivesNothingToAnother()
    {
        var ann = game.Launch(AccountStage.Veteran);
        game.Server.Run(() =>
        {
            var union = game.Server.Get<Unions>().Of(game.Server.Server.Accounts[ann.Key])!;
            // Each request is left one copy short of its target, so a single donation fills it.
            foreach (var request in union.Data.askingCards.Values) request.TargetNumber = request.ReceiveNumber + 1;
        });
        // The targets were changed without an event, so the client has to load the union anew to
        // learn of them.
        ann.CutLink();
        ann.WaitUntilOnline();
        Settle(ann);
        Click(ann, "UnionTab", "Tabs/RequireCard");
        var entry = ann.Host.Find<UnionCardSubPanel>().Object.GetComponentsInChildren<NewCardRequestObject>()
            .First(static entry => entry.donateButton.Object.ActiveInHierarchy);
        var first = entry.askingData.Key;

        ann.Host.Click(entry.donateButton.Object);
        Settle(ann);
        // Read after the first donation, so that a second one would show as a difference.
        var points = Points();
        Assert.True(entry.askingData.IsFull);
        ann.Host.Click(entry.donateButton.Object);
        Settle(ann);
        // The filled request still holds its row. Had the next one moved up at once, the second
        // click would have given a card to it.
        Assert.Equal((first, points), (entry.askingData.Key, Points()));

        // Leaving the tab and coming back sorts the list anew, and the same row object then stands
        // for another request.
        Click(ann, "Tabs/Info", "Tabs/RequireCard");
        Assert.NotEqual(first, entry.askingData.Key);
        Click(ann, entry.donateButton.Object);
        Assert.True(Points() > points, "the request that has moved up can be given to");

        int Points() => ann.Data.unionMemberData!.memberDBEntity!.DonationPointAcquiredDaily;
    }

    [Fact]
    public void AComputerUnionHasANameAndADescriptionInTheReadersLanguage()
    {
        var ann = game.LogIn();
        ann.Do(static () =>
        {
            // The language is set before the request goes out, because the texts expected below
            // are those of the language in use.
            GameContext.Current.Language = "zh";
            ConnectionController.Instance.SendGetOtherUnionData([2], isForceOpen: true);
        });
        var overview = ann.WaitFor<UnionInfoPopup>().GetComponentInChildren<UnionOverview>()!;
        Assert.Equal(("茶與骰子", "喝杯茶，打一場，輕鬆就好。"), (overview.unionName.Content, overview.description.Content));
    }

    [Fact]
    public void TheEarlierRequestsStillServeAMemberWhoseWaitHasOutlivedTheirRequest()
    {
        var ann = game.Launch(AccountStage.Veteran);
        var diamonds = ann.Data.playerDBEntity!.AccountDiamond;
        // Sets a request time of 33 minutes ago without making a request, so there is a wait to
        // skip but nothing to collect.
        ann.Change(data => data.playerDBEntity!.LastAskCardTime = game.Server.Now.AddMinutes(-33));
        Click(ann, "UnionTab", "SkipWait");
        Click(ann, ann.WaitFor<TwoButtonPopUpPanel>().btnR.Object);
        Assert.Equal((diamonds - 75, false), (ann.Data.playerDBEntity!.AccountDiamond, ann.Host.IsShown("SkipWait")));

        (int Logs, GameOPResultCode Cancel) answers = default;
        ann.Do(() =>
        {
            ConnectionController.Instance.SendGetUnionLogRequest(answer => answers.Logs = answer.logs!.Count);
            new CancelCardRequestRequestAndResponseHandler(UnionPanel.unionData.askingCards.Keys.First(), answer => answers.Cancel = answer.Result).Send();
        });
        ann.WaitForAnswers();
        // Both requests must be answered: the log with as many entries as the client already
        // holds, the cancelling with success.
        Assert.Equal((ann.Data.playerUnion!.unionLogData.Count, GameOPResultCode.Success), answers);
    }

    /// <summary>
    /// Each case is a run of pairs, card and level, each closed by an underscore. One bad pair is
    /// enough to make the deck invalid, be it a card that doesn't exist or a level that isn't a
    /// number.
    /// </summary>
    [Theory]
    [InlineData("1031-999_1-0_2-3_", true)]
    [InlineData("1-1_2-1_", false)]
    [InlineData("1031-1_1011-1_", false)]
    [InlineData("1031-1_987654-1_", false)]
    [InlineData("1031-x_", false)]
    public void ASharedDeckIsReadWithCare(string cards, bool isValid)
    {
        var ann = game.LogIn();
        ann.Do(() =>
        {
            var entry = StaticDataGetter.Templates.Instantiate("ChatEntry", OverlapUIManager.Instance.Transform)!.GetComponent<ChatPrefabBase>()!;
            entry.SetMessage("Bo", $"{UrlBuildAndParse.deckPrefix}card={cards}m=");
            var deck = (ShareDeckObject)entry.messageObject!;

            Assert.Equal(isValid, deck.validDeck);
            // Holds for valid and invalid decks alike: whatever cards are left must have a level
            // that exists for their rarity. In the first case 999 and 0 therefore can't be taken
            // over as they stand.
            Assert.All(deck.deckCards, static card =>
                Assert.NotNull(CardLevelUpExcelManager.Instance.getDataByRarityLv(CardRequestRules.RarityOf(card.cardID), card.cardLevel)));
        });
    }

    private void Write(TestPlayer member, int lines, string? senderKey = null) => game.Server.Run(() =>
    {
        var accounts = game.Server.Server.Accounts;
        var union = game.Server.Get<Unions>().Of(accounts[member.Key])!;
        var sender = accounts[senderKey ?? member.Key].Player;
        for (var line = 0; line < lines; line++) game.Server.Get<UnionLogs>().Add(union, sender, ChatLogType.Chat, [$"Line {line}"]);
    });

    /// <summary>Puts the screen away and brings it back, as a battle does.</summary>
    private static void GoAwayWhile(TestPlayer player, Action change)
    {
        player.Do(static () => OverlapUIManager.Instance.SaveComebackUIPanel());
        change();
        // The change has to arrive while the screen is still away; otherwise coming back would not
        // be what shows it.
        Settle(player);
        player.Do(static () => OverlapUIManager.Instance.LoadComebackUIPanel());
        Settle(player);
    }

    private static void Say(TestPlayer player, string text)
    {
        player.Host.Click("Message");
        player.Host.Type(text);
        player.Host.PressKey(Key.Enter);
        Settle(player);
    }

    /// <summary>
    /// The player's menu must be open or about to open, since this waits for it before it looks for
    /// the entry.
    /// </summary>
    private static void ClickMenu(TestPlayer player, SubMenuButtonType entry) => Click(player, player.WaitFor<ClickPlayerSubPanel>().GetButtonObject(entry)!);

    /// <summary>
    /// For a first target that has no unique name, such as one row of a list; the named objects
    /// follow in order.
    /// </summary>
    private static void Click(TestPlayer player, SceneObject first, params string[] names)
    {
        player.Host.Click(first);
        Settle(player);
        Click(player, names);
    }

    /// <summary>
    /// Settles after each name, because the next one may exist only once the click before it has
    /// been answered.
    /// </summary>
    private static void Click(TestPlayer player, params string[] names)
    {
        foreach (var name in names)
        {
            player.Host.Click(name);
            Settle(player);
        }
    }

    private static void Settle(TestPlayer player)
    {
        // The wait comes first so that the request caused by a click is on its way before its
        // answer is waited for.
        player.Host.Wait(0.5);
        player.WaitForAnswers();
    }
}
