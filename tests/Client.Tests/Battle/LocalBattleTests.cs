using Engine;

namespace ZarnGame;

public sealed class LocalBattleTests
{
    private const int MostFrames = 60 * 60 * 60;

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

        host.WaitUntil(() => end != null, "the battle ends", MostFrames);
    });
}
