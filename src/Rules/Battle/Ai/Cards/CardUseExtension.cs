namespace ZarnGame;

public static class CardUseExtension
{
    /// <summary>Whether the rules allow the action now, and a card or skill that it uses would do anything.</summary>
    public static bool IsOfUse(this PlayerInputActionBase action, BattleController controller) =>
        action.CheckAction(controller).IsGeneralSuccsess() && !(action.GetUse() is { } use && use.Card.WouldDoNothing(controller.dataModel, use.Input));

    /// <summary>The card or skill that a checked action uses, or <c>null</c>.</summary>
    public static (AbstractZarnCardBase Card, UsingCardInput Input)? GetUse(this PlayerInputActionBase action) => action switch
    {
        UseCardPIAction { targetCard: { } card } use => (card, use.useCardInput),
        UseActiveSkillPIAction { targetCard: { } skill } use => (skill, use.useCardInput),
        _ => null,
    };
}
