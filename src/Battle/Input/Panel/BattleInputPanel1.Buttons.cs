/*
 * Passes clicks to the current panel state or to the executor, and switches the dice, skill and
 * card mask on or off. Clicks do nothing while no executor is set.
 */
namespace ZarnGame.Battle;

// The panel's buttons, and what else the player does beside the cards.
public partial class BattleInputPanel1
{
    public void OnClick_RollDice()
    {
        if (inputExecutor is null) return;
        currentState.RollDice();
        battleAssistantButton.StopAssist();
        EventSystem<UICardAnimEvent>.Instance.SendEvent(new() { IsCancelAnim = true });
    }

    public void OnClick_BuyCardFromDeck()
    {
        if (inputExecutor is not null) currentState.BuyCardFromDeck();
    }

    public void OnClick_DiscardSlotDeckCard()
    {
        // Sells the first card of the slot deck; with an empty slot deck the click has no effect.
        if (inputExecutor is { } executor && executor.ownPlayer.GetSlotDeckFirstCard() is { } card)
            executor.SellCardFromHands(card.controlIndex, isFromSlotDeck: true);
    }

    /// <param name="isEnabled">Off greys the dice button.</param>
    public void SetDice(bool isEnabled) => bottomArea.diceArea.RefreshDiceArea(isEnabled);

    public void SetForceActionMask(bool isActive)
    {
        CardLooks.Show(forceCardMask, isActive);
        // Only switching the mask off touches the hand, where it also ends the display of the
        // forced card.
        if (!isActive) handPanelV3.StopShowForceCard();
    }

    public void SwitchOffDiceAndSkill()
    {
        SetDice(false);
        bottomArea.activeSkill.SetSkillCard(false);
    }
}
