/*
 * Plays, lists and plays back battles to check what the replay store keeps, shows and drops. List
 * and Detail ask for replays as a client does, and PlayBack runs a battle from a replay's own
 * settings and list, so that its outcome can be compared with the recorded one. Some tests also
 * write to the server's tables, to set scores and ratings or to add bare replays. Keys in a new
 * store count up from 1, which is why key 11 serves as proof that no eleventh battle was recorded.
 */
namespace ZarnGame;

public sealed class ReplayStoreTests : RoomTest
{
    private static GetListReplayResponse List(TestClient client, EReplayListType type, int arenaLevel = 1) =>
        client.Ask<GetListReplayResponse>(new GetListReplayRequest(new() { replayType = type, arenaLv = arenaLevel, limit = 10 })).Require();

    private static CompleteBattleReplay Detail(TestClient client, int key) =>
        client.Ask<GetReplayDetailResponse>(new GetReplayDetailRequest(key, true)).Require().replay!;

    private FollowingBattle PlayBack(CompleteBattleReplay replay) => Follow(Server.Run(replay.getFullBattleSetting), replay.GetPIAList());

    [Fact]
    public void AFinishedBattleIsListedPlaysBackAndCountsViewsLikesAndShares()
    {
        var fighter = Fighter(elo: 550).Search();
        var key = fighter.PlayToEnd().Find<BattleConclusion_Replay>()!.replayRecordKey;
        // After the restart the replay has to come from storage, for the list as well as for the
        // playback.
        Server.Restart();
        var (owner, viewer) = (fighter.Client, Server.LogIn());
        owner.Reconnect();

        var list = List(owner, EReplayListType.Self, arenaLevel: 9);
        var entry = Assert.Single(list.replayList!);
        Assert.Equal((key, 0), (entry.recordBase.key, entry.cards.Count));
        Assert.True(entry.recordBase.finishTime > entry.recordBase.startTime.AddSeconds(5));
        // The entry itself arrives without cards, because the list carries them separately. They
        // have to be put back before the deck can be rebuilt from the entry.
        entry.cards = list.cardsList!;
        Assert.Equal(owner.Data.playerDeck![0].ToString(), entry.GetFakeDeck(owner.Key)!.ToString());
        // A list without entries arrives as null, not as an empty list.
        Assert.Null(List(viewer, EReplayListType.Self).replayList);

        Assert.Equal(StateOf(fighter.Battle!), StateOf(PlayBack(Detail(viewer, key))));
        // This is the viewer's second request for the same replay, and it still shows one view.
        Assert.Equal(1, Detail(viewer, key).recordBase.views);
        viewer.Do(new LikeReplayRequest(key, true));
        Assert.Equal(GameOPResultCode.ReplayAlreadyLiked, viewer.Refusal(new LikeReplayRequest(key, true)));
        owner.Do(new LikeReplayRequest(key, false));
        viewer.Do(new ShareReplayRequest(key));
        // The doubled key and the unknown one leave a single entry. Its one like is the viewer's:
        // neither the refused second like nor the owner's request with false has changed the
        // count.
        var seen = Assert.Single(viewer.Ask<GetSimpleReplayListResponse>(new GetSimpleReplayListRequest([key, key, -1])).simpleReplayDic!).Value;
        Assert.Equal((1, 1, true, true), (seen.recordBase.likes, seen.recordBase.shares, seen.liked, seen.watched));
        Assert.NotEmpty(seen.cards);

        RequestBase[] unknown = [new GetReplayDetailRequest(-1, true), new LikeReplayRequest(key + 1, true), new ShareReplayRequest(int.MaxValue)];
        Assert.All(unknown, request => Assert.Equal(GameOPResultCode.ReplayNotFound, viewer.Refusal(request)));
    }

