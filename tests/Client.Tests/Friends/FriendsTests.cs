/*
 * Tests the social side of the client against a test server: friends, chat, mail, invitation
 * codes, shared decks and replays, and the emoji loadout. A test logs in one or two players with
 * screens through InLobby and, where the other side needs no screen, uses FriendOf to get a bare
 * client that sends requests and collects events. Clicks run through small helpers that wait after
 * each action, so that the next click meets a settled screen. Results are then read from the
 * screen, from the client's data or from the stored account. Server changes are made inside
 * Server.Run or Server.Change, usually followed by WaitForAnswers.
 */
using Engine;
using Morvia.Game.Entity;
using Morvia.Game.EntityData;

namespace ZarnGame;

/// <summary>Friends, mail and codes by real clicks, against the real server.</summary>
public sealed class FriendsTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Clicks the named objects in order. The pause after each gives a popup time to open, since
    /// the next name may exist only inside it.
    /// </summary>
    private static void Click(TestPlayer player, params string[] names)
    {
        foreach (var name in names)
        {
            player.Host.Click(name);
            player.Host.Wait(0.6);
        }
    }

    /// <summary>
    /// The click puts the focus on the field before typing, and Enter submits the text, so one call
    /// stands for a whole search, message or code.
    /// </summary>
    private static void Enter(TestPlayer player, string field, string text)
    {
        player.Host.Click(field);
        player.Host.Type(text);
        player.Host.PressKey(Key.Enter);
        player.Host.Wait(0.6);
    }

    private static void Back(TestPlayer player, int times = 1)
    {
        for (var i = 0; i < times; i++)
        {
            player.Host.PressBack();
            player.Host.Wait(0.5);
        }
    }

    /// <summary>
    /// Gives the name of the topmost panel or popup as a string, to be compared with nameof of its
    /// type.
    /// </summary>
    private static string TopOf(TestPlayer player) => player.Read(static () => OverlapUIManager.Instance.GetTopUI());

    /// <summary>
    /// Inactive rows are skipped because the panel's list may hold rows that are not on the screen.
    /// The order is that of the list, which tests rely on when they check the sequence of messages.
    /// </summary>
    private static List<string> ChatOf(TestPlayer player) =>
        [.. from row in player.Host.Find<PrivateChatPanel>().instantiatePrivateChatItem where row.Object.Active select row.message!.SendMessage];

    /// <summary>
    /// Returns the same player, so that logging in and opening the lobby can be written as one
    /// expression.
    /// </summary>
    private static TestPlayer InLobby(TestPlayer player)
    {
        player.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        player.WaitFor<MainPanel>();
        return player;
    }

    private TestPlayer InLobby() => InLobby(game.LogIn(AccountStage.WeekOld));

    /// <summary>A friend without a screen.</summary>
    private TestClient FriendOf(TestPlayer player)
    {
        var friend = game.Server.LogIn(AccountStage.WeekOld);
        // The friendship is made on the server directly, without an invitation. SendList then
        // tells the player of it, and the wait below makes sure the list has arrived before a test
        // opens it.
        game.Server.Run(() =>
        {
            game.Server.Get<Friendships>().Add(player.Key, friend.Key);
            game.Server.Get<Friendships>().SendList(player.Key);
        });
        player.WaitForAnswers();
        return friend;
    }

    [Fact]
    public void TwoPeopleBecomeFriendsWriteToEachOtherAndPassAGift()
    {
        var (ann, bob) = (InLobby(), InLobby());
        Click(ann, "Friends", "AddFriends");
        Enter(ann, "Search", bob.Data.playerDBEntity!.AccountName);
        Click(ann, "Add");
        Back(ann);
        Click(bob, "Friends", "AddFriends", "Accept");
        Back(bob, 2);

        Click(ann, "Talk");
        // The opening tag is deliberate: the assertion further down expects the text back
        // unchanged, with nothing swallowed as markup.
        Enter(ann, "Message", "<b>Hello");
        Click(bob, "OpenChat", "Emojis");
        var emoji = bob.Host.Find<SelectEmojiPopup>().GetComponentInChildren<SingleEmojiObject>()!;
        bob.Host.Click(emoji.button.Object);
        bob.Host.Wait(0.6);
        // An emoji travels as an ordinary message, so the expected entry is the text that
        // ParseEmojiString makes of its id.
        Assert.Equal(["<b>Hello", ann.Read(() => UrlBuildAndParse.ParseEmojiString(emoji.emojiID))], ChatOf(ann));
        Back(ann, 2);

        // Read before the mail is claimed, as the check after the restart adds the welcome coins
        // to this amount.
        var gold = ann.Data.playerDBEntity!.AccountMoney;
        Click(ann, "Mail", "Open", "Claim");
        ann.Host.WaitUntilQuiet();
        Back(ann, 2);
        Click(ann, "Bag");
        var cells = ann.Host.Find<BackPackPopup>().Object.GetComponentsInChildren<BackPackGrid>();
        ann.Host.Click(cells.Single(static cell => cell.excel.ID == "UnionGift").Object);
        ann.Host.Wait(0.3);
        Click(ann, "Use", "PlayerRow", "Send");

        // Starting everything anew means that the assertions below see what was saved, not what
        // the clients still held in memory.
        game.Restart();
        var welcome = MailRewardExcelManager.Instance.GetMailReward("Welcome").Values;
        var coins = welcome.Where(static row => row.rewardType == RewardType.money).Sum(static row => row.rewardQuantity);
        var gifts = welcome.Where(static row => row.stringParam == "UnionGift").Sum(static row => row.rewardQuantity);
        // One gift went to Bob, so Ann keeps one less than the welcome mail brought; her money
        // grows by the mail's coins alone.
        Assert.Equal((gold + coins, gifts - 1), (ann.Data.playerDBEntity!.AccountMoney, ann.Data.playerItems["UnionGift"].itemNum));
        Assert.Equal(ann.Key, bob.Data.playerMail!.Values.Last().SendPlayer);
        // Bob had the chat open when he wrote, so the message from Ann must still count as read
        // after the restart.
        Assert.False(bob.Data.friendStatus![ann.Key].tinyData!.haveNewMessage);
        Click(InLobby(bob), "Friends", "Talk");
        Assert.Equal(2, ChatOf(bob).Count);
    }

    [Fact]
    public void WhatComesToAnOpenChatWhileTheLinkIsDownCountsAsRead()
    {
        var (ann, bob) = (InLobby(), game.LogIn());
        bob.Do(() => ConnectionController.Instance.SendAddFriendRequest(ann.Key));
        ann.Do(() => ConnectionController.Instance.SendReplyFriendRequest(bob.Key, accept: true));
        Click(ann, "Friends", "Talk");
        // Offline is set before the cut and lifted after Bob has written, so the message certainly
        // falls into the gap.
        ann.Links.IsOffline = true;
        ann.CutLink();
        bob.Do(() => ConnectionController.Instance.SendMessageRequest([ann.Key], MessageChannel.Private, "Still there?"));
        ann.Links.IsOffline = false;
        ann.WaitUntilOnline();
        Assert.Equal(["Still there?"], ChatOf(ann));
        // Reconnecting once more checks that the message stays read, and does not turn new again
        // with the next login.
        ann.CutLink();
        ann.WaitUntilOnline();
        Assert.False(ann.Data.friendStatus![bob.Key].tinyData!.haveNewMessage);
    }

    [Fact]
    public void RivalsAreListedOnceByTheirFirstBattleAndOnlySoManyInvitationsAreShown()
    {
        var ann = InLobby();
        for (var i = 0; i < 20; i++) game.Server.LogIn().Do(new SendAddFriendRequest(ann.Key));
        // Bo appears in battles 1 and 3, Cy in battle 2. The list must hold Bo once, and the label
        // expected for him is the one with minute 30, placed after "Cy 20".
        ann.Change(static data => data.pastBattleRivals = new() { [1] = Battle(1, "Bo", 10), [2] = Battle(2, "Cy", 20), [3] = Battle(3, "Bo", 30) });

        Click(ann, "Friends", "AddFriends");
        var popup = ann.Host.Find<AddFriendPanel>();
        // Twenty invitations were sent, and 19 rows are expected to be visible.
        Assert.Equal(19, Names().Count);
        ann.Do(() => popup.SwitchPanel(1));
        Assert.Equal(["Cy 20", "Bo 30"], Names());

        List<string> Names() => [.. popup.rows.Where(static row => row.Object.Active).Select(static row => row.GetPlayerName())];

        // The minute goes into both the battle time and the displayed name, so a row's label
        // reveals which battle it was made from.
        static PastBattleRivalsDBEntity Battle(int key, string name, int minute) => new()
        {
            Key = key, Player2_Key = name, Player2_Name = name, BattleTime = new DateTime(2026, 1, 1, 9, minute, 0),
            rivalSmallData = new() { playerKey = name, tinyData = new() { playerName = $"{name} {minute}" } },
        };
    }

    [Fact]
    public void AFriendlyBattleCarriesEmojisAndEndsInTheWaitingRoom()
    {
        var ann = InLobby();
        var bob = FriendOf(ann);
        Click(ann, "Friends", "Fight");
        // Bob has no screen, so the room id is taken from the event he received. It serves twice:
        // to accept the invitation and to search for the battle of that very room.
        var room = bob.TakeEvents<SendFriendFightEvent>().Single().inviteRoomID;
        bob.Do(new ReplyFriendFightInviteRequest(room, true));
        ann.WaitFor<DoubleNewMatchMakingPanel>();
        using var rival = new TestFighter(game.Server, bob) { Answers = false }.Search(EGameMode.PvPFreindFight, [$"{room}"]);
        Click(ann, "Start");
        var fighter = new Fighter(ann);
        Fighter.PlayUntil(() => fighter.Turn > 0 && ann.Host.IsShown("OpenEmojis"), fighter);
        ann.Host.Wait(3);

        Click(ann, "OpenEmojis");
        var bar = ann.Host.Find<BattleEmojiPanel>();
        var sent = bar.objEmojis[2].emojiID;
        ann.Host.Click(bar.objEmojis[2].button.Object);
        ann.Host.Wait(0.5);
        Assert.Equal(sent, bob.TakeEvents<PlayerPassEmojiEvent>().Single().emoji_index);
        Assert.Equal([sent], Bubbles());
        Click(ann, "OpenEmojis");
        // Having just sent one emoji, Ann finds the buttons locked when she opens the bar again.
        Assert.False(bar.objEmojis[0].button.interactable);
        // The emoji Ann sent is left out, so that a bubble with one of these ids can come from Bob
        // alone. Two are needed: one before the mute and one after it.
        var answers = bob.Data.playerUsingEmoji!.Values.Select(static place => place.EmojiID).Except([sent]).ToList();
        bob.Do(new PlayerPassEmojiRequest(answers[0]));
        ann.Host.Wait(0.3);
        Assert.Contains(answers[0], Bubbles());
        Click(ann, "Mute", "Outside");
        // The wait lets the earlier bubbles vanish; otherwise the empty list expected below would
        // not show that the muted emoji stayed away.
        ann.Host.Wait(3);
        bob.Do(new PlayerPassEmojiRequest(answers[1]));
        ann.Host.Wait(0.3);
        Assert.Empty(Bubbles());

        rival.Try(new ConcedePIAction(rival.Seat, EConcedeAction.WantToConcede));
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);
        Back(ann);
        ann.WaitFor<DoubleNewMatchMakingPanel>();
        // Bob's link goes while Ann is back in the room, which must free her with a message and
        // return her to the lobby.
        bob.Link.Dispose();
        ann.WaitFor<OneButtonPopUpPanel>();
        Assert.IsType<MainPanel>(ann.Read(static () => OverlapUIManager.Instance.currentPanel));

        // Collects the bubbles of both players from the whole battle panel, so a test has to tell
        // them apart by their ids.
        List<string> Bubbles() =>
            [.. ann.Host.Find<BattleInputPanel1>().Object.GetComponentsInChildren<EmojiDialog>().Select(static dialog => dialog.emojiOB.emojiID)];
    }

    [Fact]
    public void AfterAnInvitationToABattleTheNextOneHasToWait()
    {
        var ann = InLobby();
        FriendOf(ann);
        Click(ann, "Friends", "Fight");
        Back(ann);
        Assert.False(CanFight());
        Click(ann, "PlayerRow");
        var menu = ann.Host.Find<ClickPlayerSubPanel>();
        // The menu is opened while the pause still runs and stays open until it ends. Its button
        // has to come back by itself, just like the one in the list.
        Assert.False(MenuCanFight());
        ann.Host.Wait(5);
        Assert.True(CanFight() && MenuCanFight());

        bool CanFight() => ann.Host.Find("Fight").GetComponent<ButtonAnimationComponent>()!.interactable;

        bool MenuCanFight() => menu.GetButtonObject(SubMenuButtonType.Battle)!.GetComponentInChildren<ButtonAnimationComponent>()!.interactable;
    }

    [Fact]
    public void AnOpenListAndItsMenuKeepTheirPlacesWhenAFriendGoes()
    {
        var ann = InLobby();
        List<TestClient> friends = [FriendOf(ann), FriendOf(ann), FriendOf(ann)];
        Click(ann, "Friends");
        var list = ann.Host.Find<FriendPanel>();
        var order = Keys();
        // A friend who goes offline keeps the row while the list is open. The new order is applied
        // when it is opened the next time.
        ClientOf(order[0]).Link.Dispose();
        ann.Host.Wait(0.5);
        Assert.Equal(order, Keys());

        ann.Host.Click(list.rows[1].Object);
        ann.Host.Wait(0.5);
        var chat = ann.Host.Find<ClickPlayerSubPanel>().GetButtonObject(SubMenuButtonType.Chat)!;
        var place = HeadlessHost.MiddleOf(chat);
        ClientOf(order[1]).Do(new DeleteFriendRequest(ann.Key));
        ann.Host.Wait(0.5);
        // Ending the friendship neither moves the open menu nor removes its chat button; the
        // button just stops reacting. A click already on its way therefore cannot hit something
        // else.
        Assert.Equal((place, false), (HeadlessHost.MiddleOf(chat), chat.GetComponentInChildren<ButtonAnimationComponent>()!.interactable));

        Back(ann, 2);
        Click(ann, "Friends");
        // The reopened list drops the former friend, order[1], and puts the offline one, order[0],
        // behind order[2], who is still connected.
        Assert.Equal([order[2], order[0]], Keys());

        List<string> Keys() => [.. list.rows.Where(static row => row.Object.Active).Select(static row => row.GetPlayerKey())];

        TestClient ClientOf(string key) => friends.Single(friend => friend.Key == key);
    }

    [Fact]
    public void ASecondClickOnAnInvitationAnswersNoOther()
    {
        var ann = InLobby();
        for (var i = 0; i < 2; i++) game.Server.LogIn().Do(new SendAddFriendRequest(ann.Key));
        Click(ann, "Friends", "AddFriends");
        // The place is measured once and clicked twice. If the second invitation moved up under
        // the pointer, the second click would accept it as well and the result would be (2, 0)
        // instead of (1, 1).
        var accept = HeadlessHost.MiddleOf(ann.Host.Find("Accept"));
        for (var i = 0; i < 2; i++)
        {
            ann.Host.Click(accept);
            ann.Host.Wait(0.6);
        }
        Assert.Equal((1, 1), (ann.Data.friendStatus!.Count, ann.Data.pendingFriend!.Count));
    }

    [Fact]
    public void AnInvitationToABattleComesAndGoesOnBothSides()
    {
        var ann = InLobby();
        var bob = FriendOf(ann);
        Invite();
        Assert.True(ann.Host.IsShown("Accept"));
        bob.Do(new CancelFriendFightRequest());
        ann.WaitForAnswers();
        Assert.False(ann.Host.IsShown("Accept"));

        Invite();
        Click(ann, "Accept");
        Assert.Equal(nameof(DoubleNewMatchMakingPanel), TopOf(ann));
        Back(ann);
        // TakeEvents also removes what it returns. The check for an empty list at the end of this
        // test depends on that, as it covers only what arrives after this point.
        Assert.Equal(GameOPResultCode.WaitingRoomPeerLeaveRoom, bob.TakeEvents<FriendFightWaitingRoomEvent>()[^1].Result);

        Click(ann, "Friends", "PlayerRow", "FairBattle");
        ann.Host.Wait(0.5);
        var invitation = bob.TakeEvents<SendFriendFightEvent>().Single();
        Assert.True(invitation.fightFair);
        bob.Do(new ReplyFriendFightInviteRequest(invitation.inviteRoomID, false));
        ann.Host.Wait(0.3);
        ann.Host.FindText("Your friend has no time right now.");

        // The message's button must not cancel the invitation that has come meanwhile.
        Invite();
        Back(ann);
        // Closing the message must leave Bob's new invitation alone. Had it been refused or
        // cancelled, a waiting room event would have reached him.
        Assert.Empty(bob.TakeEvents<FriendFightWaitingRoomEvent>());

        void Invite()
        {
            bob.Do(new SendFriendFightRequest(ann.Key));
            ann.WaitForAnswers();
            // An invitation takes no click in its first moment.
            ann.Host.Wait(UIPopupBase.TimeToReact);
        }
    }

    [Fact]
    public void TheLobbyShowsOnlyTheNewestMessagesWhereverOthersArrivedOrWentAway()
    {
        // The bar is addressed directly, without messages from a server, so the test decides
        // exactly when items come, fade and go.
        var ann = InLobby();
        var bar = ann.Read(static () => OverlapUIManager.Instance.GetPanel<MessageBar>(EUIPanelType.Bar));
        Add(5);
        Assert.Equal(3, ItemsInColumn());

        // Hiding the bar right after the fade has begun leaves items half gone, and five more are
        // added while it is hidden. Showing it again must still give three items, all fully
        // opaque.
        ann.Do(() => bar.FadeOutSameSenderMessage("1"));
        ann.Do(static () => OverlapUIManager.Instance.Hide(nameof(MessageBar)));
        Add(5);
        ann.Host.Wait(0.5);
        ann.Do(static () => OverlapUIManager.Instance.ShowBar<MessageBar>());
        ann.Host.Wait(0.5);
        Assert.Equal(3, ItemsInColumn());
        Assert.All(bar.nowShowingList, item => Assert.Equal(1, item.GetComponentInChildren<CanvasGroup>()!.Alpha));

        void Add(int count) => ann.Do(() =>
        {
            for (var i = 0; i < count; i++) bar.AddNewItem("Bo", "Hello", "1");
        });

        // Counts the children of the column, not the entries of nowShowingList, so an item that
        // was dropped from the list but left on the screen would be noticed.
        int ItemsInColumn() => bar.GetComponentInChildren<VerticalGroup>()!.Transform.ChildCount;
    }

    [Fact]
    public void TheChatPagesBackAndNeverShowsOneFriendsMessagesUnderAnothersName()
    {
        var ann = InLobby();
        var (bob, cid) = (FriendOf(ann), FriendOf(ann));
        game.Server.Run(() =>
        {
            for (var i = 1; i <= 105; i++) game.Server.Get<PrivateMessages>().Deliver(bob.Key, ann.Key, $"{i}");
        });
        ann.WaitForAnswers();
        Assert.Equal(3, ann.Host.Find<MessageBar>().nowShowingList.Count);
        // Both chats are opened in one step, so the answer for Bob's can arrive only when Cid's is
        // already showing. Cid's chat has to stay empty in spite of it.
        ann.Do(() =>
        {
            PrivateChatPanel.Open(ann.Data.friendStatus![bob.Key]);
            PrivateChatPanel.Open(ann.Data.friendStatus[cid.Key]);
        });
        var chat = ann.WaitFor<PrivateChatPanel>();
        Assert.Empty(ChatOf(ann));

        ann.Do(() => PrivateChatPanel.Open(ann.Data.friendStatus![bob.Key]));
        // The first page runs from 96 to 105, ten messages. At that size the other 95 need ten
        // more calls, the last of which brings five; after it there is nothing earlier to offer.
        Assert.Equal("96", ChatOf(ann)[0]);
        for (var i = 0; i < 10; i++) ann.Do(chat.ReadMoreMessage);
        Assert.Equal(Enumerable.Range(1, 105).Select(static i => $"{i}"), ChatOf(ann));
        Assert.False(ann.Host.IsShown("Earlier"));

        // The answer holds the newest hundred only, so the first ones have to be fetched again.
        Enter(ann, "Message", "106");
        // With 106 messages the newest hundred are 7 to 106, hence the "7" at the top. One more
        // page fetches the missing 1 to 6.
        Assert.Equal("7", ChatOf(ann)[0]);
        ann.Do(chat.ReadMoreMessage);
        Assert.Equal(106, ChatOf(ann).Count);

        // Bob ends the friendship, so the next message cannot be sent and its text has to remain
        // in the field.
        bob.Do(new DeleteFriendRequest(ann.Key));
        Enter(ann, "Message", "Still there?");
        Assert.Equal("Still there?", ann.Host.Find("Message").GetComponent<InputField>()!.Value);
    }

    [Fact]
    public void AChatComesBackFromABattleWithTheMessagesThatHaveComeMeanwhile()
    {
        var ann = InLobby();
        var bob = FriendOf(ann);
        Deliver("1");
        ann.Do(() => PrivateChatPanel.Open(ann.Data.friendStatus![bob.Key]));
        ann.WaitFor<PrivateChatPanel>();
        // Typed without a click on the field first, so the open chat must already have the focus
        // there.
        ann.Host.Type("Half a");

        // Saving and loading the comeback panels stands in for a battle. The second message comes
        // in between, and the half-written text has to survive as well.
        ann.Do(static () => OverlapUIManager.Instance.SaveComebackUIPanel());
        Deliver("2");
        ann.Do(static () => OverlapUIManager.Instance.LoadComebackUIPanel());
        ann.WaitForAnswers();

        Assert.Equal(["1", "2"], ChatOf(ann));
        Assert.Equal("Half a", ann.Host.Find("Message").GetComponent<InputField>()!.Value);
        // Coming back to the chat shows the new message there, so no notice of it may remain in
        // the bar.
        Assert.Empty(ann.Host.Find<MessageBar>().nowShowingList);

        void Deliver(string text)
        {
            game.Server.Run(() => game.Server.Get<PrivateMessages>().Deliver(bob.Key, ann.Key, text));
            ann.WaitForAnswers();
        }
    }

    [Fact]
    public void MessagesForAChatThatHasBeenClearedAwayAreDropped()
    {
        var ann = InLobby();
        var bob = FriendOf(ann);
        game.Server.Run(() => game.Server.Get<PrivateMessages>().Deliver(bob.Key, ann.Key, "Hello"));
        // The panel is opened and deleted in one step, before the answer with its messages can
        // arrive. That answer must not bring the panel back to life.
        ann.Do(() =>
        {
            PrivateChatPanel.Open(ann.Data.friendStatus![bob.Key]);
            OverlapUIManager.Instance.DeleteUiPanel(typeof(PrivateChatPanel));
        });
        ann.WaitForAnswers();
        Assert.False(ann.Read(OverlapUIManager.Instance.IsPanelExist<PrivateChatPanel>));
    }

    [Fact]
    public void ADeckAndAReplayReachTheChosenFriendOnly()
    {
        var ann = InLobby();
        var (bob, cid) = (FriendOf(ann), FriendOf(ann));
        // A real battle is fought and conceded so that the server has a replay under this key,
        // which sharing and watching need.
        var fighter = new TestFighter(game.Server, cid).Search(EGameMode.PvAI);
        fighter.PlayUntil(() => fighter.HasTurn);
        fighter.Try(new ConcedePIAction(fighter.Seat, EConcedeAction.WantToConcede));
        var key = fighter.PlayToEnd().Find<BattleConclusion_Replay>()!.replayRecordKey;
        var replay = new SimpleBattleReplay { recordBase = new() { key = key } };
        var shares = 0;

        Share(static popup => popup.SetData([new DeckCard { cardID = 1011, cardLevel = 1 }]));
        // The callback stores the count from the server's answer. It starts at 0, so the 1
        // expected below also proves that the callback ran.
        Share(popup => popup.SetData(replay, answer => shares = answer.shareCount));

        var texts = bob.TakeEvents<SendMessageEvent>().ConvertAll(static arrived => arrived.gottenMessage!.SendMessage);
        Assert.True(ann.Read(() => UrlBuildAndParse.IsDeckURL(texts[0]) && UrlBuildAndParse.IsReplayURL(texts[1])));
        Assert.Equal((1, 0), (shares, cid.TakeEvents<SendMessageEvent>().Count));
        ann.Do(() => PrivateChatPanel.Open(ann.Data.friendStatus![bob.Key]));
        ann.WaitFor<PrivateChatPanel>();
        ann.Host.Find<ShareDeckObject>();
        var shared = ann.Host.Find<ShareReplayObject>();
        Assert.True(shared.loadedContent.Active);
        Click(ann, "Watch");
        ann.WaitFor<ReplayInputPanel>();
        Back(ann);
        ann.Host.WaitUntil(() => ann.Host.IsShown("WatchAgain"), "the replay has been ended", mostFrames: 3600);
        Click(ann, "Like");
        Back(ann);
        ann.WaitFor<PrivateChatPanel>();
        // The like was given on the replay's result, yet the count must show on the card in the
        // chat, which is the same object as before.
        Assert.Equal("1", shared.reactions.likeCountText.Content);

        ann.Do(() => shared.UpdateReplay(SampleReplays.Entry(seed: 1, players: 4)));
        foreach (var name in (string[])["Alexandra", "Kenta", "Mirabel", "Tilda"]) ann.Host.FindText(name);

        var bossFight = ann.Read(static () => SampleReplays.Entry(seed: 1));
        bossFight.recordBase.gameMode = EGameMode.GuildBossFight;
        // With the second player marked as an AI in a boss fight, the card is expected to show the
        // name of that player's character card.
        bossFight.players[1].isAI = true;
        ann.Do(() => shared.UpdateReplay(bossFight));
        ann.Host.FindText(ann.Read(() => BaseCardExcelManager.Instance.GetDataByID(bossFight.players[1].characterCardId)!.cardName));

        // Chooses Bob's row by his key, as Cid is listed too, and finally checks that sending has
        // closed the popup.
        void Share(Action<ShareToFriendPopup> setData)
        {
            ann.Do(() => ShareToFriendPopup.Open(setData));
            ann.Host.Click(ann.WaitFor<ShareToFriendPopup>().friendPrefabList.Single(row => row.GetPlayerKey() == bob.Key).Object);
            ann.Host.Wait(0.3);
            Click(ann, "Send");
            Assert.Equal(nameof(MainPanel), TopOf(ann));
        }
    }

    [Fact]
    public void ACodeBringsItsMailAndMovesTheOwnersTrack()
    {
        var (ann, bob) = (InLobby(), InLobby());
        Click(ann, "Friends", "ShareCode", "Link");
        var invitation = ann.Read(static () => World.Current.Device.Clipboard);
        Assert.Contains(ann.Data.playerDBEntity!.invitationCode, invitation);
        Back(ann);
        Click(ann, "EnterCode");
        // The code is entered in lower case and still has to be accepted.
        Enter(ann, "Code", bob.Data.playerDBEntity!.invitationCode.ToLowerInvariant());
        Assert.Equal((nameof(FriendPanel), 2), (TopOf(ann), ann.Data.playerMail!.Count));

        // Read after Ann has used the code but before Bob claims, so the difference is the reward
        // of the first mission in the invitation chain.
        var gold = bob.Data.playerDBEntity.AccountMoney;
        Click(bob, "Invite", "Claim");
        var reward = game.Server.AmountOf(
            RewardType.money, static () => [MissionChainExcelManager.Instance.GetListOfEntityByType(EMissionChainType.InvitationCode)![0].RewardID]);
        Assert.Equal(gold + reward, bob.Data.playerDBEntity.AccountMoney);
        Assert.False(bob.Host.IsShown("Claim"));
        Click(bob, "EnterTab");
        // The invitation was read from Ann's device. Bob's client has its own, so the text has to
        // be put on his clipboard before he can paste it.
        bob.Do(() => World.Current.Device.Clipboard = invitation);
        bob.Host.Click("Code");
        // Control is held through the raw input around the press of V, which makes the pair a
        // paste. The whole invitation goes into the field, not just the code inside it.
        bob.Host.World.Input.Press(Key.Control);
        bob.Host.PressKey(Key.V);
        bob.Host.World.Input.Release(Key.Control);
        bob.Host.PressKey(Key.Enter);
        bob.Host.Wait(0.6);
        Assert.Equal(nameof(SingleRewardClickOkToGetPopup), TopOf(bob));
        Assert.Contains(ann.Key, bob.Data.pendingFriend!.Keys);
    }

    [Fact]
    public void LettersReachTheOperatorAndTheUnionAndAFriendIsInvitedToIt()
    {
        var member = game.Server.LogIn(AccountStage.Veteran);
        var ann = InLobby(game.LogIn(AccountStage.Veteran));
        var friend = FriendOf(ann);
        game.Server.Run(() => game.Server.Get<Unions>().Of(game.Server.Server.Accounts[ann.Key])!.Member(ann.Key)!.Title = UnionTitle.Co_leader);
        // The title was set on the server without telling the client, so both copies in Ann's data
        // are changed by hand before she writes to the union.
        ann.Data.playerUnion!.unionMembers[ann.Key].memberDBEntity!.Title = ann.Data.unionMemberData!.memberDBEntity!.Title = UnionTitle.Co_leader;

        Write<SendUnionMailPopup>("Subject", "Letter");
        Assert.Single(member.Data.playerMail!.Values, static mail => mail.Content == "My Letter");
        Write<SendMailToServerPanel>("Letter");
        Assert.Equal(nameof(OneButtonPopUpPanel), TopOf(ann));
        Back(ann);

        ann.Do(static () => ShareToFriendPopup.Open(
            static popup => popup.SetData(ClientDataController.Instance.fromServerData.playerData.playerUnion!.unionDB!)));
        ann.Host.Click(ann.WaitFor<ShareToFriendPopup>().friendPrefabList.Single(row => row.GetPlayerKey() == friend.Key).Object);
        Click(ann, "Send");
        Assert.Single(friend.TakeEvents<SendMessageEvent>());

        // Each field gets "My " and its own name, so "Letter" holds "My Letter", the content
        // looked for in the other member's mail.
        void Write<T>(params string[] fields) where T : SocialPopupBase
        {
            ann.Do(static () => OverlapUIManager.Instance.PopupDirectly<T>());
            ann.WaitFor<T>();
            foreach (var field in fields)
            {
                ann.Host.Click(field);
                ann.Host.Type($"My {field}");
            }
            Click(ann, "Send");
        }
    }

    [Fact]
    public void AMailThatArrivesMovesNoRowOfTheOpenMailBox()
    {
        var ann = InLobby(game.LogIn(AccountStage.Veteran));
        Click(ann, "Mail");
        var before = TitlesOf(ann);
        game.Server.Run(() => game.Server.Get<PostOffice>().Send(ann.Key, "EventReward", [new() { rewardType = RewardType.diamond, rewardAmount = 1 }]));
        ann.WaitFor(() => TitlesOf(ann).Count > before.Count, "the mail has arrived");
        // While the box is open a new mail is added at the end, so the rows before it keep their
        // places under the pointer. Opened again, the box lists that mail first.
        Assert.Equal(before, TitlesOf(ann).SkipLast(1));

        var arrived = TitlesOf(ann).Last();
        Back(ann);
        Click(ann, "Mail");
        Assert.Equal(arrived, TitlesOf(ann)[0]);
    }

    [Fact]
    public void AClaimMovesNoRowOfTheMailBoxBehindIt()
    {
        var ann = InLobby(game.LogIn(AccountStage.Veteran));
        MailRewardDBEntity reward = new() { rewardType = RewardType.diamond, rewardAmount = 1 };
        for (var i = 0; i < 2; i++) game.Server.Run(() => game.Server.Get<PostOffice>().Send(ann.Key, "EventReward", [reward]));
        Click(ann, "Mail");
        // Two mails with rewards were sent so that a claim could upset their order. The keys are
        // compared as a list, which makes a changed position fail as well as a missing row.
        var before = KeysOf();
        Click(ann, "Open", "Claim");
        Back(ann);

        Assert.Equal(nameof(MailBoxPanel), TopOf(ann));
        Assert.Equal(before, KeysOf());

        List<int> KeysOf() => ann.Read(static () => OverlapUIManager.Instance.GetPopup<MailBoxPanel>().rows.Select(static row => row.MailKey).ToList());
    }

    [Fact]
    public void ADoubleClickDeletesOneMailAndTheNextClickAnother()
    {
        var ann = InLobby();
        for (var i = 0; i < 3; i++) game.Server.Run(() => game.Server.Get<PostOffice>().Send(ann.Key, "EventReward", []));
        Click(ann, "Mail");
        var before = ann.Data.playerMail!.Count;
        var place = HeadlessHost.MiddleOf(ann.Host.Find("Delete"));
        // Quick repeated clicks on one spot may delete one mail only, although the next mail can
        // move up under the pointer. After that, a separate click there deletes another.
        ann.Host.KeepClicking(place, 2);
        Assert.Equal(before - 1, ann.Data.playerMail.Count);

        ann.Host.Click(place);
        ann.Host.Wait(0.5);
        Assert.Equal(before - 2, ann.Data.playerMail.Count);
    }

    private static List<string> TitlesOf(TestPlayer player) =>
    [
        .. from row in player.Host.Find<MailBoxPanel>().rows where row.Object.Active select string.Join(' ', TextsOf(row)),
    ];

    private static IEnumerable<string> TextsOf(SingleMail row) => row.Object.GetComponentsInChildren<Text>().Select(static text => text.Content);

    [Fact]
    public void ARefusedClaimKeepsTheRewardsAndAClaimedChestIsOpened()
    {
        var ann = InLobby();
        game.Server.Run(() =>
            game.Server.Get<PostOffice>().Send(ann.Key, "EventReward", [new() { rewardType = RewardType.chest, chestTypeID = "wood", rewardAmount = 1 }]));
        Click(ann, "Mail", "Open");
        var mail = ann.Stored.playerMail!.Values.Last();
        // The mail vanishes from the server while the client still shows it, so the claim must be
        // refused and the client must keep the rewards as unclaimed.
        game.Server.Change(ann.Key, data => data.playerMail!.Remove(mail.Key));
        Click(ann, "Claim");
        Assert.True(ann.Data.playerMail![mail.Key].HasUnclaimedRewards);

        // With the mail back in place the same claim succeeds, and the chest in it is opened at
        // once in the reward panel.
        game.Server.Change(ann.Key, data => data.playerMail![mail.Key] = mail);
        Click(ann, "Claim");
        ann.WaitFor<GetRewardPanel>();
    }

    [Fact]
    public void AnEmojiIsDraggedIntoTheLoadoutAndAClickStartsNoDrag()
    {
        var ann = game.LogIn(AccountStage.WeekOld);
        ann.Change(data => data.playerEmoji!["Cool"] = new() { PlayerKey = ann.Key, EmojiID = "Cool", isGet = true });
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<NewCardDeckPanel>().ShowEmojiPage(0));
        ann.WaitFor<NewCardDeckPanel>();
        Click(ann, "Collection/Next");
        var page = ann.Host.Find<ChangeEmojiPopup>();
        var (owned, missing) = (PlaceOf("Cool"), PlaceOf("Party"));
        var loadout = ann.Read(ann.Stored.GetEmojiLoadout);

        // Five gestures follow and one may count. Two clicks are no drag, "Party" is not owned,
        // and losing the focus abandons the drag that was heading for slot 2.
        ann.Host.Click(owned);
        ann.Host.Click(SlotAt(0));
        ann.Host.Drag(missing, SlotAt(1));
        ann.Host.Press(owned);
        ann.Host.MoveTo(SlotAt(1));
        ann.Host.MoveTo(SlotAt(2));
        ann.Host.SetFocus(false);
        ann.Host.SetFocus(true);
        // This drag puts "Cool" into slot 3. The next one aims at slot 4 with an emoji that is by
        // then in the loadout, and must change nothing.
        ann.Host.Drag(owned, SlotAt(3));
        ann.Host.Drag(owned, SlotAt(4));
        ann.WaitForAnswers();

        loadout[3] = "Cool";
        Assert.Equal(loadout, ann.Read(ann.Stored.GetEmojiLoadout));

        System.Numerics.Vector2 PlaceOf(string id) => HeadlessHost.MiddleOf(page.own_Emoji.Single(tile => tile.emoji.emojiID == id).Object);

        System.Numerics.Vector2 SlotAt(int slot) => HeadlessHost.MiddleOf(page.selectedEmoji[slot].Object);
    }

    [Fact]
    public void ThePageKeepsALoadoutThatTheServerHasNotConfirmedYet()
    {
        var ann = game.LogIn(AccountStage.WeekOld);
        ann.Change(static data =>
        {
            foreach (var id in (string[])["Cool", "Party"]) data.playerEmoji![id] = new() { EmojiID = id, isGet = true };
        });
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<NewCardDeckPanel>().ShowEmojiPage(0));
        ann.WaitFor<NewCardDeckPanel>();
        var page = ann.Host.Find<ChangeEmojiPopup>();
        var (first, second) = (HeadlessHost.MiddleOf(page.selectedEmoji[0].Object), HeadlessHost.MiddleOf(page.selectedEmoji[1].Object));
        // All three calls run in one step, so no answer can come in between. InitData fills the
        // page again while slot 0 is unconfirmed; if it fell back to the old loadout, the second
        // change would send "Cool" away again.
        ann.Do(() =>
        {
            page.Check_UsingIndex("Cool", first);
            page.InitData();
            page.Check_UsingIndex("Party", second);
        });
        ann.WaitForAnswers();
        Assert.Equal(["Cool", "Party"], ann.Read(ann.Stored.GetEmojiLoadout).Take(2));
    }

    [Fact]
    public void TheWayToMoreEmojisIsShownWhileTheShopHasSome()
    {
        var ann = game.LogIn(AccountStage.WeekOld);
        // Leaving out the last emoji on sale keeps one to buy, so the way to the shop is shown.
        // Owning that one too must hide it.
        var onSale = ann.Read(static () => MotionEmojiExcelManager.Instance.GetSaleingEmojis());
        Own(onSale.SkipLast(1));
        Assert.True(IsWayShown());
        Own(onSale);
        Assert.False(IsWayShown());

        void Own(IEnumerable<MotionEmojiExcelEntity> emojis) => ann.Change(data =>
        {
            foreach (var emoji in emojis) data.playerEmoji![emoji.emojiID] = new() { PlayerKey = ann.Key, EmojiID = emoji.emojiID, isGet = true };
        });

        // Opens the emoji page anew for each check, so that the button is judged by the emojis
        // owned at that moment.
        bool IsWayShown()
        {
            ann.Do(static () => OverlapUIManager.Instance.ShowPanel<NewCardDeckPanel>().ShowEmojiPage(0));
            ann.WaitFor<NewCardDeckPanel>();
            return ann.Host.IsShown("Loadout/Shop");
        }
    }
}
