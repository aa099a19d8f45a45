/*
 * Checks what each title may do in a union, and what outsiders and made-up content are refused.
 * The large test runs one table of requests for each actor, in order and against a single union,
 * so earlier rows shape the answers to later ones. The union's stored bytes are compared around
 * each refusal, to show that it changed nothing. The other tests take a rival leader, who has
 * every right but in another union, and a leader who sends invalid log entries and settings.
 */
using ProtoBuf;
using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

public sealed class UnionRightsTests : UnionFixture
{
    /// <summary>
    /// Short names keep the table readable; Yes also decides below whether a row may change the
    /// union.
    /// </summary>
    private const GameOPResultCode Yes = Success;
    private const GameOPResultCode Denied = NoAuthorityError;
    private const GameOPResultCode NoMember = NotUnionMemberError;

    /// <summary>The columns of the table.</summary>
    public enum Actor
    {
        Leader,
        CoLeader,
        Elder,
        Member,
        Stranger,
    }

    [Theory]
    [InlineData(Actor.Leader)]
    [InlineData(Actor.CoLeader)]
    [InlineData(Actor.Elder)]
    [InlineData(Actor.Member)]
    [InlineData(Actor.Stranger)]
    public void EveryRequestIsAnsweredAsTheTitleAllows(Actor who)
    {
        var (actor, applicant) = (Person(), Person());
        var leader = who == Actor.Leader ? actor : Person();
        var key = Found(leader, joinType: UnionJoinType.NeedAdmission);
        // Actor must run in the same order as UnionTitle, as the title is found by adding: Elder
        // is 2, so it becomes Leader + 2. The leader is already in, and the stranger stays out.
        if (who is not (Actor.Leader or Actor.Stranger)) Enter(key, UnionTitle.Leader + (int)who, actor);
        var (elder, member) = (Enter(key, UnionTitle.Elder), Enter(key));
        applicant.Do(new JoinUnionRequest(key, "Hello"));
        elder.Do(new GetNewSharedUnionGiftRequest());
        // The elder owns the request and the gift, so both exist whoever the actor is. The rows
        // then use them up: once a member has cancelled the request, collecting it finds no
        // record. Near the end LeaveUnionRequest names the elder, yet it is the actor who leaves,
        // which is why the last row finds no such member for all but the leader.
        var (request, gift, card) = (AskForCard(elder).Key, UnionOf(elder).sharedGifts.Keys.Single(), CommonCardOf(actor));

        (RequestBase Request, GameOPResultCode[] Expected)[] table =
        [
            (new SearchUnionRequest("Dice Friends"), Members(AlreadyInUnionError, Yes)),
            (new GetOtherUnionInfoRequest([key]), Members(Yes, Yes)),
            (new JoinUnionRequest(key, "", isInvited: true, applicant.Key), Members(AlreadyInUnionError, InviterNotValid)),
            (new CreateUnionRequest(Settings("dice friends")), Members(AlreadyInUnionError, DuplicateUnionNameError)),
            (new AddUnionLogRequest(new UnionChatLogData("Hi")), Members(Yes, NoMember)),
            (new GetUnionLogRequest(), Members(Yes, NoMember)),
            (new ReadUnionMsgRequest(), Members(Yes, NoMember)),
            (new ReadUnionCardMsgRequest(), Members(Yes, NotInUnionError)),
            (new UnionGift_ReceiveGiftRequest(gift), Members(Yes, NotInUnionError)),
            (new GetNewSharedUnionGiftRequest(), Members(Yes, NotInUnionError)),
            (new UnionCard_DonateCardRequest(request), Members(Yes, NotInUnionError)),
            (new DonateCardRequest(request), Members(Yes, NoMember)),
            (new CancelCardRequestRequest(request), Members(Yes, NotInUnionError)),
            (new UnionCard_ReceiveCardRequest(request), Members(UnionCard_ReceiveReward_NoRecord, NotInUnionError)),
            (new AskForCardRequest(card), Members(Yes, NoMember)),
            (new ResetCardRequestCooldownRequest(), Members(NoNeedToResetCooldownError, NoNeedToResetCooldownError)),
            (new UnionCard_ResetCooldownRequest(1), Members(Yes, NotInUnionError)),
            (new UnionCard_AskCardRequest(card), Members(Yes, NotInUnionError)),
            (new DeterminePendingUnionMemberRequest(applicant.Key, 0, true), [Yes, Yes, Yes, Denied, NoMember]),
            (new EditUnionSettingRequest(Settings("Dice Friends", trophies: 100)), [Yes, Yes, Denied, Denied, NoMember]),
            (new EditUnionSettingRequest(Settings("New name"), isEditName: true), [Yes, Denied, Denied, Denied, NoMember]),
            (new KickMemberRequest(leader.Key), [Denied, Denied, Denied, Denied, NoMember]),
            (new KickMemberRequest(member.Key), [Yes, Yes, Yes, Denied, NoMember]),
            (new ChangeTitleRequest(leader.Key, UnionTitle.Member), [Denied, Denied, Denied, Denied, NoSuchMemberError]),
            (new ChangeTitleRequest(actor.Key, UnionTitle.Leader), [Denied, Denied, Denied, Denied, NoSuchMemberError]),
            (new ChangeTitleRequest(elder.Key, (UnionTitle)9), [CantPromoteError, CantPromoteError, Denied, Denied, NoSuchMemberError]),
            (new ChangeTitleRequest(elder.Key, UnionTitle.Member), [Yes, Yes, Denied, Denied, NoSuchMemberError]),
            (new LeaveUnionRequest(elder.Key), [HasToChangeLeadershipFirstError, Yes, Yes, Yes, NoMember]),
            (new ChangeTitleRequest(elder.Key, UnionTitle.Leader), [Yes, NoSuchMemberError, NoSuchMemberError, NoSuchMemberError, NoSuchMemberError]),
        ];

        // Assert.All goes on after a failed row and reports all failures together. Since rows
        // build on each other, the first one reported is the one to look at.
        Assert.All(table, row =>
        {
            // The actor's number picks the column, so each row needs five results in the order of
            // Actor.
            var (expected, before) = (row.Expected[(int)who], Stored());
            Assert.Equal(expected, expected == Yes ? actor.Ask<ResponseBase>(row.Request).ResultCode : actor.Refusal(row.Request));
            // Successful rows are left out, as they may change the union.
            if (expected != Yes) Assert.Equal(before, Stored());
        });
        // Fails both when the handover leaves two leaders and when the elder has dropped out,
        // because UnionOf would then be empty.
        Assert.Single(UnionOf(elder).unionMembers.Values, static left => left.memberDBEntity!.Title == UnionTitle.Leader);

        // Spreads one answer over the four titles and puts the stranger's last.
        static GameOPResultCode[] Members(GameOPResultCode all, GameOPResultCode stranger) => [all, all, all, all, stranger];

        // Serializes the whole union, so a change in any stored field shows up without naming the
        // fields.
        byte[] Stored() => Server.Run(() =>
        {
            using var bytes = new MemoryStream();
            Serializer.Serialize(bytes, Server.Get<Unions>().Peek(key));
            return bytes.ToArray();
        });
    }

