/*
 * Think asks a computer player for a decision, and its callback turns the answer into a tip by way
 * of GetTipsMessage. For a card or the active skill, GetUseCardTips also stores the card's kind in
 * storedDisplayType, which ShakeCards later reads to point out matching cards. The two are
 * therefore tied together by that field, not by a parameter.
 */
using Engine;

namespace ZarnGame.Client;

// What a computer player would do.
public partial class BattleAssistantButton
{
    private const string category = "BattleAssistant";

    [NotCopied] private AIDecisionMaker_BattleAssistant? aiDecisionMaker;

    /// <summary>The kind of card that it would play.</summary>
    [NotCopied] private ECardDisplayType storedDisplayType;

    /// <summary>A thought that isn't the last one any more says nothing.</summary>
    [NotCopied] private int thoughts;

    /// <summary>
    /// Picks a key, which is then localized. No action, or a card whose index is no longer in the
    /// hand, gives "rollDice".
    /// </summary>
    public string GetTipsMessage(PlayerInputActionBase? action) => Localizer.GetLocalization(category, action switch
    {
        UseCardPIAction use when Player.cardControl.hands.TryGetValue(use.useCardInput.controlIndex, out var card) => GetUseCardTips(card.cardBaseExcel),
        UseActiveSkillPIAction => GetUseCardTips(Player.activeSkillCard.cardBaseExcel),
        _ => "rollDice",
    });

    /// <summary>
    /// Can be read only while there is a battle with a current player.
    /// </summary>
    private static PlayerBase Player => Battle!.runtimeModel.getCurrentPlayer()!;

    private async Task Think(ClientBattleControllerBase battle)
    {
        // Made at the first thought and kept for later ones.
        if (aiDecisionMaker is null)
        {
            aiDecisionMaker = new();
            aiDecisionMaker.Init(
                new() { treatManaRatio = 0.3f, aiUsingCardType = EAIUsingCardType.UsingCardWithMaxEfficiency, cardUsageLimit = EAICardUsageLimit.Rank4 });
        }
        // Each call takes a number. If thought 2 starts while 1 is still going, the callback of 1
        // finds thoughts at 2 and leaves the tip alone.
        var thought = ++thoughts;
        var player = battle.dataModel.getCurrentPlayer()!;
        var seat = new BattleInputExecutorBase();
        seat.SetData(player, battle);
        await aiDecisionMaker.DecideActionFunction(player, seat, action =>
        {
            // The battle may be over by now, and the player may have decided.
            if (this == null || Battle != battle || thoughts != thought) return;
            tipText.Content = GetTipsMessage(action);
            isTipsReady = true;
        });
    }

    private string GetUseCardTips(BaseCardExcelEntity? card)
    {
        // A null card becomes NotDefine, so it doesn't reach the arms that read card!.
        storedDisplayType = card?.CardDisplayType ?? ECardDisplayType.NotDefine;
        // An attack or a move that is neither front nor rear falls through to "rollDice".
        return storedDisplayType switch
        {
            ECardDisplayType.Attack when card!.areaRule.IsFront() => "attackForward",
            ECardDisplayType.Attack when card!.areaRule.IsRear() => "attackBackward",
            ECardDisplayType.Move when card!.areaRule.IsFront() => "moveForward",
            ECardDisplayType.Move when card!.areaRule.IsRear() => "moveBackward",
            ECardDisplayType.Dice => "diceControl",
            ECardDisplayType.Skill => "activeSkill",
            _ => "rollDice",
        };
    }

    private void ShakeCards()
    {
        if (Battle is not { } battle || GetComponentInParent<BattleInputPanel1>() is not { } panel) return;
        foreach (var (index, card) in Player.cardControl.hands)
        {
            // Goes by kind, not by the card the computer player chose: after a tip to move, all
            // effective move cards in the hand shake.
            if (card.cardBaseExcel?.CardDisplayType == storedDisplayType && card.IsEffective(battle.runtimeModel, Player))
                panel.handPanelV3.ShakeHandCards(index);
        }
        // The active skill's card is kept apart from the hand, so the loop above doesn't reach it.
        if (storedDisplayType is ECardDisplayType.Skill) panel.handPanelV3.ShakeSkillCard();
    }
}
