/*
 * Exercises mail of several kinds: rewards, gifts between friends, letters within a union or to
 * the operator, and mail caused by arenas and invitation codes. Tests put players into the needed
 * state with Change or server.Run, send requests as clients, and then read the mailbox from the
 * player's data. Limits that last a day are tested by moving the server's date, so nothing waits
 * in real time. Several checks depend on order, since a refused request must leave the item or
 * reward in place for the valid one that follows.
 */
using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

public sealed class MailTests : IDisposable
{
    private const string Gift = "UnionGift";

    private readonly TestServer server = new(static options => options with { ForDevelopers = true });

    public void Dispose() => server.Dispose();

    /// <summary>
    /// This limit and the next come from the game's definitions, so the tests follow when the
    /// numbers are changed there.
    /// </summary>
    private static int Battles => GameDefinitions.Instance.BATTLES_BEFORE_GIFTS;

    private static int Most => GameDefinitions.Instance.GIFTS_RECEIVED_PER_DAY;

    /// <summary>
    /// Takes the last mail in the order of the dictionary, so it is the newest only as long as
    /// mails are listed from oldest to newest.
    /// </summary>
    private static MailDBEntity NewestOf(TestClient client) => client.Data.playerMail!.Values.Last();

    /// <summary>
    /// Replaces the entry and doesn't add to it, so the client owns exactly this many gifts
    /// afterwards.
    /// </summary>
    private static void Give(TestClient client, int gifts) => client.Change(data => data.playerItems[Gift] = new() { ItemID = Gift, itemNum = gifts });

    /// <summary>
    /// The mail is sent while ann is offline and must survive a restart. It has to be emptied
    /// before it can be deleted, and its rewards can be taken once.
    /// </summary>
    [Fact]
    public void AMailWaitsForItsReceiverAndGivesItsRewardsOnce()
    {
        var (ann, bob) = (server.LogIn(), server.LogIn());
        ann.Link.Dispose();
        server.Run(() => server.Get<PostOffice>().Send(ann.Key, "EventReward",
            [new() { rewardType = RewardType.money, rewardAmount = 70 }, new() { rewardType = RewardType.chest, chestTypeID = "gold", rewardAmount = 2 }]));
        server.Restart();
        ann.Reconnect();
        bob.Reconnect();
        // The money is noted before the rewards are taken, so that the later check sees exactly
        // the 70 from the mail.
        var (key, gold) = (NewestOf(ann).Key, ann.Player.AccountMoney);

        // The key is valid but belongs to ann's mail. Bob must be told that no such mail exists,
        // whichever of the three requests he tries.
        RequestBase[] others = [new ReadNewMailRequest(key), new DeleteMailRequest(key), new ObtainMailAllRewardRequest(key)];
        Assert.All(others, request => Assert.Equal(NoSuchMailError, bob.Refusal(request)));
        Assert.Equal(MailRewardError, ann.Refusal(new DeleteMailRequest(key)));
        var chests = ann.Ask<ObtainMailAllRewardResponse>(new ObtainMailAllRewardRequest(key)).chestRewards!;
        Assert.Equal(gold + 70, ann.Player.AccountMoney);
        // One reward entry with an amount of 2 gives two chests, both already opening.
        Assert.Equal([EChestActiveStatus.IsOpening, EChestActiveStatus.IsOpening], chests.Select(static chest => chest.ActiveStatus));
        Assert.Equal(AlreadyReceivedError, ann.Refusal(new ObtainMailAllRewardRequest(key)));
        ann.Do(new DeleteMailRequest(key));
    }

    /// <summary>
    /// Keys rise by one, so with a welcome mail at key w the 52 new mails are w + 1 to w + 52. The
    /// oldest two of these are gone and w + 3 follows the welcome mail, which leaves 50 mails
    /// without rewards. The welcome mail is older than them all but stays, because it holds
    /// rewards.
    /// </summary>
    [Fact]
    public void OldMailMakesRoomForNewUnlessItHoldsRewards()
    {
        var ann = server.LogIn();
        var welcome = NewestOf(ann).Key;
        for (var i = 0; i < 52; i++) server.Run(() => server.Get<PostOffice>().Send(ann.Key, "EventReward"));

        Assert.Equal([welcome, welcome + 3], ann.Data.playerMail!.Keys.Take(2));
    }

