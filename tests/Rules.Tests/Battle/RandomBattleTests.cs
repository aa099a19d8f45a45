using ProtoBuf;

namespace ZarnGame;

/// <summary>A failure names the seed; <see cref="RandomBattle.Play"/> with that seed repeats it.</summary>
public class RandomBattleTests
{
    static BattleSetting Duel()
    {
        var setting = BattleSetting.GetFakeData(EBattleConnectionType.Local, 1, EArenaType.Standard);
        setting.initAsServantServer();
        return setting;
    }

    static BattleSetting TwoTeams()
    {
        var setting = BattleSetting.GetFakeData2v2(EBattleConnectionType.Local, 1);
        setting.initAsServantServer();
        return setting;
    }

    [Fact]
    public void EveryDuelComesToItsEnd()
    {
        for (int seed = 0; seed < 60; seed++) RandomBattle.Play(seed, Duel);
    }

    [Fact]
    public void EveryBattleOfTeamsComesToItsEnd()
    {
        for (int seed = 0; seed < 20; seed++) RandomBattle.Play(seed, TwoTeams);
    }

    [Fact]
    public void TheSameSeedGivesTheSameBattle()
    {
        Assert.Equal(Story(RandomBattle.Play(7, Duel)), Story(RandomBattle.Play(7, Duel)));
        Assert.NotEqual(Story(RandomBattle.Play(7, Duel)), Story(RandomBattle.Play(8, Duel)));
    }

    static IEnumerable<string> Story(BattleController battle) => battle.dataModel.allPastDA.Select(action => action.GetDALog());

    /// <summary>A client gets the inputs with the server's random values and computes the rest itself.</summary>
    [Fact]
    public void AClientThatFollowsTheServerSeesTheSameBattle()
    {
        for (int seed = 0; seed < 20; seed++)
        {
            var server = RandomBattle.Play(seed, Duel);
            var client = new Follower(server, server.pastPIAQueue.Select(input => Serializer.DeepClone(input)));
            Assert.Equal(Story(server), Story(client));
        }
    }

    [Fact]
    public void AReplayFromRecordRowsShowsTheSameBattle()
    {
        for (int seed = 0; seed < 20; seed++)
        {
            var battle = RandomBattle.Play(seed, Duel);
            var replay = new Follower(battle, battle.pastPIAQueue.Where(input => input.ShouldRecordInReplay).Select(input =>
            {
                var row = input.getRecord();
                var restored = PIAObjectCreator.getObjectInstance(row.className)!;
                restored.AbsorbRecord(row);
                return restored;
            }));
            Assert.Equal(Story(battle), Story(replay));
        }
    }

    [Fact]
    public void FiveThousandRoundsFitOnASmallStack()
    {
        const int Rounds = 5000;
        int rounds = 0;
        // Nobody dies and the round count stands still, until it has gone on long enough.
        void GoOn(RandomBattle battle)
        {
            bool isAsked = battle.dataModel.modelState > EBattleModelState.AcceptInputAction;
            if (isAsked || battle.dataModel.turnCount < 2 || ++rounds >= Rounds) return;
            battle.pastPIAQueue.Clear();
            foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
            {
                model.turnCount = 1;
                model.ClearStoredDA();
                foreach (var player in model.players) player.currentLife = 100_000;
            }
        }
        SmallStack.Run(() => RandomBattle.Play(1, Duel, GoOn));
        Assert.True(rounds >= Rounds, $"over after {rounds} rounds");
    }

    /// <summary>Decides nothing itself: it runs the inputs that it is given.</summary>
    sealed class Follower : HeadlessBattleController
    {
        public Follower(BattleController leader, IEnumerable<PlayerInputActionBase> inputs)
        {
            var setting = Serializer.DeepClone(leader.battleSetting);
            setting.initAsClient();
            SetData(setting);
            for (int i = 0; i < setting.playerInfoList.Count; i++) playerInputs.Add(i, new BattleInputExecutorBase());
            OnBrokenStep = (action, exception) => throw new InvalidOperationException($"{action} threw", exception);
            Init();
            StartGame();
            foreach (var input in inputs) EnqueuePlayerInputAction(input);
        }

        public override bool IS_SYNCING => true;
    }
}