    [Fact]
    public void TheLeaderOfAnotherUnionHasNoSayAndSeesNoInnerLife()
    {
        var (ann, rival, applicant) = (Person(), Person(), Person());
        var key = Found(ann, joinType: UnionJoinType.NeedAdmission);
        Found(rival, "Rivals");
        applicant.Do(new JoinUnionRequest(key, "Hello"));
        ann.Do(new GetNewSharedUnionGiftRequest());
        var request = AskForCard(ann).Key;

        // Looked up in the rival's own union, ann, the applicant, the request and the gift don't
        // exist, so the answers say "not found" instead of "denied".
        Assert.Equal(NoSuchMemberError, rival.Refusal(new KickMemberRequest(ann.Key)));
        Assert.Equal(PendingRecordNotFoundError, rival.Refusal(new DeterminePendingUnionMemberRequest(applicant.Key, 0, true)));
        Assert.Equal(NoSuchAskingRecordError, rival.Refusal(new UnionCard_DonateCardRequest(request)));
        Assert.Equal(UnionNotSuchGiftRecordError, rival.Refusal(new UnionGift_ReceiveGiftRequest(UnionOf(ann).sharedGifts.Keys.Single())));
        Assert.Equal(DuplicateUnionNameError, rival.Refusal(new EditUnionSettingRequest(Settings("DICE FRIENDS"), isEditName: true)));
        // A repeated key counts once and unknown keys are left out, so four keys give one union.
        var seen = rival.Ask<GetOtherUnionInfoResponse>(new GetOtherUnionInfoRequest([key, key, -1, int.MaxValue])).OtherUnionData!.Values.Single();
        // Ann's union does hold an applicant, a gift and a card request at this point; outsiders
        // are shown the member alone.
        Assert.Equal((1, 0, 0, 0, 0),
            (seen.unionMembers.Count, seen.unionLogData.Count, seen.askingCards.Count, seen.sharedGifts.Count, seen.pendingMember.Count));
        Assert.Empty(rival.TakeEvents<AddUnionLogEvent>());
    }

