/*
 * Follows unions from founding to their end: who gets in, how they are found by name, what friends
 * see, and how computer accounts join, greet and answer. Most steps are requests from clients,
 * followed by a look at the server's data or at the events that arrived. Services are called
 * directly where a request would not produce the state needed, such as a full union or an old
 * database. Several tests stop or restart the server, and then the client has to reconnect before
 * it is used again.
 */
using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

public sealed class UnionMembershipTests : UnionFixture
{
    [Fact]
    public void AUnionsTermsDecideWhoGetsIn()
    {
        var (ann, leader) = (Person(), Person());
        int picky = Found(leader, "Picky", UnionJoinType.NeedAdmission), full = Found(Person(), "Full");
        Server.Run(() =>
        {
            // Repeats the founder's entry under the keys "1", "2" and so on until the union counts
            // as full. Each key is the current number of members, so it changes with each entry
            // added.
            var union = Server.Get<Unions>().Find(full)!;
            while (!union.Data.IsFull) union.Data.unionMembers[$"{union.MemberKeys.Count}"] = union.Data.unionMembers.Values.First();
        });

        Assert.Equal(NoSuchUnionError, ann.Refusal(new JoinUnionRequest(-1)));
        Assert.Equal(MemberReachLimitError, ann.Refusal(new JoinUnionRequest(full)));
        Assert.Equal(ConstraintNotMatchError, ann.Refusal(new JoinUnionRequest(Found(Person(), "Shut", UnionJoinType.RejectAll))));
        Assert.Equal(ConstraintNotMatchError, ann.Refusal(new JoinUnionRequest(Found(Person(), "Strong", trophies: 500))));
        // This account skips the fixture's setup, so it is turned away even by a union that takes
        // applications.
        Assert.Equal(ConstraintNotMatchError, Server.LogIn().Refusal(new JoinUnionRequest(picky)));

        // A link that the leader never sent is only an application.
        var applied = ann.Ask<JoinUnionResponse>(new JoinUnionRequest(picky, "", isInvited: true, leader.Key));
        Assert.Equal((SuccessPendingUnionMessageSend, null, null), (applied.Result, applied.unionData, applied.memberData));
        Assert.Equal(AlreadySendToThisUnionError, ann.Refusal(new JoinUnionRequest(picky)));

        ann.Do(new JoinUnionRequest(Found(Person(), "Open")));
        // Joining elsewhere withdraws the application to the first union, along with its line in
        // the log.
        Assert.Equal((0, 0), (UnionOf(leader).pendingMember.Count, UnionOf(leader).unionLogData.Count));
    }

    [Fact]
    public void AnInvitationOpensAClosedUnionUntilAnOfficerRemovesThePlayer()
    {
        var (ann, leader) = (Person(), Person());
        Server.Run(() => Server.Get<Friendships>().Add(ann.Key, leader.Key));
        // The same request is sent each time, so only the invitation's state can change the
        // answer. The union rejects everyone and asks for 500 trophies, which an invitation
        // overrides.
        var join = new JoinUnionRequest(Found(leader, "Shut", UnionJoinType.RejectAll, trophies: 500), "", isInvited: true, leader.Key);
        Assert.Equal(InviterNotValid, ann.Refusal(join));
        Invite();
        Assert.Equal(SuccessDirectJoinUnion, ann.Ask<JoinUnionResponse>(join).Result);

        leader.Do(new KickMemberRequest(ann.Key));
        Assert.Equal(InviterNotValid, ann.Refusal(join));
        // A stay in another union must not bring the used invitation back to life.
        ann.Do(new JoinUnionRequest(Found(Person(), "Open")));
        ann.Do(new LeaveUnionRequest());
        Assert.Equal(InviterNotValid, ann.Refusal(join));

        Server.MoveDate(TimeSpan.FromMinutes(1));
        Invite();
        Assert.Equal(SuccessDirectJoinUnion, ann.Ask<JoinUnionResponse>(join).Result);

        // The invitation is a private message that holds a link. The union is identified by the
        // key in that link, and the inviter by the leader who sends it.
        void Invite() => leader.Do(new SendMessageRequest(
            [ann.Key], MessageChannel.Private, Server.Run(() => UrlBuildAndParse.GenerateInviteToUnionURL(join.unionKey, leader.Key, ""))));
    }

