/*
 * Turns a position into the card actions that a search tries. GetAllUsableCards picks the cards,
 * and GetPIAList makes actions from the inputs that GetInputs finds for one of them, by card id or
 * else by target type. Inputs start in Aim, and most are then filtered by IsViable and expanded by
 * the card into its variants. Enumeration is lazy, so finish it before the model changes.
 */
namespace ZarnGame.MiniMaxAI;

using static EBattleTargetType;

/// <summary>Which cards a player can use in a position, and the few targets of each that are worth a try.</summary>
public static partial class CardTargetGenerator
{
    /// <summary>The skill, the top of the slot deck, then the hand: what does damage first.</summary>
    public static List<AbstractZarnCardBase> GetAllUsableCards(PlayerBase player)
    {
        var cards = new List<AbstractZarnCardBase>();
        if (player.activeSkillCard is { IsSkillUsable: true, cardBaseExcel: not null } skill) cards.Add(skill);
        if (player.GetSlotDeckFirstCard() is { } top) cards.Add(top);
        // The id as second key keeps the order independent of the hand's dictionary, which a
        // search needs to visit the same position in the same way.
        cards.AddRange(player.cardControl.hands.Values.Where(card => card.GetCost() < player.currentMana)
            .OrderByDescending(static card => card.cardBaseExcel!.DealsDamage).ThenBy(static card => card.cardBaseExcel!.id));
        return cards;
    }

    public static IEnumerable<PlayerInputActionBase> GetPIAList(BattleModel model, PlayerBase caster, AbstractZarnCardBase card)
    {
        // A skill needs its own kind of action, although its targets are found like those of other
        // cards.
        var isSkill = CharacterActiveSkillCardBase.IsActiveSkillAndUsedFromDeck(card);
        foreach (var input in GetInputs(model, caster, card))
        {
            // Replaces the index that Aim took from the card with the first key among the caster's
            // cards, or the default value if there are none.
            if (isSkill) input.controlIndex = caster.cardControl.allCards.Keys.FirstOrDefault();
            yield return isSkill ? new UseActiveSkillPIAction(caster.playerIndex, input) : new UseCardPIAction(caster.playerIndex, input);
        }
    }

    /// <summary>
    /// The target type decides only when the table has no entry for the id. A generator that finds
    /// nothing returns an empty sequence, not null, so the card then has no targets.
    /// </summary>
    private static IEnumerable<UsingCardInput> GetInputs(BattleModel model, PlayerBase caster, AbstractZarnCardBase card) =>
        ByCard.GetValueOrDefault(card.cardBaseExcel!.id)?.Invoke(model, caster, card) ?? card.GetTargetType() switch
        {
            AnySpace or EmptySpace or EmptyOrPlayerSpace or NoPlayer => AtSlots(Reach(model, caster, card), model, caster, card),
            var type when type.IsPlayer() => AtPlayers(model, caster, card),
            var type when type.IsWonder() => card.GetAllPossibleInput(model, Aim(caster, caster.currentSlot!, card)),
            // A locked card has no use.
            _ => [],
        };

    /// <summary>
    /// A target player of -1 means that the input aims at a slot only.
    /// </summary>
    private static UsingCardInput Aim(PlayerBase caster, MapGridSlot slot, AbstractZarnCardBase card, int targetPlayerIndex = -1) => new()
    {
        controlIndex = card.controlIndex, targetSlot = slot.GetCoordinate(), casterIndex = caster.playerIndex, isFromDeck = card.isFromDeck,
        cardId = card.cardBaseExcel!.id, targetPlayerIndex = targetPlayerIndex,
    };

    /// <summary>
    /// Depends on the caster's direction as well as their place, so it has to be computed anew for
    /// each position.
    /// </summary>
    private static List<MapGridSlot> Reach(BattleModel model, PlayerBase caster, AbstractZarnCardBase card) =>
        MapDistanceComputer.GetAllowPosition(model.mapData, caster.Place, caster.currentDirection, card.GetDistance());

    private static bool IsViable(UsingCardInput input, BattleModel model, AbstractZarnCardBase card) =>
        MapTargetCompter.isViableTarget(model, input, card.GetTargetType()).IsGeneralSuccsess();

    /// <summary>
    /// Viability is tested before the card expands the input, so no variants are made for a slot
    /// that is refused.
    /// </summary>
    private static IEnumerable<UsingCardInput> AtSlots(IEnumerable<MapGridSlot> slots, BattleModel model, PlayerBase caster, AbstractZarnCardBase card) =>
        slots.Select(slot => Aim(caster, slot, card)).Where(input => IsViable(input, model, card)).SelectMany(input => card.GetAllPossibleInput(model, input));

    /// <summary>The card's target type says which players.</summary>
    public static IEnumerable<UsingCardInput> AtPlayers(BattleModel model, PlayerBase caster, AbstractZarnCardBase card)
    {
        // The caster is among the players too, so cards for oneself come through here; players
        // without a slot are skipped.
        var reach = Reach(model, caster, card);
        return model.players.Where(player => player.currentSlot is { } slot && reach.Contains(slot))
            .Select(player => Aim(caster, player.currentSlot!, card, player.playerIndex)).Where(input => IsViable(input, model, card))
            .SelectMany(input => card.GetAllPossibleInput(model, input));
    }
}
