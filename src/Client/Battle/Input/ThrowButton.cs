/*
 * Passes clicks on the dice button to one callback and enables or greys the button by the phase of
 * the battle. InitOnce has to supply the callback; until then a click does nothing.
 */
using Engine;

namespace ZarnGame;

/// <summary>The button that throws the dice.</summary>
[NeedsRect]
public class ThrowButton : Component
{
    [Part] public ButtonAnimationComponent btnDiceMain = null!;
    [NotCopied] private Action? onRollDice;

    /// <summary>
    /// A second call replaces the callback instead of adding to it, so one click never throws
    /// twice.
    /// </summary>
    public void InitOnce(Action onRollDice) => this.onRollDice = onRollDice;

    public void OnClick_RollDice() => onRollDice?.Invoke();

    public void SetDiceArea_StartGame() => RefreshDiceArea(true);

    public void SetDiceArea_PlayerIdle(bool isEnoughMana) => RefreshDiceArea(true);

    public void SetDiceArea_EnemyIdle() => RefreshDiceArea(false);

    public void SetDiceArea_CardUsing() => RefreshDiceArea(false);

    public void SetDiceArea_CloseAll() => RefreshDiceArea(false);

    public void RefreshDiceArea(bool isEnabled) => btnDiceMain.SetInteractableAndGrey(isEnabled);

    public void SetDiceValue(int diceValue) { }

    public void SetDiceStatus(EBuffType buffType) { }

    public void RefreshButtonState(bool isEnoughMana) { }
}