    [Fact]
    public void GiftsGoToFriendsOnlyAndCostOneEach()
    {
        var (ann, bob, stranger) = (server.LogIn(), server.LogIn(), server.LogIn());
        server.Run(() => server.Get<Friendships>().Add(ann.Key, bob.Key));
        // Ann has neither the item nor enough battles at this point, and the missing item is what
        // gets reported.
        Assert.Equal(ShareGift_CantFindThePlayerItem, ann.Refusal(new UserSendShareGiftRequest("", Gift, [bob.Key])));
        Give(ann, 1);
        // Reaches the required number of battles, so that the refusals below come from the
        // receivers and not from a sender who is too new.
        ann.Change(static data => data.playerDBEntity!.TotalPlayCount = Battles);
        // A stranger, ann herself and the same friend twice are all treated as a wrong number of
        // receivers. None of these attempts may use up her single gift, which is still needed
        // below.
        List<string>[] wrong = [[stranger.Key], [ann.Key], [bob.Key, bob.Key]];
        Assert.All(wrong, keys => Assert.Equal(ShareGift_ReceiversCountNotMatch, ann.Refusal(new UserSendShareGiftRequest("", Gift, keys))));
        Assert.Equal(ShareGift_SendToNobody, ann.Refusal(new UserSendShareGiftRequest("", Gift)));

        // A player's text that imitates the server's own localization tag must arrive as typed and
        // not be translated into a system message.
        const string Forged = "<MorviaLocalizeTag>MailContent,Welcome</MorviaLocalizeTag>";
        ann.Do(new UserSendShareGiftRequest(Forged, Gift, [bob.Key]));
        var mail = bob.WaitFor<ReceiveMailEvent>().Mail!;
        Assert.Equal((ann.Key, Forged, "GoldBoostHour"), (mail.SendPlayer, mail.LocalizedContent, mail.RewardListInMail.Single().strParam));
        // The gift has been spent, and the code now differs from the one for a player without the
        // item.
        Assert.Equal(ShareGift_SendToOutOfOwnerGift, ann.Refusal(new UserSendShareGiftRequest("", Gift, [bob.Key])));
    }

    /// <summary>
    /// The loop runs Most + 1 times with a new friend each time, so only the receiver's daily limit
    /// can be reached. The first Most gifts arrive, and the last is refused until the date moves on
    /// by a day. Each friend owns one gift, so the successful sending also proves that the refusals
    /// before it cost nothing.
    /// </summary>
    [Fact]
    public void GiftsNeedSomeBattlesAndAPersonGetsSoManyADay()
    {
        var ann = server.LogIn();
        for (var sent = 0; sent <= Most; sent++)
        {
            var friend = server.LogIn();
            server.Run(() => server.Get<Friendships>().Add(ann.Key, friend.Key));
            Give(friend, 1);
            Assert.Equal(ShareGift_SenderTooNew, friend.Refusal(new UserSendShareGiftRequest("", Gift, [ann.Key])));
            friend.Change(static data => data.playerDBEntity!.TotalPlayCount = Battles);
            if (sent < Most) friend.Do(new UserSendShareGiftRequest("", Gift, [ann.Key]));
            else
            {
                Assert.Equal(ShareGift_ReceiverHasEnough, friend.Refusal(new UserSendShareGiftRequest("", Gift, [ann.Key])));
                server.MoveDate(TimeSpan.FromDays(1));
                friend.Do(new UserSendShareGiftRequest("", Gift, [ann.Key]));
            }
        }
    }

    /// <summary>
    /// The two veterans share a union and the stranger has none. The checks go from not being a
    /// member, through being a member without rank, to a leader with a wrong receiver or a text
    /// that is too long.
    /// </summary>
    [Fact]
    public void OnlyLeadersWriteToTheirUnionAndOnlyToItsMembers()
    {
        var (ann, bob, stranger) = (server.LogIn(AccountStage.Veteran), server.LogIn(AccountStage.Veteran), server.LogIn());
        Assert.Equal(NotUnionMemberError, stranger.Refusal(new SendMailRequest([bob.Key], "Hi")));
        Assert.Equal(NoAuthorityError, ann.Refusal(new SendMailRequest([bob.Key], "Hi")));
        // Changes the title on the server, because only the effect of the rank is tested here and
        // not how it is earned.
        server.Run(() => server.Get<Unions>().Of(server.Server.Accounts[ann.Key])!.Member(ann.Key)!.Title = UnionTitle.Co_leader);
        // One outsider among the receivers is enough to refuse the whole mail.
        Assert.Equal(NotUnionMemberError, ann.Refusal(new SendMailRequest([bob.Key, stranger.Key], "Hi")));
        Assert.Equal(MessageNotValidError, ann.Refusal(new SendMailRequest([bob.Key], new string('x', 201))));

        ann.Do(new SendMailRequest([bob.Key], "Hi", "Boss at eight"));
        Assert.Equal("Boss at eight", NewestOf(bob).Content);
    }

