using Engine;

namespace ZarnGame;

[NeedsRect]
public class BadgePrefab : Component
{
    [Part] public Image portraitImage = null!;
    [Part] public SceneObject selectedImg = null!;

    [NotCopied] private Action? onClick;

    public void SetData(string badgeName, bool isSelected, Action onClick) =>
        (Object.Name, portraitImage.Sprite, selectedImg.Active, this.onClick) = (badgeName, StaticDataGetter.LoadUnionBadge(badgeName), isSelected, onClick);

    public void OnClick() => onClick?.Invoke();
}
