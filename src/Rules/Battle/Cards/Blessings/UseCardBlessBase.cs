/*
 * Casts a card, built by MakeCard from the blessing's row, once at each target that the subclass
 * names. GetDAs returns the actions of these casts after the inherited mana action.
 */
namespace ZarnGame;

/// <summary>Casts a card that lies in no pile. Parameters: card, its level.</summary>
public abstract class UseCardBlessBase : BlessBase
{
    protected abstract IEnumerable<PlayerBase> Targets(BattleModel model, PlayerBase caster);

    public override List<DisplayActionBase> GetDAs(BattleController controller)
    {
        var actions = base.GetDAs(controller);
        // CheckIsNormalBuff has to come before MakeCard, which takes the row's existence for
        // granted.
        if (!CheckIsNormalBuff() || controller.dataModel.getPlayer(owner) is not { } caster || MakeCard() is not { } card) return actions;
        // One card object serves all targets in turn, and each target must have a current slot.
        foreach (var target in Targets(controller.dataModel, caster))
        {
            actions.AddRange(card.useThisCard(controller, new UsingCardInput
            {
                casterIndex = owner, targetPlayerIndex = target.playerIndex, targetSlot = target.currentSlot!.GetCoordinate(),
                randomValues = [0, 0], isCastByBless = true,
            }));
        }
        return actions;
    }

    /// <summary>
    /// Null if the card has no row or its function name yields no class; the blessing then gives
    /// only its mana.
    /// </summary>
    private AbstractZarnCardBase? MakeCard()
    {
        var numbers = GetExcel!.intBlessParams;
        if (BaseCardExcelManager.Instance.GetDataByID(numbers[0]) is not { } row) return null;
        if (CardDataParser.Instance.GetCardClassByName(row.cardFunctionID) is not { } card) return null;
        card.cardBaseExcel = row;
        card.initWithLevel(numbers[1]);
        return card;
    }
}
