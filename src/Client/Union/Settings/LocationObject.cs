using Engine;

namespace ZarnGame;

[NeedsRect]
public class LocationObject : Component
{
    [Part] public Text locationText = null!;

    [NotCopied] private Action? onClick;

    public void SetData(int locationId, Action onClick) => (locationText.Content, this.onClick) = (UnionTexts.LocationName(locationId), onClick);

    public void OnClick() => onClick?.Invoke();
}