    [Fact]
    public void AComputerOfficerAcceptsAnApplicationThatOutlivedARestart()
    {
        var ann = Person();
        var found = ann.Ask<SearchUnionResponse>(new SearchUnionRequest("", new() { canJoinOnly = true })).unions!.Values;
        Assert.All(found, static union => Assert.Equal(0, union.unionDB!.TrophyRequired));
        ann.Do(new JoinUnionRequest(found.First(static union => union.unionDB!.JoinType == (int)UnionJoinType.NeedAdmission).unionDB!.UnionKey, "Hello"));

        // The application has to be read back from the database, because the officer answers only
        // after the restart.
        Server.Restart();
        ann.Reconnect();
        Server.Step(TimeSpan.FromSeconds(60));

        var accepted = ann.TakeEvents<UpdateUnionDataEvent>().Single(static update => update.type == UnionEventType.AcceptJoin);
        Assert.Equal(ann.Key, accepted.memberData!.memberDBEntity!.MemberKey);
        // Accepting removes the application's line, and the applicant's log then holds at least
        // one chat line.
        Assert.DoesNotContain(accepted.unionData!.unionLogData.Values, static log => log is UnionPendingLogData);
        Assert.Contains(accepted.unionData.unionLogData.Values, static log => log.GetLogType() == ChatLogType.Chat);
    }

    [Theory]
    [InlineData("lucky six")]
    [InlineData("幸運六點")]
    public void AComputerUnionIsFoundByTheNameThatTheReaderSees(string text)
    {
        // The English text is lower case and stops short of the full name, and the other is in
        // Chinese; both must lead to the one union.
        var found = Person().Ask<SearchUnionResponse>(new SearchUnionRequest(text)).unions!.Values;
        Assert.Equal("Lucky Sixes", Assert.Single(found).unionDB!.Name);
    }

    [Fact]
    public void AFileOfAnEarlierVersionFindsComputerUnionsByTheirOtherNames()
    {
        var ann = Person();
        ann.Do(new SearchUnionRequest(""));
        // Rebuilds the table in an older layout and gives every union the name 'lucky sixes',
        // while the records stay untouched. The rename comes first because the new table needs the
        // name, and the old rows are the source of the copy.
        Server.Run(() => Server.Server.Database.Write("""
            ALTER TABLE unions RENAME TO later;
            CREATE TABLE unions (key PRIMARY KEY NOT NULL, record BLOB NOT NULL, name, members, trophies, is_open, points_today);
            INSERT INTO unions SELECT key, record, 'lucky sixes', members, trophies, is_open, points_today FROM later;
            DROP TABLE later;
            """));
        Server.Restart();
        ann.Reconnect();

        // The stored column held no Chinese text, so a single match means that the names were
        // worked out anew after the restart.
        Assert.Single(ann.Ask<SearchUnionResponse>(new SearchUnionRequest("幸運六點")).unions!);
    }

    [Fact]
    public void FriendsFollowAPlayersUnion()
    {
        var (ann, bo, leader) = (Person(), Person(), Person());
        Server.Run(() => Server.Get<Friendships>().Add(ann.Key, bo.Key));

        ann.Do(new JoinUnionRequest(Found(leader)));
        Assert.Equal("Dice Friends", SeenByBo());
        leader.Do(new EditUnionSettingRequest(Settings("Dice Foes"), true));
        Assert.Equal("Dice Foes", SeenByBo());
        ann.Do(new LeaveUnionRequest());
        Assert.Null(SeenByBo());

        // Taking events empties the queue, and Last throws on an empty one. Each call therefore
        // also proves that the step before it sent bo a new friend list.
        string? SeenByBo() => bo.TakeEvents<GetFriendListEvent>().Last().friendDic![ann.Key].unionDBEntity?.Name;
    }

    [Fact]
    public void AComputerMemberGreetsANewcomerInTheLanguageOfEachReader()
    {
        var ann = Person();
        var open = ann.Ask<SearchUnionResponse>(new SearchUnionRequest("", new() { canJoinOnly = true })).unions!.Values
            .First(static union => union.unionDB!.JoinType == (int)UnionJoinType.AcceptAll);
        ann.Do(new JoinUnionRequest(open.unionDB!.UnionKey));
        Server.Step(TimeSpan.FromSeconds(20));

        // The line with the highest key is the newest, so nothing may be written to the log after
        // the greeting.
        var greeting = UnionOf(ann).unionLogData.Values.OfType<UnionChatLogData>().MaxBy(static log => log.LogKey)!.Message;
        foreach (var language in Localizer.Languages)
        {
            // Reads the one stored message as a player of each language would. The message must
            // turn into one of that language's welcome lines with ann's name filled in, so it
            // can't be stored as finished text.
            using var reader = new GameContext(TimeProvider.System, seed: 0, GameContent.Tables) { Language = language }.Enter();
            Assert.Contains(LocalizeTagConverter.ConvertToWrappingText(greeting), Localizer.GetLocalizationStartingWith("UnionMateLine", "Welcome_")
                .Select(line => string.Format(line, ann.Player.AccountName)));
        }
    }

