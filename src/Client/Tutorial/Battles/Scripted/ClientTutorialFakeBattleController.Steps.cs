namespace ZarnGame.Client;

// What the tree and its pointers need to know of a forced step.
public abstract partial class ClientTutorialFakeBattleController
{
    /// <summary>Whether the step plays a card or the skill that the rules allow now. That depends on the account's deck, hero and board.</summary>
    public bool CanTakeStep(int actionID)
    {
        if (forcePIAcionDic.GetValueOrDefault(actionID) is not { } step || CardOf(step) is not { } card) return false;
        var place = PlaceOf(step);
        var input = new UsingCardInput
        {
            controlIndex = card.controlIndex, isFromDeck = card.isFromDeck, casterIndex = selfID,
            targetSlot = place, targetPlayerIndex = Math.Max(step.targetPlayerID, 0),
        };
        return GetDisplaySlot(place.x, place.y) != null && this.GetInputPanel() is { } panel && panel.WhyNotPlayable(card) is null
            && card.checkUsing(this, input).IsGeneralSuccsess() && card.IsEffectiveAt(dataModel, input);
    }

    /// <returns><c>null</c> if the step needs no card, or the player doesn't hold it.</returns>
    public AbstractZarnCardBase? CardOf(ForcePIAction step)
    {
        var own = dataModel.players[selfID];
        if (step.piaType == ETutorialPIAType.UseActiveSkill) return own.activeSkillCard.IsSkillUsable ? own.activeSkillCard : null;
        if (step.isFromDeck) return own.cardControl.hands.Values.FirstOrDefault(card => card.cardBaseExcel?.id == step.cardID);
        return own.GetSlotDeckFirstCard() is { } top && top.cardBaseExcel?.id == step.cardID ? top : null;
    }

    public MapSlotCoordinate PlaceOf(ForcePIAction step) =>
        dataModel.players.ElementAtOrDefault(step.targetPlayerID)?.Place ?? new(step.targetSlotX, step.targetSlotY);

    /// <summary>A card that aims at slots names no player, so the slot of the step's player stands for them.</summary>
    private bool IsAimedAtTargetsSlot(PlayerInputActionBase pia, GameOPResultCode refusal) =>
        refusal == GameOPResultCode.BattleTutorial_WrongTarget
        && ((pia as UseCardPIAction)?.useCardInput ?? (pia as UseActiveSkillPIAction)?.useCardInput)?.targetSlot == PlaceOf(CurrentForceAction!);
}