    [Fact]
    public void NobodyForgesAnEntryOrASetting()
    {
        var ann = Person();
        Found(ann);
        // Mixes missing and blank text, a line break, 91 characters, and kinds of entry that a
        // player can't write this way.
        UnionLogData?[] forged =
        [
            null, new UnionSystemLogData { TextId = "KickMember" }, new UnionPendingLogData("me"), new UnionEveryOneGiftLogData("1"),
            new UnionCardRequestLogData(1) { Message = "1" }, new UnionInviteUnionLogData { Message = "x" }, new UnionEmojiLogData("Vyx_Happy"),
            new UnionChatLogData("  "), new UnionChatLogData(new string('a', 91)), new UnionChatLogData("a\nb"), new UnionShareDeckLogData { Message = "text" },
            new UnionShareReplayLogData(Server.Run(static () => UrlBuildAndParse.GenerateShareReplayURL(new() { key = 77 }, default, "")), 77),
        ];
        Assert.All(forged, log => Assert.Equal(Denied, ann.Refusal(new AddUnionLogRequest(log))));

        (UnionDBEntity?, GameOPResultCode)[] settings =
        [
            (null, UnionNameTooShortError), (Settings("\u200B"), UnionNameTooShortError), (Settings("Thirteen long"), UnionNameInvalidError),
            (Settings("Night Owls"), DuplicateUnionNameError), (Settings("A", (UnionJoinType)7), ConstraintNotMatchError),
            (Settings("A", trophies: -1), ConstraintNotMatchError), (new() { Name = "A", IconName = "../Lobby/Union" }, ConstraintNotMatchError),
            (new() { Name = "A", IconName = "Badge01", Location = 99 }, ConstraintNotMatchError),
            (new() { Name = "A", IconName = "Badge01", Description = new string('a', 51) }, UnionDescriptionInvalidError),
        ];
        // Ann leads the union, so these refusals are due to the settings and not to her title. A
        // zero-width space counts as no name, and "Thirteen long" has 13 characters with its
        // space.
        Assert.All(settings, row => Assert.Equal(row.Item2, ann.Refusal(new EditUnionSettingRequest(row.Item1, isEditName: true))));

        ann.Do(new AddUnionLogRequest(new UnionChatLogData("Hi") { LogKey = 999, SenderKey = "1", SenderName = "Admin", LogTime = DateTime.MaxValue }));
        var line = ann.WaitFor<AddUnionLogEvent>().log!;
        // The server replaces the key, sender and time that the client filled in. Key 1 also shows
        // that none of the refused entries above took a place in the log.
        Assert.Equal((1, ann.Key, ann.Player.AccountName, Server.Now.Date), (line.LogKey, line.SenderKey, line.SenderName, line.LogTime.Date));

        // Without isEditName the request succeeds, but the new name is ignored and no diamonds are
        // spent.
        ann.Do(new EditUnionSettingRequest(Settings("Free rename")));
        Assert.Equal(("Dice Friends", 1000), (UnionOf(ann).unionDB!.Name, ann.Player.AccountDiamond));
    }
}
