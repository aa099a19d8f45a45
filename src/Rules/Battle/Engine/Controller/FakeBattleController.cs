namespace ZarnGame;

/// <summary>For rules that have a model but no battle: a card that a slot or an AI's simulation uses.</summary>
public static class FakeBattleController
{
    private static readonly BattleSetting NoBattle = new();

    /// <summary>A bare controller of its own for each call, so that simulations on several threads never share a model.</summary>
    public static BattleController For(BattleModel model) => new() { dataModel = model, battleSetting = NoBattle };
}