    [Fact]
    public void TheOperatorReadsWhatPlayersWriteAndAnswers()
    {
        var ann = server.LogIn();
        Assert.Equal(MessageNotValidError, ann.Refusal(new UserSendMailToAdminRequest(" ")));
        ann.Do(new UserSendMailToAdminRequest("My die is square"));

        // Players' letters are stored under the receiver "Admin". The time window is built around
        // the server's clock, which tests can move, and not the machine's.
        var inbox = ann.Ask<GetPlayersMailResponse>(new GetPlayersMailRequest(["Admin"], server.Now.AddHours(-1), server.Now.AddHours(1))).mails!;
        Assert.Equal((ann.Key, "My die is square"), (inbox.Single().SendPlayer, inbox.Single().Content));
        ann.Do(new SendMailAdminRequest(new SendMailData { sender = "Admin", receivers = [ann.Key], title = "They all are" }));
        Assert.Equal("They all are", NewestOf(ann).Title);
        Assert.NotEmpty(ann.Ask<Test_SendSomeMailResponse>(new Test_SendSomeMailRequest(1)).Mail!.RewardListInMail);
    }

    [Fact]
    public void WhatPlayersWriteToTheOperatorAppearsOnTheConsoleTwentyTimesADay()
    {
        List<string> console = [];
        // Needs a server of its own, because the log is passed in as an option when the server is
        // made. Each line of information lands in the list.
        using var logged = new TestServer(options => options with { Log = options.Log with { Info = console.Add } });
        var ann = logged.LogIn();
        // The text contains a line break and an escape character, and each becomes one space on
        // the console. This gives two spaces before "[31msquare" and keeps a player from starting
        // new lines or changing colours there.
        for (var sent = 0; sent < 20; sent++) ann.Do(new UserSendMailToAdminRequest("My die\nis \e[31msquare"));
        Assert.Equal(OperatorHasEnough, ann.Refusal(new UserSendMailToAdminRequest("And my board is round")));

        // Exactly 20 lines are expected, so the refused letter must not have been logged either.
        Assert.Equal(Enumerable.Repeat($"{ann.Player.AccountName} ({ann.Key}) writes: My die is  [31msquare", 20), console);
        logged.MoveDate(TimeSpan.FromDays(1));
        ann.Do(new UserSendMailToAdminRequest("And my board is round"));
    }

    /// <summary>
    /// Ann starts one point below the arena that begins at 100 and wins. With a highest rating of
    /// 99 the arena is new to her and brings one mail; with 150 she has been there before and gets
    /// none.
    /// </summary>
    [Theory]
    [InlineData(99, 1)]
    [InlineData(150, 0)]
    public void ANewArenaSendsItsMailOnlyTheFirstTime(int highestRating, int mails)
    {
        var (ann, bob) = (server.LogIn(), server.LogIn());
        ann.Change(data =>
        {
            data.playerDBEntity!.ELO = 99;
            data.playerDBEntity.HighestELO = highestRating;
        });
        bob.Change(static data => data.playerDBEntity!.ELO = 99);
        using var winner = new TestFighter(server, ann).Search();
        using var loser = new TestFighter(server, bob).Search();
        loser.PlayUntil(() => loser.HasTurn);
        // Conceding ends the battle with a certain winner, so the result doesn't depend on cards
        // or dice.
        loser.Try(new ConcedePIAction(loser.Seat, EConcedeAction.WantToConcede));
        winner.PlayToEnd();

        Assert.True(ann.Player.ELO >= 100);
        Assert.Equal(mails, ann.Data.playerMail!.Values.Count(static mail => mail.Title.Contains("NewArena,2")));
    }

