/*
 * One location to choose from: SetData finds its name and picture by the id and keeps the action
 * that OnClick runs.
 */
using Engine;

namespace ZarnGame.Client;

[NeedsRect]
public class LocationObject : Component
{
    [Part] public Text locationText = null!;
    [Part] public Image picture = null!;

    [NotCopied] private Action? onClick;

    public void SetData(int locationId, Action onClick)
    {
        this.onClick = onClick;
        locationText.Content = UnionTexts.LocationName(locationId);
        picture.Sprite = GameSprites.Get($"Sprite/Location/{locationId}");
    }

    public void OnClick() => onClick?.Invoke();
}
