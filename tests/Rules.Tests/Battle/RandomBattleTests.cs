/*
 * Plays seeded random battles and checks that they end, that a seed repeats its battle, and that a
 * second controller given only the inputs produces the same log. Play picks a setting by its kind
 * and hands it to RandomBattle. CompareWithFollower passes the inputs of the finished battle
 * through a copying or restoring function into a Follower, then compares the Story of both. Two
 * further tests cover a very long battle on a small stack and one in which nobody answers.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A failure names the seed; <see cref="RandomBattle.Play"/> with that seed repeats it.</summary>
public class RandomBattleTests
{
    /// <summary>
    /// Factories instead of settings, because Play writes its seed into what it gets. An entry
    /// added here is run by each theory that uses Kinds.
    /// </summary>
    private static readonly Dictionary<string, Func<BattleSetting>> BattleKinds = new()
    {
        ["duel"] = static () => BattleSetting.GetFakeData(EBattleConnectionType.Local, 1, EArenaType.Standard),
        ["two teams"] = static () => BattleSetting.GetFakeData2v2(EBattleConnectionType.Local, 1),
        ["all against all"] = AllAgainstAll,
        ["blessings"] = WithBlessings,
    };

    public RandomBattleTests() => ShippedContent.Load();

    /// <summary>
    /// Read before a test instance exists, so it gives only names; the factories run inside the
    /// tests, after the constructor has loaded the content.
    /// </summary>
    public static TheoryData<string> Kinds => [.. BattleKinds.Keys];

    /// <summary>With little life, so that players die and the others go on.</summary>
    private static BattleSetting AllAgainstAll()
    {
        var setting = BattleSetting.GetFakeData2v2(EBattleConnectionType.Local, 1);
        foreach (var (index, info) in setting.playerInfoList.Index())
        {
            // The index becomes the side, so players 0 and 1 get sides 0 and 1, and no two players
            // share one.
            info.belongRace = index;
            info.forceMaxLife = 800;
        }
        return setting;
    }

    private static BattleSetting WithBlessings()
    {
        var setting = BattleSetting.GetFakeData(EBattleConnectionType.Local, 1, EArenaType.Standard);
        setting.startRule.startRuleType = EBattleStartRuleType.BlessSelection;
        for (var i = 0; i < setting.playerInfoList.Count; i++)
        {
            setting.startRule.byPlayersParams[i] = BlessExcelManager.Instance.GetList().ConvertAll(static row => row.ID);
            setting.startRule.byPlayerAllowCount[i] = 2;
        }
        return setting;
    }

    /// <summary>
    /// The seed drives both the player of the battle and the map, so kind and seed together are
    /// enough to repeat a failure.
    /// </summary>
    private static RandomBattle Play(string kind, int seed, Action<RandomBattle>? onPause = null) => RandomBattle.Play(seed, () =>
    {
        var setting = BattleKinds[kind]();
        setting.mapSeed = seed;
        setting.initAsServantServer();
        return setting;
    }, onPause);

    [Theory]
    [MemberData(nameof(Kinds))]
    public void EveryBattleComesToItsEnd(string kind)
    {
        // Nothing is asserted: the test fails only when Play throws.
        for (var seed = 0; seed < 25; seed++) Play(kind, seed);
    }

    [Fact]
    public void TheSameSeedGivesTheSameBattle()
    {
        Assert.Equal(Story(Play("duel", 7)), Story(Play("duel", 7)));
        // Guards the line above, which would also hold if every story were empty or alike.
        Assert.NotEqual(Story(Play("duel", 7)), Story(Play("duel", 8)));
    }

    /// <summary>
    /// Compares log texts only, so a difference that GetDALog doesn't print goes unnoticed.
    /// </summary>
    private static IEnumerable<string> Story(BattleController battle) => battle.dataModel.allPastDA.Select(action => action.GetDALog());

    /// <summary>A client gets the inputs with the server's random values and computes the rest itself.</summary>
    [Theory]
    [MemberData(nameof(Kinds))]
    public void AClientThatFollowsTheServerSeesTheSameBattle(string kind) =>
        CompareWithFollower(kind, static input => Serializer.DeepClone(input));

    [Theory]
    [MemberData(nameof(Kinds))]
    public void AReplayFromRecordRowsShowsTheSameBattle(string kind) => CompareWithFollower(kind, static input =>
    {
        // A null is dropped by OfType in CompareWithFollower, so the follower never gets this
        // input.
        if (!input.ShouldRecordInReplay) return null;
        var row = input.getRecord();
        // The row's class name selects the type, and AbsorbRecord fills it, so the follower
        // depends on what the row carries.
        var restored = PIAObjectCreator.getObjectInstance(row.className)!;
        restored.AbsorbRecord(row);
        return restored;
    });

    private static void CompareWithFollower(string kind, Func<PlayerInputActionBase, PlayerInputActionBase?> send)
    {
        for (var seed = 0; seed < 10; seed++)
        {
            var battle = Play(kind, seed);
            var follower = new Follower(battle, battle.pastPIAQueue.Select(send).OfType<PlayerInputActionBase>());
            Assert.Equal(Story(battle), Story(follower));
        }
    }

    [Fact]
    public void FiveThousandRoundsFitOnASmallStack()
    {
        const int Rounds = 5000;
        var rounds = 0;
        // Nobody dies and the round count stands still, until it has gone on long enough.
        void GoOn(RandomBattle battle)
        {
            var isAsked = battle.dataModel.modelState > EBattleModelState.AcceptInputAction;
            // The order matters: a round is counted only if no input is being asked for and the
            // turn count has reached 2. The 5000th returns before the reset, so the battle is then
            // left to go on.
            if (isAsked || battle.dataModel.turnCount < 2 || ++rounds >= Rounds) return;
            battle.pastPIAQueue.Clear();
            // Both models get the same values. Back at 1, the turn count has to climb to 2 again
            // before another round is counted.
            foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
            {
                model.turnCount = 1;
                model.ClearStoredDA();
                foreach (var player in model.players) player.currentLife = 1_000_000_000;
            }
        }
        SmallStack.Run(() => RandomBattle.Play(1, WithoutConceding, GoOn));
        // Without this, a battle that ended early would pass without having tested the depth.
        Assert.True(rounds >= Rounds, $"over after {rounds} rounds");
    }

    private static BattleSetting WithoutConceding()
    {
        var setting = BattleKinds["duel"]();
        setting.gameMode = EGameMode.AdRewardGame;
        setting.initAsServantServer();
        return setting;
    }

    [Fact]
    public void ABattleWhosePlayersNeverAnswerComesToItsEnd()
    {
        ShippedContent.Load();
        var setting = BattleKinds["duel"]();
        setting.initAsServantServer();
        setting.turnTimeSetting = new() { timeRuleClassName = nameof(BattleSetting_FixedValueTurnTime), basicTurnTime = 20 };
        var battle = new HeadlessBattleController { OnBrokenStep = (action, exception) => throw new InvalidOperationException($"{action} threw", exception) };
        battle.StartWithoutAnswers(setting);

        // The limit turns a battle that hangs into a failed assertion below instead of an endless
        // loop.
        for (var second = 0; second < 3600 && battle.runtimeModel.modelState != EBattleModelState.Finish; second++) battle.Step(1);
        Assert.Equal(EBattleModelState.Finish, battle.runtimeModel.modelState);
        // The lower bound is one basic turn time, which has to run out when nobody answers.
        Assert.InRange(battle.clock.Now, 20, 3000);
    }

    /// <summary>Decides nothing itself: it runs the inputs that it is given.</summary>
    private sealed class Follower : HeadlessBattleController
    {
        public Follower(BattleController leader, IEnumerable<PlayerInputActionBase> inputs)
        {
            // Copied because initAsClient changes the setting, and the leader's must stay as it
            // is.
            var setting = Serializer.DeepClone(leader.battleSetting);
            setting.initAsClient();
            // Set before the start, so that a step that breaks while starting also fails the test.
            OnBrokenStep = (action, exception) => throw new InvalidOperationException($"{action} threw", exception);
            StartWithoutAnswers(setting);
            foreach (var input in inputs) EnqueuePlayerInputAction(input);
        }

        public override bool IS_SYNCING => true;
    }
}
