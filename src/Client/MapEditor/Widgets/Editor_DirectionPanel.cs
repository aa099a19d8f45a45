/*
 * Lets one of several directions be picked. A button's click comes here, where the highlight moves
 * to it and the direction is passed on to the panel's user. That user calls ShowDirections before
 * highlightDirection, as the former clears the highlight.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Chooses the way in which a player sets off.</summary>
[NeedsRect]
public sealed class Editor_DirectionPanel : Component
{
    [Part] public List<Editor_DirectionButton> directionButtonList = [];

    [NotCopied] public Action<EDirection>? onChangeDirectionDelegate;

    /// <summary>Enables the buttons of these directions only.</summary>
    public void ShowDirections(ICollection<EDirection>? directions)
    {
        foreach (var button in directionButtonList)
        {
            // Null counts as no direction and disables the button.
            button.SetInteractable(directions?.Contains(button.direction) ?? false);
            button.SetHighlight(false);
        }
    }

    /// <summary>
    /// Also clears the other buttons; a direction without a button leaves none highlighted.
    /// </summary>
    public void highlightDirection(EDirection direction) => directionButtonList.ForEach(button => button.SetHighlight(button.direction == direction));

    public void OnClick_Direction(EDirection direction)
    {
        highlightDirection(direction);
        onChangeDirectionDelegate?.Invoke(direction);
    }

    protected override void OnCreated() => directionButtonList.ForEach(button => button.onClickDelegate = OnClick_Direction);
}
