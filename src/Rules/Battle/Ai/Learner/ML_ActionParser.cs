namespace ZarnGame;

/// <summary>
/// Converts between input actions and a learner's three integers: the action type, the card's position in the hand,
/// and the target slot's counterclockwise index.
/// </summary>
public static class ML_ActionParser
{
    private const int UseCard = 0;
    private const int UseSkill = 1;
    private const int RollDice = 2;

    public static ML_StateAIPreferAction ParseToState(PlayerInputActionBase? pia, BattleController controller, PlayerBase ownPlayer)
    {
        return pia switch
        {
            UseActiveSkillPIAction skill => new() { actionType = UseSkill, slotParam = SlotIndex(skill.useCardInput) },
            UseCardPIAction { useCardInput: var input } => new()
            {
                actionType = UseCard,
                actionParam = input.isFromDeck ? ownPlayer.cardControl.hands.IndexOfKey(input.controlIndex) : -1,
                slotParam = SlotIndex(input),
            },
            RollDicePIAction => new() { actionType = RollDice },
            _ => new(),
        };

        int SlotIndex(UsingCardInput input) => controller.dataModel.mapData.getSlot(input.targetSlot)?.counterClockwiseIndex ?? -1;
    }

    /// <summary>The action is not checked against the rules. A reply that names no card or no slot throws the dice.</summary>
    public static PlayerInputActionBase GetPIA(IReadOnlyList<int> reply, BattleController controller, PlayerBase ownPlayer) => reply[0] switch
    {
        UseCard when GetInput_FromUseCard(reply, controller, ownPlayer) is { } input => new UseCardPIAction(ownPlayer.playerIndex, input),
        UseSkill => new UseActiveSkillPIAction(ownPlayer.playerIndex, GetInput_UseSkill(ownPlayer)),
        _ => new RollDicePIAction(ownPlayer.playerIndex),
    };

    /// <summary>A reply names only a slot, so a card for a player is aimed at whoever stands there.</summary>
    public static UsingCardInput? GetInput_FromUseCard(IReadOnlyList<int> reply, BattleController controller, PlayerBase ownPlayer) =>
        ownPlayer.cardControl.hands.Values.ElementAtOrDefault(reply[1]) is { } card && GetSlot(controller, reply[2]) is { } slot
            ? Input(ownPlayer, card.controlIndex, slot.GetCoordinate(), slot.GetPlayerOnSlot(controller.dataModel) ?? ownPlayer)
            : null;

    public static UsingCardInput GetInput_UseSkill(PlayerBase ownPlayer) => Input(ownPlayer, controlIndex: 0, ownPlayer.Place, ownPlayer);

    public static MapGridSlot? GetSlot(BattleController controller, int counterClockwiseIndex) =>
        controller.dataModel.mapData.GetCounterclockwiseSlotByIndex(counterClockwiseIndex);

    // Without isFromDeck a skill would count as a gained card, and its cooldown would not be checked.
    private static UsingCardInput Input(PlayerBase caster, int controlIndex, MapSlotCoordinate target, PlayerBase aimedAt) => new()
    {
        casterIndex = caster.playerIndex, targetPlayerIndex = aimedAt.playerIndex, isFromDeck = true, controlIndex = controlIndex, targetSlot = target,
    };
}
