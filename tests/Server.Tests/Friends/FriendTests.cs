/*
 * Drives friendships, invitations, private messages, friendly battles and computer-controlled
 * friends against a running TestServer. A test logs in clients, sends requests through them with
 * Do, Ask or Refusal, and checks both the answer and the events that the server pushes to the
 * other side. Setup that would take many requests goes through server.Run, which calls the
 * server's own services directly. Events are collected per client, so the order of sending,
 * waiting and taking decides which event a check sees. Restarting the server or disposing a
 * client's Link in mid-test shows what is stored and what depends on being online.
 */
using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

public sealed class FriendTests : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so each test and each row of a
    /// theory gets its own server, which Dispose ends afterwards.
    /// </summary>
    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    /// <summary>
    /// Goes by the account key and not through the client's connection, so it also works for a
    /// client whose Link has been disposed.
    /// </summary>
    private PlayerData ViewOf(TestClient client) => server.PlayerDataOf(client.Key);

    /// <summary>
    /// Adds the friendship directly on the server, so tests that need friends as a starting point
    /// don't depend on the invitation steps.
    /// </summary>
    private (TestClient, TestClient) TwoFriends()
    {
        var (ann, bob) = (server.LogIn(), server.LogIn());
        server.Run(() => server.Get<Friendships>().Add(ann.Key, bob.Key));
        return (ann, bob);
    }

    /// <summary>
    /// Takes the first player that the server recommends. The callers rely on it being a computer,
    /// which holds while they use it for a person who is alone on the server. First throws on an
    /// empty recommendation, so the test would stop here.
    /// </summary>
    private string AComputerFor(TestClient client) =>
        client.Ask<GetServerRecommendFriendDataResponse>(new GetServerRecommendFriendDataRequest()).serverRecommendPlayer!.Keys.First();

    /// <summary>
    /// An invitation has a direction. While ann's is open she can't repeat it, bob can't send one
    /// back because he already holds hers, and only bob can answer it: ann's own reply finds no
    /// invitation from him.
    /// </summary>
    [Fact]
    public void AnInvitationSurvivesARestartAndBothSidesFollowTheFriendship()
    {
        var (ann, bob) = (server.LogIn(), server.LogIn());
        ann.Do(new SendAddFriendRequest(bob.Key));
        Assert.Equal(ann.Key, bob.WaitFor<SendAddFriendEvent>().NewFriendSmallPlayerData!.playerKey);
        Assert.Equal(AlreadySendRequestError, ann.Refusal(new SendAddFriendRequest(bob.Key)));
        Assert.Equal(GotInivtedRequestError, bob.Refusal(new SendAddFriendRequest(ann.Key)));
        Assert.Equal(NoFriendInviteError, ann.Refusal(new ReplyFriendInviteRequest(bob.Key, true)));

        // The restart forces the open invitation to come from storage. Both reconnect before bob
        // accepts, so that ann is there to receive the event and sees him as online in it.
        server.Restart();
        ann.Reconnect();
        bob.Reconnect();
        Assert.Equal([ann.Key], bob.Ask<ReplyFriendInviteResponse>(new ReplyFriendInviteRequest(ann.Key, true)).friendStatus!.Keys);
        Assert.Equal(PeerCurrentStatus.Online, ann.WaitFor<ReplyFriendInviteEvent>().friendStatus![bob.Key].tinyData!.playerStatus);
        // waitingFriend holds the invitations that ann has sent; the accepted one must leave it.
        Assert.Empty(ViewOf(ann).waitingFriend!);

        // Closing the link is enough to make bob offline, and ann is told without asking. The
        // deletion then happens while he is away and must still clear his side of the friendship.
        bob.Link.Dispose();
        Assert.Equal(PeerCurrentStatus.Offline, ann.WaitFor<GetFriendListEvent>().friendDic![bob.Key].tinyData!.playerStatus);
        ann.Do(new DeleteFriendRequest(bob.Key));
        Assert.Empty(ViewOf(bob).friendStatus!);
    }

    /// <summary>
    /// Each of the 60 rounds gives ann one incoming and one outgoing invitation, but both lists
    /// stop at 50. Her own sixtieth invitation is still accepted and listed, so ten earlier ones
    /// have made room for it. For incoming invitations the test fixes only the number kept and the
    /// number announced to her, not which ones they are.
    /// </summary>
    [Fact]
    public void ManyInvitationsMakeNobodysListLong()
    {
        var ann = server.LogIn();
        var last = "";
        for (var sent = 0; sent < 60; sent++)
        {
            var stranger = server.CreateAccount();
            // The stranger is an account without a connected client, so the invitation is made
            // through the service and not by a request.
            server.Run(() => server.Get<FriendInvitations>().Invite(server.Server.Accounts[stranger.PlayerKey], server.Server.Accounts[ann.Key]));
            ann.Do(new SendAddFriendRequest(last = server.CreateAccount().PlayerKey));
        }

        Assert.Equal((50, 50), (ViewOf(ann).pendingFriend!.Count, ViewOf(ann).waitingFriend!.Count));
        Assert.Equal(50, ann.TakeEvents<SendAddFriendEvent>().Count);
        Assert.Contains(last, ViewOf(ann).waitingFriend!);
    }

    [Fact]
    public void AFriendsNewNameArrivesAtOnce()
    {
        var (ann, bob) = TwoFriends();
        bob.Do(new ChangePlayerNameRequest("Robert"));
        Assert.Equal("Robert", ann.WaitFor<GetFriendListEvent>().friendDic![bob.Key].tinyData!.playerName);
    }

    /// <summary>
    /// Both invitations must be sent before ann's list is filled, because a full list also blocks
    /// new invitations to her, as the last request by cid shows.
    /// </summary>
    [Fact]
    public void AFullListOnEitherSideStopsAFriendshipButNotARefusal()
    {
        var (ann, bob, cid) = (server.LogIn(), server.LogIn(), server.LogIn());
        ann.Do(new SendAddFriendRequest(bob.Key));
        cid.Do(new SendAddFriendRequest(ann.Key));
        server.Run(() =>
        {
            // Ann starts without friends, so adding MaxFriendNum new accounts fills her list
            // exactly.
            for (var i = 0; i < server.Server.Accounts[ann.Key].Data.MaxFriendNum; i++)
                server.Get<Friendships>().Add(ann.Key, server.Server.Accounts.Create().Key);
        });

        // One full list gives two codes, depending on who accepts: bob hears that the other side
        // is full, ann that she is.
        Assert.Equal(OtherFriendNumMaxError, bob.Refusal(new ReplyFriendInviteRequest(ann.Key, true)));
        Assert.Equal(FriendNumMaxError, ann.Refusal(new ReplyFriendInviteRequest(cid.Key, true)));
        // A refusal adds no friend, so the limit doesn't apply. It also removes the invitation
        // from cid's waiting list, and since his next attempt is refused, that list is still empty
        // at the end.
        ann.Do(new ReplyFriendInviteRequest(cid.Key, false));
        Assert.Equal(ann.Key, cid.WaitFor<RejectFriendInviteEvent>().rejectPlayerID);
        Assert.Equal(OtherFriendNumMaxError, cid.Refusal(new SendAddFriendRequest(ann.Key)));
        Assert.Empty(ViewOf(cid).waitingFriend!);
    }

    /// <summary>
    /// Covers delivery to an absent friend, paging and the unread mark. Messages 1 to 129 are
    /// delivered on the server and number 130 is sent by request. The answer holds the newest 100
    /// in ascending order, so it starts at 130 - 100 + 1 = 31.
    /// </summary>
    [Fact]
    public void MessagesWaitForAFriendWhoIsAwayAndComeInPages()
    {
        var (ann, bob) = TwoFriends();
        bob.Link.Dispose();
        server.Run(() =>
        {
            for (var i = 1; i < 130; i++) server.Get<PrivateMessages>().Deliver(ann.Key, bob.Key, $"{i}");
        });
        var history = ann.Ask<SendMessageResponse>(new SendMessageRequest([bob.Key], MessageChannel.Private, "130")).historyMessageOfFriends![bob.Key];
        Assert.Equal(("31", "130"), (history[0].SendMessage, history[^1].SendMessage));

        bob.Reconnect();
        // The mark belongs to the reader: bob has something unread from ann, while her own
        // messages leave nothing unread for her.
        Assert.Equal((true, false), (IsUnread(bob, ann), IsUnread(ann, bob)));
        // The key of message 31 is an exclusive upper end, so the page stops at 30. Asking for
        // int.MaxValue messages brings just the 30 that are left, oldest first.
        var older = bob.Ask<GetOnePrivateMessageResponse>(new GetOnePrivateMessageRequest(ann.Key, history[0].Key, int.MaxValue)).chatRecordToUpdate!;
        Assert.Equal(Enumerable.Range(1, 30).Select(static i => $"{i}"), older.Select(static message => message.SendMessage));
        bob.Do(new CancelNewMessageRedHintRequest(ann.Key));
        Assert.False(IsUnread(bob, ann));

        // Someone who never exchanged a message with ann gets an answer and not a refusal, but it
        // must carry no messages; null and an empty list both count as none.
        var stranger = server.LogIn();
        Assert.Empty(stranger.Ask<GetOnePrivateMessageResponse>(new GetOnePrivateMessageRequest(ann.Key, -1, 100)).chatRecordToUpdate ?? []);

        bool IsUnread(TestClient reader, TestClient writer) => ViewOf(reader).friendStatus![writer.Key].tinyData!.haveNewMessage;
    }

    /// <summary>
    /// The message carries an invitation to union 7 from ann to bob. It counts only for that union
    /// and that direction: asking for union 8, or for 7 from bob to ann, gives false.
    /// </summary>
    [Fact]
    public void OnlyAUnionInvitationThatTheServerCarriedCounts()
    {
        var (ann, bob) = TwoFriends();
        ann.Do(new SendMessageRequest([bob.Key], MessageChannel.Private, server.Run(() => UrlBuildAndParse.GenerateInviteToUnionURL(7, ann.Key, ""))));

        Assert.Equal([true, false, false], [Carried(ann, bob, 7), Carried(ann, bob, 8), Carried(bob, ann, 7)]);

        bool Carried(TestClient from, TestClient to, int union) =>
            server.Run(() => server.Get<PrivateMessages>().CarriedInvitation(from.Key, to.Key, union, after: default));
    }

    /// <summary>
    /// Follows one computer through friendship, chat and battle with no second person. Its
    /// reactions come some time after the request, so each wait has an upper limit in seconds.
    /// </summary>
    [Fact]
    public void APersonAloneBefriendsWritesToAndFightsAComputer()
    {
        var ann = server.LogIn();
        var computer = AComputerFor(ann);
        ann.Do(new SendAddFriendRequest(computer));
        // The answer doesn't depend on a timer that a restart would lose.
        server.Restart();
        ann.Reconnect();
        Assert.Equal(computer, ann.WaitFor<ReplyFriendInviteEvent>(mostSeconds: 6.1).acceptPlayer);
        // The first message from the computer must contain its own invitation code, which is read
        // from the stored account for comparison.
        Assert.Contains(server.StoredAccount(computer).Player.invitationCode, ann.WaitFor<SendMessageEvent>(10.1).gottenMessage!.SendMessage);

        ann.Do(new SendMessageRequest([computer], MessageChannel.Private, server.Run(static () => UrlBuildAndParse.ParseEmojiString("Cry"))));
        var answer = ann.WaitFor<SendMessageEvent>(10.1).gottenMessage!.SendMessage;
        // Compares the type of the emoji and not its ID, so another emoji of the Sad type would
        // pass as well.
        Assert.Equal(EEmojiType.Sad, server.Run(() => MotionEmojiExcelManager.Instance.GetDataByID(UrlBuildAndParse.ResolveEmojiId(answer))!.emojiType));

        ann.Do(new SendFriendFightRequest(computer));
        var room = ann.WaitFor<FriendFightWaitingRoomEvent>(6.1).friendRoomId;
        // The fighter enters the friend's room by passing the room number as text. Playing until
        // it has the turn makes sure that a battle is under way when the server restarts.
        var fighter = new TestFighter(server, ann).Search(EGameMode.PvPFreindFight, otherParams: [$"{room}"]);
        fighter.PlayUntil(() => fighter.HasTurn);
        // Removes the room events received so far, so that the wait after the restart can be met
        // only by a new one. That event must name the same room.
        ann.TakeEvents<FriendFightWaitingRoomEvent>();
        server.Restart();
        fighter.Resume();
        Assert.Equal(room, ann.WaitFor<FriendFightWaitingRoomEvent>().friendRoomId);
        var conclusion = fighter.PlayToEnd();

        // A friendly battle leaves ratings alone, so its conclusion has no ELO part, yet it is
        // still recorded among the past rivals.
        Assert.Null(conclusion.Find<BattleConclusion_ELO>());
        Assert.Equal(computer, ann.Data.pastBattleRivals!.Values.Single().Player2_Key);
    }

    /// <summary>
    /// The 100 hits alternate between seats 0 and 1, so each seat takes 50 within the same turn.
    /// Only seat 1 has a PersonalityId, and it must react once in total; seat 0 must stay silent.
    /// </summary>
    [Fact]
    public void AComputerThatIsHitHardSendsOneEmojiATurn() => server.Run(static () =>
    {
        var setting = new BattleSetting { playerInfoList = [BattlePlayerInfo.GetFakeData(1011), BattlePlayerInfo.GetFakeData(1021)] };
        List<(int Seat, string Emoji)> sent = [];
        var emojis = new ComputerEmojis(setting, [new(), new() { PersonalityId = "Pe00001" }], (seat, emoji, _) => sent.Add((seat, emoji)));

        for (var hit = 0; hit < 100; hit++)
        {
            var damage = new DamageData
            {
                damageType = EDamageType.NormalDamage, originValue = 900, receiverIndex = hit % 2, canBeAmplifie = false, canBeDefense = false,
            };
            // The final damage equals the original 900, so nothing softens the blow. With
            // isInDanger false, the Angry emoji answers the hit itself and not a low state of
            // health.
            emojis.OnDamage(new ReceiveDamageDA(hit % 2, damage) { finalDamage = damage }, isInDanger: false);
        }

        Assert.Equal(1, Assert.Single(sent).Seat);
        Assert.Equal(EEmojiType.Angry, MotionEmojiExcelManager.Instance.GetDataByID(sent[0].Emoji)!.emojiType);
    });

    /// <summary>
    /// The opponent is known only by a computer ID and a display name. The friendship exists at
    /// once, without an invitation to answer, and the name must last into the player list of the
    /// battle. Repeating the request is refused, so one opponent can't become two friends.
    /// </summary>
    [Fact]
    public void AnOpponentWithoutAccountBecomesAFriendWhoFights()
    {
        var ann = server.LogIn();
        ann.Do(new SendAddAIFriendRequest("AI_Pe00001", "Dicey"));
        var friend = ann.WaitFor<GetFriendListEvent>().friendDic!.Values.Single();
        Assert.Equal("Dicey", friend.tinyData!.playerName);
        Assert.Equal(AlreadySendAIFriendRequestError, ann.Refusal(new SendAddAIFriendRequest("AI_Pe00001", "Dicey")));

        ann.Do(new SendFriendFightRequest(friend.playerKey));
        ann.Do(Start(ann, EGameMode.PvPFreindFight, ann.WaitFor<FriendFightWaitingRoomEvent>().friendRoomId));
        Assert.Contains(ann.WaitFor<StartMatchmakingEvent>().roomSetting!.battleSetting.playerInfoList, static info => info.playerAccountName == "Dicey");
    }

    [Fact]
    public void AFairBattleWaitsForBothAndLevelsTheirCards()
    {
        var (ann, bob) = TwoFriends();
        // Raises one of ann's cards so that the card levels differ between the two players.
        // Otherwise the equality at the end could hold without any levelling.
        ann.Change(static data => data.playerCard!.Values.First().CardLevel = 4);
        ann.Do(new SendFriendFightRequest(bob.Key, fightFair: true, AdRules.NoAdKey));
        var room = bob.WaitFor<SendFriendFightEvent>().inviteRoomID;
        // The room already exists, but until bob accepts it can't be used to start. Nor can ann
        // accept her own invitation in his place.
        Assert.Equal(WaitingRoomNotExist, ann.Refusal(Start(ann, EGameMode.PvPFreindFairFight, room)));
        Assert.Equal(WaitingRoomNotExist, ann.Refusal(new ReplyFriendFightInviteRequest(room, true)));
        bob.Do(new ReplyFriendFightInviteRequest(room, true));
        Assert.Equal([bob.Player.AccountName], ann.WaitFor<FriendFightWaitingRoomEvent>().opponentNameList!);
        // Even after bob has accepted, the mode must match the one the room was made for, and the
        // player must belong to it. Both mistakes give the same code as a missing room.
        Assert.Equal(WaitingRoomNotExist, ann.Refusal(Start(ann, EGameMode.PvPFreindFight, room)));
        var stranger = server.LogIn();
        Assert.Equal(WaitingRoomNotExist, stranger.Refusal(Start(stranger, EGameMode.PvPFreindFairFight, room)));

        // Ann's start alone must not begin a battle, however long she waits; bob's start completes
        // the pair.
        ann.Do(Start(ann, EGameMode.PvPFreindFairFight, room));
        server.Wait(8);
        Assert.Empty(ann.TakeEvents<StartMatchmakingEvent>());
        bob.Do(Start(bob, EGameMode.PvPFreindFairFight, room));

        var seats = ann.WaitFor<StartMatchmakingEvent>().roomSetting!.battleSetting.playerInfoList;
        Assert.Equal(seats[0].playerCardsLevelTable, seats[1].playerCardsLevelTable);
    }

    /// <summary>
    /// Each row names a way for the invitation to end and the failure that each side must be told,
    /// where null means no failure event. For "ignored", ann reads it as a rejection and bob as a
    /// cancellation, because neither of them acted.
    /// </summary>
    [Theory]
    [InlineData("refused", InviteeReject, null)]
    [InlineData("ignored", InviteeReject, InviterCancel)]
    [InlineData("cancelled", null, InviterCancel)]
    [InlineData("left", WaitingRoomPeerLeaveRoom, null)]
    [InlineData("gone", WaitingRoomPeerLeaveRoom, null)]
    public void TheOtherSideLearnsWhyAFriendlyBattleIsOff(string how, GameOPResultCode? toInviter, GameOPResultCode? toGuest)
    {
        var (ann, bob) = TwoFriends();
        ann.Do(new SendFriendFightRequest(bob.Key));
        var room = bob.WaitFor<SendFriendFightEvent>().inviteRoomID;
        // Ann is already in her waiting room, so bob can't invite her to a second one while hers
        // is open.
        Assert.Equal(InviteeInWaitingRoom, bob.Refusal(new SendFriendFightRequest(ann.Key)));
        // Only "refused" sends false; "left" and "gone" accept first, so that there is a guest who
        // can disappear. "ignored" and "cancelled" send no reply.
        if (how is "refused" or "left" or "gone") bob.Do(new ReplyFriendFightInviteRequest(room, how != "refused"));
        if (how == "cancelled") ann.Do(new CancelFriendFightRequest());
        if (how == "left") bob.Do(new LeaveWaitingRoomRequest());
        if (how == "gone") bob.Link.Dispose();
        server.Step();
        // An unanswered invitation needs 61 seconds to lapse here and a lost guest 21, while the
        // other cases are settled by what was sent, so one second is enough.
        server.Step(TimeSpan.FromSeconds(how switch { "ignored" => 61, "gone" => 21, _ => 1 }));

        Assert.Equal((toInviter, toGuest), (FailureOf(ann), FailureOf(bob)));
        // The end of the room must also free ann's status, or friends would go on seeing her as
        // busy.
        Assert.Equal(PeerCurrentStatus.Online, server.Run(() => server.Server.Presence.StatusOf(ann.Key)));

        // Failures have negative results. Find returns null when there is none, which matches the
        // null in the theory rows.
        static GameOPResultCode? FailureOf(TestClient client) => client.TakeEvents<FriendFightWaitingRoomEvent>().Find(static told => told.Result < 0)?.Result;
    }

    /// <summary>
    /// Looks at the computer's status every 4 minutes for at most 5 looks, so it must enter a
    /// battle within 20 minutes. A look without a friend list event counts as Online. Once in
    /// battle it can't be invited, but the request to watch it is accepted.
    /// </summary>
    [Fact]
    public void AComputerFriendIsInABattleNowAndThenAndCanBeWatched()
    {
        var ann = server.LogIn();
        var computer = AComputerFor(ann);
        server.Run(() => server.Get<Friendships>().Add(ann.Key, computer));
        List<PeerCurrentStatus> seen = [];
        while (seen.Count < 5 && !seen.Contains(PeerCurrentStatus.InBattle))
        {
            server.MoveDate(TimeSpan.FromMinutes(4));
            seen.Add(ann.TakeEvents<GetFriendListEvent>().LastOrDefault()?.friendDic![computer].tinyData!.playerStatus ?? PeerCurrentStatus.Online);
        }

        Assert.Equal(PeerCurrentStatus.InBattle, seen[^1]);
        Assert.Equal(InviteeInFight, ann.Refusal(new SendFriendFightRequest(computer)));
        ann.Do(new GetInspectRoomRequest(computer));
    }

    /// <summary>
    /// Sends requests that break one rule each and expects the exact code for each. Bob is a friend
    /// but offline and the stranger is no friend, so the cases can tell InviteeNotLogin from
    /// NotFriendError.
    /// </summary>
    [Fact]
    public void HostileRequestsAreRefusedAndChangeNothing()
    {
        var (ann, bob) = TwoFriends();
        var stranger = server.LogIn().Key;
        bob.Link.Dispose();
        // An emoji that ann doesn't own must be refused both as a message and in her emoji slots.
        // "Smile" by contrast fails only because of its place: slot 8, slot -1, or two slots at
        // once.
        var unowned = server.Run(static () => UrlBuildAndParse.ParseEmojiString("Cool"));
        (RequestBase Request, GameOPResultCode Code)[] cases =
        [
            (new SendAddFriendRequest(ann.Key), CantFindPlayerError),
            (new SendAddFriendRequest(null), CantFindPlayerError),
            (new SendAddFriendRequest(bob.Key), AlreadyFriendError),
            (new ReplyFriendInviteRequest(stranger, true), NoFriendInviteError),
            (new DeleteFriendRequest(stranger), NotFriendError),
            (new SendAddAIFriendRequest("nobody", "Dicey"), CantFindPlayerError),
            (new SendAddAIFriendRequest("Pe00001", new string('x', 13)), NameNotValidError),
            (new SendMessageRequest([bob.Key, stranger], MessageChannel.Private, "Hi"), NotFriendError),
            (new SendMessageRequest(null, MessageChannel.Private, "Hi"), NotFriendError),
            (new SendMessageRequest([bob.Key], MessageChannel.All, "Hi"), MessageNotValidError),
            (new SendMessageRequest([bob.Key], MessageChannel.Private, new string('x', 2001)), MessageNotValidError),
            (new SendMessageRequest([bob.Key], MessageChannel.Private, " \u3000"), MessageNotValidError),
            (new SendMessageRequest([bob.Key], MessageChannel.Private, unowned), MessageNotValidError),
            (new GetOnePrivateMessageRequest(null), CantFindPlayerError),
            (new CancelNewMessageRedHintRequest(stranger), NotFriendError),
            (new SendFriendFightRequest(stranger), NotFriendError),
            (new SendFriendFightRequest(bob.Key), InviteeNotLogin),
            (new ReplyFriendFightInviteRequest(-1, true), WaitingRoomNotExist),
            (new CancelFriendFightRequest(), WaitingRoomNotExist),
            (new ChangePlayerEmojiRequest(new() { [8] = "Smile" }), MessageNotValidError),
            (new ChangePlayerEmojiRequest(new() { [-1] = "Smile" }), MessageNotValidError),
            (new ChangePlayerEmojiRequest(new() { [0] = "Cool" }), MessageNotValidError),
            (new ChangePlayerEmojiRequest(new() { [0] = "Smile", [1] = "Smile" }), MessageNotValidError),
        ];

        // Compares two sequences, so the codes must come in the order of the cases. The requests
        // are sent one by one while the comparison runs.
        Assert.Equal(cases.Select(static entry => entry.Code), cases.Select(entry => ann.Refusal(entry.Request)));
        // One refused request named bob together with the stranger. The empty page shows that a
        // partly valid list of receivers delivers nothing, not even to the friend.
        Assert.Empty(server.Run(() => server.Get<PrivateMessages>().Page(ann.Key, bob.Key)));
    }

    /// <summary>
    /// Uses the deck that the client used last and passes the room number as text, the same form
    /// that TestFighter.Search gets above.
    /// </summary>
    private static StartMatchmakingRequest Start(TestClient client, EGameMode mode, int room) =>
        new(new ZezMM_PlayerInputData(null, mode, client.Player.LastUsedDeckID, [$"{room}"]));
}
