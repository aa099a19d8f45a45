/*
 * Reports its own direction when clicked, and lets its panel grey it out or colour its arrow.
 */
using Engine;

namespace ZarnGame.Client;

[NeedsRect]
public sealed class Editor_DirectionButton : Component
{
    public EDirection direction = EDirection.Middle;
    [Part] public Image arrow = null!;

    /// <summary>
    /// While this is null, a click does nothing.
    /// </summary>
    [NotCopied] public Action<EDirection>? onClickDelegate;

    public void OnClick() => onClickDelegate?.Invoke(direction);

    public void SetInteractable(bool isOn) => GetComponent<ButtonAnimationComponent>()!.SetInteractableAndGrey(isOn);

    public void SetHighlight(bool isOn) => arrow.Color = isOn ? Palette.Bad : Palette.White;
}
