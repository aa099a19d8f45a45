/*
 * Fixes the caster's next throw to the face in otherParam1 and each enemy's to a random one.
 * Playing the card uses the random values that came with the input, while the forecast draws new
 * ones; both end in Throw.
 */
namespace ZarnGame;

/// <summary>The caster picks their next throw; every enemy's next throw is fixed at random.</summary>
public class DestinyDiceCard : DiceChoiceCard
{
    /// <summary>
    /// One value for each player index. Zip stops at the shorter list, so a fifth player would be
    /// left out.
    /// </summary>
    private const int Values = 4;

    public override int getRandomRequireCount() => Values;

    protected override List<DisplayActionBase> GetStepEffects(BattleModel model, UsingCardInput input) => Throw(model, input, input.randomValues);

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) =>
        GetDAList(model, input, RandomGenerator.NextValues(Values));

    /// <summary>
    /// Unlike GetStepEffects, asks first whether the card is stopped, and then returns only that
    /// answer.
    /// </summary>
    public List<DisplayActionBase> GetDAList(BattleModel model, UsingCardInput input, List<double> randomValues) =>
        CheckStepCardStoppedByAwake(model, input, out var answer) ? answer : Throw(model, input, randomValues);

    /// <param name="randomValues">One value for each player, by player index.</param>
    private static List<DisplayActionBase> Throw(BattleModel model, UsingCardInput input, List<double> randomValues)
    {
        var caster = GetCaster(model, input);
        var actions = new List<DisplayActionBase>
        {
            caster.currentSlot!.ShowEffect("ChangeDiceBuff"), FixThrows(caster.playerIndex, input.otherParam1),
        };
        // Allies and players without a slot are skipped but still use up their value, so an
        // enemy's face depends only on their own index.
        foreach (var (player, value) in model.players.Zip(randomValues))
        {
            if (player.IsAllyOf(caster) || player.currentSlot is not { } slot) continue;
            // Index 0 gives the lowest face, and each step one more.
            var face = GameDefinitions.Instance.BATTLE_DICE_MINVALUE + RandomValue.ToIndex(value, GameDefinitions.Instance.BATTLE_DICE_MAXVALUE);
            actions.Add(new DestinyDice_GroupDA([slot.ShowEffect("ChangeDiceDeBuff"), FixThrows(player.playerIndex, face)]));
        }
        return actions;
    }
}
