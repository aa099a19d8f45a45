using Engine;

namespace ZarnGame;

public sealed class LocalBattleTests
{
    private const int MostFrames = 60 * 60 * 5;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_battle_is_shown_to_its_end(int seed) => RandomGenerator.RunWith(new SeededRandom(seed), () =>
    {
        using var host = new HeadlessHost(960, 540);
        LocalBattleScene.MakeStage(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        GameOverDA? end = null;
        var battle = new WatchedBattleController
        {
            OnBrokenStep = static (action, fault) => throw new InvalidOperationException($"{action}", fault),
            OnGameOverDelegate = (_, da) => end = da,
        };
        LocalBattleScene.Start(battle);

        for (var frames = 0; end == null; frames++)
        {
            Assert.True(frames < MostFrames, $"The battle stands still in turn {battle.dataModel.turnCount}: {LastShown(battle)}");
            host.Step();
        }
    });

    private static DisplayActionBase LastShown(ClientBattleControllerBase battle) => battle.recordBattleDADic.Values.Last().Values.Last()[^1];
}
