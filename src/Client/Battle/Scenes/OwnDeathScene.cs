namespace ZarnGame.Client;

/// <summary>The player at this device dies in a battle of four, and the others play on.</summary>
public sealed class OwnDeathScene : Scene
{
    private const int Deadly = 100_000;

    protected override void Build()
    {
        PartyBattleScene.Start(Canvas);
        Step("out", static () =>
        {
            DamageData blow = new(EDamageSourceType.Other) { damageType = EDamageType.NormalDamage, originValue = Deadly, casterIndex = 1 };
            ClientBattleControllerBase.Instance!.playerInputs[0].handler!.HandleAction(
                new TestPIAction(0, [new ReceiveDamageDA(0, blow)], foolDirectDamageSecret: false));
        });
    }
}
