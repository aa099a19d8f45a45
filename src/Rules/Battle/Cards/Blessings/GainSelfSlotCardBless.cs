/*
 * Hands the owner copies of a card at the battle's start, in addition to the inherited mana
 * action.
 */
namespace ZarnGame;

/// <summary>Parameters: card, its level, how many.</summary>
public class GainSelfSlotCardBless : BlessBase
{
    public override List<DisplayActionBase> GetDAs(BattleController controller)
    {
        var actions = base.GetDAs(controller);
        if (GetExcel?.intBlessParams is not { } numbers) return actions;
        // Parameters 7, 2, 3 give card 7 at level 2 three times, one action per copy.
        for (var i = 0; i < numbers[2]; i++)
            actions.Add(new GainOneCardDA(owner, numbers[0], numbers[1], ECardGetType.Block, -1, canGetMoreCards: false, closeAnimation: false));
        return actions;
    }
}
