/*
 * Plays random battles, stores each as a replay record and plays the record back, expecting the
 * same end. RandomSetting prepares the battle, BattleReplayManager makes the record from it, and a
 * second BattleController receives the recorded setting first and the recorded actions after its
 * start. Outcome turns the final state of either battle into one line to compare.
 */
using ProtoBuf;

public class ReplayRecordTests
{
    private static BattleSetting RandomSetting()
    {
        var setting = new RandomSetup().Make();
        foreach (var (index, info) in setting.playerInfoList.Index())
        {
            // Values that differ by seat reveal a record that loses them or swaps the players.
            info.thisBattleArenaLv = setting.arenaLevel;
            info.startingMana = 10 + index;
            info.playerAccountId = $"player{index}";
            info.SetWonderSkin(new() { [EWonderType.MissileBase] = $"look{index}" });
        }
        return setting;
    }

    /// <summary>
    /// A player without a current slot prints nothing in its place, so both battles must agree on
    /// that too.
    /// </summary>
    private static string Outcome(BattleController battle) =>
        $"round {battle.dataModel.turnCount} {battle.dataModel.modelState} " + string.Join(
            " | ", battle.dataModel.players.Select(static player => $"{player.currentLife} {player.currentMana} {player.currentSlot?.GetCoordinate()}"));

    [Fact]
    public void RandomBattlesPlayedBackFromTheirRecordsEndAsTheyDid() => Parallel.For(0, 1000, static seed =>
    {
        var battle = RandomBattle.Play(seed, RandomSetting, static _ => { });
        // The clone goes through protobuf serialization, so anything that the contract does not
        // carry is lost before playback, as it would be in a stored record.
        var record = Serializer.DeepClone(BattleReplayManager.CreateBattleRecordGroup(battle)!);
        Assert.True(record.IsValid());
        Assert.Equal(battle.winnerRace, record.GetWinnerRace());

        var playback = new BattleController { OnBrokenStep = (action, exception) => Assert.Fail($"Seed {seed}: {action} threw {exception}") };
        var setting = record.getFullBattleSetting();
        Assert.All(setting.playerInfoList.Index(), static seat => Assert.Equal($"look{seat.Index}", seat.Item.wonderSkinTable[EWonderType.MissileBase]));
        setting.initAsClient();
        playback.SetData(setting);
        playback.SetInputs(Enumerable.Range(0, setting.playerInfoList.Count).ToDictionary(static seat => seat, static _ => new BattleInputExecutorBase()));
        playback.Init();
        playback.StartGame();
        foreach (var action in record.GetPIAList()) playback.EnqueuePlayerInputAction(action);
        // The seed in both strings tells a failed assertion's reader which battle to repeat.
        Assert.Equal($"{seed}: {Outcome(battle)}", $"{seed}: {Outcome(playback)}");
    });
}