    /// <summary>
    /// Two different requests accept an invitation code, and using either one must block the other
    /// for the same player. Each use is recorded on both sides and counts towards the owner's
    /// mission chain.
    /// </summary>
    [Fact]
    public void ACodeWorksOnceByEitherRouteAndMovesItsOwnersTrack()
    {
        var (owner, ann, bob) = (server.LogIn(), server.LogIn(), server.LogIn());
        var code = owner.Player.invitationCode;
        Assert.Matches("^[2-9A-HJ-NP-Z]{4}$", code);
        Assert.Equal(InvalidInvitationCode, owner.Refusal(new EnterInvitationCodeRequest(code)));
        Assert.Equal(InvalidInvitationCode, ann.Refusal(new InputInvitationCodeRequest(null)));
        Assert.Equal(NoSuchInvitationCodeError, ann.Refusal(new InputInvitationCodeRequest("0000")));
        Assert.Equal(NoSuchInvitationCodeError, ann.Refusal(new EnterInvitationCodeRequest("0")));
        // The rating limit applies to this route: bob is refused here but accepted through
        // InputInvitationCodeRequest below.
        bob.Change(static data => data.playerDBEntity!.ELO = 300);
        Assert.Equal(ArenaLevelExceed, bob.Refusal(new EnterInvitationCodeRequest(code)));

        ann.Do(new EnterInvitationCodeRequest(code));
        Assert.Contains("CodeEntered", NewestOf(ann).Title);
        // Ann hasn't chosen a name yet, so the owner hears nothing of her until she does. Bob
        // picks his name first, and so his friend request arrives together with the code.
        Assert.Empty(owner.TakeEvents<SendAddFriendEvent>());
        ann.Do(new ChangePlayerNameRequest("Anna"));
        Assert.Equal("Anna", owner.WaitFor<SendAddFriendEvent>().NewFriendSmallPlayerData!.tinyData!.playerName);
        bob.Do(new ChangePlayerNameRequest("Bob"));
        Assert.Equal("silver", bob.Ask<InputInvitationCodeResponse>(new InputInvitationCodeRequest(code)).chest!.ChestTypeID);
        Assert.Equal(bob.Key, owner.WaitFor<SendAddFriendEvent>().NewFriendSmallPlayerData!.playerKey);
        Assert.Equal(2, owner.Data.playerMail!.Values.Count(static mail => mail.Title.Contains("CodeUsed")));
        // The owner's list keeps the order of use, while each newcomer's list holds just the
        // owner.
        Assert.Equal([ann.Key, bob.Key], owner.Data.invitationCodeList!);
        Assert.All([ann, bob], newcomer => Assert.Equal([owner.Key], newcomer.Data.invitationCodeList!));
        Assert.Equal(AlreadyUsedInvitation, ann.Refusal(new InputInvitationCodeRequest(code)));
        Assert.Equal(AlreadyUsedInvitation, bob.Refusal(new EnterInvitationCodeRequest(code)));

        Assert.Equal(2, owner.TakeEvents<InputInvitationCodeEvent>().Count);
        // Two uses allow one reward. The second attempt must be refused, whatever the code.
        owner.Do(new ReceiveMissionChainRewardRequest(EMissionChainType.InvitationCode));
        owner.Refusal(new ReceiveMissionChainRewardRequest(EMissionChainType.InvitationCode));
    }

    /// <summary>
    /// Ann's account is made five days old. Each call logs in again and lets 20 minutes pass; the
    /// first two bring one newcomer each and the third none. The calls run from left to right, so
    /// the expected values follow the order of the logins.
    /// </summary>
    [Fact]
    public void NowAndThenANewcomerEntersTheCodeOfWhoPlaysAlone()
    {
        var ann = server.LogIn();
        ann.Change(data => data.playerDBEntity!.registerTime -= TimeSpan.FromDays(5));
        int LogInAgainAndPlay()
        {
            ann.Reconnect();
            server.Step(TimeSpan.FromMinutes(20));
            return ann.Data.missionChain![EMissionChainType.InvitationCode].NowProgress;
        }

        Assert.Equal([1, 2, 2], [LogInAgainAndPlay(), LogInAgainAndPlay(), LogInAgainAndPlay()]);
        Assert.Equal(2, ann.Data.playerMail!.Values.Count(static mail => mail.Title.Contains("CodeUsed")));
    }
}