    [Theory]
    [InlineData(UnionJoinType.AcceptAll, 12, 0)]
    [InlineData(UnionJoinType.NeedAdmission, 1, 11)]
    [InlineData(UnionJoinType.RejectAll, 1, 0)]
    public void ComputerAccountsComeToANewUnionWhileItsFounderIsAway(UnionJoinType joinType, int members, int applicants)
    {
        var ann = Person();
        // Founds the union by request, as Found makes one that no computer account joins. The fee
        // is taken from the 1000 coins.
        ann.Do(new CreateUnionRequest(Settings("Dice Friends", joinType)));
        Assert.Equal(1000 - Server.Run(static () => GameDefinitions.Instance.CREATE_UNION_FEE_QUANTITY), ann.Player.AccountMoney);

        Server.Stop();
        Server.Clock.MoveDate(TimeSpan.FromDays(400));
        Server.Start();
        ann.Reconnect();

        // Open unions gain 11 members beside the founder, 1 + 11 = 12. With admission the same 11
        // wait as applicants, and a closed union gets nobody.
        Assert.Equal((members, applicants), (UnionOf(ann).unionMembers.Count, UnionOf(ann).pendingMember.Count));
    }

    [Fact]
    public void TheLastMemberTakesTheUnionAndItsNameAway()
    {
        var (ann, bo) = (Person(), Person());
        var key = Found(ann, joinType: UnionJoinType.NeedAdmission);
        bo.Do(new JoinUnionRequest(key));

        // A leader may leave without naming a successor here, because bo has only applied and is
        // no member.
        ann.Do(new LeaveUnionRequest());

        Assert.Null(ann.Ask<GetOtherUnionInfoResponse>(new GetOtherUnionInfoRequest([key])).OtherUnionData);
        // Works only if the name is free again and bo's application no longer ties him to the
        // union.
        bo.Do(new CreateUnionRequest(Settings("Dice Friends")));
    }

    [Fact]
    public void AfterAComputerPlayerWasTurnedDownTheNextOneAppliesADayLater()
    {
        var ann = Person();
        var key = Found(ann, joinType: UnionJoinType.NeedAdmission);
        // Found leaves recruiting off, so it is started by hand.
        Server.Run(() => Server.Get<UnionMates>().StartRecruiting(Server.Get<Unions>().Find(key)!));
        Server.MoveDate(TimeSpan.FromMinutes(2));
        ann.Do(new DeterminePendingUnionMemberRequest(UnionOf(ann).pendingMember.Single(), 0, false));

        // Twenty hours after the refusal nobody has applied; five more make 25, past the full day.
        Server.MoveDate(TimeSpan.FromHours(20));
        Assert.Empty(UnionOf(ann).pendingMember);
        Server.MoveDate(TimeSpan.FromHours(5));
        Assert.NotEmpty(UnionOf(ann).pendingMember);
    }

    [Fact]
    public void AFullLogLosesItsOldestLineWhoeverWroteItAndAGiftOnlyWhenItHasExpired()
    {
        var ann = Person();
        var bo = Enter(Found(ann));
        bo.Do(new AddUnionLogRequest(new UnionChatLogData("Hello")));
        ann.Do(new GetNewSharedUnionGiftRequest());
        var gift = UnionOf(ann).sharedGifts.Keys.Single();
        // Bo's line and the gift are older than all of these lines. His line is dropped, but the
        // gift can still be taken.
        Write(UnionLogs.Capacity);
        Assert.Equal(UnionLogs.Capacity, UnionOf(ann).unionLogData.Count);
        Assert.DoesNotContain(UnionOf(ann).unionLogData.Values, log => log.SenderKey == bo.Key);
        ann.Do(new UnionGift_ReceiveGiftRequest(gift));

        // After two days the gift has expired, so a single new line is enough to push it out.
        Server.MoveDate(TimeSpan.FromDays(2));
        Write(1);
        Assert.Equal((UnionLogs.Capacity, 0), (UnionOf(ann).unionLogData.Count, UnionOf(ann).sharedGifts.Count));

        void Write(int lines) => Server.Run(() =>
        {
            var account = Server.Server.Accounts[ann.Key];
            for (var line = 0; line < lines; line++)
                Server.Get<UnionLogs>().Add(Server.Get<Unions>().Of(account)!, account.Player, ChatLogType.Chat, [$"{line}"]);
        });
    }
}
