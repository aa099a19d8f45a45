namespace ZarnGame.MiniMaxAI;

public sealed record AIDecision(PlayerInputActionBase Pia)
{
    public bool IsThrow => Pia is RollDicePIAction;

    /// <summary>The identity of a decision for comparisons: two copies of one card count as the same decision.</summary>
    public object Meaning => Pia switch
    {
        UseCardPIAction use => (use.playerIndex, MeaningOf(use.useCardInput), isSkill: false),
        UseActiveSkillPIAction use => (use.playerIndex, MeaningOf(use.useCardInput), isSkill: true),
        RollDicePIAction dice => (dice.playerIndex, string.Join(' ', dice.diceList)),
        _ => Pia.GetType(),
    };

    private static (int, MapSlotCoordinate, int, bool, int, int) MeaningOf(UsingCardInput input) =>
        (input.cardId, input.targetSlot, input.targetPlayerIndex, input.isFromDeck, input.otherParam1, input.otherParam2);

    public override string ToString() => $"action is {Pia.GetPIALog()}";
}
