using Engine;

namespace ZarnGame.Battle;

// What a computer player would do.
public partial class BattleAssistantButton
{
    private const string category = "BattleAssistant";

    [NotCopied] private AIDecisionMaker_BattleAssistant? aiDecisionMaker;

    /// <summary>The card or skill that it would play; <c>null</c> if it would throw the dice.</summary>
    [NotCopied] private AbstractZarnCardBase? advisedCard;

    /// <summary>A thought that isn't the last one any more says nothing.</summary>
    [NotCopied] private int thoughts;

    public string GetTipsMessage(PlayerInputActionBase? action) => CardOf(action) switch
    {
        null => Localizer.GetLocalization(category, "rollDice"),
        var card when card == Player.activeSkillCard => Localizer.GetLocalization(category, "activeSkill"),
        var card => GetUseCardTips(card),
    };

    private static PlayerBase Player => Battle!.runtimeModel.getCurrentPlayer()!;

    private static AbstractZarnCardBase? CardOf(PlayerInputActionBase? action) => action switch
    {
        UseActiveSkillPIAction => Player.activeSkillCard,
        UseCardPIAction { useCardInput: { isFromDeck: true } input } => Player.cardControl.hands.GetValueOrDefault(input.controlIndex),
        UseCardPIAction => Player.GetSlotDeckFirstCard(),
        _ => null,
    };

    private async Task Think(ClientBattleControllerBase battle)
    {
        aiDecisionMaker ??= new();
        // This also drops the second card of a pair: the player may have done something else than the first.
        aiDecisionMaker.Init(
            new() { treatManaRatio = 0.3f, aiUsingCardType = EAIUsingCardType.UsingCardWithMaxEfficiency, cardUsageLimit = EAICardUsageLimit.Rank4 });
        var thought = ++thoughts;
        var player = battle.dataModel.getCurrentPlayer()!;
        var seat = new BattleInputExecutorBase();
        seat.SetData(player, battle);
        await aiDecisionMaker.DecideActionFunction(player, seat, action =>
        {
            // The battle may be over by now, and the player may have decided.
            if (this == null || Battle != battle || thoughts != thought) return;
            advisedCard = CardOf(action);
            tipText.Content = GetTipsMessage(action);
            isTipsReady = true;
        });
    }

    private static string GetUseCardTips(AbstractZarnCardBase card)
    {
        var row = card.cardBaseExcel!;
        var tip = row.CardDisplayType switch
        {
            ECardDisplayType.Attack when row.areaRule.IsFront() => "attackForward",
            ECardDisplayType.Attack when row.areaRule.IsRear() => "attackBackward",
            ECardDisplayType.Move when row.areaRule.IsFront() => "moveForward",
            ECardDisplayType.Move when row.areaRule.IsRear() => "moveBackward",
            ECardDisplayType.Dice => "diceControl",
            _ => "card",
        };
        return string.Format(Localizer.GetLocalization(category, tip), row.cardName);
    }

    /// <summary>The card that is meant draws the eye.</summary>
    private void ShakeCards()
    {
        if (advisedCard is not { } card || Battle is null || GetComponentInParent<BattleInputPanel1>() is not { handPanelV3: var hand }) return;
        if (card == Player.activeSkillCard) hand.ShakeSkillCard();
        else if (card.isFromDeck) hand.ShakeHandCards(card.controlIndex);
        else hand.slotDeckHandCard.slotDeckTopCard.Swing();
    }
}
