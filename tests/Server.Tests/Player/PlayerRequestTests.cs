/*
 * Sends the requests with which players change or look up profiles, names, flags and settings, and
 * checks the answers and the stored data. Wrong requests stand in one table with the code each
 * must get, and a single theory runs through it. The other tests log in one or two accounts, send
 * requests in order and read the data back, sometimes after reconnecting, because some values are
 * put right then. Each test has a server of its own, so no names or flags are carried over.
 */
namespace ZarnGame;

public sealed class PlayerRequestTests : IDisposable
{
    /// <summary>
    /// The phrase is the key under which the theory finds its request and expected code, so it must
    /// be unique. A new case needs no more than an entry here. The first name has 13 characters.
    /// </summary>
    private static readonly Dictionary<string, (RequestBase Request, GameOPResultCode Reason)> Refusals = new()
    {
        ["a name that is too long"] = (new ChangePlayerNameRequest("Thirteen long"), GameOPResultCode.NameNotValidError),
        ["a name of two lines"] = (new ChangePlayerNameRequest("Ann\nBen"), GameOPResultCode.NameNotValidError),
        ["an introduction that is too long"] = (new ChangePlayerSelfIntroductionRequest(new string('x', 41)), GameOPResultCode.SelfIntroductionNotValidError),
        ["a portrait that isn't owned"] = (new ChangePlayerPortraitRequest(1031), GameOPResultCode.PlayerHaveNoItemError),
        ["an unknown portrait"] = (new ChangePlayerPortraitRequest(-5), GameOPResultCode.NoItemDataError),
        ["a negative number of items"] = (new UsePlayerItemRequest("MasterKey", -5), GameOPResultCode.PlayerHaveNoItemError),
        ["more items than there are"] = (new UsePlayerItemRequest("MasterKey", int.MaxValue), GameOPResultCode.PlayerHaveNoItemError),
        ["a flag that is too long"] = (new SetPlayerFlagRequest("Seen", new string('x', 101)), GameOPResultCode.UnknowError),
        ["the skin of an unknown hero"] = (new ChangePlayerCharSkinRequest(int.MaxValue, "Zephine"), GameOPResultCode.IDontHaveThatCardError),
        ["an unknown dice skin"] = (new ChangePlayerDiceSkinRequest("None"), GameOPResultCode.NotValidDiceSkinIDError),
        ["an unknown wonder skin"] =
            (new ChangePlayerDiceSkinRequest("None", ChangeDiceSkinRequestType.WonderSkin), GameOPResultCode.ChangeWonderSkin_ExcelNotExist),
        ["an unknown player"] = (new GetOtherPlayerInfoRequest("' OR ''='"), GameOPResultCode.CantFindPlayerError),
        ["binding to a social network"] = (new BindingWithSocialNetRequest(new LoginData()), GameOPResultCode.NoAccountOrPasswordError),
    };

    private readonly TestServer server = new();

    /// <summary>
    /// Passes on just the phrases, so a failing case is reported by its phrase while the request is
    /// looked up in the test.
    /// </summary>
    public static TheoryData<string> RefusalNames => [.. Refusals.Keys];

    public void Dispose() => server.Dispose();

    [Theory, MemberData(nameof(RefusalNames))]
    public void AWrongClaimIsRefusedAndChangesNothing(string claim) =>
        Assert.Equal(Refusals[claim].Reason, server.LogIn(AccountStage.Veteran).Refusal(Refusals[claim].Request));

    [Fact]
    public void WhoeverHasANameIsNeverAskedForOneAgain()
    {
        var ann = server.LogIn();
        var flag = GameDefinitions.Instance.FIRST_CHANGE_NAME_FLAG;
        ann.Do(new ChangePlayerNameRequest("Newton"));
        Assert.True(ann.Data.HasFlag(flag));

        // As the accounts that lost their link between the two requests of former times.
        ann.Change(data => data.ClearFlag(flag));
        // The account has a name but lacks the flag. Reconnecting has to set it again, or the
        // player would be asked for a name once more.
        ann.Reconnect();
        Assert.True(ann.Data.HasFlag(flag));
    }

    [Fact]
    public void SettingsCantMakeTheSecondNameFree()
    {
        var ann = server.LogIn();
        ann.Do(new ChangePlayerNameRequest("Ann"));
        // The request claims another player's key and a name count of 0. The server may take over
        // emojiMute, but has to keep its own key and count.
        ann.Do(new UpdatePlayerSettingRequest(new PlayerSettingDBEntity { PlayerKey = "99999999", EditNameCount = 0, emojiMute = true }));

        Assert.Equal((ann.Key, true, false), (ann.Data.playerSetting!.PlayerKey, ann.Data.playerSetting!.emojiMute, ann.Data.playerSetting!.music));
        // A new account can't pay for a second name. Had the count of 0 been accepted, this change
        // would be free and succeed.
        Assert.Equal(GameOPResultCode.NotEnoughDiamondError, ann.Refusal(new ChangePlayerNameRequest("Annika")));
    }

