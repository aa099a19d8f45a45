/*
 * Swaps the names that EffectsAllScene lays out for those containing "_Card", followed by a fixed
 * list.
 */
namespace ZarnGame.Ui;

/// <summary>The effects that belong to a single card.</summary>
public sealed class CardEffectsScene : EffectsAllScene
{
    private static readonly string[] Others =
    [
        "Front_attack_R", "Back_attack_L", "Back_attack2_R", "AttackHits", "HoofHits", "ExhaustHits", "NavalMine", "PoisonCloud", "CheeseCloud",
        "Monster", "GambleMissile", "IronWallEffect", "CardFade", "DiceControlEnemy_4",
    ];

    /// <summary>
    /// Concat keeps duplicates: a "_Card" name repeated in Others would appear twice.
    /// </summary>
    protected override IEnumerable<string> Names => EffectNames.Names.Where(static name => name.Contains("_Card")).Concat(Others);
}
