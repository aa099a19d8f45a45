/*
 * Checks which looping clip a battle plays, by recording a long battle, replaying part of its
 * inputs on a headless host and reading the clip from the scene's audio sources. The constructor
 * makes the stage before a battle is shown, and the host is stepped before the clip is read.
 */
using Engine;

namespace ZarnGame;

public sealed class BattleMusicTests : IDisposable
{
    private readonly HeadlessHost host = new(960, 540);

    public BattleMusicTests() => LocalBattleScene.MakeStage(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());

    /// <summary>
    /// Assert.Single fails on a second looping source too, so the old piece can't go on looping
    /// under the new one.
    /// </summary>
    private string Piece => Assert.Single(Sources, static source => source.Loop).Clip!.Name;

    private IEnumerable<AudioSource> Sources => host.World.AllObjects().SelectMany(static thing => thing.GetComponents<AudioSource>());

    public void Dispose() => host.Dispose();

    [Fact]
    public void TheBoardsMusicGivesWayToATenserPieceForTheLastThreeRounds()
    {
        var (setting, inputs) = LongBattle.Record(firstSeed: 5);
        var battle = RecordedBattle.Show(setting, inputs.Take(3));
        host.Step();
        Assert.Equal(battle.GetAudioName(), Piece);

        foreach (var (round, piece) in new[] { (9, battle.GetAudioName()), (10, "Tension"), (12, "Tension") })
        {
            battle.runtimeModel.turnCount = round;
            battle.PlayMusic();
            host.Step();
            Assert.Equal(piece, Piece);
        }
    }

    [Fact]
    public void ABattleThatIsResumedInItsLastRoundsHasTheTenserPieceAtOnce()
    {
        var (setting, inputs) = LongBattle.Record(firstSeed: 5);
        RecordedBattle.Show(setting, inputs.SkipLast(5));
        host.Step();
        Assert.Equal("Tension", Piece);
    }
}
