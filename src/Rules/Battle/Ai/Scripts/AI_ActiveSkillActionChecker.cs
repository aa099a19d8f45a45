/*
 * Builds the action with which an AI player uses its active skill. The target type from the table
 * is tried first through SlotChecker; if that gives nothing useful, the slots within the skill's
 * reach are tried in turn. Both ways end in IfOfUse, which completes the input and lets the action
 * itself judge whether it would achieve anything. The class keeps no state, so the caller has to
 * remember whether a skill was already used.
 */
namespace ZarnGame;

/// <summary>Uses a player's skill at the target that a table describes or, without one, at the first that fits.</summary>
public class AI_ActiveSkillActionChecker
{
    /// <returns>null if the skill can't be used now, or would do nothing.</returns>
    public UseActiveSkillPIAction? GetUsingActiveSkillPIA(
        PlayerBase player, BattleController controller, EPuzzleAIUseCardType useCardType, string strParam)
    {
        // The methods below use the skill's row and the player's slot without checking them again,
        // so both must be present from here on.
        if (player.activeSkillCard.cardBaseExcel == null || player.currentSlot == null) return null;
        return GetInputByParam(player, controller, useCardType, strParam) ?? GetDefaultUseActiveSkillPIA(player, controller);
    }

    private static UseActiveSkillPIAction? GetInputByParam(PlayerBase player, BattleController controller, EPuzzleAIUseCardType useCardType, string strParam)
    {
        // Types outside the usual ones are not looked up, and the caller goes on to the default
        // search.
        if (!PuzzleAI_ActionCheckerBase.IsUsualTarget(useCardType)) return null;
        var input = SlotChecker.GetTargetSlot(useCardType, new(default, controller.dataModel, player.activeSkillCard, player, strParam));
        return input == null ? null : IfOfUse(player, input, controller);
    }

    /// <summary>
    /// The slots are evaluated lazily in the order of FindSlots, so the search stops at the first
    /// useful one.
    /// </summary>
    private static UseActiveSkillPIAction? GetDefaultUseActiveSkillPIA(PlayerBase player, BattleController controller) =>
        FindSlots(player, controller.dataModel).Select(slot => UseAt(slot, player, controller)).FirstOrDefault(static action => action != null);

    private static UseActiveSkillPIAction? UseAt(MapGridSlot slot, PlayerBase player, BattleController controller)
    {
        var (model, skill) = (controller.dataModel, player.activeSkillCard);
        // A targetPlayerIndex of -1 means that no player is aimed at, just the slot.
        var input = new UsingCardInput
        {
            casterIndex = player.playerIndex, isFromDeck = skill.isFromDeck, cardId = skill.cardBaseExcel!.id, targetSlot = slot.GetCoordinate(),
            targetPlayerIndex = FindTarget(slot.GetPlayersOnSlot(model), player)?.playerIndex ?? -1,
        };
        // For wonder skills the skill itself lists the complete inputs. The first is taken, and
        // the plain one stays if the list is empty.
        if (skill.GetTargetType().IsWonder()) input = skill.GetAllPossibleInput(model, input).FirstOrDefault() ?? input;
        return IfOfUse(player, input, controller);
    }

    /// <summary>
    /// A wonder skill is tried on the player's own slot alone; other skills use their distance
    /// rule, which depends on the player's facing.
    /// </summary>
    private static List<MapGridSlot> FindSlots(PlayerBase player, BattleModel model)
    {
        var (own, skill) = (player.currentSlot!, player.activeSkillCard);
        return skill.GetTargetType().IsWonder()
            ? [own]
            : MapDistanceComputer.GetAllowPosition(model.mapData, own.GetCoordinate(), player.currentDirection, skill.GetDistance());
    }

    /// <summary>
    /// Several players can stand on one slot. The first fitting enemy or ally is taken, but for
    /// AnyPlayer the last one listed. Other target types get null, which becomes -1 in UseAt.
    /// </summary>
    private static PlayerBase? FindTarget(List<PlayerBase> standing, PlayerBase caster) => caster.activeSkillCard.GetTargetType() switch
    {
        EBattleTargetType.EnemyPlayer => standing.Find(player => !player.IsAllyOf(caster)),
        EBattleTargetType.AllyPlayer or EBattleTargetType.Self => standing.Find(player => player.IsAllyOf(caster)),
        EBattleTargetType.AnyPlayer => standing.LastOrDefault(),
        _ => null,
    };

    private static UseActiveSkillPIAction? IfOfUse(PlayerBase player, UsingCardInput input, BattleController controller)
    {
        // Replaces the control index that SlotChecker took from the skill card, so both ways of
        // aiming send the same kind of index: the first key of the player's cards.
        input.controlIndex = player.cardControl.allCards.Keys.FirstOrDefault();
        var action = new UseActiveSkillPIAction(player.playerIndex, input);
        return action.IsOfUse(controller) ? action : null;
    }
}
