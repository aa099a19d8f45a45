/*
 * Checks that somebody outside a battle can follow it and sees what the fighters see. A watcher
 * asks for the room, enters it and gets the inputs so far, from which Watch builds a local copy of
 * the battle. Later inputs arrive as events, and CatchUp feeds them to that copy.
 */
namespace ZarnGame;

public sealed class WatchingTests : RoomTest
{
    private TestClient FriendOf(string playerKey)
    {
        var friend = Server.LogIn();
        Server.Run(() => Server.Get<Friendships>().Add(friend.Key, playerKey));
        return friend;
    }

    /// <param name="loadingSeconds">Between finding the battle and entering it.</param>
    private FollowingBattle Watch(TestClient watcher, string playerKey, double loadingSeconds = 0)
    {
        var room = watcher.Ask<GetInspectRoomResponse>(new GetInspectRoomRequest(playerKey)).Require().roomSetting!;
        // The battle moves on during this wait. Inputs made up to the entry come in pastPIA and
        // later ones as events, so the copy is built from the second answer.
        Server.Wait(loadingSeconds);
        var entry = watcher.Ask<EnterInspectRoomResponse>(new EnterInspectRoomRequest(room.roomId, playerKey, "")).Require();
        Assert.Equal(("", ""), (room.password, entry.roomSetting!.password));
        return Follow(entry.roomSetting.battleSetting, entry.pastPIA ?? []);
    }

    /// <summary>
    /// Takes the waiting input events, so another call sees just what has arrived since. The copy
    /// is advanced within the server's context, as in Follow.
    /// </summary>
    private int CatchUp(TestClient watcher, FollowingBattle battle)
    {
        using var entered = Server.Server.Context.Enter();
        var inputs = watcher.TakeEvents<BattlePlayerInputEvent>().ConvertAll(static arrived => arrived.pia!);
        battle.EnqueuePlayerInputActionList(inputs);
        return inputs.Count;
    }

    [Fact]
    public void ATesterSeesAnyBattle()
    {
        using var developers = new TestServer(static options => options with { ForDevelopers = true });
        var (fighter, tester) = (new TestFighter(developers, developers.LogIn()).Search(), developers.LogIn());
        fighter.PlayUntil(() => fighter.Battle?.dataModel.turnCount == 2);
        var roomId = fighter.Room!.roomId;
        // The key has to belong to somebody in the room: the tester's own is refused, the
        // fighter's is accepted below.
        Assert.Equal(GameOPResultCode.EnterRoom_RoomIsNotExist, tester.Refusal(new Test_EnterSpecificRoomRequest(roomId, tester.Key)));

        var answer = tester.Ask<Test_EnterSpecificRoomResponse>(new Test_EnterSpecificRoomRequest(roomId, fighter.Client.Key)).Require();
        fighter.PlayToEnd();

        // The inputs handed over on entry and those sent afterwards must add up to the whole
        // battle, with none lost or sent twice.
        Assert.Equal(fighter.Battle!.pastPIAQueue.Count, answer.resumeData!.pastPIA!.Count + tester.TakeEvents<BattlePlayerInputEvent>().Count);
    }

    [Fact]
    public void AFriendJoinsInTheMiddleAndSeesTheSameEnd()
    {
        var fighter = Fighter().Search();
        TestClient stays = FriendOf(fighter.Client.Key), leaves = FriendOf(fighter.Client.Key), stranger = Server.LogIn();
        // The search has only begun, so there is no battle yet that even a friend could watch.
        Assert.Equal(GameOPResultCode.BattleRoom_CannotInspect, stays.Refusal(new GetInspectRoomRequest(fighter.Client.Key)));
        fighter.PlayUntil(() => fighter.Battle?.dataModel.turnCount == 3);
        Assert.Equal(GameOPResultCode.BattleRoom_CannotInspect, stranger.Refusal(new GetInspectRoomRequest(fighter.Client.Key)));
        // Knowing the room and naming a real friend's key does not help a stranger.
        Assert.Equal(
            GameOPResultCode.BattleRoom_CannotInspect, stranger.Refusal(new EnterInspectRoomRequest(fighter.Room!.roomId, fighter.Client.Key, stays.Key)));

        FollowingBattle watched = Watch(stays, fighter.Client.Key), abandoned = Watch(leaves, fighter.Client.Key);
        leaves.Do(new StopInspectGameRequest());
        // Empties the events that came before the stop, so the 0 at the end counts only what was
        // sent after it.
        CatchUp(leaves, abandoned);
        fighter.PlayToEnd();

        CatchUp(stays, watched);
        Assert.Equal(StateOf(fighter.Battle!), StateOf(watched));
        Assert.Equal(fighter.Client.Player.ELO, Assert.Single(stays.TakeEvents<FinishBattleForInspectorEvent>()).eloTable![fighter.Client.Key].afterElo);
        Assert.Equal(0, CatchUp(leaves, abandoned));
    }

    [Fact]
    public void AComputerFriendAlwaysHasABattleThatGoesAtAPaceToWatch()
    {
        var key = Server.Run(() => Server.Get<ComputerPlayers>().AccountOf(Server.Get<ComputerPlayers>().Profiles[35]).Key);
        var watcher = FriendOf(key);
        var battle = Watch(watcher, key, loadingSeconds: 5);
        Assert.Contains(battle.battleSetting.playerInfoList, info => info.playerAccountId == key);
        Server.Wait(30);
        // 6 to 20 inputs in 30 seconds mean one every 1.5 to 5 seconds.
        Assert.InRange(CatchUp(watcher, battle), 6, 20);

        // Gives the battle up to 50 minutes. Running out of steps fails nothing here, but the
        // state checked below would not be Finish.
        for (var step = 0; step < 3000 && watcher.TakeEvents<FinishBattleForInspectorEvent>().Count == 0; step++) Server.Step(TimeSpan.FromSeconds(1));
        CatchUp(watcher, battle);
        Assert.Equal(EBattleModelState.Finish, battle.dataModel.modelState);
    }
}
