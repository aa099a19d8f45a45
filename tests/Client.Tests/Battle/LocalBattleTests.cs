using Engine;

namespace ZarnGame;

public sealed class LocalBattleTests
{
    /// <summary>Nothing that is shown may take longer.</summary>
    private const int MostFramesOfAnAction = 60 * 20;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_battle_is_shown_to_its_end(int seed) => RandomGenerator.RunWith(new SeededRandom(seed), () =>
    {
        using var host = new HeadlessHost(960, 540);
        LocalBattleScene.MakeStage(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        GameOverDA? end = null;
        var battle = new TestedBattle
        {
            OnBrokenStep = static (action, fault) => throw new InvalidOperationException($"{action}", fault),
            OnGameOverDelegate = (_, da) => end = da,
        };
        var setting = new RandomSetup(Players: 2).Make();
        foreach (var player in setting.playerInfoList) player.forceMaxLife = 1500;
        LocalBattleScene.Start(battle, setting);

        object? last = null;
        for (var frames = 0; end == null; frames++)
        {
            if (last != (last = battle.Shown)) frames = 0;
            Assert.True(frames < MostFramesOfAnAction, $"The battle stands still in turn {battle.dataModel.turnCount}: {last}");
            host.Step();
        }
    });

    private sealed class TestedBattle : WatchedBattleController
    {
        public DisplayActionBase? Shown { get; private set; }

        public override void RecordBattleDA(DisplayActionBase da) => Shown = da;
    }
}
