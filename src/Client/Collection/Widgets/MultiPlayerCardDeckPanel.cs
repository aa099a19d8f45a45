/*
 * Passes clicks on two sub-tabs to the callbacks given to SetTab; a click does not move the
 * highlight itself, which only ToggleTab does.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The sub-tabs of the party page, which switch between party cards and party heroes.</summary>
[NeedsRect]
public class MultiPlayerCardDeckPanel : Component
{
    [Part] private TabButtonInCardDeckOther cardDeck = null!;
    [Part] private TabButtonInCardDeckOther charDeck = null!;
    [NotCopied] private Action? ClickCard_Delegate;
    [NotCopied] private Action? ClickChar_Delegate;

    public void SetTab(Action onCards, Action onHeroes)
    {
        ClickCard_Delegate = onCards;
        ClickChar_Delegate = onHeroes;
    }

    public void ToggleTab(bool isCardPage)
    {
        cardDeck.Toggle(isCardPage);
        charDeck.Toggle(!isCardPage);
    }

    /// <summary>
    /// Until SetTab has run, the delegate is null and a click does nothing.
    /// </summary>
    public void OnClick_Card() => ClickCard_Delegate?.Invoke();

    public void OnClick_Char() => ClickChar_Delegate?.Invoke();
}
