namespace ZarnGame;

/// <summary>A battle of four, each for himself.</summary>
public sealed class PartyBattleScene : Scene
{
    private const int Seed = 3;

    protected override void Build()
    {
        LocalBattleScene.MakeStage(Canvas);
        RandomGenerator.RunWith(new SeededRandom(Seed), static () =>
        {
            var setting = new RandomSetup(Players: 4).Make();
            setting.startRule = new();
            LocalBattleScene.Start(new ClientLocalAIBattleController(), setting);
        });
        Step("throw", static () => ClientBattleControllerBase.Instance!.playerInputs[0].RollDice());
    }
}