    [Fact]
    public void ATopListIsFilledOnceWithBattlesThatPlayBack()
    {
        var client = Server.LogIn();
        // Sent without waiting for the answer, so two requests want the list before it is filled.
        // Had both filled it, there would be more keys than 1 to 10.
        var early = client.Send(new GetListReplayRequest(new() { replayType = EReplayListType.Top, arenaLv = 4, limit = 10 }));
        var top = List(client, EReplayListType.Top, arenaLevel: 4).replayList!;
        Assert.Equal(Enumerable.Range(1, 10), top.Select(static entry => entry.recordBase.key).Order());
        Assert.Equal(10, ((GetListReplayResponse)client.AnswerTo(early)!).replayList!.Count);
        Assert.Equal(top.OrderByDescending(static entry => entry.recordBase.recordScore), top);
        // The life recorded for each player must be what a fresh playback ends with, so a replay
        // whose course differs from the recorded battle fails here.
        Assert.All(top, entry => Assert.Equal(
            entry.players.Values.Select(static player => (int)player.finalLife),
            PlayBack(Detail(client, entry.recordBase.key)).dataModel.players.Select(static player => player.currentLife)));
        Assert.Equal(GameOPResultCode.ReplayNotFound, client.Refusal(new GetReplayDetailRequest(11, true)));
        Assert.Null(List(client, EReplayListType.Top, arenaLevel: -5).replayList);
    }

    [Fact]
    public void AnInventedBuildChangesNeitherTheTopListNorABattle()
    {
        var liar = Server.Connect();
        // Seven above the build that the server runs. The login is still accepted, so the claim
        // reaches the list and the battle below.
        liar.Credentials.lastGameVersion = $"{GameContent.Version.fullIntVersion + 7}";
        liar.LogIn().Require();
        var keys = List(Server.LogIn(), EReplayListType.Top, arenaLevel: 4).replayList!.Select(static entry => entry.recordBase.key);
        Assert.Equal(keys, List(liar, EReplayListType.Top, arenaLevel: 4).replayList!.Select(static entry => entry.recordBase.key));

        using var fighter = new TestFighter(Server, liar).Search();
        fighter.PlayUntil(() => fighter.Room != null);
        Assert.Equal(GameContent.Version.fullIntVersion, fighter.Room!.battleSetting.gameVersion);
    }

    [Fact]
    public void OldReplaysGoUnlessTheyAreSharedOrListed()
    {
        var owner = Server.LogIn();
        // Five more than the player's own list holds, so keys[0] to keys[4] are the ones it no
        // longer covers. Sharing saves keys[1] and the score of 900 saves keys[2], which leaves 0,
        // 3 and 4 to go.
        var keys = Enumerable.Range(0, ReplayStore.OwnList + 5).Select(_ => Add()).ToList();
        owner.Do(new ShareReplayRequest(keys[1]));
        Server.Run(() => Server.Get<ReplayTable>()[keys[2]].recordBase.recordScore = 900);

        Server.MoveDate(TimeSpan.FromDays(29));
        Assert.True(keys.TrueForAll(Exists));
        // 31 days in all, after everything was still there at 29: the age limit lies between the
        // two.
        Server.MoveDate(TimeSpan.FromDays(2));

        Assert.Equal([keys[0], keys[3], keys[4]], keys.Where(key => !Exists(key)));

        bool Exists(int key) => Server.Run(() => Server.Get<ReplayTable>().Peek(key) != null);

        int Add() => Server.Run(() => Server.Get<ReplayStore>().Add(
            new CompleteBattleReplay
            {
                recordBase = new() { finishTime = Server.Now, gameMode = EGameMode.PvP, arenaLv = 1, version = GameContent.Version.fullIntVersion },
                players = new() { [0] = new() { playerAccountId = owner.Key } },
            },
            new BattleSetting()));
    }

    [Fact]
    public void ATopListStaysShortForADayIfItsBattlesBelongToAnotherArena()
    {
        var client = Server.LogIn();
        Server.Run(() =>
        {
            var computers = Server.Get<ComputerPlayers>();
            // With a rating of 0 these computer players no longer belong to arena 4, so their
            // battles can not fill its list.
            foreach (var profile in computers.Profiles.Where(static profile => profile.Arena.arenaLv == 4)) computers.AccountOf(profile).Player.ELO = 0;
        });
        Assert.Null(List(client, EReplayListType.Top, arenaLevel: 4).replayList);
        Assert.Null(List(client, EReplayListType.Top, arenaLevel: 4).replayList);
        Assert.Equal(10, List(client, EReplayListType.Top, arenaLevel: 1).replayList!.Count);
        // The three requests together have recorded ten battles at most. Another attempt at arena
        // 4 for the second request would have gone past key 10.
        Assert.Equal(GameOPResultCode.ReplayNotFound, client.Refusal(new GetReplayDetailRequest(11, true)));
    }
}
