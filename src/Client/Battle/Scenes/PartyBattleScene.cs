namespace ZarnGame;

/// <summary>A battle of two against two.</summary>
public sealed class PartyBattleScene : Scene
{
    private const int Seed = 3;

    protected override void Build()
    {
        LocalBattleScene.MakeStage(Canvas);
        RandomGenerator.RunWith(new SeededRandom(Seed), static () =>
        {
            LocalBattleScene.Start(new ClientLocalAIBattleController { SkipsIntro = true }, new RandomSetup(Players: 4).Make());
        });
        Step("throw", static () => ClientBattleControllerBase.Instance!.playerInputs[0].RollDice());
    }
}
