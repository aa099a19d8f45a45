namespace ZarnGame;

/// <summary>Supplies a controller to rules that only have a model, such as a card used by a slot or in an AI's simulation.</summary>
public static class FakeBattleController
{
    private static readonly BattleSetting NoBattle = new();

    /// <summary>A bare controller of its own for each call, so that simulations on several threads never share a model.</summary>
    public static BattleController For(BattleModel model) => new() { dataModel = model, battleSetting = NoBattle };
}
