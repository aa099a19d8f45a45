/*
 * Plays one random two-player battle, records it as two replays and spoils one of them. The
 * producer then turns both into training text, and the test compares the written file with the
 * decisions of the battle itself. The intact replay has to give a file named after its key, while
 * the broken one may leave only an error in the log.
 */
using Engine;

namespace ZarnGame;

public sealed class TrainingDataTests : IDisposable
{
    private readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void EveryDecisionOfAReplayCanBeReadBackAndABrokenReplayIsLeftOut()
    {
        var battle = RandomBattle.Play(4, () =>
        {
            var setting = new RandomSetup(Players: 2).Make();
            foreach (var (seat, info) in setting.playerInfoList.Index())
            {
                info.playerAccountId = $"player{seat}";
                info.thisBattleArenaLv = setting.arenaLevel;
            }
            return setting;
        });
        // The same battle is recorded twice, so that a row can be taken out of one record while
        // the other keeps its rows.
        CompleteBattleReplay whole = BattleReplayManager.CreateBattleRecordGroup(battle)!, broken = BattleReplayManager.CreateBattleRecordGroup(battle)!;
        whole.recordBase.key = 7;
        broken.recordBase.key = 8;
        broken.piaList.Remove(broken.piaList.First(row => row.Value.className.EndsWith(nameof(RollDicePIAction))).Key);
        var log = new List<string>();
        host.FailsOnErrors = false;

        ML_StateActionPairProducer.SaveFile(ML_StateActionPairProducer.GetStateActionResultStringDic([broken, whole], log.Add), host.World.Device.DataFolder);

        Assert.Contains("[Producer ERROR] Wrong Replay:8", log);
        Assert.True(!log.Contains("[Producer ERROR] Wrong Replay:7"), log[^1]);
        var file = Assert.Single(Directory.GetFiles(host.World.Device.DataFolder, "RP_*"));
        // The file's last line belongs to no block, and each block has six lines. The third number
        // in a block's second line is the player, and a fifth line with only its seventh number
        // set stands for a throw.
        var blocks = File.ReadAllLines(file).SkipLast(1).Chunk(6).ToList();
        // The file lists the decisions player by player. OrderBy is stable, so the decisions of
        // one player stay in the order in which they were played.
        var decisions = battle.pastPIAQueue.Where(pia => pia is RollDicePIAction or UseCardPIAction or UseActiveSkillPIAction).OrderBy(pia => pia.playerIndex);
        Assert.Equal("RP_7.txt", Path.GetFileName(file));
        Assert.Equal(
            decisions.Select(pia => (pia.playerIndex, IsThrow: pia is RollDicePIAction)),
            blocks.Select(block => (int.Parse(block[1].Split(',')[2]), block[4] == "0,0,0,0,0,0,1")));
    }
}
