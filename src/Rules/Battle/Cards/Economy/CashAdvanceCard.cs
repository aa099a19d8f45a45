/*
 * Adds up the mana of several rounds, pays it at once and adds a BlockFundBuff for the turns
 * advanced. The turns of earlier advances are summed before the new buff is added, or its own
 * would count as paid.
 */
namespace ZarnGame;

/// <summary>Pays the mana of the coming turns now, and none in them.</summary>
public class CashAdvanceCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var turns = (int)cardLevelExcel!.param1;
        var target = model.players[input.targetPlayerIndex].buffCarrier;
        // Turns already paid by an earlier advance.
        var paid = target.buffDictionary.Values.OfType<BlockFundBuff>().Sum(static buff => buff.TurnsToCome);
        return
        [
            new ModifyManaDA(
                input.targetPlayerIndex, GetMana(model.turnCount, turns - paid), EModifyManaSourceType.Card, useSound: false, shouldLog: false, showUI: true),
            .. target.AddBuff(new BlockFundBuff(turns), model),
        ];
    }

    /// <summary>
    /// From round 5, 3 turns add up rounds 5, 6 and 7; rounds past GAME_MAX_ROUND pay like that
    /// one. Zero or fewer turns, as when earlier advances cover them all, give 0.
    /// </summary>
    public static int GetMana(int currentTurn, int turn) => Enumerable.Range(currentTurn, Math.Max(0, turn))
        .Sum(static round => ManaExcelManager.Instance.GetManaGained(Math.Min(round, GameDefinitions.Instance.GAME_MAX_ROUND)));
}