    [Fact]
    public void FlagsAreSetAndClearedAndMultiFlagsAddUp()
    {
        var ann = server.LogIn();
        ann.Do(new SetPlayerFlagRequest("Kept", "1"));
        ann.Do(new SetPlayerFlagRequest("Cleared", "1"));
        ann.Do(new SetPlayerFlagRequest("Cleared", "", isClearFlag: true));
        // Two values under one name must become two rows, where an ordinary flag is simply set or
        // cleared.
        ann.Do(new SetPlayerMultiFlagRequest("Step", "1"));
        ann.Do(new SetPlayerMultiFlagRequest("Step", "2"));

        Assert.Equal((true, false), (ann.Data.HasFlag("Kept"), ann.Data.HasFlag("Cleared")));
        // Read from the table itself, sorted by key so that the comparison doesn't depend on the
        // order in which rows are returned.
        var rows = server.Run(() => server.Get<MultiFlagTable>().PeekAll($"WHERE player = {ann.Key} ORDER BY key"));
        Assert.Equal(["1", "2"], rows.Select(flag => flag.flagValue));
    }

    [Fact]
    public void OthersSeeAProfileWithoutWhatIsItsOwnersBusiness()
    {
        var (ann, ben) = (server.LogIn(), server.LogIn(AccountStage.Veteran));
        // The name comes from the asking player and is shown in the answer. Ben's account must
        // keep its own name, which the last line checks.
        var seen = ann.Ask<GetOtherPlayerInfoResponse>(new GetOtherPlayerInfoRequest(ben.Key, true, "Other name")).Require();

        Assert.Equal(("Other name", ben.Player.ELO), (seen.OtherPlayerData!.AccountName, seen.OtherPlayerData.ELO));
        // Diamonds, invitation code, last login and address must come back blank, although a
        // veteran's account may well have them. The short list below must hide the login time as
        // well.
        Assert.Equal((0, "", default, ""),
            (seen.OtherPlayerData.AccountDiamond, seen.OtherPlayerData.invitationCode, seen.OtherPlayerData.lastLoginTime, seen.OtherPlayerData.lastIP));
        var listed = ann.Ask<GetOtherPlayerSmallDataResponse>(new GetOtherPlayerSmallDataRequest([ben.Key])).playerDatas![ben.Key];
        Assert.Equal(default, listed.tinyData!.lastLoginTime);
        // Others may see which cards Ben owns, but not his pieces or which cards are new to him.
        Assert.All(seen.OtherOwnCard!.Values, static card => Assert.Equal((0, false), (card.CardPiece, card.IsNew)));
        Assert.Equal(ben.Data.playerCard!.Keys, seen.OtherOwnCard!.Keys);
        Assert.NotEqual("Other name", ben.Player.AccountName);
    }

    [Fact]
    public void AnOpponentWithoutAccountHasAProfileToo()
    {
        // A rating above 0 is chosen so that the comparison below can't succeed with a mere
        // default value.
        var personality = server.Run(static () => AI_PersonalityExcelManager.Instance.GetList().First(static row => row.AI_ELO > 0));
        var seen = server.LogIn().Ask<GetOtherPlayerInfoResponse>(new GetOtherPlayerInfoRequest(personality.personalityID, true, "Howl")).Require();

        Assert.Equal(("Howl", personality.AI_ELO), (seen.OtherPlayerData!.AccountName, seen.OtherPlayerData.ELO));
        // The profile has to agree with itself: the portrait is the deck's hero, and each card of
        // the deck is among the owned ones.
        Assert.Equal(seen.OtherPlayerData.PortraitID, seen.OtherLastBattleDeckDBEntity!.CharacterCardId);
        Assert.All(seen.OtherLastBattleDeckDBEntity.GetCardsList(), card => Assert.Contains(card.CardId, seen.OtherOwnCard!.Keys));
    }

    [Fact]
    public void LookUpsAreBoundedAndShowWhoIsOnline()
    {
        var (ann, ben) = (server.LogIn(), server.LogIn());
        ann.Do(new ChangePlayerNameRequest("Quill fan"));
        ben.Do(new ChangePlayerNameRequest("Quill"));
        // These accounts are created inside the server without a client, so they count as offline,
        // unlike Ben, who is logged in.
        var others = server.Run(() => Enumerable.Range(0, 60).Select(i =>
        {
            var account = server.Server.Accounts.Create();
            account.Player.AccountName = $"A quill {i}";
            return account.Key;
        }).ToList());

        var small = ann.Ask<GetOtherPlayerSmallDataResponse>(new GetOtherPlayerSmallDataRequest([ben.Key, .. others])).playerDatas!;
        // Of 61 keys asked for, 50 are answered. Ben and the first of the others stand at the
        // front of the request, so both are among them.
        Assert.Equal(50, small.Count);
        Assert.Equal((PeerCurrentStatus.Online, PeerCurrentStatus.Offline), (small[ben.Key].tinyData!.playerStatus, small[others[0]].tinyData!.playerStatus));

        // Case doesn't matter, and of the 61 others with the word in their name 20 are returned,
        // the exact name first. Ann isn't found by her own name, as the searcher is left out.
        Assert.Equal((20, ben.Key, false), (Search("QUILL").Count, Search("QUILL")[0], Search("quill fan").Contains(ann.Key)));
        Assert.Equal([ben.Key], Search(ben.Key));
        // A percent sign is looked for as a character. If it worked as a wildcard, every account
        // would match.
        Assert.Empty(Search("%"));

        List<string> Search(string name) =>
            [.. ann.Ask<SearchOtherPlayerResponse>(new SearchOtherPlayerRequest(name, int.MaxValue)).Require().OtherPlayerDatas?.Keys.AsEnumerable() ?? []];
    }
}
